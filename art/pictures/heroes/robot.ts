import { hero } from "../../blocks/baby";
import { dot, fill, outlined, stroke } from "../../blocks/details";
import { figure, looks, type Part, part } from "../../blocks/figure";
import { heart } from "../../blocks/marks";
import { limb, oval, roundRect } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";

const { biscuit, gold, red, sky, white } = tones;

/** The window for the face runs the other way round, so that it stays a hole. */
const WINDOW =
  "M-64 -46C-80 -46 -84 -40 -84 -26V54C-84 70 -78 76 -62 76H62C78 76 84 70 84 54V-26C84 -40 80 -46 64 -46Z";

const box: Part[] = [
  part("spring", limb(0, -100, 0, -126, 5), "steel"),
  part("bulb", oval(0, -134, 15), "red", { shift: [-4, -4], over: dot(-5, -139, 4, "#ffffff") }),
  part("knob", roundRect(-114, 0, 24, 36, 8), "steel", { shift: [-3, -3] }),
  part("knob", roundRect(92, 0, 24, 36, 8), "steel", { shift: [-3, -3] }),
  part("head-box", `${roundRect(-102, -104, 204, 196, 12)}${WINDOW}`, "biscuit", {
    shift: [-9, -8],
    inside: fill("M-22 -110H22V-80H-22Z", biscuit.light),
    over: [-80, -56, 56, 80].map((x) => dot(x, -74, 6, biscuit.line)).join(""),
  }),
];

/** Beep-Boop Bolt: a cardboard robot with a feather for tickling. */
export function robot(): string {
  const x = 99.5;
  return figure(
    hero({
      wrapped: true,
      x,
      skin: "skinA",
      suit: "steel",
      booties: "red",
      mood: "oh",
      noEar: true,
      hat: box,
      clothes: [
        part("body-box", roundRect(x - 54, 186, 108, 118, 10), "biscuit", {
          inside: fill(`M${x - 12} 180h24v20h-24Z`, biscuit.light),
          over:
            outlined(roundRect(x - 36, 212, 50, 40, 6), sky.light, biscuit.line) +
            fill(heart(x - 11, 231, 13), red.base) +
            outlined(oval(x + 30, 220, 7), red.base, biscuit.line) +
            outlined(oval(x + 30, 242, 7), gold.base, biscuit.line) +
            stroke(`M${x - 32} 272h62M${x - 32} 286h40`, biscuit.shade, 6),
        }),
      ],
      farHand: [28, 270],
      farHeld: [
        part("quill", limb(32, 300, 27, 220, 3.5), "white"),
        part(
          "feather",
          "M28 252C14 250 8 238 10 226L18 228C8 216 8 202 13 192L20 198C16 180 24 164 38 154C50 168 54 186 50 196L43 193C50 206 50 218 46 228L39 224C42 238 38 248 28 252Z",
          "pink",
          { over: stroke("M29 246Q24 208 36 176", white.base, 4) },
        ),
      ],
      nearHand: [172, 272],
    }),
    looks.baby,
  );
}
