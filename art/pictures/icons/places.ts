import { crescent, dot, fill, stroke } from "../../blocks/details";
import { part } from "../../blocks/figure";

import { limb, oval, roundRect } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";
import { icon } from "./icon";

const { cream, gold, red, wood } = tones;

/** The keep's tower over its battlements. */
export const castle = () =>
  icon([
    part("pole", limb(64, -8, 64, 20, 4), "gold"),
    part("flag", "M67 -12Q80 -16 88 -10T106 -11L100 0L106 11Q96 15 88 9T67 9Z", "gold"),
    part("turret", "M40 44H88V90H40Z", "cream", {
      shift: [-8, 0],
      inside: fill("M30 40H98V58Q64 68 30 58Z", cream.line, 0.35),
    }),
    part("roof", "M64 8C74 30 100 34 104 50Q64 64 24 50C28 34 54 30 64 8Z", "red", {
      shift: [-8, -3],
    }),
    part(
      "wall",
      "M10 78Q10 74 14 74H32Q36 74 36 78V86H50V78Q50 74 54 74H74Q78 74 78 78V86H92V78Q92 74 96 74H114Q118 74 118 78V98Q118 102 112 104V122H16V104Q10 102 10 98Z",
      "cream",
      { shift: [-9, -3] },
    ),
    part("door", "M48 123V112A16 16 0 0 1 80 112V123Z", "cream", { flat: "line" }),
  ]);

/** A market stall with an awning. */
export function shop(): string {
  const awning =
    "M26 12H102Q108 12 110 18L119 50C119 66 97 66 97 52C97 66 75 66 75 52C75 66 53 66 53 52C53 66 31 66 31 52C31 66 9 66 9 50L18 18Q20 12 26 12Z";
  return icon([
    part("back", roundRect(20, 40, 88, 70, 4), "chocolate", { flat: "shade" }),
    part("post", limb(22, 50, 22, 100, 6), "wood"),
    part("post", limb(106, 50, 106, 100, 6), "wood"),
    part("counter", roundRect(12, 82, 104, 34, 8), "wood", {
      inside: stroke("M44 82V118M84 82V118", wood.shade, 4),
    }),
    part("awning", awning, "white", {
      shift: [0, 0],
      inside: fill(
        "M9 70V44L20 8H40L31 50V70ZM53 70V50L56 8H72L75 50V70ZM97 70V50L88 8H108L119 44V70Z",
        red.base,
      ),
    }),
  ]);
}

/** A cradle of gold with a purple blanket. */
export function crib(): string {
  const post = (x: number) => [
    part("post", limb(x, 30, x, 98, 8), "gold"),
    part("knob", oval(x, 22, 12), "gold"),
  ];
  return icon([
    part("pillow", oval(42, 48, 22, 16), "white"),
    part("blanket", "M46 62C50 34 72 30 88 36Q102 42 104 62V96H24V62Z", "purple"),
    ...[44, 64, 84].map((x) => part("bar", limb(x, 60, x, 94, 5), "gold")),
    part("rail", roundRect(16, 54, 96, 13, 6), "gold"),
    ...post(16),
    ...post(112),
    part("rocker", "M8 92Q64 116 120 92Q128 92 126 102Q64 134 2 102Q0 92 8 92Z", "gold"),
  ]);
}

/** A striped tent. */
export function tent(): string {
  const canvas = "M64 18C72 40 98 62 118 104Q120 116 108 116H20Q8 116 10 104C30 62 56 40 64 18Z";
  return icon([
    part("pole", limb(64, 6, 64, 24, 4), "wood"),
    part("flag", "M66 2L94 11L66 22Z", "gold"),
    part("tent", canvas, "white", {
      inside:
        fill("M64 10L-10 120H24ZM64 10L44 120H84ZM64 10L138 120H104Z", red.base) +
        crescent(canvas, [-8, -4], red.line),
    }),
    part("opening", "M64 62C70 80 82 100 86 118H42C46 100 58 80 64 62Z", "chocolate", {
      flat: "shade",
      inlaid: true,
    }),
  ]);
}

/** A little volcano. */
export const volcano = () =>
  icon([
    part(
      "puff",
      "M42 30C30 28 32 12 44 14C46 2 64 0 68 10C78 2 94 8 90 20C102 24 96 38 84 34Z",
      "white",
    ),
    part(
      "mountain",
      "M46 40H82C88 70 104 84 118 106Q122 118 108 118H20Q6 118 10 106C24 84 40 70 46 40Z",
      "wood",
    ),
    part(
      "lava",
      "M42 42Q42 34 50 34H78Q86 34 86 42C90 62 88 78 82 78C74 78 78 62 70 62C62 62 66 96 56 96C46 96 52 70 46 66C38 64 40 52 42 42Z",
      "orange",
      {
        inlaid: true,
      },
    ),
  ]);

/** A round door, ajar. */
export const door = () =>
  icon([
    part("frame", oval(64, 64, 53), "stone"),
    part("room", oval(64, 64, 41), "gold", { flat: "light" }),
    part(
      "leaf",
      "M64 23C82 30 90 46 90 64C90 82 82 98 64 105C42 105 23 86 23 64C23 42 42 23 64 23Z",
      "wood",
      {
        inside: stroke("M44 20V108M66 20V108", wood.shade, 4),
        over: dot(78, 66, 7, gold.base),
      },
    ),
  ]);
