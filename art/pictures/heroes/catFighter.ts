/*
 * Draws a baby in a cat suit with boxing mittens and a champion's belt, returned as a string.
 * Ears, whiskers and nose are drawn in the head's own numbers, whereas belt, tail, stripes and
 * limbs are set out from x. The mittens are built around 0, 0 and placed by their own arguments,
 * in front of the hands they cover. catFighter() collects all this for hero and passes the outcome
 * to figure.
 */
import { hero } from "../../blocks/baby";
import { dot, fill, outlined, shine, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, pair, part, place } from "../../blocks/figure";
import { hats } from "../../blocks/headwear";
import { star } from "../../blocks/marks";
import { limb, oval } from "../../blocks/outlines";
import { type ToneName, tones } from "../../blocks/tones";
import { plaster } from "../../blocks/treats";

/**
 * Sets the tone of ears, suit, hood and tail by name. The whiskers and fur stripes take their
 * colours from steel itself, so a new fur tone means changing those uses as well.
 */
const FUR: ToneName = "steel";
/**
 * The ear below reads pink.base and the whiskers read steel.line while the module loads, so this
 * line has to stay above them.
 */
const { gold, pink, steel, white } = tones;

/**
 * A single part for the left ear, hence the brackets around it in pair([ear]). The pink lining
 * keeps within the fur: it spans about -92 to -46 across, against -106 to -22 for the ear, which
 * leaves a grey edge all round.
 */
const ear = part("ear", "M-96 -56C-106 -100 -104 -130 -93 -142C-62 -136 -34 -120 -22 -102Z", FUR, {
  over: fill("M-86 -82C-92 -108 -90 -124 -86 -130C-68 -124 -54 -114 -46 -104Z", pink.base),
});

/**
 * Already a finished string, so it can be joined to the nose with a plus sign. The two sides are
 * not mirror images: the left whiskers start at -92 and -90, the right ones both at 70.
 */
const whiskers = stroke("M-92 40l13 3M-90 54l12 -2M70 42l14 -4M70 53l14 2", steel.line, 5);

/** A boxing mitten like a cat's paw on its cuff. */
const mitten = (x: number, y: number, turn: number, scale: number): Part[] =>
  place(
    [
      part("cuff", limb(-20, 38, 20, 38, 15), "white", { shift: [-4, -5] }),
      part(
        "mitten",
        "M-40 16C-50 -4 -48 -22 -38 -28C-36 -48 -16 -52 -8 -42C0 -56 22 -54 24 -40C38 -46 50 -30 44 -12C50 4 46 20 38 30C20 44 -26 42 -40 16Z",
        "red",
        {
          shift: [-9, -9],
          over:
            spot(-1, 10, 17, 13, pink.light) +
            [
              [-22, -12],
              [-1, -22],
              [20, -12],
            ]
              .map(([dx, dy]) => spot(dx, dy, 7.5, 9, pink.light))
              .join("") +
            shine("M-37 -10q0 -8 5 -11", 5),
        },
      ),
    ],
    { x, y, turn, scale },
  );

/** Mittens the Kitty Boxer, champion of the nursery. */
export function catFighter(): string {
  // The middle line for everything below the head; at 129.5 the belt reaches from 69.5 to 189.5.
  const x = 129.5;
  // The band sags in the middle: its upper edge goes from 246 at the sides to 257, its lower edge
  // from 268 to 280. The trophy's plate, ring and star share the centre (x - 6, 270), and the
  // plate, 21 high each way, covers 249 to 291, so it stands out above and below the band. Change
  // that centre in all three places.
  const belt: Part[] = [
    part("belt", `M${x - 60} 246Q${x} 268 ${x + 60} 246V268Q${x} 292 ${x - 60} 268Z`, "chocolate", {
      inlaid: true,
      shift: [-2, -4],
    }),
    part("trophy", oval(x - 6, 270, 25, 21), "gold", {
      shift: [-5, -5],
      over:
        outlined(oval(x - 6, 270, 15, 12), gold.light, gold.line, 3) +
        fill(star(x - 6, 270, 9), tones.red.base),
    }),
  ];
  // The mittens are listed in front with positions of their own, not as things held by the hands.
  // The far hand is at x - 62, y 236 and its mitten at x - 72, y 222; a hand that moves alone
  // would slip out of its mitten.
  return figure(
    hero({
      x,
      tilt: -5,
      lean: 5,
      skin: "skinB",
      iris: "amber",
      suit: FUR,
      booties: "white",
      mood: "grin",
      eyes: "keen",
      brow: 6,
      noEar: true,
      onFace: whiskers + fill("M-32 32h16l-8 9Z", pink.shade),
      hat: [
        ...pair([ear]),
        plaster(64, -118, 0.46, 40),
        ...hats.hood(
          FUR,
          stroke(
            "M-24 -120v34M0 -124v44M24 -120v34M-112 -20l30 6M-110 4l26 2M112 -20l-30 6M110 4l-26 2",
            steel.shade,
            10,
          ),
        ),
      ],
      behind: [
        part(
          "tail",
          `M${x + 24} 300C${x + 62} 334 ${x + 112} 318 ${x + 114} 282C${x + 116} 256 ${x + 98} 246 ${x + 92} 258C${x + 88} 268 ${x + 94} 274 ${x + 88} 282C${x + 78} 294 ${x + 60} 286 ${x + 40} 272Z`,
          FUR,
          {
            inside:
              stroke(`M${x + 60} 274l-2 54M${x + 82} 274l20 46`, steel.shade, 10) +
              dot(x + 104, 250, 18, white.base),
          },
        ),
      ],
      onSuit:
        spot(x - 8, 244, 32, 56, white.base) +
        stroke(`M${x + 64} 214l-18 4M${x + 66} 236l-20 2M${x + 64} 296l-20 -2`, steel.shade, 9),
      clothes: belt,
      farFoot: [x - 46, 349, { bow: 6 }],
      nearFoot: [x + 54, 344, { turn: -14, bow: -6 }],
      farHand: [x - 62, 236, { bow: 6 }],
      nearHand: [x + 58, 228, { bow: 18 }],
      front: [...mitten(x - 72, 222, -18, 0.95), ...mitten(x + 62, 210, 10, 0.86)],
    }),
    looks.baby,
  );
}
