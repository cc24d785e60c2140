/** Four colours of one form: its lit face, the crescent away from the light, shine, and inner line. */
export interface Tone {
  base: string;
  shade: string;
  light: string;
  line: string;
}

const tone = (base: string, shade: string, light: string, line: string): Tone => ({
  base,
  shade,
  light,
  line,
});

export const tones = {
  skinA: tone("#ffd2ae", "#f0a680", "#ffe7d2", "#9c4f3c"),
  skinB: tone("#f2b98a", "#d68f60", "#ffd3ab", "#87452c"),
  skinC: tone("#c98a5e", "#a5653f", "#e2aa7e", "#5f3322"),
  skinD: tone("#8f5a3e", "#6d3f2b", "#ad7553", "#3f2218"),
  white: tone("#fffaf0", "#d9dbe8", "#ffffff", "#7c84a0"),
  cream: tone("#fbe9c0", "#e3c486", "#fff6dd", "#8a6238"),
  red: tone("#ef5a3c", "#b93a26", "#ff8a66", "#6e1f16"),
  orange: tone("#ff9a3c", "#d96a1c", "#ffc27a", "#7a3108"),
  gold: tone("#ffc83d", "#dd9415", "#ffe58a", "#835008"),
  green: tone("#62c346", "#3b8f2c", "#98e070", "#20561a"),
  lime: tone("#a3d441", "#6fa829", "#cdee7c", "#3f6417"),
  pine: tone("#37a56e", "#227a52", "#77d3a0", "#0f4633"),
  grass: tone("#7cc53f", "#5ea32e", "#97d955", "#356316"),
  mint: tone("#8fe0bd", "#55b48c", "#c6f5de", "#23694b"),
  sky: tone("#8fdcf6", "#5fb6dc", "#c9f2ff", "#2c6f92"),
  blue: tone("#3fa7ea", "#2477b4", "#7fcbfb", "#17476f"),
  purple: tone("#9b6be0", "#6f45b2", "#c3a0f5", "#402573"),
  pink: tone("#ff9cc2", "#e06597", "#ffc9de", "#8e2f5a"),
  wood: tone("#b97a45", "#8a5330", "#d9a066", "#4a2c12"),
  chocolate: tone("#7a4a2c", "#563018", "#9d6a43", "#2f190b"),
  biscuit: tone("#d9ad6c", "#b88a4c", "#edcb93", "#6d4a20"),
  stone: tone("#b9b4ab", "#8a857d", "#d9d5cc", "#4b4741"),
  steel: tone("#b8c4d8", "#8493ae", "#e4ebf6", "#3f4b64"),
  night: tone("#3c4c6a", "#273450", "#5d7098", "#151a26"),
};

/** Blankets and coins of sleeping heroes, from the plainest to the rarest. */
export const rarities = {
  common: tone("#8d98aa", "#6b7589", "#b4bdcc", "#3a4252"),
  uncommon: tone("#2fa848", "#1f7d34", "#7fe095", "#0f4a1d"),
  rare: tone("#1f86e8", "#1560b0", "#6cb6ff", "#0c3a70"),
  epic: tone("#8240e0", "#5f27ad", "#b586f7", "#33106b"),
  legendary: tone("#f08a00", "#bd6500", "#ffbd57", "#6b3300"),
  mythic: tone("#e0244f", "#a81338", "#ff7893", "#5c0a20"),
};

/** Leaves and needles of the swamp, between green and blue. */
export const swamp = {
  leaves: tone("#4fa88a", "#2f7d6c", "#8fe0bd", "#123f3a"),
  needles: tone("#3c8f7c", "#276a5f", "#66b89c", "#10342f"),
};

export type ToneName = keyof typeof tones;
export type Skin = "skinA" | "skinB" | "skinC" | "skinD";

/** The contour of every figure; inside a figure only eyes and small holes have it. */
export const INK = "#151a26";
export const EYE = "#2b1b33";
export const EYE_GLOW = "#7a4d8c";

/** Colours of eyes: the iris, and the light in it. */
export const irises = {
  violet: ["#7a4d8c", "#b98be0"],
  plum: ["#a83a78", "#f58cc0"],
  blue: ["#2f7fd0", "#86d0ff"],
  teal: ["#14908c", "#6fe3d0"],
  green: ["#3c9a3a", "#a4ea6e"],
  amber: ["#c9820f", "#ffd75e"],
  brown: ["#a3591f", "#f0ac5c"],
} as const;
export type Iris = keyof typeof irises;
export const CHEEK = "#ff7f7f";
export const MOUTH = "#7d2436";
export const TONGUE = "#ff8d86";
export const PAVING = { base: "#e6c48a", edge: "#b88a4c", stone: "#f2dcab" };
export const SEA = "#6fd0ee";
