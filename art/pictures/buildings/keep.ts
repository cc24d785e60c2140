/*
 * Draws three looks of the keep as picture strings, each a list of parts from back to front that
 * goes to building. Everything is placed in canvas coordinates round a middle of x = 256. Solids
 * are four numbers, x, foot, radius and height, and where a wall or roof also needs a pattern, the
 * same constant goes to both so that they fit. crest and sock are shared between looks.
 */
import {
  band,
  bricks,
  building,
  bunting,
  door,
  eavesShadow,
  flag,
  parapet,
  turret,
  window,
} from "../../blocks/architecture";
import { shine, spot, stroke } from "../../blocks/details";
import { type Part, part, place } from "../../blocks/figure";
import { limb, oval } from "../../blocks/outlines";
import { bell, bellTiles, drum, type Round, tower } from "../../blocks/solids";
import { type ToneName, tones } from "../../blocks/tones";
import { duck } from "../../blocks/toys";
import { balloon, bottle } from "../../blocks/treats";

const { cream, red } = tones;

/** The keep's sign: a milk bottle in a gold ring. */
export function crest(x: number, y: number, r: number): Part[] {
  // All sizes follow r. The bottle's offset of 50 shrinks to 0.625 of r, which stays inside the
  // sky face at 0.76: for r = 36 that is 22.5 against 27.4.
  return [
    part("crest-ring", oval(x, y, r), "gold", { shift: [-4, -4] }),
    part("crest", oval(x, y, r * 0.76), "sky", { shift: [3, 3] }),
    ...place(bottle(0, 50, 1, 0, "red"), { x, y, scale: r * 0.0125 }),
  ];
}

/** A sock hanging from 0, 0. */
const sock = (tone: ToneName): Part[] => [
  part("sock", "M-9 -2H9V20Q10 26 18 28Q27 31 24 40Q21 46 12 45Q-9 44 -9 28Z", tone, {
    shift: [-4, -3],
    inside: `<path d="M-12 9H14M-12 21H14" stroke="${tones.white.base}" stroke-width="6"/>`,
  }),
];

/** The Playhouse, first look: one broad tower under a red roof. */
export function keep(): string {
  const wall: Round = [256, 342, 106, 110];
  const roof: Round = [256, 225, 130, 138];
  const bib = part("bib", "M-13 -2Q0 10 13 -2Q20 34 0 36Q-20 34 -13 -2Z", "white", {
    shift: [-4, -3],
    over: stroke("M-6 22q6 5 12 0", red.base, 5),
  });
  // The washing line falls from y 292 at the post to 298 at the wall. Bib and sock are hung at 296
  // and 299 with tops that start 2 higher, so they meet the line; move them along x and y has to
  // follow.
  return building([
    tower("wall", wall, "cream", {
      inside: bricks(wall, cream.shade) + eavesShadow(256, 234, 124, "cream"),
    }),
    ...door(180, 380, { lean: 10 }),
    bell("roof", roof, "red", {
      inside: bellTiles(roof, red.line) + shine("M152 206q8 -28 34 -42", 11),
    }),
    ...flag(256, 96, 46, "gold"),
    ...crest(256, 258, 36),
    part("post", limb(384, 368, 384, 286, 5), "wood", { shift: [-3, 0] }),
    part("line", limb(384, 292, 306, 298, 1.6), "white", { flat: "base", weight: 0.6 }),
    ...place([bib], { x: 360, y: 296 }),
    ...place(sock("sky"), { x: 324, y: 299 }),
  ]);
}

/** Second look: two blue turrets and a round front with teeth. */
export function keepCastle(): string {
  const front: Round = [256, 348, 86, 92];
  // The front drum ends at 348 - 92 = 256, and the parapet repeats that 256 and the radius of 86
  // by hand. The red turret comes after both, as it rises from the drum's top.
  return building([
    ...drum("back", [256, 300, 74, 112], "cream"),
    ...turret([162, 318, 38, 122], { rise: 92 }),
    ...turret([350, 318, 38, 122], { rise: 92 }),
    window(155, 244, 11, 18),
    window(357, 244, 11, 18),
    part("peg", limb(350, 284, 366, 280, 3.5), "wood", { shift: [-1, -1] }),
    ...place(sock("pink"), { x: 364, y: 284 }),
    ...drum("front", front, "cream", {
      inside: bricks(front, cream.shade),
      top: spot(256, 258, 78, 36, cream.shade),
    }),
    parapet([256, 256, 86], 30, "cream"),
    ...turret([256, 246, 54, 68], { roof: "red", rise: 106 }),
    ...flag(256, 74, 36, "gold"),
    ...crest(256, 234, 28),
    ...place(duck(), { x: 312, y: 262, scale: 0.5 }),
    ...door(196, 382, { lean: 8 }),
  ]);
}

/** Third look: five towers, balloons, and a milk bottle for a spire. On the sign-in screen a monster stands before its left half. */
export function keepPalace(): string {
  const front: Round = [256, 348, 102, 92];
  const party: ToneName[] = ["pink", "gold", "mint", "purple"];
  // A small ball for a roof tip. The back towers end at 290 - 166 - 76 = 48, and their knobs sit
  // at 46.
  const knob = (x: number, y: number) => part("knob", oval(x, y, 9), "gold", { shift: [-3, -3] });
  // Built in layers: back towers, side turrets, front drum, then the middle drum that stands on
  // it. Windows at the sides are moved outwards, away from what covers the towers' inner halves.
  // The door is at x 324, right of the middle, where the monster leaves it in view, and its lean
  // is negative because the wall curves the other way there.
  return building([
    ...[192, 320].flatMap((x) => [
      ...turret([x, 290, 29, 166], { roof: "red", rim: "gold", rise: 76 }),
      knob(x, 46),
      window(x < 256 ? x - 9 : x + 9, 164, 9, 17),
    ]),
    ...turret([157, 330, 35, 108], { rim: "gold", rise: 82 }),
    ...turret([355, 330, 35, 108], { rim: "gold", rise: 82 }),
    ...balloon(157, 142, 8, 21, "pink"),
    ...balloon(355, 142, 8, 21, "purple"),
    window(146, 276, 10, 18),
    window(367, 276, 10, 18),
    ...drum("front", front, "cream", {
      inside: bricks(front, cream.shade),
      top: spot(256, 258, 94, 44, cream.shade),
    }),
    band(256, 268, 106, 14, "gold"),
    parapet([256, 256, 102], 33, "cream"),
    ...drum("middle", [256, 244, 52, 88], "cream"),
    band(256, 158, 56, 14, "gold"),
    ...bottle(256, 170, 1.37),
    ...crest(256, 216, 31),
    ...bunting([158, 306], [292, 338], 14, party),
    ...place(duck(), { x: 326, y: 254, scale: 0.54 }),
    ...door(324, 378, { lean: -8 }),
  ]);
}
