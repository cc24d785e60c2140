const POINTS = 16;

/** The path of the price's star in a box of 132 × 84. */
export const STAR_PATH =
  Array.from({ length: 2 * POINTS }, (_, k) => {
    const angle = (k * Math.PI) / POINTS;
    const reach = k % 2 === 0 ? 1 : 0.8;
    const x = 66 + 64 * reach * Math.sin(angle);
    const y = 42 - 40 * reach * Math.cos(angle);
    return `${k === 0 ? "M" : "L"}${x.toFixed(1)} ${y.toFixed(1)}`;
  }).join("") + "Z";

/** Thin wedges of light from one point, over a box. */
export function rayPaths(width: number, height: number): string {
  const [x, y] = [0.62 * width, 0.55 * height];
  const reach = 1.2 * Math.max(width, height);
  const tip = (angle: number) =>
    `${(x + reach * Math.cos(angle)).toFixed(1)} ${(y + reach * Math.sin(angle)).toFixed(1)}`;
  return Array.from({ length: 14 }, (_, i) => (2 * Math.PI * i) / 14)
    .map((angle) => `M${x} ${y}L${tip(angle)}L${tip(angle + Math.PI / 14)}Z`)
    .join("");
}
