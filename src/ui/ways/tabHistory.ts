/** Back leads through the tabs where the player has been, to each of them once. */
export const TAB_HISTORY = "history";
