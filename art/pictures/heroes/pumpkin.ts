/*
 * Builds one picture, a baby in a pumpkin costume with a lollipop in one fist and a bucket of
 * sweets in the other, and returns it as a string. The held props are lists of parts drawn round
 * their own 0, 0 and set down with `place`, while the costume is written in page coordinates
 * measured from a middle line `x`. Both go to `hero` under named slots, and `figure` takes what
 * `hero` gives back. Within a list, later parts lie over earlier ones.
 */
import { hero } from "../../blocks/baby";
import { fill, outlined, shine, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { limb, oval } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";
import { candy } from "../../blocks/treats";

/**
 * Parts name their tone as a string, so only the tones whose single colours go into a stroke or
 * fill are taken out here.
 */
const { gold, grass, green, orange, purple, white } = tones;

/** A pumpkin leaf worn as a cap, in head units. */
const leafCap: Part[] = [
  part(
    "tendril",
    "M6 -112C0 -136 14 -152 34 -150C54 -148 58 -126 42 -122C32 -120 28 -130 34 -134C22 -138 16 -128 20 -112Z",
    "green",
    { shift: [-3, -2] },
  ),
  part(
    "leaf-cap",
    "M-106 -30C-116 -84 -60 -120 0 -120C60 -120 116 -84 106 -30Q94 -38 78 -60Q68 -34 50 -28Q36 -42 26 -62Q12 -36 -8 -30Q-22 -42 -30 -62Q-42 -34 -60 -28Q-72 -40 -80 -58Q-94 -36 -106 -30Z",
    "grass",
    {
      shift: [-10, -8],
      over:
        stroke("M0 -112L-6 -46M-14 -112Q-50 -90 -58 -42M14 -112Q44 -90 50 -44", green.shade, 5) +
        stroke("M-70 -78Q-54 -98 -30 -104", grass.light, 7),
    },
  ),
];

/** As big as a face, standing on 0, 0. */
const hugeLollipop: Part[] = [
  part("stick", limb(0, 0, 0, -50, 4), "white", { shift: [-1, 0] }),
  part("lollipop", oval(0, -72, 31), "pink", {
    shift: [-6, -6],
    inside: stroke("M0 -72c8 -9 16 7 2 14c-20 6 -26 -24 -6 -32c26 -8 40 24 24 42", white.base, 7),
    over: shine("M-22 -80q4 -12 14 -14", 5),
  }),
];

/**
 * The sweets come first so that the bucket, whose top edge is at -50, hides their lower halves and
 * they seem to sit in it. The rim comes last to cover that edge.
 */
const bucket: Part[] = [
  ...place(candy(0, 0, 14, "red", 20), { x: -14, y: -58 }),
  ...place(candy(0, 0, 14, "sky", -30), { x: 15, y: -62 }),
  ...place(candy(0, 0, 12, "gold", 60), { x: 0, y: -72 }),
  part("bucket", "M-32 -50H32L25 4Q0 12 -25 4Z", "purple", {
    shift: [-7, -3],
    inside: stroke("M-40 -22Q0 -14 40 -22", purple.light, 8),
  }),
  part("bucket-rim", limb(-31, -48, 31, -48, 7.5), "purple", { shift: [-2, -3] }),
];

/** Pip the Pumpkin Baby: one step, one lick. */
export function pumpkin(): string {
  // Costume, hands, feet and held things are all measured across from this line, so changing it
  // slides the whole pose sideways. Heights are absolute.
  const x = 111.5;
  const ribs = stroke(
    `M${x - 30} 186C${x - 76} 230 ${x - 74} 284 ${x - 36} 322M${x + 30} 186C${x + 76} 230 ${x + 74} 284 ${x + 36} 322M${x - 8} 190C${x - 28} 230 ${x - 28} 284 ${x - 10} 322M${x + 14} 190C${x + 32} 230 ${x + 32} 284 ${x + 14} 322`,
    orange.shade,
    6,
  );
  // The tooth is a patch of the pumpkin's own orange laid over the gold mouth, so it has to come
  // last. It starts at 270, just above the middle of the mouth's upper edge (about 271.5), and so
  // joins the skin above.
  const grin =
    outlined(`M${x - 38} 240l14 -20l14 17ZM${x + 8} 237l14 -17l14 20Z`, gold.base, orange.line, 4) +
    outlined(
      `M${x - 44} 262Q${x} 282 ${x + 44} 260Q${x + 34} 296 ${x} 298Q${x - 34} 298 ${x - 44} 262Z`,
      gold.base,
      orange.line,
      4,
    ) +
    fill(`M${x - 12} 270h15v13h-15Z`, orange.base);
  // Hands and props are placed separately and must move together. The bucket's rim reaches 31 each
  // way, or about 25 at scale 0.8, so round x + 69 its ends come near x + 46 and x + 92, where the
  // two handle bars start; both bars meet at x + 70, 254, just under the near fist.
  return figure(
    hero({
      wrapped: true,
      x,
      tilt: -5,
      lean: 4,
      skin: "skinA",
      iris: "brown",
      suit: "green",
      booties: "green",
      mood: "tongue",
      brow: -3,
      hat: leafCap,
      clothes: [
        part(
          "pumpkin",
          `M${x} 188C${x + 22} 176 ${x + 50} 182 ${x + 64} 198C${x + 96} 214 ${x + 98} 288 ${x + 66} 310C${x + 48} 326 ${x + 20} 326 ${x} 320C${x - 20} 326 ${x - 48} 326 ${x - 66} 310C${x - 98} 288 ${x - 96} 214 ${x - 64} 198C${x - 50} 182 ${x - 22} 176 ${x} 188Z`,
          "orange",
          { shift: [-12, -9], inside: ribs + grin },
        ),
      ],
      collar: [
        part(
          "leaf-collar",
          `M${x - 42} 180Q${x} 200 ${x + 42} 180L${x + 58} 198L${x + 30} 200L${x + 16} 216L${x} 202L${x - 18} 214L${x - 30} 198L${x - 56} 198Z`,
          "grass",
          { shift: [-2, -4] },
        ),
      ],
      farFoot: [x - 22, 349],
      nearFoot: [x + 46, 338, { turn: 22, bow: -6 }],
      farHand: [x - 76, 250, { shape: "fist", turn: 6, bow: 8 }],
      farHeld: place(hugeLollipop, { x: x - 77, y: 268, turn: 4, scale: 0.8 }),
      nearHand: [x + 70, 252, { shape: "fist", bow: 6 }],
      nearHeld: [
        part("handle", limb(x + 46, 296, x + 70, 254, 3), "gold", { flat: "base" }),
        part("handle", limb(x + 92, 296, x + 70, 254, 3), "gold", { flat: "base" }),
        ...place(bucket, { x: x + 69, y: 338, scale: 0.8 }),
      ],
    }),
    looks.baby,
  );
}
