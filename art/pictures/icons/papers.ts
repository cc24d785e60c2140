/*
 * Draws things made of paper, and the tools that go with them, as icons. Most sheets are a plain
 * outline with their writing or creases as strokes inside, and a star, heart or pin on top to tell
 * them apart at a small size. The book and the ticket are drawn level and tilted by the turn
 * passed to icon, which measures them after turning, so they still fit. The feather alone is
 * turned by place, while its pot stays upright.
 */
import { dot, fill, stroke } from "../../blocks/details";
import { part, place } from "../../blocks/figure";
import { heart, star } from "../../blocks/marks";
import { limb, oval, polygon, roundRect } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";
import { icon } from "./icon";

/**
 * Rulings and creases use a shade or line colour of the paper, so they stay softer than the
 * contour.
 */
const { biscuit, cream, gold, grass, red, white } = tones;

/** A folded map with a dotted way. */
export function map(): string {
  // The creases stand at x = 46 and 82, making three panels 36 wide. Top and bottom edges step by
  // the same 14, so the sheet is 90 high at every fold: 26 to 116, then 12 to 102.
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
  // Runs from 0 to 130, past the sheet on both sides, so that no paper shows between the land and
  // the edge.
  const land = "M0 60Q30 40 46 56Q66 78 92 58Q108 46 130 60V130H0Z";
  // The band from 46 to 82 darkens the middle panel and must keep to the creases of the sheet.
  // Dashes of 0.1 with gaps of 14 turn the stroke into dots. The way ends at 84,72, next to the
  // tip of the pin at 92,72, so the two should move together.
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

/**
 * The flap is inlaid and adds nothing to the measured size. Its tip reaches down between the two
 * seams, and the seal at 64,72 sits over it.
 */
export const letter = () =>
  icon([
    part("envelope", roundRect(8, 22, 112, 84, 12), "white", {
      inside: stroke("M10 104L46 66M118 104L82 66", white.line, 4),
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

/** A red book with a star. */
export const book = () =>
  icon(
    [
      part("pages", roundRect(24, 20, 88, 96, 8), "white", {
        inside: stroke("M30 106H120M30 113H120", white.line, 3),
      }),
      part(
        "cover",
        "M30 8H106Q114 8 114 16V92H32Q22 92 22 104Q22 118 34 118H114V120H32Q12 120 12 102V26Q12 8 30 8Z",
        "red",
        {
          over: fill(star(68, 48, 27), gold.base),
        },
      ),
    ],
    -6,
  );

/** A page of the calendar with its rings. */
export const calendar = () =>
  icon([
    part("page", roundRect(12, 20, 104, 98, 14), "white"),
    part("head", "M12 48V34Q12 20 26 20H102Q116 20 116 34V48Z", "red"),
    part("ring", limb(40, 16, 40, 32, 7), "gold"),
    part("ring", limb(88, 16, 88, 32, 7), "gold"),
    part("star", star(64, 84, 27), "gold", { inlaid: true, shift: [-3, -3] }),
  ]);

/** Three rising bars. */
export const chart = () =>
  icon([
    part("bar", roundRect(10, 74, 32, 42, 8), "blue"),
    part("bar", roundRect(48, 44, 32, 72, 8), "gold"),
    part("bar", roundRect(86, 12, 32, 104, 8), "red"),
  ]);

/** A gold ticket with a star. */
export const ticket = () =>
  icon(
    [
      part(
        "ticket",
        "M18 30H110Q120 30 120 40V52A13 13 0 0 0 120 78V90Q120 100 110 100H18Q8 100 8 90V78A13 13 0 0 0 8 52V40Q8 30 18 30Z",
        "gold",
        {
          inside: stroke("M32 36V96M96 36V96", gold.shade, 5, { dashes: "6 10" }),
          over: fill(star(64, 66, 23), red.base),
        },
      ),
    ],
    -16,
  );

/** A feather pen in its pot of ink. */
export const quill = () =>
  icon([
    ...place(
      [
        part("shaft", limb(0, 30, 0, 66, 3.5), "gold", { shift: [-1, 0] }),
        part(
          "feather",
          "M0 44C-12 38 -24 28 -24 8L-12 8L-26 -4C-26 -34 -6 -56 12 -70C26 -50 30 -24 26 -2L14 4L25 10C22 28 12 38 0 44Z",
          "sky",
          { shift: [-5, -4], over: stroke("M0 42Q-2 0 9 -44", white.base, 5) },
        ),
      ],
      { x: 62, y: 42, turn: 30 },
    ),
    part("neck", roundRect(12, 66, 40, 18, 6), "gold"),
    part("pot", "M8 82H56Q68 92 66 108Q64 122 50 122H14Q0 122 -2 108Q-4 92 8 82Z", "purple", {
      over: stroke("M9 104Q10 95 17 93", "#ffffff", 6),
    }),
  ]);
