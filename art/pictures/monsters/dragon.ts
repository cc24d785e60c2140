import { fill, shine, spot, stroke } from "../../blocks/details";
import { type Part, pair, part, place } from "../../blocks/figure";
import { limb, oval } from "../../blocks/outlines";
import { CHEEK, EYE, tones } from "../../blocks/tones";

const { gold, green } = tones;

/** A soft spike standing on (x, y). */
const spike = (x: number, y: number, size: number, turn: number): Part[] =>
  place([part("spike", "M-24 8Q-16 -24 0 -38Q16 -24 24 8Z", "orange", { shift: [-4, -4] })], {
    x,
    y,
    scale: size,
    turn,
  });

const wings = pair([
  part(
    "wing",
    "M22 -210C24 -292 62 -356 104 -372C116 -376 122 -366 116 -356C104 -334 114 -310 126 -298C108 -294 102 -272 108 -254C90 -254 78 -238 78 -216Z",
    "gold",
    { inside: stroke("M44 -214Q62 -300 108 -362M56 -214Q78 -266 114 -294", gold.shade, 8) },
  ),
]);

const back: Part[] = [
  ...spike(0, -250, 1.2, 0),
  part("back", "M-112 -30C-138 -160 -84 -256 0 -256C84 -256 138 -160 112 -30Z", "green", {
    shift: [-34, -30],
    inside: [-1, 1]
      .map(
        (side) =>
          spot(side * 76, -196, 10, 8, green.light) + spot(side * 98, -160, 7, 10, green.light),
      )
      .join(""),
  }),
];

const head = place(
  [
    ...pair([
      part("horn", limb(36, -72, 58, -112, 15, 7), "cream", { shift: [-4, -4] }),
      part("fin", "M62 -44Q92 -78 116 -72Q104 -54 116 -38Q100 -30 108 -6Q84 -4 64 -16Z", "gold"),
    ]),
    part(
      "head",
      "M-74 -26C-76 -70 -44 -92 0 -92C44 -92 76 -70 74 -26C78 -10 104 2 104 36C104 72 58 84 0 84C-58 84 -104 72 -104 36C-104 2 -78 -10 -74 -26Z",
      "green",
      {
        shift: [-12, -9],
        inside: fill("M-110 40Q0 74 110 40V100H-110Z", green.light),
        over:
          [-1, 1]
            .map(
              (side) =>
                stroke(`M${side * 18} -22q${side * 21} 20 ${side * 42} 0`, EYE, 9) +
                spot(side * 78, 22, 17, 11, CHEEK, 0.75) +
                spot(side * 24, 14, 7, 5.5, green.line),
            )
            .join("") + stroke("M-84 42Q0 72 84 42", green.line, 7),
      },
    ),
    part("tooth", "M-54 54L-46 72L-36 58Z", "white", { inlaid: true, shift: [-2, -2] }),
    part("tooth", "M54 54L46 72L36 58Z", "white", { inlaid: true, shift: [-2, -2] }),
    part("crest", "M-18 -74Q-12 -104 0 -114Q12 -104 18 -74Z", "orange", { shift: [-4, -4] }),
  ],
  { y: -126, scale: 0.9 },
);

const tail: Part[] = [
  part("tip", "M-92 -34C-116 -36 -134 -54 -134 -88C-108 -88 -88 -74 -82 -46Z", "orange", {
    shift: [-4, -4],
  }),
  part(
    "tail",
    "M122 -84C142 -22 80 2 4 2C-50 2 -104 -4 -118 -36C-116 -54 -98 -58 -88 -48C-70 -36 -40 -36 0 -36C44 -36 78 -48 84 -82C92 -104 114 -104 122 -84Z",
    "green",
    {
      shift: [-6, -7],
      inside: stroke(
        "M-62 -42L-68 6M-22 -40L-24 10M18 -40L22 10M56 -50L70 2M84 -66L116 -26",
        green.light,
        10,
      ),
    },
  ),
];

/** The real one: curled up like a cat, chin on its tail, snoring. */
export const sleepyDragon = (): Part[] => [
  ...wings,
  ...back,
  ...head,
  ...tail,
  part("bubble", oval(37, -98, 20), "sky", {
    shift: [-5, -5],
    over: shine("M26 -100q2 -9 10 -11", 6),
  }),
];
