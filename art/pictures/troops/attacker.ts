import { trooper } from "../../blocks/baby";
import { fill, stroke } from "../../blocks/details";
import { figure, looks, part, place, plug } from "../../blocks/figure";
import { hair, hats } from "../../blocks/headwear";
import { moon, star } from "../../blocks/marks";
import { tones } from "../../blocks/tones";
import { cushion } from "../../blocks/treats";

const { red, sky } = tones;

/** The Pillow Fighter, pillow over the shoulder and ready to swing. */
export function attacker(): string {
  const pillow = part("pillow", cushion(136, 244), "white", {
    inside:
      fill(star(38, -66, 16), sky.base) +
      fill(moon(-6, -84, 20, -20), sky.base) +
      fill(star(-42, -64, 12), sky.base),
  });
  return figure(
    trooper({
      x: 102,
      skin: "skinA",
      suit: "red",
      mood: "grin",
      brow: 4,
      booties: "blue",
      hat: [...hair.parted("orange"), ...hats.headband("blue")],
      overSuit: stroke("M100 266V326", red.line, 4, { dashes: "0.1 13" }),
      behind: [plug(153, 238, 5), ...place([pillow], { x: 120, y: 142, turn: 4 })],
      farHand: [34, 296],
      nearHand: [176, 262],
    }),
    looks.baby,
  );
}
