/*
 * Holds the vector pictures for balloon flights and castle moves, each a list of shapes in its own
 * small coordinate box. The motions ask for them by their key in MAGIC_DRAWINGS and set size, tilt
 * and opacity themselves.
 */
import { oval, type Drawing, type Fade, type Shape } from "@/ui/pictures/Drawn";

/**
 * These colours are also part of the stars' keys, so a motion must build the name from the same
 * constant, and a further star colour needs its own entry.
 */
export const VIOLET = "#b06cff";
export const CYAN = "#7fe3ff";
export const GOLD = "#ffd23f";

const drawing = (width: number, height: number, ...shapes: Shape[]): Drawing => ({
  width,
  height,
  shapes,
});

/**
 * Eight small diamonds, 45 degrees apart, centred 40 from the middle. The first has its centre at
 * (90, 50) and runs through (90, 46), (94, 50), (90, 54) and (86, 50).
 */
const runes = Array.from({ length: 8 }, (_, i) => {
  const angle = (i * Math.PI) / 4;
  const x = 50 + 40 * Math.cos(angle);
  const y = 50 + 40 * Math.sin(angle);
  return `M${x} ${y - 4}l4 4l-4 4l-4 -4Z`;
});

const star = (color: string) =>
  drawing(22, 22, {
    d: "M11 1Q12.5 9.5 21 11Q12.5 12.5 11 21Q9.5 12.5 1 11Q9.5 9.5 11 1Z",
    fill: "#ffffff",
    stroke: color,
    strokeWidth: 1.2,
  });

/** A round light that fades towards its rim. */
const glow = (...stops: Fade["stops"]) =>
  drawing(100, 100, { d: oval(50, 50, 50), fill: { x: 50, y: 50, r: 50, stops } });

/** What balloon flights are drawn of. */
export const MAGIC_DRAWINGS: Record<string, Drawing> = {
  runeGlow: glow([0, "#ffffff", 0.7], [0.45, VIOLET, 0.5], [1, VIOLET, 0]),
  runes: drawing(
    100,
    100,
    { d: oval(50, 50, 40), stroke: "#f3e4ff", strokeWidth: 2.5 },
    { d: oval(50, 50, 33), stroke: CYAN, strokeWidth: 2, dash: [6, 4] },
    { d: runes.join(""), fill: "#ffffff", stroke: VIOLET, strokeWidth: 1 },
  ),
  // a dome of light on the round it shines from; its colour begins below that
  flash: drawing(100, 57, {
    d: "M0 50A50 50 0 0 1 100 50A50 7 0 0 1 0 50Z",
    fill: {
      x: 50,
      y: 100,
      r: 100,
      stops: [
        [0, "#ffffff", 0.95],
        [0.5, VIOLET, 0.45],
        [1, VIOLET, 0],
      ],
    },
  }),
  wizardGlow: glow([0, VIOLET, 0.6], [0.6, VIOLET, 0.4], [1, VIOLET, 0]),
  flightShadow: drawing(44, 14, { d: oval(22, 7, 22, 7), fill: "#1d1430" }),
  flightDot: drawing(6, 4, { d: oval(3, 2, 3, 2), fill: "#ffffff", opacity: 0.75 }),
  [`star${VIOLET}`]: star(VIOLET),
  [`star${CYAN}`]: star(CYAN),
  [`star${GOLD}`]: star(GOLD),
};
