import { fill, shine, stroke } from "../../blocks/details";
import { part, place } from "../../blocks/figure";
import { heart } from "../../blocks/marks";
import { hole, limb, oval, roundRect } from "../../blocks/outlines";

import { tones } from "../../blocks/tones";
import { icon } from "./icon";

const { biscuit, gold, white, wood } = tones;

/** A school bag. */
export const bag = () =>
  icon([
    part(
      "loop",
      "M46 24V16Q46 4 64 4Q82 4 82 16V24H72V18Q72 14 64 14Q56 14 56 18V24Z",
      "chocolate",
    ),
    part("pocket", roundRect(8, 66, 22, 40, 9), "red"),
    part("pocket", roundRect(98, 66, 22, 40, 9), "red"),
    part(
      "bag",
      "M20 58C20 30 36 18 64 18C92 18 108 30 108 58V104Q108 118 94 118H34Q20 118 20 104Z",
      "red",
    ),
    part("pocket", roundRect(34, 78, 60, 40, 12), "red", { inlaid: true }),
    part("flap", "M20 58C20 30 36 18 64 18C92 18 108 30 108 58Q64 82 20 58Z", "red", {
      inlaid: true,
      over: shine("M32 48Q34 34 46 30", 6),
    }),
    part("buckle", roundRect(53, 60, 22, 26, 7), "gold"),
  ]);

/** A toy chest tied with a bow. */
export const reward = () =>
  icon([
    part("chest", "M14 66H114V104Q114 118 100 118H28Q14 118 14 104Z", "purple", {
      inside: fill("M10 96Q32 96 32 120H10ZM118 96Q96 96 96 120H118Z", gold.base),
    }),
    part("lid", "M12 68V56Q12 22 44 22H84Q116 22 116 56V68Z", "purple", {
      over: shine("M25 54Q25 38 38 35", 6),
    }),
    part("rim", roundRect(8, 62, 112, 14, 6), "gold"),
    part("ribbon", "M52 24H76V118H52Z", "red", { inlaid: true }),
    part("loop", "M62 30C40 36 20 30 22 14C26 -2 54 4 64 26Z", "red"),
    part("loop", "M66 30C88 36 108 30 106 14C102 -2 74 4 64 26Z", "red"),
    part("knot", oval(64, 27, 13, 12), "red"),
  ]);

/** A barrel of milk, filled to the brim. */
export const barrel = () =>
  icon([
    part("barrel", "M28 22H100C116 50 116 88 100 116Q64 124 28 116C12 88 12 50 28 22Z", "wood", {
      shift: [-9, -3],
      inside: stroke("M50 20C44 50 44 90 50 124M78 20C84 50 84 90 78 124", wood.shade, 4),
    }),
    part("hoop", "M17 82Q64 94 111 82L107 98Q64 110 21 98Z", "gold"),
    part("rim", oval(64, 24, 42, 15), "gold"),
    part(
      "milk",
      "M30 24C30 18 46 15 64 15C82 15 98 18 98 24C98 28 92 30 86 31V58C86 70 68 70 68 58V34C46 34 30 30 30 24Z",
      "white",
      { inlaid: true, shift: [-4, -4] },
    ),
  ]);

/** A picnic basket with its cloth. */
export const basket = () =>
  icon([
    part("handle", "M14 66C14 -10 114 -10 114 66H100C100 12 28 12 28 66Z", "biscuit"),
    part("basket", "M12 62H116L106 108Q104 118 94 118H34Q24 118 22 108Z", "biscuit", {
      inside: stroke("M6 94H122M40 60L44 122M64 60V122M88 60L84 122", biscuit.shade, 5),
    }),
    part(
      "cloth",
      "M10 56H118Q122 56 120 62L108 84L88 66L64 90L40 66L20 84L8 62Q6 56 10 56Z",
      "red",
      {
        inside: stroke("M6 64H122M34 50V90M64 50V92M94 50V90", white.base, 5),
      },
    ),
  ]);

/** Two crates with straw. */
export function crates(): string {
  const crate = (x: number, y: number, width: number, height: number) =>
    part("crate", roundRect(x, y, width, height, 6), "wood", {
      inside:
        stroke(`M${x} ${y + height}L${x + width} ${y}`, wood.light, 13) +
        `<rect x="${x + 4}" y="${y + 4}" width="${width - 8}" height="${height - 8}" fill="none" stroke="${wood.light}" stroke-width="11"/>`,
    });
  const straw =
    "M12 44C6 36 4 28 8 24C14 24 18 26 20 28C20 20 24 14 30 12C34 16 36 20 37 24C42 16 48 12 54 14C56 20 55 24 54 28C62 22 70 22 76 26C76 34 72 40 66 46Z";
  const stalks = "M20 44Q16 36 12 30M32 44Q31 30 30 22M46 44Q48 30 52 20M58 44Q64 34 70 30";
  const hay = part("straw", straw, "gold", { over: stroke(stalks, gold.shade, 4) });
  return icon([
    hay,
    crate(6, 40, 76, 78),
    ...place([hay], { x: 60, y: 42, scale: 0.72 }),
    crate(62, 70, 60, 48),
  ]);
}

/** A small safe with its key. */
export const vault = () =>
  icon([
    part("foot", roundRect(20, 102, 26, 16, 6), "steel"),
    part("foot", roundRect(82, 102, 26, 16, 6), "steel"),
    part("safe", roundRect(10, 10, 108, 100, 18), "steel", {
      shift: [-8, -8],
      inside: shine("M24 44V36Q24 24 36 24H44", 6),
    }),
    part("plate", oval(64, 60, 36), "steel", { inlaid: true, shift: [4, 4] }),
    part("bit", limb(64, 60, 64, 82, 7), "gold", { inlaid: true }),
    part("bow", heart(64, 50, 21) + hole(heart(64, 49, 8), 64), "gold", {
      inlaid: true,
    }),
  ]);
