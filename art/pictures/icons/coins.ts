import { dot, spot, stroke } from "../../blocks/details";
import { part } from "../../blocks/figure";
import { oval, softPolygon } from "../../blocks/outlines";
import type { Point } from "../../blocks/path";
import { rarities, type Tone, tones } from "../../blocks/tones";
import { icon } from "./icon";

const { gold, white } = tones;

/** A sleeping baby's head from the side, looking to the left. */
const profile = part(
  "profile",
  "M-9 31C-7 26 -8 23 -12 22C-19 23 -22 18 -20 14C-24 13 -24 9 -21 7C-25 6 -30 4 -28 -1C-26 -4 -24 -5 -24 -10C-25 -24 -12 -31 3 -31C20 -31 30 -18 28 -3C27 8 20 14 15 18C15 23 16 27 20 31Q5 37 -9 31Z",
  "gold",
  {
    inlaid: true,
    flat: "light",
    over:
      stroke("M-17 -3q5 5 10 0", gold.line, 4) +
      spot(-8, 10, 6, 4, gold.base) +
      stroke("M9 -3q8 -3 8 4q-1 6 -7 4", gold.line, 3.5) +
      stroke("M2 -28q-12 1 -9 9q7 3 7 -4", gold.line, 4),
  },
);

/** Points of a circle round the middle. */
const ring = (count: number, r: number, turn = 0) =>
  Array.from({ length: count }, (_, i): Point => {
    const angle = ((i * 360) / count + turn - 90) * (Math.PI / 180);
    return [r * Math.cos(angle), r * Math.sin(angle)];
  });

/** A rim drawn in and out `count` times. */
const scallops = (count: number, outer: number, inner: number, soft: number) =>
  softPolygon(
    ring(count * 2, 1).map(([x, y], i): Point => {
      const r = i % 2 ? inner : outer;
      return [x * r, y * r];
    }),
    soft,
  );

const studs = (count: number, r: number, size: number, color: string, turn = 0) =>
  ring(count, r, turn)
    .map(([x, y]) => dot(x, y, size, color))
    .join("");

function coin(tone: Tone, rim: string, onRim = ""): string {
  return icon([
    part("rim", rim, tone, { over: onRim }),
    part("coin", oval(0, 0, 38), "gold", { shift: [4, 4] }),
    profile,
  ]);
}

const { common, uncommon, rare, epic, legendary, mythic } = rarities;
const circle = oval(0, 0, 53);

export const coinCommon = () => coin(common, circle);
export const coinUncommon = () => coin(uncommon, circle, studs(8, 46, 3.6, uncommon.light));
export const coinRare = () => coin(rare, scallops(12, 56, 50, 6), studs(12, 46, 3.6, rare.light));
export const coinEpic = () => coin(epic, scallops(8, 60, 50, 10), studs(8, 48, 5, epic.light));
export const coinLegendary = () =>
  coin(legendary, scallops(10, 62, 48, 8), studs(10, 49, 5, white.base));
export const coinMythic = () =>
  coin(
    mythic,
    scallops(16, 62, 50, 6),
    studs(8, 49, 6, gold.light) + studs(8, 48, 3, white.base, 22.5),
  );
