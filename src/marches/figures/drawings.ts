import { oval, type Drawing, type Shape } from "@/ui/pictures/Drawn";
import { colors } from "@/ui/theme";

/** What trips show whose they are by: their flags, and the rings round their targets. */
export const TRIP_COLORS = { mine: colors.gold, clan: colors.blue, others: colors.red };

const drawing = (width: number, height: number, ...shapes: Shape[]): Drawing => ({
  width,
  height,
  shapes,
});

/** A pennant that flies to the right, its pole at the left edge. */
const flag = (fill: string) =>
  drawing(24, 18, {
    d: "M1 1L23 5L15 9L23 13L1 17Z",
    fill,
    stroke: colors.outline,
    strokeWidth: 2,
  });

const bar = (x: number) => `M${x} 23h18a2 2 0 0 1 0 4h-18a2 2 0 0 1 0 -4Z`;

/** Lies on the ground round the target of an attack. */
const ring = (color: string) =>
  drawing(
    100,
    50,
    { d: oval(50, 25, 47, 22), stroke: color, strokeWidth: 4, dash: [6, 10] },
    { d: oval(50, 25, 30, 13), fill: color, opacity: 0.18 },
    { d: oval(50, 25, 30, 13), stroke: "#ffffff", strokeWidth: 2 },
    { d: bar(8), fill: color },
    { d: bar(74), fill: color },
  );

const burst = Array.from({ length: 24 }, (_, point) => {
  const angle = (point * Math.PI) / 12;
  const reach = point % 2 ? 0.62 : 1;
  const x = 50 + 48 * reach * Math.cos(angle);
  const y = 32 + 30 * reach * Math.sin(angle);
  return `${x.toFixed(1)} ${y.toFixed(1)}`;
});

/** Small things that figures are made of, beside the game's pictures. */
export const FIGURE_DRAWINGS: Record<string, Drawing> = {
  pole: drawing(3, 50, { d: "M0 2a1.5 2 0 0 1 3 0V48a1.5 2 0 0 1 -3 0Z", fill: "#6b4423" }),
  dust: drawing(16, 10, { d: oval(8, 5, 8, 5), fill: "#e8d6ae" }),
  cloud: drawing(40, 40, {
    d: oval(20, 20, 19),
    fill: "rgba(236, 222, 190, 0.6)",
    stroke: "rgba(160, 130, 90, 0.35)",
    strokeWidth: 2,
  }),
  burst: drawing(100, 64, {
    d: `M${burst.join("L")}Z`,
    fill: "#ffe14a",
    stroke: colors.red,
    strokeWidth: 4,
  }),
  ...Object.fromEntries(
    Object.values(TRIP_COLORS).flatMap((color) => [
      [`flag${color}`, flag(color)],
      [`ring${color}`, ring(color)],
    ]),
  ),
};
