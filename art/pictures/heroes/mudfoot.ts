/*
 * Draws a girl stamping in a puddle and returns the picture as a string; her head options are
 * exported separately. The legs are not left to hero: mudfoot() fixes two feet, builds a leg to
 * each, and slips a boot over the same two positions in front. Plaits and splashes are each drawn
 * once and used twice, the second time mirrored. Head parts keep to head units, and the rest is
 * set out from x.
 */
import { hero } from "../../blocks/baby";
import { shine, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { freckles } from "../../blocks/head";
import { type Foot, leg } from "../../blocks/limbs";
import { limb, oval } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";

/**
 * Colours for strokes and spots; brunhild reads red and gold while the module loads, so this line
 * must come before it.
 */
const { chocolate, gold, red } = tones;

/** The right plait, flung up by the jump; in head units from the ear on. */
const plait: Part[] = [
  part("tuft", "M70 -40C84 -66 96 -74 112 -76C112 -58 108 -40 90 -26Z", "red", { shift: [-3, -3] }),
  part("plait", oval(4, 2, 22, 20), "red"),
  part("plait", oval(32, -6, 20, 18), "red"),
  part("plait", oval(57, -20, 18, 17), "red"),
  part("ribbon", "M62 -44L82 -50L94 -30L86 -16Z", "sky", { shift: [-2, -2] }),
];

/**
 * The plait is drawn running right from the ear and used at 96 and again, mirrored, at -96. The
 * heights and turns differ, 16 and 6 against 18 and 12, so the two do not swing quite alike. The
 * skin is given twice, by name for hero and as a tone for freckles, and both must change together.
 * With "as const" the names keep their exact types, such as "skinA", and do not widen to string
 * when the object is spread into the options.
 */
export const brunhild = {
  skin: "skinA",
  iris: "teal",
  onFace: freckles(tones.skinA),
  behindHead: [
    ...place(plait, { x: 96, y: 16, turn: 6 }),
    ...place(plait, { x: -96, y: 18, turn: 12, mirror: true }),
  ],
  hair: [
    part(
      "fringe",
      "M-95 16C-110 -36 -84 -72 0 -74C84 -72 110 -36 98 16C88 18 84 -4 74 -22C66 -16 52 -14 36 -18C44 -24 46 -30 46 -36C28 -22 0 -18 -22 -24C-14 -30 -12 -36 -14 -42C-30 -28 -52 -20 -70 -20C-84 -4 -86 18 -95 16Z",
      "red",
      {
        shift: [-8, -6],
        inside: stroke("M-78 -28Q-60 -46 -32 -56M30 -52Q60 -46 80 -26", red.light, 6),
      },
    ),
  ],
  hat: [
    part("crown", "M-84 -52C-88 -112 -50 -146 0 -146C50 -146 88 -112 84 -52Z", "gold", {
      shift: [-14, -10],
      inside: stroke("M0 -150V-70M-30 -146Q-46 -110 -46 -70M30 -146Q46 -110 46 -70", gold.shade, 5),
      over: shine("M-62 -84q4 -26 26 -40", 9),
    }),
    part(
      "brim",
      "M-122 -32C-118 -62 -64 -82 0 -82C64 -82 118 -62 122 -32C120 -18 102 -20 86 -30C36 -54 -36 -54 -86 -30C-102 -20 -120 -18 -122 -32Z",
      "gold",
      { shift: [-4, -6] },
    ),
  ],
} as const;

/** A rubber boot, its toes to the left. */
const wellington = ([x, y, { turn = 0 } = {}]: Foot): Part[] =>
  place(
    [
      part(
        "boot",
        "M-25 -42H25C27 -18 25 4 25 25H-36C-54 25 -52 2 -34 -3C-26 -6 -25 -18 -25 -42Z",
        "red",
        {
          inside: stroke("M-60 19H40", red.line, 5, { opacity: 0.5 }),
          over: shine("M-34 9q4 -3 9 -4M-14 -26v14", 6),
        },
      ),
      part("boot-rim", limb(-22, -43, 22, -43, 9), "white", { shift: [-2, -3] }),
    ],
    { x, y, turn },
  );

/** Water thrown up to the left of 0, 0. */
const splash: Part[] = [
  part(
    "splash",
    "M20 0H-96C-130 -4 -148 -30 -150 -66C-150 -80 -134 -82 -130 -70C-126 -58 -120 -56 -117 -64C-116 -88 -118 -106 -106 -124C-98 -136 -82 -130 -84 -114C-88 -90 -82 -72 -70 -70C-62 -70 -60 -82 -56 -90C-50 -98 -38 -92 -40 -82C-44 -60 -30 -46 20 -40Z",
    "sky",
    {
      shift: [-6, -6],
      inside: stroke("M-128 -42q10 22 32 28M-62 -40q8 12 22 16", "#ffffff", 7, { opacity: 0.9 }),
    },
  ),
  part("drop", oval(-138, -112, 10, 12), "sky", { shift: [-3, -3] }),
  part("drop", oval(-62, -124, 7, 8), "sky", { shift: [-2, -2] }),
];

/** Brunhild Puddle-Jumper in the middle of a stamp. */
export function mudfoot(): string {
  // The middle line. From here the splashes spread to both sides: the left one reaches x - 9 -
  // 150, about 10, and the right one, at scale 0.86, x + 8 + 129, about 306.
  const x = 169.5;
  // The foot on the ground, at 147.5 across. It has no third entry, so wellington falls back on an
  // empty object and a turn of 0.
  const standing: Foot = [x - 22, 349];
  // The raised foot, 49 units higher than the standing one. The boot reads its turn of 16 and
  // ignores bow, which goes along to leg with the rest of the foot.
  const lifted: Foot = [x + 74, 300, { turn: 16, bow: -10 }];
  // With noLegs set, the legs are the two leg parts in behind, listed after the wave and splashes
  // so that they lie over the water. Leg and boot take the same Foot value, which keeps them
  // joined when a foot is moved. The hips at (x - 12, 288) and (x + 40, 288) stay above the coat's
  // hem, at 292 to 294 on its sides. That coat outline is written around 0, without x, while its
  // buttons and pocket do use x.
  return figure(
    hero({
      ...brunhild,
      x,
      tilt: 6,
      lean: -7,
      suit: "gold",
      mood: "laugh",
      eyes: "happy",
      cuffs: "white",
      noLegs: true,
      behind: [
        part("wave", `M${x - 20} 374V316H${x + 60}V374Z`, "sky"),
        ...place(splash, { x: x - 9, y: 374 }),
        ...place(splash, { x: x + 8, y: 374, scale: 0.86, mirror: true }),
        leg([x - 12, 288], standing, "white"),
        leg([x + 40, 288], lifted, "white"),
      ],
      body: "M-24 176C-46 190 -60 250 -72 292C-50 314 40 318 70 294C62 250 46 190 24 176Z",
      overSuit:
        stroke(
          `M${x - 6} 200Q${x - 10} 260 ${x - 8} 306M${x + 14} 276h26v14q-13 6 -26 0Z`,
          gold.line,
          4,
        ) + [216, 242, 268].map((y) => spot(x + 4, y, 5.5, 5.5, chocolate.base)).join(""),
      collar: [
        part(
          "collar",
          `M${x - 40} 182Q${x} 204 ${x + 40} 182L${x + 46} 200Q${x + 22} 220 ${x - 4} 206Q${x - 28} 220 ${x - 48} 198Z`,
          "gold",
          { shift: [-3, -5] },
        ),
      ],
      farHand: [x - 112, 172, { shape: "up", turn: -24, bow: 8 }],
      nearHand: [x + 106, 214, { shape: "up", turn: 50, bow: 8 }],
      front: [...wellington(standing), ...wellington(lifted)],
    }),
    looks.baby,
  );
}
