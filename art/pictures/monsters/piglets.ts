import { fill, spot, stroke } from "../../blocks/details";
import { type Part, pair, part, place } from "../../blocks/figure";
import { arm, feet, monsterHead, nappy } from "../../blocks/monster";
import { oval } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";
import { duck } from "../../blocks/toys";

const { chocolate, pink } = tones;

/** Mud up to the tummy. */
const MIRE =
  "M-160 -10V-62Q-130 -88 -112 -58Q-98 -30 -78 -48Q-56 -72 -36 -42Q-18 -18 4 -42Q26 -66 46 -40Q62 -18 80 -46Q98 -78 116 -56Q132 -44 160 -72V-10Z";

/** A lump of mud between the ears, in head units. */
const mud = part(
  "mud",
  "M-56 -62C-74 -84 -50 -108 -20 -104C-4 -118 34 -116 44 -100C66 -98 74 -76 60 -62C58 -48 46 -46 42 -58C38 -66 28 -66 26 -56C26 -26 2 -26 2 -54C0 -66 -12 -66 -14 -58C-18 -42 -34 -44 -36 -58C-40 -66 -50 -54 -56 -62Z",
  "chocolate",
  { shift: [-6, -6], inside: stroke("M-40 -84q10 -10 24 -10", chocolate.light, 8) },
);

const snout =
  `<ellipse cx="0" cy="42" rx="31" ry="22" fill="${pink.light}" stroke="${pink.line}" stroke-width="5.5"/>` +
  spot(-11, 40, 5.5, 8, pink.line) +
  spot(11, 40, 5.5, 8, pink.line);

const ears = pair([
  part("ear", "M50 -300C76 -344 124 -350 136 -332C146 -290 130 -254 98 -240Z", "pink", {
    inside: fill("M66 -294C88 -324 114 -330 122 -322C126 -294 116 -268 98 -256Z", pink.shade),
  }),
]);

const splashes = fill(
  "M-96 -10V-50Q-76 -58 -66 -44Q-54 -30 -40 -40Q-26 -52 -14 -36Q-4 -24 10 -34Q28 -46 38 -34Q52 -20 64 -38Q74 -52 96 -46V-10Z",
  chocolate.base,
);

/** A piglet that found the best puddle. */
export const piglets = (): Part[] => [
  ...feet(40, "chocolate"),
  ...pair([
    arm([62, -118], [100, -84], 19, "pink"),
    part("trotter", oval(105, -78, 20), "chocolate", { shift: [-4, -4] }),
  ]),
  part(
    "body",
    "M-66 -150C-100 -104 -96 -46 -70 -28C-34 -10 34 -10 70 -28C96 -46 100 -104 66 -150Z",
    "pink",
    {
      inside: spot(0, -92, 48, 40, pink.light, 0.8),
    },
  ),
  ...nappy(-78, 86, 62, splashes),
  ...ears,
  ...monsterHead({ y: -226, scale: 1.16 }, "pink", {
    lids: "bored",
    muzzle: "none",
    eyes: 52,
    over: snout + stroke("M-11 72Q0 65 11 72", pink.line, 6),
  }),
  ...place([mud], { y: -226, scale: 1.16 }),
];

/** So much mud that a duck moved in. */
export const giantPiglet = (): Part[] => {
  const head = { y: -236, scale: 1.02 };
  return [
    ...feet(60, "chocolate", 1.25),
    part(
      "belly",
      "M-80 -210C-126 -170 -140 -84 -114 -44C-84 -10 84 -10 114 -44C140 -84 126 -170 80 -210Z",
      "pink",
      {
        shift: [-16, -12],
        inside:
          spot(0, -104, 74, 64, pink.light, 0.8) +
          fill(MIRE, chocolate.base) +
          spot(-70, -132, 14, 11, chocolate.base) +
          spot(-50, -114, 6, 5, chocolate.base),
        over: stroke("M-7 -102q7 8 14 0", pink.line, 6),
      },
    ),
    ...pair([
      arm([94, -170], [116, -112], 24, "pink"),
      part("trotter", oval(116, -98, 26), "chocolate", { shift: [-5, -5] }),
    ]),
    ...place(ears, { y: 14, scale: 0.96 }),
    ...monsterHead(head, "pink", {
      lids: "sleepy",
      muzzle: "none",
      eyes: 54,
      over: snout + stroke("M-11 72Q0 80 11 72", pink.line, 6),
    }),
    part(
      "mud",
      "M-92 -262C-116 -284 -106 -312 -84 -314C-84 -340 -48 -350 -30 -336C-14 -354 30 -354 42 -336C64 -348 90 -332 88 -310C110 -304 112 -276 98 -262C104 -240 100 -206 86 -204C70 -204 76 -240 62 -252C52 -262 42 -258 38 -250C32 -232 14 -232 10 -252C6 -266 -8 -266 -14 -256C-18 -218 -40 -218 -46 -250C-52 -264 -62 -258 -66 -248C-72 -232 -92 -238 -92 -262Z",
      "chocolate",
      {
        shift: [-7, -7],
        inside: stroke("M-72 -296q8 -16 26 -20M14 -326q14 -4 24 4", chocolate.light, 10),
      },
    ),
    ...place(duck(), { x: 2, y: -346, scale: 1.05 }),
  ];
};
