/** The guide's own colours. */
export const GUIDE_PINK = "#ff6fae";
export const GUIDE_DIM = "rgba(12, 8, 34, 0.5)";
export const GUIDE_MUTED = "#8f7fae";
export const GUIDE_INK = "#3d2b63";
