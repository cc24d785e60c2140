/*
 * Draws the bigger bug catcher from bigKid, borrowing the leaf hood and the net from the small
 * hunter, so a change to either helper shows in both pictures. The goggles follow the hood in hat
 * and therefore lie on it.
 */
import { bigKid } from "../../blocks/baby";
import { fill, outlined, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { limb, oval } from "../../blocks/outlines";
import { EYE, tones } from "../../blocks/tones";
import { leafHood, net } from "./hunter";

const { biscuit, chocolate, gold, orange, sky } = tones;

/** Goggles pushed up on the forehead, in head units. */
const goggles: Part[] = [
  part("strap", "M-100 -40C-60 -84 60 -84 100 -40L96 -20C60 -62 -60 -62 -96 -20Z", "chocolate"),
  ...[-34, 34].map((x) =>
    part("lens", oval(x, -70, 32, 29), "gold", {
      over: spot(x, -70, 21, 19, sky.base) + stroke(`M${x - 12} -74q3 -9 12 -10`, "#ffffff", 6),
    }),
  ),
];

/**
 * Drawn in picture coordinates around x = 190, not around 0, 0. The ears come first so that the
 * body covers their lower edges.
 */
const owl: Part[] = [
  part("ear", "M168 172L166 150L186 162Z", "wood"),
  part("ear", "M212 172L214 150L194 162Z", "wood"),
  part("owl", oval(190, 194, 27, 32), "wood", {
    inside: spot(190, 212, 17, 20, biscuit.light),
    over:
      [178, 202]
        .map(
          (x) => outlined(oval(x, 184, 12), gold.light, chocolate.base) + spot(x, 185, 5, 6, EYE),
        )
        .join("") + fill("M185 194h10l-5 9Z", orange.base),
  }),
];

/** The Big Kid Bug Catcher: even the owl has seen it. */
export function eliteHunter(): string {
  // The owl moves along with this centre: place shifts it by x - 112, here 7, which puts its
  // middle at 197.
  const x = 119;
  // The pole leans from 35, 358 to 27, 70, so at the fist's height of 262 it passes x = 32.3,
  // close to the fist at 33. Move the pole's ends and the hand together, and the net with them,
  // since its ring stands 6 below the pole's upper end.
  return figure(
    bigKid({
      x,
      tilt: 3,
      lean: -5,
      skin: "skinC",
      iris: "green",
      suit: "green",
      booties: "wood",
      cuffs: "gold",
      mood: "smirk",
      eyes: "keen",
      brow: 4,
      noEar: true,
      hat: [...leafHood(), ...goggles],
      clothes: [
        part("belt", `M${x - 58} 272Q${x} 290 ${x + 58} 272V288Q${x} 308 ${x - 58} 288Z`, "gold", {
          inlaid: true,
          shift: [-2, -4],
        }),
      ],
      overSuit: stroke(`M${x - 4} 226V266`, gold.light, 5, { dashes: "0.1 14" }),
      farFoot: [x - 44, 349, { bow: 6 }],
      nearFoot: [x + 40, 349],
      farHand: [x - 86, 262, { shape: "fist", turn: -6, bow: 8 }],
      farHeld: [
        part("net-pole", limb(x - 84, 358, x - 92, 70, 5.5), "wood", { shift: [-2, 0] }),
        ...net(x - 92, 76, 136),
      ],
      nearHand: [x + 50, 272, { bow: 20, turn: 40 }],
      front: place(owl, { x: x - 112, y: 0 }),
    }),
    looks.baby,
  );
}
