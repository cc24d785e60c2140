import { dot, fill, stroke } from "../../blocks/details";
import { part } from "../../blocks/figure";
import { heart, star } from "../../blocks/marks";
import { limb, oval, polygon, roundRect } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";
import { icon } from "./icon";

const { biscuit, cream, grass, red, white } = tones;

/** A folded map with a dotted way. */
export function map(): string {
  const sheet = polygon(
    [10, 26],
    [46, 12],
    [82, 26],
    [118, 12],
    [118, 102],
    [82, 116],
    [46, 102],
    [10, 116],
  );
  const land = "M0 60Q30 40 46 56Q66 78 92 58Q108 46 130 60V130H0Z";
  return icon([
    part("map", sheet, "cream", {
      shift: [0, 0],
      inside:
        fill(land, grass.base) +
        fill("M46 0H82V130H46Z", cream.line, 0.22) +
        stroke("M24 94Q44 96 52 82Q62 66 84 72", red.base, 8, { dashes: "0.1 14" }),
    }),
    part("pin", "M92 72C78 56 72 48 72 38A20 20 0 0 1 112 38C112 48 106 56 92 72Z", "red", {
      over: dot(92, 38, 7, "#ffffff"),
    }),
  ]);
}

export const letter = () =>
  icon([
    part("envelope", roundRect(8, 22, 112, 84, 12), "white", {
      inside: stroke("M10 104L46 66M118 104L82 66", white.line, 4),
      over: "",
    }),
    part(
      "flap",
      "M12 26Q16 22 22 22H106Q112 22 116 26Q116 32 112 36L72 74Q64 80 56 74L16 36Q12 32 12 26Z",
      "white",
      { inlaid: true },
    ),
    part("seal", heart(64, 72, 21), "red", { shift: [-4, -4] }),
  ]);

/** A scroll with a seal. */
export const reports = () =>
  icon([
    part("sheet", "M24 24H104V104H24Z", "cream", {
      inside: stroke("M38 46H90M38 62H90M38 78H58", biscuit.shade, 6),
    }),
    part("roll", limb(20, 22, 108, 22, 12), "cream"),
    part("roll", limb(20, 106, 108, 106, 12), "cream"),
    part("seal", oval(86, 84, 20), "red", { over: fill(star(86, 84, 11), red.light) }),
  ]);
