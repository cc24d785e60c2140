/*
 * Draws two vampires, each from the cape at the back to the arms, head and headgear further
 * forward. Whatever is worn on the head is drawn in head units and placed with the same position
 * and scale as the head. The small one has matching arms made as a pair; the crowned one needs
 * them at different depths, because he holds a teddy between them.
 */
import { dot, fill, stroke } from "../../blocks/details";
import { type Part, pair, part, place } from "../../blocks/figure";
import { moon, star } from "../../blocks/marks";
import { arm, feet, monsterHead } from "../../blocks/monster";
import { tones } from "../../blocks/tones";
import { teddy } from "../../blocks/toys";
import { tallCap } from "./nightcap";

const { gold, night, red } = tones;

/** A pale baby who makes himself big: it works on nobody. */
export const vampires = (): Part[] => {
  // Used for both head and nightcap to keep them together: the bobble at (76, -128) lands at about
  // (73, -328.9).
  const head = { y: -206, scale: 0.96 };
  return [
    ...pair([
      part(
        "cape",
        "M0 -160C40 -150 84 -150 112 -178C116 -120 116 -60 110 -18Q96 -34 80 -14Q64 -32 46 -12Q30 -28 0 -14Z",
        "night",
        {
          shift: [-8, -4],
          inside: stroke("M60 -160Q72 -90 62 -10M92 -160Q98 -90 96 -10", night.shade, 6),
        },
      ),
    ]),
    ...feet(32, "purple", 1.1),
    part(
      "body",
      "M-44 -142C-62 -94 -62 -52 -48 -28C-24 -12 24 -12 48 -28C62 -52 62 -94 44 -142Z",
      "purple",
      {
        over: [-84, -62, -40].map((y) => dot(0, y, 5.5, gold.base)).join(""),
      },
    ),
    ...pair([
      part(
        "collar",
        "M0 -106C40 -120 70 -148 78 -200L106 -226Q118 -232 116 -218C114 -170 96 -124 50 -100Z",
        "red",
        { shift: [-5, -5] },
      ),
      ...arm([42, -118], [76, -84], [102, -140], 14, "purple", "white"),
    ]),
    ...monsterHead(head, "white", { lids: "sleepy", muzzle: "fangs", iris: "plum" }),
    ...place(tallCap("purple"), head),
  ];
};

/**
 * In head units, so it has to be placed with the head and listed after it. The middle point at y
 * -26 comes down over the forehead, ending at about -256.4 in the picture.
 */
const slickHair = [
  part(
    "hair",
    "M-98 -10C-106 -60 -70 -98 0 -98C70 -98 106 -60 98 -10C88 -30 74 -44 58 -50C36 -54 16 -46 0 -26C-16 -46 -36 -54 -58 -50C-74 -44 -88 -30 -98 -10Z",
    "night",
    { shift: [-9, -8], inside: stroke("M-66 -66q12 -14 30 -18", night.light, 8) },
  ),
];

/**
 * The band follows the moons and covers their lower ends. A quadratic curve gets halfway to its
 * control point, so at x 0 the band runs from y -117 to -92, and the jewel at -107 lies on it.
 */
const crown = [
  ...pair([part("moon", moon(60, -130, 28, -14), "gold", { shift: [-4, -4] })]),
  part("moon", moon(4, -160, 40, -14), "gold", { shift: [-5, -5] }),
  part("crown", "M-84 -76Q0 -108 84 -76L82 -100Q0 -134 -82 -100Z", "gold", {
    shift: [-4, -5],
    over: dot(0, -107, 8, red.base),
  }),
];

/**
 * Markup rather than parts, joined into the cape's inside layer. They stay at least 82 from the
 * middle because the body, painted later, covers the cape's centre.
 */
const stars = [
  [-92, -44],
  [92, -44],
  [-82, -92],
  [84, -92],
].map(([x, y]) => fill(star(x, y, 11), gold.base));

/** The Bedtime Vampire: crowned with moons, and never without his teddy. */
export const bedtimeVampire = (): Part[] => {
  // Moves face, hair and crown together, but not the teddy or the arms. The mirrored arm is listed
  // before the teddy and the other one after it, so that one passes behind the toy and the other
  // holds it from the front.
  const head = { y: -232, scale: 0.94 };
  return [
    part(
      "cape",
      "M-34 -170C-92 -130 -118 -60 -120 -14Q-102 2 -84 -12Q-62 4 -42 -12H42Q62 4 84 -12Q102 2 120 -14C118 -60 92 -130 34 -170Z",
      "night",
      { shift: [-8, -4], inside: stars.join("") },
    ),
    ...pair([
      part(
        "collar",
        "M0 -110C44 -136 72 -180 78 -240L112 -270Q124 -278 124 -264C124 -206 104 -140 60 -104Z",
        "red",
        { shift: [-5, -5] },
      ),
    ]),
    ...feet(34, "night"),
    part(
      "body",
      "M-44 -172C-58 -110 -60 -54 -48 -28C-24 -12 24 -12 48 -28C60 -54 58 -110 44 -172Z",
      "purple",
      {
        over: [-122, -96, -70].map((y) => dot(-14, y, 5.5, gold.base)).join(""),
      },
    ),
    ...place(arm([44, -142], [112, -120], [60, -78], 17, "purple", "white"), { mirror: true }),
    ...monsterHead(head, "white", { lids: "sleepy", muzzle: "fangs", iris: "plum" }),
    ...place([...slickHair, ...crown], head),
    ...place(teddy(), { x: 34, y: -20, scale: 0.84, turn: 6 }),
    ...arm([46, -142], [112, -112], [62, -62], 17, "purple", "white"),
  ];
};
