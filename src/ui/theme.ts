import { Dimensions, type BoxShadowValue } from "react-native";

export const colors = {
  outline: "#151a26",
  wood: "#2c3a52",
  woodLight: "#3c4c6a",
  woodDark: "#1f2638",
  woodDeep: "#151c27",
  maroon: "#6e3448",
  maroonDark: "#4e2232",
  parchment: "#fbe9c0",
  parchmentDark: "#ecd398",
  parchmentDeep: "#d9b874",
  ink: "#4a2c12",
  inkSoft: "#8a6238",
  /** Titles and numbers on light ground, and what stands quietly beside them. */
  heading: "#3a3470",
  muted: "#7d7598",
  /** Letters on white buttons, quiet ones on grey, and quiet ones on dark ground. */
  navy: "#2c3a6a",
  slate: "#6b7488",
  pale: "#c9d3e6",
  /** What the player lacks. */
  missing: "#c8323a",
  /** Light boxes on parchment, and rows on dark ground. */
  paper: "#fff7df",
  cream: "#faf3dc",
  /** Dark boxes on a popup's ground, and the light faces of what rests. */
  night: "#2b3550",
  pearl: "#e6e9f2",
  /** The ground of bright windows, below their buttons. */
  mist: "#d9ecfb",
  sky: "#6ccaf0",
  skyLight: "#bfeaf8",
  grass: "#7cc53f",
  grassLight: "#97d955",
  grassDark: "#5ea32e",
  dirt: "#d9ad6c",
  dirtDark: "#b88a4c",
  stone: "#a7a39c",
  stoneDark: "#77736c",
  gold: "#ffc83d",
  goldDark: "#c98a12",
  green: "#62c346",
  greenDark: "#3b8a26",
  red: "#ef5a3c",
  redDark: "#a8321d",
  blue: "#3fa7ea",
  blueDark: "#21709f",
  purple: "#9b6be0",
  white: "#ffffff",
  dim: "rgba(255,255,255,0.75)",
  shade: "rgba(8,12,20,0.4)",
  mine: "#ffc83d",
  enemy: "#ef5a3c",
};

/** The keys under which the app loads its fonts at start. */
export const fonts = {
  display: "LilitaOne_400Regular",
  body: "Fredoka_500Medium",
  bold: "Fredoka_700Bold",
};

export const radius = { sm: 8, md: 14, lg: 22 };

export const space = { xs: 4, sm: 8, md: 12, lg: 16, xl: 24 };

/** As high as a finger needs. */
const TOUCH_HEIGHT = 44;

/** How far above and below so low a face touches count: the room that neighbours leave between them. */
export function touchReach(faceHeight: number) {
  const reach = (TOUCH_HEIGHT - faceHeight) / 2;
  return { top: reach, bottom: reach };
}

/** Android draws no text shadow at all at radius 0. */
export const textOutline = {
  textShadowColor: colors.outline,
  textShadowOffset: { width: 0, height: 2 },
  textShadowRadius: 0.1,
};

const above = (layer: number) => ({ zIndex: layer, elevation: layer });

/** The frame's own layers over whole screens, from the lowest up: `style={[s.fill, layers.curtain]}`. */
export const layers = {
  points: above(900),
  curtain: above(1000),
  loader: above(2000),
  intro: above(3000),
  // a start without network has to say so
  toast: above(10_000),
};

/** Inside a gradient's round corners Android leaves a gap: there the border's colour shows, too. */
export const gradientBorder = (color: string) => ({ borderColor: color, backgroundColor: color });

const dark = (opacity: number) => `rgba(8,12,20,${opacity})`;

function cast(offsetY: number, blurRadius: number, color: string, inset = false): BoxShadowValue {
  return { offsetX: 0, offsetY, blurRadius, color, inset };
}

/** Styles to lay over a box: `style={[s.box, shadows.raised]}`. */
export const shadows = {
  float: { boxShadow: [cast(6, 0, dark(0.35)), cast(12, 24, dark(0.35))] },
  raised: { boxShadow: [cast(4, 0, dark(0.3)), cast(7, 12, dark(0.25))] },
  small: { boxShadow: [cast(2, 0, dark(0.3)), cast(4, 6, dark(0.2))] },
  sunken: {
    boxShadow: [cast(3, 4, dark(0.35), true), cast(-2, 0, "rgba(255,255,255,0.15)", true)],
  },
  bevel: {
    boxShadow: [cast(2, 0, "rgba(255,255,255,0.35)", true), cast(-3, 0, dark(0.18), true)],
  },
};

/** How much smaller texts are on a narrow window: 1 from 375 points on. */
export function narrowScale(): number {
  return Math.min(1, Math.max(0.85, Dimensions.get("window").width / 375));
}

export function scaled(size: number): number {
  return Math.round(size * narrowScale());
}

export function isNarrow(): boolean {
  return narrowScale() < 1;
}

/** Windows so low that pictures give way to what players read and press. */
export function isShort(): boolean {
  return Dimensions.get("window").height < 700;
}
