import { awning, building, chimney, door, icingDots } from "../../blocks/architecture";
import { shine, spot } from "../../blocks/details";
import { dome, icing, type Round, tower } from "../../blocks/solids";
import { tones } from "../../blocks/tones";
import { cherry, cookie, sprinkles, wheat } from "../../blocks/treats";

const WALL: Round = [256, 340, 104, 92];

/** The Snack Farm, first look: a muffin bakery. */
export function mill(): string {
  const eavesShadow = spot(256, 268, 126, 62, tones.biscuit.line, 0.45);
  const strands = sprinkles([
    [190, 228, 20],
    [216, 186, -40],
    [252, 164, 10],
    [294, 172, 60],
    [326, 202, -20],
    [282, 218, -10],
    [236, 214, 70],
    [256, 256, 20],
    [206, 258, -60],
    [322, 250, 30],
  ]);
  return building([
    ...chimney(344, 270, 124),
    tower("wall", WALL, "biscuit", { inside: icingDots(WALL, -6) + eavesShadow }),
    dome("muffin", [256, 258, 124, 114], "chocolate"),
    icing("icing", [256, 238, 114, 104], "pink", [26, 44, 22, 50, 24, 40, 24], {
      inside: shine("M172 214q14 -46 60 -60", 11) + strands,
    }),
    ...cherry(256, 136),
    ...door(194, 385, { lean: 7 }),
    awning(150, 240, 312),
    ...wheat(324, 390),
    cookie(134, 372, 12),
    cookie(150, 386, 13),
    cookie(362, 384, 14),
  ]);
}
