/*
 * Draws three cake icons. `tier` works out an iced layer of any width centred on 64, and `cake`
 * and `cakeMega` stack its parts; the cupcake is drawn by hand. The three tiers are listed from
 * the bottom up, each 34 above the last but 38 high, so every upper one overlaps the one below by
 * 4.
 */
import { crescent, fill, shine, stroke } from "../../blocks/details";
import { type Part, part } from "../../blocks/figure";
import { oval, roundRect } from "../../blocks/outlines";
import { round } from "../../blocks/path";
import { type ToneName, tones } from "../../blocks/tones";
import { cherry } from "../../blocks/treats";
import { icon } from "./icon";

const { blue } = tones;

/** One round layer with icing running over its edge, its top at `y`. */
function tier(y: number, half: number, height: number, dough: ToneName, top: ToneName): Part[] {
  // The small cake, with y 54, half 51 and height 60, runs from 13 to 115.
  const [left, right] = [64 - half, 64 + half];
  // About one drip for every 22 units of width, rounded to a whole number: 51 / 11 gives 5. A
  // `half` under 5.5 would give none.
  const drops = Math.round(half / 11);
  // Sharing the width out again makes the drips fit exactly, here 102 / 5 = 20.4 each.
  const step = (2 * half) / drops;
  // The height from which the drips hang, about a third of the way down the layer.
  const low = y + height * 0.34;
  // The drips are made from right to left, because the icing's outline comes down its right side
  // first.
  const lobes = Array.from({ length: drops }, (_, i) => {
    const to = right - (i + 1) * step;
    // Long and short drips take turns, starting long. The curve reaches three quarters of this
    // value, so 60 * 0.46 = 27.6 hangs about 20.7.
    const drop = height * (i % 2 ? 0.26 : 0.46);
    return `C${round(to + step)} ${round(low + drop)} ${round(to)} ${round(low + drop)} ${round(to)} ${round(low)}`;
  });
  // The layer goes under its icing. The last drip ends at the left edge, and closing the path
  // draws that side.
  return [
    part("layer", roundRect(left, y, 2 * half, height, 9), dough),
    part(
      "icing",
      `M${round(left)} ${round(y + 12)}Q${round(left)} ${round(y)} ${round(left + 12)} ${round(y)}H${round(right - 12)}Q${round(right)} ${round(y)} ${round(right)} ${round(y + 12)}V${round(low)}${lobes.join("")}Z`,
      top,
      { shift: [-4, -4] },
    ),
  ];
}

/** A small cake with one candle. */
export const cake = () =>
  icon([
    part("flame", "M64 -4C76 8 78 18 64 24C50 18 52 8 64 -4Z", "gold"),
    part("candle", roundRect(56, 24, 16, 36, 5), "white", {
      inside: stroke("M52 42L76 32M52 56L76 46", blue.base, 6),
    }),
    ...tier(54, 51, 60, "chocolate", "pink"),
  ]);

/** Three tiers under a star. */
export const cakeMega = () =>
  icon([
    part("top", oval(64, 6, 12), "red", { over: shine("M58 4Q59 0 63 -1", 4) }),
    ...tier(82, 53, 38, "gold", "white"),
    ...tier(48, 38, 38, "gold", "white"),
    ...tier(14, 23, 38, "gold", "white"),
  ]);

/** A cupcake with a cherry. */
export function cakeParty(): string {
  // Used both as the cup's outline and for the crescent of shade, so that the two cannot drift
  // apart.
  const cup = "M22 72H106L96 112Q94 118 88 118H40Q34 118 32 112Z";
  // The swirls go from wide to narrow, each lying over the top of the one before. The cherry is
  // first, so the smallest swirl hides its underside.
  return icon([
    ...cherry(64, 14, 16),
    part("cup", cup, "blue", {
      inside:
        fill("M36 70H50L53 120H42ZM64 70H78L75 120H64ZM92 70H106L94 120H86Z", blue.light) +
        crescent(cup, [-7, -3], blue.line, 0.25),
    }),
    part("swirl", "M18 78C4 70 12 52 26 52H102C116 52 124 70 110 78Q64 90 18 78Z", "pink"),
    part("swirl", "M30 56C18 48 26 34 38 34H90C102 34 110 48 98 56Q64 66 30 56Z", "pink"),
    part("swirl", "M44 38C32 34 42 22 64 16C86 22 96 34 84 38Q64 46 44 38Z", "pink"),
  ]);
}
