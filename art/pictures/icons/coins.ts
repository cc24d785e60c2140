/*
 * Draws six coins that share a gold middle with a sleeping baby's face and differ in their rim.
 * `ring` supplies evenly spaced points, which `scallops` turns into a wavy outline and `studs`
 * into dots, and `coin` puts rim, middle and face together. All of it is centred on 0, 0.
 */
import { dot, spot, stroke } from "../../blocks/details";
import { type Part, part } from "../../blocks/figure";
import { oval, softPolygon } from "../../blocks/outlines";
import type { Point } from "../../blocks/path";
import { rarities, type Tone, tones } from "../../blocks/tones";
import { icon } from "./icon";

const { gold, white } = tones;

/** A sleeping baby's face with its curl. */
const face: Part[] = [
  part("ears", oval(-25, 4, 7) + oval(25, 4, 7), "gold", { inlaid: true, flat: "light" }),
  part(
    "face",
    "M-25 4C-27 -14 -16 -24 0 -24C16 -24 27 -14 25 4C24 18 14 25 0 25C-14 25 -24 18 -25 4Z",
    "gold",
    {
      inlaid: true,
      flat: "light",
      over:
        stroke("M-17 1q6 6 12 0M5 1q6 6 12 0", gold.line, 4.5) +
        spot(-16, 11, 4.5, 3, gold.base) +
        spot(16, 11, 4.5, 3, gold.base) +
        stroke("M-5 13q5 5 10 0", gold.line, 4) +
        stroke("M0 -23q-9 4 -6 10q7 3 8 -4", gold.line, 4.5),
    },
  ),
];

/** Points of a circle round the middle. */
const ring = (count: number, r: number, turn = 0) =>
  Array.from({ length: count }, (_, i): Point => {
    // Taking off 90 degrees puts the first point at the top, and as y grows downwards the rest
    // follow clockwise. With a count of 8, point 2 comes out at 0 degrees, on the far right.
    const angle = ((i * 360) / count + turn - 90) * (Math.PI / 180);
    return [r * Math.cos(angle), r * Math.sin(angle)];
  });

/** A rim drawn in and out `count` times. */
const scallops = (count: number, outer: number, inner: number, soft: number) =>
  softPolygon(
    ring(count * 2, 1).map(([x, y], i): Point => {
      // The ring has radius 1 and twice `count` points, so even ones become tips and odd ones
      // notches, and the first tip is at the top.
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
  // The middle has a radius of 38, so studs must lie further out than that to be seen. On the
  // plain circle of 53 the band is 15 wide, and studs at 46 run along its centre.
  return icon([
    part("rim", rim, tone, { over: onRim }),
    part("coin", oval(0, 0, 38), "gold", { shift: [4, 4] }),
    ...face,
  ]);
}

const { common, uncommon, rare, epic, legendary, mythic } = rarities;
const circle = oval(0, 0, 53);

export const coinCommon = () => coin(common, circle);
export const coinUncommon = () => coin(uncommon, circle, studs(8, 46, 3.6, uncommon.light));
export const coinRare = () => coin(rare, scallops(12, 56, 50, 6), studs(12, 46, 3.6, rare.light));
/**
 * Tips and studs are equal in number and both start at the top, so each stud sits under a tip. It
 * needs that room: 48 + 5 reaches past the notches at 50.
 */
export const coinEpic = () => coin(epic, scallops(8, 60, 50, 10), studs(8, 48, 5, epic.light));
export const coinLegendary = () =>
  coin(legendary, scallops(10, 62, 48, 8), studs(10, 49, 5, white.base));
/**
 * Sixteen tips lie 22.5 degrees apart. The eight gold studs take every second one, and the white
 * ones, turned by 22.5, take those between.
 */
export const coinMythic = () =>
  coin(
    mythic,
    scallops(16, 62, 50, 6),
    studs(8, 49, 6, gold.light) + studs(8, 48, 3, white.base, 22.5),
  );
