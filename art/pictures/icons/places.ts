import { crescent, dot, fill, stroke } from "../../blocks/details";
import { part } from "../../blocks/figure";
import { moon } from "../../blocks/marks";
import { limb, oval, roundRect } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";
import { icon } from "./icon";

const { cream, gold, purple, red, wood } = tones;

/** The keep's tower over its battlements. */
export const castle = () =>
  icon([
    part("pole", limb(64, 2, 64, 24, 4), "gold"),
    part("flag", "M67 0Q78 -4 86 1T102 0L96 10L102 20Q94 24 86 19T67 19Z", "gold"),
    part("turret", "M36 50H92V90H36Z", "cream", {
      shift: [-8, 0],
      inside: fill("M30 40H98V62Q64 72 30 62Z", cream.line, 0.35),
    }),
    part("roof", "M64 16C74 36 104 38 108 54Q64 70 20 54C24 38 54 36 64 16Z", "red", {
      shift: [-8, -3],
    }),
    part(
      "wall",
      "M8 74Q8 70 12 70H32Q36 70 36 74V83H50V74Q50 70 54 70H74Q78 70 78 74V83H92V74Q92 70 96 70H116Q120 70 120 74V94Q120 98 114 100V120H14V100Q8 98 8 94Z",
      "cream",
      { shift: [-9, -3] },
    ),
    part("door", "M47 121V111A17 17 0 0 1 81 111V121Z", "cream", { flat: "line" }),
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

/** A cradle of gold with a hood and a purple blanket. */
export const crib = () =>
  icon([
    part("pillow", oval(58, 50, 22, 17), "white"),
    part("blanket", "M52 68C54 24 108 22 112 68Z", "purple", {
      inside: dot(80, 48, 5, purple.light) + dot(98, 56, 5, purple.light),
    }),
    part("hood", "M10 68C2 24 30 2 58 8C48 22 46 44 50 68Z", "gold", {
      inside: stroke("M54 8C30 20 28 46 32 68", gold.shade, 5),
    }),
    part("basket", "M8 62H120L108 96Q106 102 98 102H30Q22 102 20 96Z", "gold", {
      over: fill(moon(64, 82, 15), purple.base),
    }),
    part("rocker", "M8 92Q64 114 120 92Q128 92 126 102Q64 132 2 102Q0 92 8 92Z", "gold"),
  ]);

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
