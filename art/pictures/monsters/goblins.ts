/*
 * Draws two goblins, each a list of parts from back to front: ears, feet, trunk, nappy, arms, head
 * and then what sits on the head. The ears are drawn in the picture's coordinates, outside the
 * head, so they do not follow when its position or scale changes.
 */
import { fill, spot, stroke } from "../../blocks/details";
import { type Part, pair, part, place } from "../../blocks/figure";
import { star } from "../../blocks/marks";
import { arm, feet, monsterHead, nappy } from "../../blocks/monster";
import { oval } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";
import { tallCap } from "./nightcap";

const { green } = tones;

/**
 * Listed before the head, which covers their roots. The pink starts at x 70, left of the ear's own
 * edge at 78, and is cut off by the outline.
 */
const ears: Part[] = pair([
  part("ear", "M78 -276C112 -312 152 -326 170 -314C176 -268 140 -212 82 -208Z", "green", {
    inside: fill("M70 -262C108 -292 140 -304 154 -298C154 -264 128 -232 82 -226Z", tones.pink.base),
  }),
]);

/** A goblin baby with fists on hips who was told to go to bed. */
export const goblins = (): Part[] => [
  ...ears,
  ...feet(36, "green", 1.1),
  part(
    "body",
    "M-54 -150C-80 -104 -84 -52 -62 -30C-30 -12 30 -12 62 -30C84 -52 80 -104 54 -150Z",
    "green",
    {
      inside: spot(0, -96, 42, 42, green.light, 0.7),
    },
  ),
  ...nappy(-80, 76, 62),
  ...pair(arm([50, -140], [122, -118], [72, -78], 17, "green")),
  ...monsterHead({ y: -232, scale: 1.14 }, "green", {
    iris: "amber",
    inside:
      spot(56, -58, 11, 8, green.shade) +
      spot(76, -38, 6, 5, green.shade) +
      spot(40, -74, 5, 4, green.shade),
    over: stroke("M-8 36q8 7 16 0", green.line, 6),
  }),
  part("earring", oval(-140, -226, 9), "gold", { shift: [-2, -2] }),
  part(
    "hair",
    "M-30 -326C-48 -352 -40 -376 -22 -380C-18 -368 -10 -366 0 -378C10 -392 26 -386 26 -374C40 -376 44 -352 30 -326C12 -318 -12 -318 -30 -326Z",
    "orange",
    { shift: [-6, -5] },
  ),
];

/**
 * These hang: the tips lie near y -180, below the roots at -262, and suit the giant's lower head.
 */
const droopingEars = pair([
  part(
    "ear",
    "M60 -262C100 -276 142 -262 158 -226C164 -196 152 -178 140 -186C120 -204 92 -206 64 -214Z",
    "green",
    {
      inside: fill(
        "M60 -250C100 -262 132 -248 144 -216C146 -204 144 -198 140 -200C120 -216 92 -220 64 -226Z",
        tones.pink.base,
      ),
    },
  ),
]);

/**
 * Drawn in the cap's own units. Being a non-empty string, it replaces the stripes that tallCap
 * would otherwise draw.
 */
const nightSky = fill(
  star(-34, -112, 17) + star(34, -92, 14) + star(20, -158, 15),
  tones.gold.base,
);

/** A goblin who ate all the snacks and now can hardly keep his eyes open. */
export const giantGoblin = (): Part[] => {
  // Head and nightcap must share this placement, since the cap is drawn in head units: its cuff at
  // y -74 lands at -252 - 68.08 = -320.08.
  const head = { y: -252, scale: 0.92 };
  return [
    ...droopingEars,
    ...feet(62, "green", 1.3),
    part(
      "belly",
      "M-76 -204C-132 -176 -156 -92 -128 -46C-92 -10 92 -10 128 -46C156 -92 132 -176 76 -204Z",
      "green",
      {
        shift: [-16, -12],
        inside: spot(0, -112, 84, 68, green.light, 0.75),
        over: stroke("M-7 -106q7 8 14 0", green.line, 6),
      },
    ),
    ...nappy(-72, 128, 62),
    ...pair(arm([92, -176], [186, -138], [86, -92], 24, "green")),
    ...monsterHead(head, "green", { lids: "shut", muzzle: "yawn" }),
    ...place(tallCap("blue", nightSky), head),
  ];
};
