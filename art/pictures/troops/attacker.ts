import { trooper } from "../../blocks/baby";
import { fill, stroke } from "../../blocks/details";
import { figure, looks, part, place } from "../../blocks/figure";
import { hair, hats } from "../../blocks/headwear";
import { moon, star } from "../../blocks/marks";
import { tones } from "../../blocks/tones";
import { cushion } from "../../blocks/treats";

const { red, sky } = tones;

/** The Pillow Fighter, his pillow raised high. */
export function attacker(): string {
  const pillow = part("pillow", cushion(178, 96), "white", {
    inside:
      fill(star(50, 2, 17), sky.base) +
      fill(moon(0, 0, 24, -20), sky.base) +
      fill(star(-50, 2, 14), sky.base),
  });
  return figure(
    trooper({
      x: 104.5,
      tilt: -3,
      skin: "skinA",
      suit: "red",
      mood: "shout",
      brow: 5,
      booties: "blue",
      hat: [...hair.parted("orange"), ...hats.headband("blue")],
      overSuit: stroke("M102 266V326", red.line, 4, { dashes: "0.1 13" }),
      farHand: [29, 106],
      farHeld: place([pillow], { x: 104, y: 62, turn: -4 }),
      nearHand: [180, 98],
    }),
    looks.baby,
  );
}
