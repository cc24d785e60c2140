import { space } from "../theme";

export const TILE_HEIGHT = 54;
export const BORDER = 4;

export const bottomSpace = (inset: number) => Math.max(inset, space.sm);

/** How much of the screen the tab bar covers, the phone's own buttons included. */
export const barHeight = (bottomInset: number) =>
  BORDER + space.sm + TILE_HEIGHT + bottomSpace(bottomInset);
