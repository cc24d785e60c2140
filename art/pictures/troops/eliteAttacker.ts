/*
 * Draws the bigger pillow fighter through bigKid, with a pillow for either hand, a cape behind and
 * a belt and collar on top. The garments are written as offsets from one centre x, while the
 * pillows are made around 0, 0 and brought to the hands by place.
 */
import { bigKid } from "../../blocks/baby";
import { fill, stroke } from "../../blocks/details";
import { figure, looks, part, place } from "../../blocks/figure";
import { hair } from "../../blocks/hair";
import { hats } from "../../blocks/headwear";
import { moon, star } from "../../blocks/marks";
import { tones } from "../../blocks/tones";
import { cushion } from "../../blocks/treats";

const { gold, sky, white } = tones;

/** The Big Kid Pillow Fighter, in full swing. */
export function eliteAttacker(): string {
  const x = 108;
  // The two pillows swap colours: a sky star on white here, a white moon on sky for the near one.
  const far = part("pillow", cushion(98, 76), "white", {
    inside: fill(star(0, 0, 20), sky.base),
  });
  const near = part("pillow", cushion(150, 84), "sky", {
    inside: fill(moon(0, 0, 20), white.base),
  });
  // Skin, iris, suit, hair and headband repeat those of attacker, so change them in both files to
  // keep the pair alike. The belt's edges are quadratic curves, which pass halfway to their
  // control point: the upper one sags from 270 at the sides to 279 in the middle, not to the 288
  // written in the path.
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
      hat: [...hair.parted("orange"), ...hats.headband("blue")],
      behind: [
        part(
          "cape",
          `M${x - 30} 212C${x - 20} 270 ${x - 10} 320 ${x + 10} 336C${x + 46} 344 ${x + 78} 330 ${x + 92} 300C${x + 96} 282 ${x + 84} 276 ${x + 86} 256C${x + 78} 228 ${x + 56} 216 ${x + 34} 210Z`,
          "gold",
          {
            shift: [-12, -4],
            inside: stroke(`M${x + 46} 240Q${x + 64} 286 ${x + 56} 340`, gold.shade, 6),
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
      farFoot: [x - 44, 349, { bow: 8 }],
      nearFoot: [x + 42, 340, { turn: -22 }],
      farHand: [x - 66, 240, { shape: "fist", bow: 8 }],
      farHeld: place([far], { x: x - 44, y: 274, turn: -10, scale: 0.94 }),
      nearHand: [x + 76, 92, { shape: "fist", turn: 10, bow: 6 }],
      nearHeld: place([near], { x: x + 12, y: 62, turn: 4, scale: 0.96 }),
    }),
    looks.baby,
  );
}
