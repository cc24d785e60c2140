import { spot, stroke } from "../../blocks/details";
import { INK, tones } from "../../blocks/tones";

const { chocolate, wood } = tones;

/** A colour fading from the middle outwards: shares of the radius with their opacity. */
function fading(
  id: string,
  color: string,
  stops: readonly (readonly [at: number, opacity: number])[],
) {
  const drawn = stops.map(
    ([at, opacity]) => `<stop offset="${at}" stop-color="${color}" stop-opacity="${opacity}"/>`,
  );
  return `<defs><radialGradient id="${id}">${drawn.join("")}</radialGradient></defs>`;
}

/** Light on the ground; its form lies in its transparency alone, since the game tints it. */
export const glow = (color: string) => (): string =>
  fading("glow", color, [
    [0, 0.9],
    [0.3, 0.78],
    [0.6, 0.4],
    [0.82, 0.12],
    [1, 0],
  ]) + spot(128, 64, 126, 63, "url(#glow)");

export const shadow = (): string =>
  fading("shadow", INK, [
    [0, 0.35],
    [0.72, 0.35],
    [0.88, 0.22],
    [1, 0],
  ]) + spot(128, 64, 88, 44, "url(#shadow)");

const BUBBLE = { x: 200, y: 198.5, r: 192 };
const bubble = (paint: string) => spot(BUBBLE.x, BUBBLE.y, BUBBLE.r, BUBBLE.r, paint);

/** The soap bubble's far side and the ring on which it stands. */
export const shieldBack = (): string =>
  fading("pink", tones.pink.light, [
    [0, 0.06],
    [0.6, 0.12],
    [0.86, 0.3],
    [1, 0.5],
  ]) +
  fading("lilac", "#dcc6ff", [
    [0.7, 0],
    [0.92, 0.35],
    [1, 0.6],
  ]) +
  bubble("url(#pink)") +
  bubble("url(#lilac)") +
  `<ellipse cx="200" cy="285" rx="166" ry="70" fill="#ffffff" fill-opacity=".12" stroke="#ffffff" stroke-width="6" stroke-opacity=".55"/>`;

/** The bubble's near side: rim and highlights. */
export const shieldFront = (): string =>
  fading("film", tones.sky.light, [
    [0.62, 0],
    [0.9, 0.16],
    [1, 0.42],
  ]) +
  bubble("url(#film)") +
  `<circle cx="200" cy="198.5" r="189" fill="none" stroke="#ffffff" stroke-width="6" stroke-opacity=".85"/>` +
  stroke("M50 152C64 100 102 60 152 42", "#ffffff", 17, { opacity: 0.85 }) +
  stroke("M42 196v12", "#ffffff", 14, { opacity: 0.8 }) +
  stroke("M328 326C343 307 352 288 358 268", "#ffffff", 10, { opacity: 0.65 }) +
  stroke("M300 350l6 -5", "#ffffff", 9, { opacity: 0.55 });

/** Earth trodden flat by a camp: a ring of stones around it, small footprints on it. */
export function campGround(): string {
  const stones = Array.from({ length: 22 }, (_, i) => {
    const angle = (2 * Math.PI * (i + 0.5)) / 22;
    const r = [9, 12, 10, 13][i % 4];
    return [160 + 140 * Math.cos(angle), 84 + 70 * Math.sin(angle), r] as const;
  });
  const under = stones.map(([x, y, r]) => spot(x + 1, y + 4, r, r * 0.7, tones.stone.line));
  const tops = stones.map(([x, y, r]) => spot(x, y, r, r * 0.66, tones.stone.base));
  const gleams = stones.map(([x, y, r]) => spot(x - 2, y - 2, r * 0.5, r * 0.3, tones.stone.light));
  const print = (x: number, y: number, side: 1 | -1) =>
    spot(x, y, 8, 4.5, wood.shade) +
    [0, 1, 2]
      .map((i) => spot(x + side * 3 - 12 + i * 2, y - 4 + i * 3.5, 2.4, 1.8, wood.shade))
      .join("");
  return [
    spot(160, 88, 142, 73, chocolate.light),
    spot(160, 84, 140, 70, wood.base),
    spot(152, 79, 108, 50, wood.light),
    print(210, 70, 1),
    print(182, 86, -1),
    print(150, 74, 1),
    print(120, 90, -1),
    ...under,
    ...tops,
    ...gleams,
  ].join("");
}
