/*
 * Draws a trooper covered by its front parts, which run from back to front: teddy head, blanket,
 * hem, and last a fist over the hem.
 */
import { trooper } from "../../blocks/baby";
import { hand } from "../../blocks/limbs";
import { crescent } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { hair } from "../../blocks/hair";
import { patchwork } from "../../blocks/patchwork";
import { tones } from "../../blocks/tones";
import { teddyHead } from "../../blocks/toys";

const { purple } = tones;

/**
 * Used twice, as the outline of the part and as the shape of its crescent shade, so both follow
 * when the path changes.
 */
const BLANKET =
  "M42 208C20 250 14 304 16 348C40 364 216 364 240 348C242 304 236 250 214 208C170 226 86 226 42 208Z";

/** The Blanket Hugger: wrapped up to the nose, and so is the teddy. */
export function defender(): string {
  // The rows repeat pink, purple, gold and start one colour later each time, so no patch meets its
  // own colour sideways or downwards.
  const blanket: Part[] = [
    part("blanket", BLANKET, "purple", {
      inside:
        patchwork(3, 204, 50, [
          ["pink", "purple", "gold", "pink", "purple"],
          ["purple", "gold", "pink", "purple", "gold"],
          ["gold", "pink", "purple", "gold", "pink"],
          ["pink", "purple", "gold", "pink", "purple"],
        ]) + crescent(BLANKET, [-14, -8], purple.shade, 0.4),
    }),
    part(
      "hem",
      "M40 192C84 214 172 214 216 192C228 194 230 212 218 218C172 240 84 240 38 218C26 212 28 194 40 192Z",
      "cream",
      { shift: [-3, -5] },
    ),
  ];
  // The blanket's fixed coordinates are mirrored about 128 (16 and 240, 42 and 214), so a new x
  // would need new paths too. The fist is made outside trooper and has to repeat its skinD.
  return figure(
    trooper({
      x: 128,
      tilt: -3,
      skin: "skinD",
      iris: "plum",
      suit: "purple",
      booties: "pink",
      mood: "none",
      brow: -5,
      hat: hair.puffs(),
      farFoot: [96, 349],
      nearFoot: [158, 344, { turn: 14 }],
      front: [
        ...place(teddyHead(), { x: 202, y: 246, scale: 0.85, turn: 8 }),
        ...blanket,
        ...hand(-1, [84, 216, { shape: "fist", turn: 80 }], "skinD"),
      ],
    }),
    looks.baby,
  );
}
