import { trooper } from "../../blocks/baby";
import { dot, fill, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { hair, hats } from "../../blocks/headwear";
import { heart } from "../../blocks/marks";
import { limb, oval, roundRect } from "../../blocks/outlines";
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

/** A bent arm, its fist up. */
const flexed = (side: 1 | -1): Part[] => [
  part("arm", limb(side * 34, 274, side * 84, 268, 15, 18), "skinD"),
  part("muscle", oval(side * 62, 256, 20, 18), "skinD"),
  part("forearm", limb(side * 92, 264, side * 94, 228, 16, 13), "skinD"),
  part("fist", oval(side * 93, 210, 19, 18), "skinD", { shift: [-4, -4] }),
];

/** A baby who has grown again, and shows it. */
export function growth(): string {
  const baby = trooper({
    x: 0,
    skin: "skinD",
    suit: "skinD",
    mood: "grin",
    brow: 3,
    legs: "skinD",
    booties: "white",
    overSuit: stroke("M-4 288q4 5 8 0", skinD.line, 4.5),
    behind: [...flexed(-1), ...flexed(1)],
    clothes: [
      part(
        "nappy",
        "M-50 300C-20 312 20 312 50 300C54 326 46 344 34 350H-34C-46 344 -54 326 -50 300Z",
        "white",
        {
          over: fill(heart(0, 328, 11), red.base),
        },
      ),
    ],
    hair: hair.tuft(),
    hat: hats.headband("red"),
  });
  return figure(
    [...chart, ...place(baby, { x: 96, y: 320 - 10 - 374 * 0.76, scale: 0.76 })],
    looks.node,
  );
}
