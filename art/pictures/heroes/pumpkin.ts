import { hero } from "../../blocks/baby";
import { stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { limb } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";
import { candy, lollipop } from "../../blocks/treats";

const { green, orange } = tones;

/** A pumpkin leaf worn as a cap, in head units. */
export const leafCap: Part[] = [
  part(
    "stem",
    "M-12 -108C-10 -128 -4 -140 12 -148C22 -150 28 -140 20 -134C12 -128 12 -118 14 -108Z",
    "green",
    { shift: [-3, -2] },
  ),
  part(
    "leaf-cap",
    "M-102 -34C-112 -84 -60 -120 0 -120C60 -120 112 -84 102 -34Q90 -42 76 -62Q66 -40 50 -34Q36 -46 26 -66Q12 -42 -8 -36Q-22 -46 -30 -66Q-42 -40 -60 -34Q-72 -44 -80 -62Q-92 -42 -102 -34Z",
    "grass",
    {
      shift: [-10, -8],
      over: stroke("M0 -112L-6 -46M-14 -112Q-50 -90 -58 -44M14 -112Q44 -90 50 -46", green.shade, 5),
    },
  ),
];

const bucket: Part[] = [
  ...place(candy(0, 0, 13, "red", 20), { x: 164, y: 268 }),
  ...place(candy(0, 0, 13, "sky", -30), { x: 190, y: 264 }),
  ...lollipop(176, 290, 44, 13, "pink"),
  part("bucket", "M146 280H206L199 330Q176 338 153 330Z", "purple", { shift: [-7, -3] }),
  part("bucket-rim", limb(148, 282, 204, 282, 7), "purple", { shift: [-2, -3] }),
];

/** Pip the Pumpkin Baby. */
export function pumpkin(): string {
  const x = 111.5;
  const ribs = stroke(
    `M${x - 30} 186C${x - 74} 230 ${x - 70} 290 ${x - 36} 330M${x + 30} 186C${x + 74} 230 ${x + 70} 290 ${x + 36} 330M${x - 8} 190C${x - 26} 230 ${x - 26} 290 ${x - 10} 330M${x + 14} 190C${x + 30} 230 ${x + 30} 290 ${x + 14} 330`,
    orange.shade,
    6,
  );
  return figure(
    hero({
      wrapped: true,
      x,
      tilt: 4,
      skin: "skinA",
      suit: "green",
      booties: "green",
      mood: "open",
      hat: leafCap,
      clothes: [
        part(
          "pumpkin",
          `M${x} 190C${x + 22} 178 ${x + 50} 184 ${x + 62} 200C${x + 92} 216 ${x + 94} 296 ${x + 62} 318C${x + 46} 336 ${x + 20} 336 ${x} 330C${x - 20} 336 ${x - 46} 336 ${x - 62} 318C${x - 94} 296 ${x - 92} 216 ${x - 62} 200C${x - 50} 184 ${x - 22} 178 ${x} 190Z`,
          "orange",
          { shift: [-12, -9], inside: ribs },
        ),
      ],
      farHand: [30, 262],
      farHeld: candy(30, 240, 15, "red", -60),
      nearHand: [176, 262],
      front: bucket,
    }),
    looks.baby,
  );
}
