/*
 * Draws a baby flexing both arms beside a giraffe-shaped height chart and returns the finished
 * picture as a string. The chart is in the picture's own coordinates, with nine marks 24 apart,
 * long and short in turn. The baby is built around x 0 and only then scaled and moved next to it.
 */
import { trooper } from "../../blocks/baby";
import { dot, fill, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { hair } from "../../blocks/hair";
import { hats } from "../../blocks/headwear";
import { hand } from "../../blocks/limbs";
import { heart } from "../../blocks/marks";
import { limb, roundRect } from "../../blocks/outlines";
import { moved } from "../../blocks/path";
import { EYE, tones } from "../../blocks/tones";

const { gold, red, skinD } = tones;

/** A giraffe whose neck measures children. */
const chart: Part[] = [
  part("horn", limb(204, 34, 200, 17, 4, 6), "wood", { shift: [-1, -1] }),
  part("horn", limb(220, 34, 222, 17, 4, 6), "wood", { shift: [-1, -1] }),
  part("neck", roundRect(192, 46, 40, 264, 8), "gold", {
    shift: [-6, -4],
    inside:
      stroke(
        Array.from({ length: 9 }, (_, i) => `M190 ${96 + i * 24}h${i % 2 ? 12 : 20}`).join(""),
        gold.line,
        5,
      ) + [110, 158, 206, 254].map((y) => dot(226, y, 9, gold.shade)).join(""),
  }),
  part(
    "giraffe",
    "M194 42C198 28 226 26 232 44C238 62 230 80 212 82H192C178 82 174 62 186 58C192 56 192 50 194 42Z",
    "gold",
    { over: dot(208, 50, 5.5, EYE) + dot(206, 48, 2, "#ffffff") + dot(187, 68, 3, gold.line) },
  ),
];

/** Flexed: the upper arm out, the fist beside the ear. */
const flexed = (side: 1 | -1): Part[] => [
  part(
    "arm",
    moved(
      "M28 262C48 246 66 244 76 254C78 238 76 226 78 214C82 202 104 204 106 216C110 244 108 272 96 284C76 296 44 296 28 290Z",
      { mirror: side < 0 },
    ),
    "skinD",
    { over: stroke(side < 0 ? "M-48 258q-14 -10 -26 4" : "M48 258q14 -10 26 4", skinD.line, 4) },
  ),
  ...hand(side, [side * 93, 204, { shape: "fist", turn: side * 10 }], "skinD"),
];

/** A baby who has grown again, and shows it. */
export function growth(): string {
  // Keep x at 0: `flexed` mirrors its arm around 0 and puts the fists at -93 and 93, so another x
  // would part them from the body. Skin, suit and legs share one tone to leave the baby bare but
  // for the nappy; the arms, hands and fine lines name that tone again and must change with it.
  const baby = trooper({
    x: 0,
    tilt: 4,
    skin: "skinD",
    iris: "teal",
    suit: "skinD",
    mood: "grin",
    eyes: "keen",
    brow: 4,
    legs: "skinD",
    booties: "red",
    overSuit: stroke("M-4 288q4 5 8 0", skinD.line, 4.5),
    behind: [...flexed(-1), ...flexed(1)],
    farFoot: [-30, 349],
    nearFoot: [32, 349],
    clothes: [
      part(
        "nappy",
        "M-54 298C-20 312 20 312 54 298C58 326 48 342 36 348H-36C-48 342 -58 326 -54 298Z",
        "white",
        {
          over: fill(heart(0, 326, 11), red.base),
        },
      ),
    ],
    hair: hair.tuft(),
    hat: hats.headband("red"),
  });
  // The y works out to 25.76, so a point at 374 in the baby's units lands on 310, the lower end of
  // the giraffe's neck. A new scale has to replace 0.76 in both places, or the baby no longer
  // stands level with the chart.
  return figure(
    [...chart, ...place(baby, { x: 95, y: 320 - 10 - 374 * 0.76, scale: 0.76 })],
    looks.node,
  );
}
