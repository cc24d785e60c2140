import { dot, fill, stroke } from "../../blocks/details";
import { type Part, pair, part, place } from "../../blocks/figure";
import { moon, star } from "../../blocks/marks";
import { arm, feet, monsterHead } from "../../blocks/monster";
import { oval } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";
import { teddy } from "../../blocks/toys";
import { tallCap } from "./nightcap";

const { gold, night, red } = tones;

/** A pale baby in a cape, up past bedtime. */
export const vampires = (): Part[] => {
  const head = { y: -196, scale: 0.9 };
  return [
    part(
      "cape",
      "M-40 -150C-88 -110 -100 -50 -98 -12Q-82 0 -66 -12Q-48 0 -32 -12H32Q48 0 66 -12Q82 0 98 -12C100 -50 88 -110 40 -150Z",
      "night",
      { shift: [-8, -4] },
    ),
    ...pair([
      part(
        "collar",
        "M0 -90C44 -110 68 -150 74 -206L104 -232Q114 -238 114 -226C114 -176 96 -116 56 -84Z",
        "red",
        { shift: [-5, -5] },
      ),
    ]),
    ...feet(30, "purple"),
    part(
      "body",
      "M-46 -142C-60 -90 -58 -50 -46 -28C-24 -12 24 -12 46 -28C58 -50 60 -90 46 -142Z",
      "purple",
      {
        over:
          dot(0, -88, 5, tones.gold.base) +
          dot(0, -64, 5, tones.gold.base) +
          dot(0, -40, 5, tones.gold.base),
      },
    ),
    ...pair([
      arm([44, -110], [68, -72], 16, "purple"),
      part("hand", oval(70, -66, 16), "white", { shift: [-4, -4] }),
    ]),
    ...monsterHead(head, "white", { lids: "sleepy", muzzle: "fangs" }),
    ...place(tallCap("purple"), head),
  ];
};

const slickHair = [
  part(
    "hair",
    "M-98 -10C-106 -60 -70 -98 0 -98C70 -98 106 -60 98 -10C88 -30 74 -44 58 -50C36 -54 16 -46 0 -26C-16 -46 -36 -54 -58 -50C-74 -44 -88 -30 -98 -10Z",
    "night",
    { shift: [-9, -8], inside: stroke("M-66 -66q12 -14 30 -18", night.light, 8) },
  ),
];

const crown = [
  ...pair([part("moon", moon(60, -130, 28, -14), "gold", { shift: [-4, -4] })]),
  part("moon", moon(4, -160, 40, -14), "gold", { shift: [-5, -5] }),
  part("crown", "M-84 -76Q0 -108 84 -76L82 -100Q0 -134 -82 -100Z", "gold", {
    shift: [-4, -5],
    over: dot(0, -107, 8, red.base),
  }),
];

const stars = [
  [-92, -44],
  [92, -44],
  [-82, -92],
  [84, -92],
].map(([x, y]) => fill(star(x, y, 11), gold.base));

/** The Bedtime Vampire: crowned with moons, and never without his teddy. */
export const bedtimeVampire = (): Part[] => {
  const head = { y: -226, scale: 0.86 };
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
    arm([-42, -140], [-64, -88], 17, "purple"),
    part("hand", oval(-67, -80, 17), "white", { shift: [-4, -4] }),
    ...monsterHead(head, "white", { lids: "sleepy", muzzle: "fangs" }),
    ...place([...slickHair, ...crown], head),
    ...place(teddy(), { x: 34, y: -20, scale: 0.84, turn: 6 }),
    arm([46, -140], [74, -84], 17, "purple"),
    part("hand", oval(62, -70, 17), "white", { shift: [-4, -4] }),
  ];
};
