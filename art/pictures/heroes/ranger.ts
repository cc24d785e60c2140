/*
 * Draws an explorer baby aiming a toy bow, with a fox cub looking out of the satchel at the hip.
 * The character's looks are kept apart from the pose: `rowan` holds face, hair and hat in head
 * units and is exported, and `ranger` spreads it into `hero` and adds clothes, limbs and props.
 * Bow, cub and satchel are each drawn round their own 0, 0; the cub is placed into the satchel
 * first, and the satchel then goes on the figure as one piece.
 */
import { hero } from "../../blocks/baby";
import { dot, fill, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { freckles } from "../../blocks/head";
import { star } from "../../blocks/marks";
import { limb, oval, roundRect } from "../../blocks/outlines";
import { EYE, tones } from "../../blocks/tones";

const { biscuit, cream, gold, grass, red, white } = tones;

/** Rowan's face, hair and cap in head units. */
export const rowan = {
  skin: "skinB",
  iris: "green",
  onFace: freckles(tones.skinB),
  hair: [
    part(
      "hair",
      "M-96 14C-112 -30 -96 -62 -60 -72H70C100 -56 114 -16 102 22C112 30 106 42 94 38C88 30 84 10 84 -6C82 -20 74 -32 62 -40C56 -30 44 -24 28 -24C34 -30 36 -36 36 -44C16 -28 -8 -22 -32 -26C-24 -32 -20 -38 -20 -44C-44 -36 -72 -26 -82 0C-84 14 -92 22 -96 14Z",
      "biscuit",
      {
        shift: [-6, -4],
        inside: stroke("M-70 -34Q-40 -44 -10 -62M62 -52Q88 -30 92 10", biscuit.light, 6),
      },
    ),
  ],
  hat: [
    part(
      "feather",
      "M54 -74C58 -110 96 -136 150 -132C153 -122 143 -119 150 -111C143 -101 131 -103 134 -92C116 -74 90 -66 64 -62Z",
      "red",
      {
        shift: [-5, -5],
        over: stroke("M64 -70Q92 -102 136 -121M104 -98l20 2M90 -87l22 6", red.line, 4),
      },
    ),
    part(
      "cap",
      "M-92 -42C-98 -100 -50 -138 10 -138C66 -136 102 -98 98 -46C40 -76 -40 -74 -92 -42Z",
      "grass",
      { shift: [-12, -9], inside: stroke("M-34 -126Q-20 -96 -26 -66", grass.shade, 6) },
    ),
    part(
      "brim",
      "M-146 -22C-122 -46 -70 -84 0 -86C64 -86 100 -74 112 -54C120 -38 106 -30 88 -40C40 -62 -26 -56 -84 -24C-110 -10 -142 -8 -146 -22Z",
      "green",
      { shift: [-4, -6] },
    ),
  ],
} as const;

/**
 * The string is pulled back to 92, 0, level with the arrow, and is stroked twice along this one
 * path: wide in the line colour, then narrow in white, which leaves an edge on both sides. At the
 * scale of 0.8 used below, that point lies 73.6 from the bow's origin at x - 79, so near x - 5,
 * where the near fist draws it. Moving the point means moving that hand.
 */
const STRING = "M43 -79L92 0L43 79";

/** Round the hand that holds it, drawn 92 wide: its arrow kisses where it lands. */
const bow: Part[] = [
  part("arrow", limb(94, 0, -24, 0, 4), "cream", { flat: "base" }),
  part("sucker", "M-22 -7C-34 -7 -38 -13 -43 -18Q-48 0 -43 18C-38 13 -34 7 -22 7Z", "red", {
    shift: [-2, -3],
  }),
  part(
    "bow",
    "M42 -88C4 -78 -12 -42 -12 0C-12 42 4 78 42 88C54 90 54 78 44 74C16 62 5 36 5 0C5 -36 16 -62 44 -74C54 -78 54 -90 42 -88Z",
    "wood",
    { shift: [-3, -3], over: stroke(STRING, white.line, 5.5) + stroke(STRING, white.base, 2.5) },
  ),
  part("winding", roundRect(-14, -24, 21, 10, 4), "red", { shift: [-2, -2] }),
  part("winding", roundRect(-14, 14, 21, 10, 4), "red", { shift: [-2, -2] }),
];

/** He has moved into the satchel. */
const foxCub: Part[] = [
  part("ear", "M-21 -8L-25 -32L-5 -20Z", "orange", { shift: [-2, -2] }),
  part("ear", "M19 -8L25 -32L3 -20Z", "orange", { shift: [-2, -2] }),
  part("fox-cub", oval(-1, 0, 27, 23), "orange", {
    over:
      fill("M-26 6Q-14 -2 -3 8Q8 -2 24 6Q18 24 -2 24Q-20 24 -26 6Z", cream.base) +
      dot(-13, -2, 4.4, EYE) +
      dot(8, -2, 4.4, EYE) +
      dot(-14.5, -4, 1.6, "#fff") +
      dot(6.5, -4, 1.6, "#fff") +
      spot(-3, 8, 4.5, 3.4, EYE),
  }),
];

/**
 * The cub has to come before the bag. Its body is 23 high each way round a middle at -30, so it
 * reaches down to about -7, while the flap starts at -18 and the bag at -14; both cover its chin,
 * and only the head shows above.
 */
const satchel: Part[] = [
  ...place(foxCub, { x: 2, y: -30, turn: 8 }),
  part("satchel", roundRect(-32, -14, 64, 54, 14), "wood"),
  part("flap", "M-34 -8Q-32 -18 -22 -18H22Q32 -18 34 -8V4Q0 26 -34 4Z", "biscuit", {
    shift: [-3, -4],
    over: fill(star(0, 5, 9), gold.line),
  }),
];

/** Rowan the Explorer takes aim. */
export function ranger(): string {
  // Belt, strap, scarf, limbs and props all take their sideways position from this value, so they
  // shift as one.
  const x = 127.5;
  // `rowan` is spread first, so any key repeated below it would win; none is at present. `body` is
  // drawn about 0 and not about `x`, though its heights are already those of the page. Its half
  // width is 56 at height 246, and the belt's 58 at 250 is matched to it, so a wider body needs a
  // wider belt. The strap ends near x + 50, 265, where the satchel's upper left corner lies. The
  // bow's origin is its grip, which is why it shares the far fist's position to within one unit.
  return figure(
    hero({
      ...rowan,
      x,
      tilt: -4,
      lean: 3,
      suit: "grass",
      legs: "biscuit",
      booties: "chocolate",
      cuffs: "wood",
      mood: "smirk",
      eyes: "wink",
      brow: 3,
      body: "M-22 176C-42 183 -50 212 -56 246L-64 288Q-56 306 -46 292Q-38 316 -26 298Q-12 322 0 300Q14 322 26 298Q38 316 46 292Q56 306 64 288L56 246C50 212 42 183 22 176Z",
      clothes: [
        part("belt", `M${x - 58} 250Q${x} 268 ${x + 58} 250V266Q${x} 286 ${x - 58} 266Z`, "wood", {
          inlaid: true,
          shift: [-2, -4],
        }),
        part("strap", `M${x - 38} 188L${x - 24} 182L${x + 54} 258L${x + 46} 272Z`, "wood", {
          inlaid: true,
          shift: [-2, -2],
        }),
      ],
      collar: [
        part(
          "scarf",
          `M${x - 38} 180Q${x} 206 ${x + 38} 180L${x + 42} 196Q${x} 224 ${x - 42} 196Z`,
          "red",
          { shift: [-2, -4] },
        ),
      ],
      farFoot: [x - 50, 349, { bow: 6 }],
      nearFoot: [x + 46, 349],
      farHand: [x - 78, 246, { shape: "fist", turn: -8 }],
      farHeld: place(bow, { x: x - 79, y: 246, turn: -3, scale: 0.8 }),
      nearHand: [x - 14, 243, { shape: "fist", bow: 26 }],
      front: place(satchel, { x: x + 70, y: 284, turn: -6 }),
    }),
    looks.baby,
  );
}
