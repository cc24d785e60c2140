import { bigKid } from "../../blocks/baby";
import { fill, stroke } from "../../blocks/details";
import { figure, looks, part, place } from "../../blocks/figure";
import { hair, hats } from "../../blocks/headwear";
import { moon, star } from "../../blocks/marks";
import { tones } from "../../blocks/tones";
import { cushion } from "../../blocks/treats";

const { gold, sky, white } = tones;

/** The Big Kid Pillow Fighter, in full swing. */
export function eliteAttacker(): string {
  const x = 160;
  const far = part("pillow", cushion(112, 84), "white", {
    inside: fill(star(0, 0, 20), sky.base),
  });
  const near = part("pillow", cushion(108, 82), "sky", {
    inside: fill(moon(0, 0, 20), white.base),
  });
  return figure(
    bigKid({
      x,
      tilt: -5,
      lean: 7,
      skin: "skinA",
      iris: "green",
      suit: "red",
      booties: "blue",
      cuffs: "gold",
      mood: "grin",
      eyes: "keen",
      brow: 5,
      hat: [...hair.bun("orange"), ...hats.headband("blue")],
      behind: [
        part(
          "cape",
          `M${x - 30} 212C${x - 20} 270 ${x - 10} 320 ${x + 16} 336C${x + 60} 340 ${x + 112} 316 ${x + 128} 282C${x + 134} 262 ${x + 112} 262 ${x + 112} 240C${x + 96} 222 ${x + 60} 216 ${x + 34} 210Z`,
          "gold",
          {
            shift: [-12, -4],
            inside: stroke(
              `M${x + 50} 236Q${x + 80} 280 ${x + 74} 340M${x + 84} 232Q${x + 106} 262 ${x + 104} 310`,
              gold.shade,
              6,
            ),
          },
        ),
      ],
      clothes: [
        part("belt", `M${x - 58} 270Q${x} 288 ${x + 58} 270V286Q${x} 306 ${x - 58} 286Z`, "gold", {
          inlaid: true,
          shift: [-2, -4],
        }),
      ],
      collar: [
        part(
          "collar",
          `M${x - 40} 206C${x - 24} 224 ${x + 24} 224 ${x + 40} 206C${x + 52} 216 ${x + 48} 234 ${x} 236C${x - 48} 234 ${x - 52} 216 ${x - 40} 206Z`,
          "gold",
          { shift: [-4, -5] },
        ),
      ],
      farFoot: [x - 48, 349, { bow: 8 }],
      nearFoot: [x + 42, 340, { turn: -22 }],
      farHand: [x - 88, 226, { shape: "fist", bow: 6 }],
      farHeld: place([far], { x: x - 88, y: 260, turn: -12, scale: 0.92 }),
      nearHand: [x + 98, 156, { shape: "fist", turn: 20, bow: 8 }],
      nearHeld: place([near], { x: x + 98, y: 118, turn: 16, scale: 0.88 }),
    }),
    looks.baby,
  );
}
