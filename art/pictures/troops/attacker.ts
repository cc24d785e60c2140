/*
 * Builds one picture as a string: a pillow made around 0, 0 is moved to its height by place and
 * handed to trooper with the pose, and figure turns the resulting parts into the drawing.
 */
import { trooper } from "../../blocks/baby";
import { fill, stroke } from "../../blocks/details";
import { figure, looks, part, place } from "../../blocks/figure";
import { hair } from "../../blocks/hair";
import { hats } from "../../blocks/headwear";
import { moon, star } from "../../blocks/marks";
import { tones } from "../../blocks/tones";
import { cushion } from "../../blocks/treats";

const { red, sky } = tones;

/** The Pillow Fighter, his pillow raised high. */
export function attacker(): string {
  // Feet, hands, buttons and pillow are offsets from this centre, so changing it moves them
  // together: the hands land at 30.5 and 178.5, with the pillow midway at 104.5.
  const x = 104.5;
  const pillow = part("pillow", cushion(174, 98), "white", {
    inside:
      fill(star(50, 2, 17), sky.base) +
      fill(moon(0, 0, 24, -20), sky.base) +
      fill(star(-50, 2, 14), sky.base),
  });
  return figure(
    trooper({
      x,
      tilt: -4,
      lean: 6,
      skin: "skinA",
      iris: "green",
      suit: "red",
      mood: "shout",
      eyes: "keen",
      brow: 5,
      booties: "blue",
      hat: [...hair.parted("orange"), ...hats.headband("blue")],
      overSuit: stroke(`M${x - 3} 266V326`, red.line, 4, { dashes: "0.1 13" }),
      farFoot: [x - 34, 349],
      nearFoot: [x + 34, 338, { turn: -26 }],
      farHand: [x - 74, 106],
      farHeld: place([pillow], { x, y: 64, turn: -4 }),
      nearHand: [x + 74, 98],
    }),
    looks.baby,
  );
}
