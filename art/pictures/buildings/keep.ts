import {
  band,
  bricks,
  building,
  bunting,
  door,
  eavesShadow,
  flag,
  merlons,
  turret,
  window,
} from "../../blocks/architecture";
import { shine, stroke } from "../../blocks/details";
import { type Part, part, place } from "../../blocks/figure";
import { limb, oval } from "../../blocks/outlines";
import { bell, bellTiles, drum, type Round, tower } from "../../blocks/solids";
import { type ToneName, tones } from "../../blocks/tones";
import { duck } from "../../blocks/toys";
import { balloon, bottle } from "../../blocks/treats";

const { cream, red } = tones;

/** The keep's sign: a milk bottle in a gold ring. */
export function crest(x: number, y: number, r: number): Part[] {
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
  return building([
    tower("wall", wall, "cream", {
      inside: bricks(wall, cream.shade) + eavesShadow(256, 234, 124, cream.line),
    }),
    ...door(180, 380, { lean: 10 }),
    bell("roof", roof, "red", {
      inside: bellTiles(roof, red.line) + shine("M152 206q8 -28 34 -42", 11),
    }),
    ...flag(256, 96, 46, "gold"),
    ...crest(256, 258, 36),
    part("post", limb(392, 378, 392, 294, 5), "wood", { shift: [-3, 0] }),
    part("line", limb(392, 300, 318, 306, 1.6), "white", { flat: "base", weight: 0.6 }),
    ...place([bib], { x: 368, y: 304 }),
    ...place(sock("sky"), { x: 334, y: 307 }),
  ]);
}

/** Second look: two blue turrets and a round front with teeth. */
export function keepCastle(): string {
  const front: Round = [256, 348, 86, 92];
  return building([
    ...drum("back", [256, 300, 74, 112], "cream"),
    ...turret([162, 318, 38, 122], { rise: 92 }),
    ...turret([350, 318, 38, 122], { rise: 92 }),
    window(155, 244, 11, 18),
    window(357, 244, 11, 18),
    ...place(sock("pink"), { x: 362, y: 266 }),
    ...drum("front", front, "cream", { inside: bricks(front, cream.shade) }),
    ...merlons([256, 256, 86], 22, "cream"),
    ...turret([256, 246, 54, 68], { roof: "red", rise: 106 }),
    ...flag(256, 74, 36, "gold"),
    ...crest(256, 234, 28),
    ...place(duck(), { x: 316, y: 266, scale: 0.5 }),
    ...door(196, 382, { lean: 8 }),
  ]);
}

/** Third look: five towers, balloons, and a milk bottle for a spire. */
export function keepPalace(): string {
  const front: Round = [256, 322, 92, 80];
  const party: ToneName[] = ["pink", "gold", "mint", "purple"];
  const knob = (x: number, y: number) => part("knob", oval(x, y, 8), "gold", { shift: [-2, -2] });
  return building([
    ...[198, 314].flatMap((x) => [
      ...turret([x, 290, 27, 158], { roof: "red", rim: "gold", rise: 70 }),
      knob(x, 62),
      window(x < 256 ? x - 9 : x + 9, 172, 9, 16),
    ]),
    ...turret([155, 312, 34, 88], { rim: "gold", rise: 74 }),
    ...turret([357, 312, 34, 88], { rim: "gold", rise: 74 }),
    ...balloon(155, 152, 10, 19, "pink"),
    ...balloon(357, 152, 10, 19, "purple"),
    window(144, 268, 9, 16),
    window(368, 268, 9, 16),
    ...drum("front", front, "cream", { inside: bricks(front, cream.shade) }),
    band(256, 252, 96, 13, "gold"),
    ...merlons([256, 242, 92], 22, "cream"),
    ...drum("middle", [256, 236, 48, 78], "cream"),
    band(256, 160, 52, 13, "gold"),
    ...bottle(256, 166, 1.26),
    ...crest(256, 220, 28),
    ...bunting([170, 296], [342, 296], 34, party),
    ...place(duck(), { x: 316, y: 250, scale: 0.5 }),
    ...door(196, 354, { lean: 8 }),
  ]);
}
