import { hero } from "../../blocks/baby";
import { shine, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, pair, part } from "../../blocks/figure";
import { freckles } from "../../blocks/head";
import { limb, oval } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";

const { chocolate, gold } = tones;

/** The left plait, flung up by the jump. */
const plait: Part[] = [
  part("tuft", limb(-162, -28, -180, -48, 12, 6), "red", { shift: [-3, -3] }),
  part("plait", oval(-96, 14, 20, 17), "red"),
  part("plait", oval(-120, 6, 18, 16), "red"),
  part("plait", oval(-142, -8, 17, 16), "red"),
  part("ribbon", oval(-157, -22, 9, 13), "sky", { shift: [-2, -2] }),
];

export const brunhild = {
  skin: "skinA",
  onFace: freckles(tones.skinA),
  behindHead: pair(plait),
  hair: [
    part(
      "fringe",
      "M-92 6C-104 -40 -80 -70 0 -72C80 -70 104 -40 94 6C84 8 82 -14 70 -28C40 -34 20 -36 4 -46C-14 -34 -44 -30 -66 -26C-80 -14 -82 8 -92 6Z",
      "red",
      { shift: [-8, -6] },
    ),
  ],
  hat: [
    part("crown", "M-84 -52C-88 -112 -50 -146 0 -146C50 -146 88 -112 84 -52Z", "gold", {
      shift: [-14, -10],
      over: shine("M-58 -84q6 -30 34 -40", 10),
    }),
    part(
      "brim",
      "M-118 -34C-114 -62 -64 -80 0 -80C64 -80 114 -62 118 -34C116 -22 100 -24 84 -32C36 -54 -36 -54 -84 -32C-100 -24 -116 -22 -118 -34Z",
      "gold",
      { shift: [-4, -6] },
    ),
  ],
} as const;

/** Water thrown up to the left. */
const splash: Part[] = [
  part(
    "splash",
    "M-22 374H-88C-126 372 -152 346 -156 306C-157 294 -142 290 -136 302C-132 314 -126 318 -122 312C-120 290 -124 274 -114 254C-106 240 -90 246 -92 262C-96 284 -88 300 -76 302C-56 306 -32 330 -22 350Z",
    "sky",
    {
      shift: [-6, -6],
      inside: stroke("M-134 330q12 24 36 28", "#ffffff", 7, { opacity: 0.9 }),
    },
  ),
  part("drop", oval(-144, 252, 11, 13), "sky", { shift: [-3, -3] }),
];

/** Brunhild Puddle-Jumper, just landed. */
export function mudfoot(): string {
  const x = 169.5;
  const boot = (side: -1 | 1) => [
    part(
      "boot",
      `M${x + side * 4} 374L${x + side * 4} 300Q${x + side * 30} 290 ${x + side * 52} 300L${x + side * 56} 338Q${x + side * 78} 344 ${x + side * 78} 374Z`,
      "red",
      { over: shine(`M${x + side * 30 - 14} 312v22`, 7) },
    ),
    part("boot-rim", limb(x + side * 9, 300, x + side * 50, 300, 9), "white", { shift: [-2, -3] }),
  ];
  return figure(
    hero({
      ...brunhild,
      x,
      tilt: 4,
      suit: "gold",
      legs: "red",
      booties: "red",
      mood: "open",
      behind: pair(splash, x),
      body: "M-36 184C-52 220 -62 262 -66 300C-44 318 44 318 66 300C62 262 52 220 36 184Z",
      overSuit:
        stroke(`M${x} 206V306`, gold.line, 4) +
        [222, 250, 278].map((y) => spot(x + 12, y, 6, 6, chocolate.base)).join(""),
      farHand: [x - 92, 210],
      nearHand: [x + 92, 210],
      front: [...boot(-1), ...boot(1)],
    }),
    looks.baby,
  );
}
