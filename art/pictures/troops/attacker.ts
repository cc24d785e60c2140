import { trooper } from "../../blocks/baby";
import { fill, stroke } from "../../blocks/details";
import { figure, looks, part, place, plug } from "../../blocks/figure";
import { hair, hats } from "../../blocks/headwear";
import { moon, star } from "../../blocks/marks";
import { limb } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";
import { cushion } from "../../blocks/treats";

const { red, sky, white } = tones;

/** A pillow's feather standing on 0, 0. */
const feather = part("feather", "M0 0C-22 -14 -26 -50 -2 -76C20 -56 22 -18 0 0Z", "white", {
  over: stroke("M0 6Q-4 -30 -2 -56", white.line, 4),
});

/** The Pillow Fighter: a feather of the last fight in the headband. */
export function attacker(): string {
  const pillow = part("pillow", cushion(150, 100), "white", {
    inside:
      fill(star(34, -20, 17), sky.base) +
      fill(moon(-14, -22, 18, -20), sky.base) +
      fill(star(-48, -4, 12), sky.base),
  });
  return figure(
    trooper({
      x: 102,
      skin: "skinA",
      suit: "red",
      mood: "grin",
      brow: 4,
      booties: "sky",
      hat: [
        ...place([feather], { x: -64, y: -52, turn: -24 }),
        ...hair.parted("orange"),
        ...hats.headband("sky"),
      ],
      overSuit: stroke("M100 266V326", red.line, 4, { dashes: "0.1 13" }),
      behind: [
        plug(153, 238, 5),
        part("corner", limb(178, 260, 174, 130, 9, 22), "white"),
        ...place([pillow], { x: 115, y: 77, turn: 17 }),
      ],
      farHand: [34, 296],
      nearHand: [176, 262],
    }),
    looks.baby,
  );
}
