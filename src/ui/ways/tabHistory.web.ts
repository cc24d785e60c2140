/** A browser goes back through every visit. Where the router forgot one, back would seem to do nothing. */
export const TAB_HISTORY = "fullHistory";
