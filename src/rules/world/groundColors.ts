/** The looks of the world map. */
export const MAP_THEMES = ["normal", "winter"] as const;
export type MapTheme = (typeof MAP_THEMES)[number];

export const GROUND_COLORS = {
  mud: "#c27a3d",
  mudDust: "#d18f4f",
  mudDark: "#a2602d",
  crack: "#8a4f24",
  pebble: "#8e6544",
  grass: "#78ba3e",
  grassLight: "#8fd04b",
  grassDark: "#64a332",
  grassLip: "#4e7d26",
  grassEdge: "#5c9a2d",
  shallows: "#2f6a70",
  deep: "#1f4257",
  foam: "#6fb0a8",
  ripple: "#3c7487",
  lily: "#5aa04a",
  lava: "#e0522a",
  lavaCrust: "#8c2c14",
  lavaGlow: "#ffb347",
  flower: "#fff6c8",
  flowerHeart: "#ffd34d",
  beach: "#ecd28f",
};
/**
 * The colours are typed as plain strings, so another palette may change the values but must have
 * the same keys.
 */
export type GroundPalette = typeof GROUND_COLORS;

/**
 * Needs a row for each theme in MAP_THEMES. Winter spreads the normal colours first and then
 * overrides them; the three lava colours aren't overridden and stay as they are. A key added to
 * GROUND_COLORS reaches winter the same way.
 */
export const GROUND_PALETTES: Record<MapTheme, GroundPalette> = {
  normal: GROUND_COLORS,
  winter: {
    ...GROUND_COLORS,
    mud: "#c4a58a",
    mudDust: "#ece6de",
    mudDark: "#ab8c72",
    crack: "#8d7058",
    pebble: "#85705e",
    grass: "#a9cf9b",
    grassLight: "#f1f7ee",
    grassDark: "#92bd86",
    grassLip: "#638f5c",
    grassEdge: "#82ad76",
    shallows: "#7cc3dc",
    deep: "#3c82ad",
    foam: "#e6f6fc",
    ripple: "#a6d9ec",
    lily: "#e8f4f8",
    flower: "#ffffff",
    flowerHeart: "#d8ecf8",
    beach: "#e8eef2",
  },
};
