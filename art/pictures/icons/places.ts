import { fill, stroke } from "../../blocks/details";
import { part } from "../../blocks/figure";
import { heart } from "../../blocks/marks";
import { limb, oval, roundRect } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";
import { icon } from "./icon";

const { cream, purple, red, wood } = tones;

/** The keep's tower over its battlements. */
export const castle = () =>
  icon([
    part("pole", limb(64, -8, 64, 20, 4), "wood"),
    part("flag", "M67 -12Q80 -16 88 -10T106 -11L100 0L106 11Q96 15 88 9T67 9Z", "gold"),
    part("turret", "M40 44H88V90H40Z", "cream", {
      shift: [-8, 0],
      inside: fill("M30 40H98V58Q64 68 30 58Z", cream.line, 0.35),
      over: fill("M56 76V70A8 8 0 0 1 72 70V76Z", cream.line),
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
    part("door", "M48 123V112A16 16 0 0 1 80 112V123Z", "wood", { shift: [-5, -3] }),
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

/** A cradle of gold under a purple hood. */
export const crib = () =>
  icon([
    part("rocker", "M16 98Q64 120 112 98Q122 96 120 108Q64 136 8 108Q6 96 16 98Z", "gold"),
    part("pillow", oval(38, 56, 24, 14), "white"),
    part("hood", "M58 64V8C94 8 118 30 118 64Z", "purple", {
      inside: stroke("M58 64L80 8M58 64L112 26", purple.shade, 5),
    }),
    part("frill", limb(58, 10, 58, 62, 7), "white"),
    part("cradle", "M10 58H118Q124 58 122 66L112 102Q64 118 16 102L6 66Q4 58 10 58Z", "gold", {
      over: fill(heart(64, 86, 15), purple.base),
    }),
  ]);
