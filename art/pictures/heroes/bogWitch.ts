/*
 * Draws a winged baby with a lily hat and a frog beside her, and also exports her head options and
 * her long hair on their own. The head options hold ready-made parts in head units and are spread
 * into the options for hero, while the hair is a single part that must be placed by whoever uses
 * it. bogWitch() adds the pose, dress, wings and frog, all set out from x, and passes the result
 * through figure to get a string. The head options and hair are built once, when the module loads,
 * and then shared between calls.
 */
import { hero } from "../../blocks/baby";
import { shine, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { hats } from "../../blocks/headwear";
import { spark } from "../../blocks/marks";
import { lily } from "../../blocks/scenery";
import { tones } from "../../blocks/tones";
import { frog } from "../../blocks/toys";

/**
 * These have to come before morwen and waves, which read green.light, purple.light and
 * purple.shade as soon as the module loads. The wing's veins take their colour from tones.sky
 * directly, so sky is not in the list.
 */
const { green, mint, purple } = tones;

/** Morwen's face, hair and lily hat in head units. */
export const morwen = {
  skin: "skinC",
  iris: "plum",
  lashes: true,
  hair: [
    part(
      "fringe",
      "M-98 20C-112 -40 -80 -76 0 -78C80 -76 114 -40 100 26C96 44 84 40 84 22C84 2 80 -14 70 -24C48 -18 30 -24 16 -42C6 -26 -16 -18 -40 -22C-34 -28 -32 -34 -32 -40C-52 -28 -74 -18 -82 2C-84 20 -90 34 -98 20Z",
      "purple",
      {
        shift: [-8, -6],
        inside: stroke("M-76 -30Q-50 -56 -10 -60M40 -58Q76 -46 88 -8", purple.light, 6),
      },
    ),
  ],
  hat: [
    part(
      "pad",
      "M-126 -46C-132 -74 -66 -102 0 -102C66 -102 132 -74 126 -46C118 -26 60 -40 0 -42C-60 -40 -118 -26 -126 -46Z",
      "green",
      { shift: [-4, -8], over: stroke("M-84 -60L-30 -80M84 -60L30 -80M0 -56V-70", green.light, 6) },
    ),
    ...place(lily(), { y: -82, scale: 0.98 }),
  ],
} as const;

/** Long waves down her back, blown to the right. */
export const waves: Part = part(
  "long-hair",
  "M-90 -20C-124 24 -122 78 -104 118C-92 136 -74 130 -66 112C-40 150 40 150 66 128C88 166 118 172 132 150C140 134 130 126 122 124C142 114 142 86 124 78C130 40 114 0 90 -20Z",
  "purple",
  {
    shift: [-8, -6],
    inside: stroke(
      "M-96 30Q-106 76 -88 112M96 30Q98 74 112 94M80 88Q90 126 118 140",
      purple.shade,
      7,
    ),
  },
);

/** A dragonfly's wing growing to the right. */
const wing = (turn: number, length: number): Part[] =>
  place(
    [
      part(
        "wing",
        `M0 0C${length * 0.3} -30 ${length * 0.96} -36 ${length} -4C${length} 22 ${length * 0.3} 18 0 0Z`,
        "sky",
        {
          shift: [-5, -5],
          over:
            stroke(
              `M${length * 0.2} -2Q${length * 0.6} -8 ${length * 0.86} -4M${length * 0.5} -5l${length * 0.14} -12M${length * 0.66} -6l${length * 0.12} 10`,
              tones.sky.shade,
              3.5,
            ) + shine(`M${length * 0.4} -18Q${length * 0.6} -24 ${length * 0.78} -19`, 5),
        },
      ),
    ],
    { turn },
  );

/** Morwen the Frog Fairy: her frog has a crown of his own. */
export function bogWitch(): string {
  // Middle line for dress folds, sash, collar, wings and limbs. The body outline further down is
  // the exception: it is written around 0, from -76 to 76 at the hem, with no x in it. Adding x
  // there would count the shift differently from every neighbouring outline that hero is given in
  // that form.
  const x = 146.5;
  // One stroke with three separate lines. The middle one drops straight from 250 to 296, and the
  // outer two bend away from it by equal amounts: with x at 146.5 they start at 120.5 and 172.5
  // and end at 108.5 and 184.5, spreading as the skirt does.
  const folds = stroke(
    `M${x - 26} 248Q${x - 36} 270 ${x - 38} 290M${x} 250V296M${x + 26} 248Q${x + 36} 270 ${x + 38} 290`,
    mint.shade,
    6,
  );
  // Since morwen is spread first, a key written after it would replace hers; at present none of
  // them overlap. The frog, his crown and the far hand are three separate positions that belong
  // together: frog and crown share x - 102, at y 212 and 178, and the hand is at x - 96, y 222.
  // Move one and the others stay behind. The waves are drawn as large as the head parts, so they
  // need the scale of 0.72 when they go in among the scene's own measures.
  return figure(
    hero({
      ...morwen,
      x,
      tilt: -6,
      lean: 5,
      suit: "mint",
      legs: "skinC",
      booties: "green",
      mood: "smile",
      eyes: "soft",
      brow: -4,
      behind: [
        ...place([...wing(-33, 122), ...wing(-2, 106)], { x: x + 22, y: 222 }),
        ...place([...wing(-14, 104), ...wing(22, 88)], { x: x - 24, y: 226, mirror: true }),
        ...place([waves], { x, y: 118, scale: 0.72, turn: -4 }),
      ],
      body: "M-22 176C-38 186 -42 214 -44 232C-56 258 -68 276 -76 292Q-66 318 -50 300Q-40 324 -22 304Q0 328 22 304Q40 324 50 300Q66 318 76 292C68 276 56 258 44 232C42 214 38 186 22 176Z",
      overSuit: folds,
      clothes: [
        part(
          "sash",
          `M${x - 46} 226Q${x} 244 ${x + 46} 226L${x + 50} 242Q${x} 262 ${x - 50} 242Z`,
          "pink",
          {
            shift: [-2, -4],
          },
        ),
        part("pin", spark(x - 10, 244, 12), "gold", { inlaid: true, shift: [-1, -1] }),
      ],
      collar: [
        part(
          "leaves",
          `M${x - 40} 182Q${x} 200 ${x + 40} 182L${x + 50} 204L${x + 22} 202L${x + 8} 222L${x - 8} 204L${x - 30} 216L${x - 34} 200L${x - 52} 202Z`,
          "grass",
          { shift: [-2, -4] },
        ),
      ],
      farFoot: [x - 16, 349],
      nearFoot: [x + 56, 330, { turn: -34, bow: -6 }],
      farHand: [x - 96, 222, { bow: 8, turn: 60 }],
      nearHand: [x + 84, 262, { shape: "up", turn: 74, bow: 10 }],
      front: [
        ...place(frog(), { x: x - 102, y: 212, scale: 0.88 }),
        ...place(hats.crown(), { x: x - 102, y: 178, scale: 0.23 }),
        part("spark", spark(x - 116, 122, 10), "gold", {
          shift: [-1, -1],
        }),
      ],
    }),
    looks.baby,
  );
}
