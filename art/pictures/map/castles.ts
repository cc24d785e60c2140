/*
 * Draws the three looks of the castle, each a list of parts handed to `onLawn`, which puts the
 * lawn beneath and makes the figure. Parts are listed from back to front and from the ground up,
 * so walls come before what stands on them or hangs on their front. Positions are absolute in each
 * canvas, and its height decides where the lawn lies.
 */
import { band, door, eavesShadow, flag, parapet, turret } from "../../blocks/architecture";
import { spot } from "../../blocks/details";
import { figure, looks, type Part, part } from "../../blocks/figure";
import { softPolygon } from "../../blocks/outlines";
import { bell, bellTiles, drum, type Round, tower } from "../../blocks/solids";
import { PAVING, tones } from "../../blocks/tones";
import { balloon, bottle } from "../../blocks/treats";
import { crest } from "../buildings/keep";

const { cream, grass, red } = tones;

/** The Playhouse's looks, simplified, on a tile of lawn whose middle is 86 above the lower edge. */
function onLawn(height: number, castle: readonly Part[]): string {
  // A height of 234 puts the lawn's middle at y 148, 295 at 209 and 313 at 227. A castle's feet
  // are placed to suit that, so a change of height means moving its parts as well.
  const y = height - 86;
  // rounding takes a little off each corner
  const lawn = softPolygon(
    [
      [160, y - 84],
      [328, y],
      [160, y + 84],
      [-8, y],
    ],
    40,
  );
  // The paving is smaller than the light grass and 2 lower, which leaves a rim of grass: 14 wide
  // at the sides, 10 at the back and 6 at the front.
  const ground = spot(160, y + 2, 112, 52, grass.light) + spot(160, y + 4, 98, 44, PAVING.base);
  return figure(
    [part("lawn", lawn, "grass", { shift: [0, -9], inside: ground }), ...castle],
    looks.decor,
  );
}

/** First look: a broad low tower. */
export function castle(): string {
  // A `Round` holds x, the y of the foot's middle, the radius and the height. This wall therefore
  // ends at 162 - 66 = 96, above the eaves at 105, so no gap shows under the roof.
  const wall: Round = [160, 162, 66, 66];
  // Kept in a constant because the roof and its tiles have to get the same shape.
  const roof: Round = [160, 105, 82, 78];
  return onLawn(234, [
    tower("wall", wall, "cream", { inside: eavesShadow(160, 111, 78, "cream") }),
    bell("roof", roof, "red", { inside: bellTiles(roof, red.line, 7) }),
    ...flag(160, 34, 21, "gold"),
    ...crest(160, 126, 22),
    ...door(122, 187, { half: 14, rise: 20, lean: 4 }),
  ]);
}

/** Second look: two blue turrets beside the red one. */
export function castleTurrets(): string {
  // The front drum ends at 226 - 62 = 164, the y its parapet uses, and the red turret stands on
  // that top at 160. If the drum changes, these have to follow.
  return onLawn(295, [
    ...drum("back", [160, 190, 54, 70], "cream"),
    ...turret([88, 206, 32, 82], { rise: 66 }),
    ...turret([232, 206, 32, 82], { rise: 66 }),
    ...drum("front", [160, 226, 66, 62], "cream", { top: spot(160, 166, 60, 28, cream.shade) }),
    parapet([160, 164, 66], 25, "cream", 5),
    ...turret([160, 160, 40, 46], { roof: "red", rise: 78 }),
    ...flag(160, 38, 25, "gold"),
    ...crest(160, 151, 20),
    ...door(122, 250, { half: 15, rise: 22, lean: 5 }),
  ]);
}

/** Third look: five towers with gold rims, and the bottle. */
export function castlePalace(): string {
  // The slender red towers stand furthest back, with their feet at 198; the outer ones at 220 come
  // after and overlap them. The front drum ends at 230 - 58 = 172, where the parapet sits, and the
  // middle drum rises from there to 112 and carries the bottle.
  return onLawn(313, [
    ...turret([116, 198, 21, 116], { roof: "red", rim: "gold", rise: 50 }),
    ...turret([204, 198, 21, 116], { roof: "red", rim: "gold", rise: 50 }),
    ...turret([84, 220, 28, 70], { rim: "gold", rise: 56 }),
    ...turret([236, 220, 28, 70], { rim: "gold", rise: 56 }),
    ...balloon(84, 96, 6, 15, "pink"),
    ...balloon(236, 96, 6, 15, "purple"),
    ...drum("front", [160, 230, 70, 58], "cream", { top: spot(160, 174, 64, 30, cream.shade) }),
    band(160, 180, 73, 11, "gold"),
    parapet([160, 172, 70], 26, "cream", 5),
    ...drum("middle", [160, 170, 37, 58], "cream"),
    ...bottle(160, 118, 1),
    ...crest(160, 155, 20),
    ...door(202, 254, { half: 15, rise: 22, lean: -5 }),
  ]);
}
