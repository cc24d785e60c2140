import { hero } from "../../blocks/baby";
import { dot, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, plug } from "../../blocks/figure";
import { limb, oval, roundRect } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";

const { green, red, white } = tones;

const hat: Part[] = [
  part(
    "hat",
    "M-74 -58C-80 -76 -84 -84 -92 -90C-122 -100 -118 -140 -84 -140C-74 -152 -40 -154 -26 -144C-10 -154 22 -154 36 -143C56 -154 88 -150 94 -136C122 -132 122 -98 94 -90C86 -84 80 -74 76 -58Z",
    "white",
    {
      shift: [-12, -8],
      inside: stroke(
        "M-46 -60Q-50 -90 -62 -108M-14 -64Q-14 -96 -20 -112M20 -64Q20 -96 26 -112M50 -60Q52 -90 64 -106",
        white.shade,
        7,
      ),
    },
  ),
  part(
    "band",
    "M-90 -36C-94 -52 -90 -68 -82 -74C-34 -92 34 -92 82 -74C90 -66 94 -52 90 -36C40 -58 -40 -58 -90 -36Z",
    "white",
    { shift: [-5, -6] },
  ),
];

const spoon: Part[] = [
  part("spoon", limb(40, 300, 28, 214, 6), "wood", { shift: [-2, 0] }),
  part("bowl", oval(26, 192, 16, 24), "wood", {
    shift: [-4, -4],
    over: spot(25, 186, 10, 13, green.base),
  }),
];

const peas: Part[] = [
  ...(
    [
      [124, 268],
      [142, 259],
      [160, 268],
      [134, 274],
      [152, 276],
    ] as const
  ).map(([x, y]) =>
    part("pea", oval(x, y, 11), "green", {
      shift: [-3, -3],
      over: dot(x - 4, y - 4, 2.4, "#ffffff"),
    }),
  ),
  part("handle", limb(108, 296, 176, 296, 7), "steel"),
  part("pot", roundRect(112, 276, 60, 50, 14), "steel", {
    shift: [-8, -4],
    over: stroke("M122 292v14", "#ffffff", 6),
  }),
  part("pot-rim", limb(113, 280, 171, 280, 7), "steel", { shift: [-2, -3] }),
];

/** Chef Dumpling. */
export function chef(): string {
  const x = 97;
  return figure(
    hero({
      x,
      skin: "skinB",
      suit: "white",
      legs: "night",
      booties: "red",
      mood: "tongue",
      onFace: spot(46, 46, 8, 6, green.base),
      hat,
      overSuit: [222, 246, 270]
        .flatMap((y) => [dot(x - 14, y, 5, red.base), dot(x + 12, y, 5, red.base)])
        .join(""),
      collar: [
        part(
          "scarf",
          `M${x - 38} 182Q${x} 206 ${x + 38} 182L${x + 40} 196Q${x} 222 ${x - 40} 196Z`,
          "red",
          { shift: [-2, -4] },
        ),
        part(
          "scarf-end",
          `M${x - 6} 206L${x - 22} 236L${x} 230L${x + 20} 236L${x + 6} 206Z`,
          "red",
          { shift: [-2, -4] },
        ),
      ],
      behind: [plug(50, 182, 4)],
      farHand: [36, 262],
      farHeld: spoon,
      nearHand: [168, 298],
      front: peas,
    }),
    looks.baby,
  );
}
