/*
 * Draws creatures and characters as SVG markup, one function without arguments for each picture.
 * Such a function lists its parts from back to front and hands them to icon, which measures the
 * outlines, then scales and centres the whole. So the skull can be laid out around 0,0 and the
 * mule between 0 and 128, and both still fill the canvas. Parts marked inlaid are left out of that
 * measuring, so they must stay within the outlines of the others, as the ninja's face does within
 * the hood. In inside and over, markup is joined as strings, and later pieces paint over earlier
 * ones.
 */
import { dot, fill, spot, stroke } from "../../blocks/details";
import { pair, part } from "../../blocks/figure";
import { heart } from "../../blocks/marks";
import { monsterHead } from "../../blocks/monster";
import { limb, oval, roundRect } from "../../blocks/outlines";
import { CHEEK, EYE, tones } from "../../blocks/tones";
import { moved } from "../../blocks/path";
import { icon } from "./icon";

/**
 * Tones taken out here serve the details, which need one plain colour such as pink.base or
 * green.line. A part is given its main tone by name instead, so "green" as a string and green as
 * an object both occur in the dragon: the string colours the whole head, while green.light fills
 * the belly-coloured lower face and green.line draws the nostrils and mouth. Renaming a tone
 * therefore means changing both forms. Gold and grass are read straight from tones where they are
 * needed.
 */
const { biscuit, cream, green, pink, stone, white } = tones;

/**
 * Draws a detail twice, first with side -1 and then with 1, and joins the two strings. The caller
 * multiplies x by side, so this mirrors about x = 0 and suits only drawings laid out around that
 * line. In the dragon side * 10, 20 and 30 give a left eyelid from -10 to -30 and a right one from
 * 10 to 30. An offset added after the product is not mirrored: the ninja's glints at side * 20 - 3
 * land on -23 and 17, left of the pupil in both eyes. Whole parts are doubled with pair instead,
 * since this handles strings.
 */
const both = (draw: (side: 1 | -1) => string) => draw(-1) + draw(1);

/** The goblins' face. */
export const ogre = () =>
  icon([
    ...pair([
      part("ear", "M58 -52C76 -94 110 -118 128 -110C142 -72 124 -22 88 6Z", "green", {
        inside: fill("M66 -42C80 -74 104 -94 116 -92C122 -66 108 -32 86 -12Z", pink.base),
      }),
    ]),
    part(
      "hair",
      "M-30 -78C-48 -96 -42 -120 -22 -124C-18 -112 -10 -110 0 -122C10 -134 28 -126 28 -116C44 -116 46 -96 30 -78Z",
      "orange",
    ),
    ...monsterHead({}, "green"),
  ]);

/** A green dragon, fast asleep. */
export const dragon = () =>
  icon([
    ...pair([
      part("horn", limb(22, -36, 40, -60, 10, 5), "gold"),
      part("fin", "M34 -26Q54 -46 66 -40Q58 -30 66 -20Q56 -16 60 -2Q48 -2 38 -6Z", "gold"),
    ]),
    part("crest", "M-11 -40Q-8 -62 0 -68Q8 -62 11 -40Z", "gold"),
    part(
      "head",
      "M-38 -14C-38 -40 -22 -52 0 -52C22 -52 38 -40 38 -14C40 -6 54 2 54 22C54 44 30 52 0 52C-30 52 -54 44 -54 22C-54 2 -40 -6 -38 -14Z",
      "green",
      {
        inside: fill("M-60 26Q0 44 60 26V60H-60Z", green.light),
        over:
          both((side) => stroke(`M${side * 10} -18Q${side * 20} -6 ${side * 30} -18`, EYE, 7)) +
          both((side) => spot(side * 15, 8, 5, 4, green.line)) +
          stroke("M-48 26Q0 44 48 26", green.line, 5),
      },
    ),
    part("bubble", oval(34, 10, 17), "sky", { flat: "light", over: dot(28, 4, 4.5, "#ffffff") }),
  ]);

/** A skull of sugar with a flower, asleep. */
export const skull = () =>
  icon([
    part(
      "skull",
      "M-50 -10C-50 -42 -28 -58 0 -58C28 -58 50 -42 50 -10C50 8 44 18 34 24V38Q34 50 22 50H-22Q-34 50 -34 38V24C-44 18 -50 8 -50 -10Z",
      "white",
      {
        shift: [-7, -7],
        over:
          both(
            (side) =>
              dot(side * 22, -4, 16, pink.base) +
              stroke(`M${side * 13} -5Q${side * 22} 5 ${side * 31} -5`, EYE, 6),
          ) +
          fill(heart(0, 17, 7, 180), pink.line) +
          stroke("M-18 34H18M-10 29V39M0 29V39M10 29V39", white.line, 4) +
          [0, 72, 144, 216, 288]
            .map(
              (turn) =>
                `<g transform="translate(0 -37) rotate(${turn})">${spot(0, -8, 6, 7, pink.shade)}</g>`,
            )
            .join("") +
          dot(0, -37, 5, tones.gold.base),
      },
    ),
  ]);

/** A boulder with a face, asleep for so long that a daisy grows on it. */
export const idol = () =>
  icon([
    part(
      "stone",
      "M-56 8C-60 -34 -34 -54 2 -54C38 -54 58 -30 58 8C60 34 54 52 34 54H-36C-54 52 -56 32 -56 8Z",
      "stone",
      {
        shift: [-10, -8],
        inside: fill(
          "M-60 -10C-58 -20 -50 -24 -44 -16C-36 -30 -24 -32 -16 -22C-8 -36 6 -36 12 -24C22 -36 34 -32 40 -22Q50 -28 62 -12V-70H-60Z",
          tones.grass.base,
        ),
        over:
          both((side) => stroke(`M${side * 17} 0Q${side * 28} 14 ${side * 39} 0`, stone.line, 7)) +
          spot(0, 38, 8, 7, stone.line),
      },
    ),
    part("nose", "M-8 -6Q0 -12 8 -6L14 16Q14 24 0 24Q-14 24 -14 16Z", "stone", { inlaid: true }),
    part(
      "daisy",
      [0, 72, 144, 216, 288]
        .map((turn) => moved(oval(0, -9, 8, 9), { x: 24, y: -54, turn }))
        .join(""),
      "white",
      { shift: [-2, -2], over: dot(24, -54, 6, tones.gold.base) },
    ),
  ]);

/** A donkey with panniers. */
export const mule = () =>
  icon([
    part("tail", limb(108, 62, 118, 86, 5, 7), "steel"),
    part("leg", limb(60, 92, 60, 114, 9, 8), "steel"),
    part("leg", limb(98, 92, 98, 114, 9, 8), "steel"),
    part("ear", limb(36, 30, 24, 4, 9, 6), "steel"),
    part("ear", limb(50, 30, 56, 2, 9, 6), "steel"),
    part("body", roundRect(38, 52, 74, 46, 22), "steel"),
    part("head", "M22 44C24 26 62 20 66 42C70 62 56 74 42 74H24C4 74 2 52 22 44Z", "steel", {
      inside: fill(oval(16, 66, 20, 18), cream.light),
      over: dot(36, 46, 5.5, EYE) + dot(34, 44, 2, "#ffffff") + dot(13, 60, 3, EYE),
    }),
    part("blanket", "M68 48H100V66H68Z", "red"),
    part("pannier", roundRect(64, 60, 40, 36, 9), "biscuit", {
      inside: stroke("M60 72H108M60 84H108M77 56V100M91 56V100", biscuit.shade, 4),
    }),
  ]);

/** A hobby horse. */
export const horse = () =>
  icon(
    [
      part("stick", limb(88, 86, 88, 144, 7), "wood"),
      part(
        "mane",
        "M64 8C92 0 102 14 100 24C116 28 120 42 112 50C124 60 122 74 112 80C120 92 112 104 100 102L70 40Z",
        "red",
      ),
      part("ear", "M54 30L58 4Q74 10 78 30Z", "white"),
      part(
        "head",
        "M58 20C84 14 108 48 104 94Q102 104 92 104H74Q64 104 66 94C68 84 66 76 58 74C48 80 40 84 32 86C16 90 6 80 8 68C10 56 22 50 30 42C38 30 44 22 58 20Z",
        "white",
        {
          shift: [-7, -7],
          inside: stroke("M26 42Q36 60 36 92M36 58Q64 56 86 34", tones.gold.base, 8),
          over: dot(54, 42, 7, EYE) + dot(52, 39.5, 2.6, "#ffffff") + dot(17, 68, 3.5, EYE),
        },
      ),
    ],
    -6,
  );

/** An open eye under a lid with lashes. */
export const eye = () =>
  icon([
    ...[
      [-46, -22, -58, -38],
      [0, -42, 0, -60],
      [46, -22, 58, -38],
    ].map(([x1, y1, x2, y2]) =>
      part("lash", limb(x1, y1, x2, y2, 6, 4.5), "night", { flat: "shade" }),
    ),
    part("lid", "M-60 8C-46 -32 -24 -46 0 -46C24 -46 46 -32 60 8Q0 30 -60 8Z", "purple", {
      shift: [-5, -5],
    }),
    part("white", "M-58 8C-36 -28 36 -28 58 8C38 46 -38 46 -58 8Z", "white", { shift: [0, 5] }),
    part("iris", oval(0, 8, 26), "blue", {
      shift: [3, 3],
      over: dot(0, 8, 14, EYE) + dot(-9, -2, 8, "#ffffff") + dot(9, 17, 3.5, "#ffffff"),
    }),
  ]);

/** A baby in a ninja's mask. */
export const ninja = () =>
  icon([
    part("knot", "M46 -20L74 -36Q78 -22 70 -14L80 0Q68 6 50 -4Z", "red", { shift: [-3, -3] }),
    part("hood", oval(0, 0, 56, 54), "night", { shift: [-9, -8] }),
    part(
      "face",
      "M-44 2C-44 -18 -20 -20 0 -20C20 -20 44 -18 44 2C44 20 20 24 0 24C-20 24 -44 20 -44 2Z",
      "skinB",
      {
        inlaid: true,
        over: both(
          (side) =>
            spot(side * 20, 3, 9, 13, EYE) +
            dot(side * 20 - 3, -3, 4, "#ffffff") +
            spot(side * 34, 14, 6, 4, CHEEK, 0.6),
        ),
      },
    ),
    part("band", "M-54 -18Q0 -42 54 -18L56 -32Q0 -58 -54 -34Z", "red", {
      inlaid: true,
      shift: [-3, -3],
    }),
  ]);
