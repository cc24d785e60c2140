/*
 * Draws nursery things and toys, from a dummy to a quaver, each as a list of parts that run from
 * back to front. Handles, stems and ropes tend to come early so that a bigger part covers their
 * ends, while rims, cuffs and collars come late to hide a joint. Things that are held at a slant
 * are mostly drawn upright and get a last number in `icon`; the quaver's head is turned by `moved`
 * instead, because its stem stays upright. Rings are an oval joined with a `hole`, and the cart
 * and the wall build their repeated pieces with small local functions.
 */
import { crescent, dot, fill, shine, stroke } from "../../blocks/details";
import { part } from "../../blocks/figure";
import { heart, star } from "../../blocks/marks";
import { hole, limb, oval, roundRect } from "../../blocks/outlines";
import { moved } from "../../blocks/path";
import { tones } from "../../blocks/tones";
import { icon } from "./icon";

/**
 * Colours for details. Sky, blue and purple are read straight from `tones`, by one icon each.
 */
const { biscuit, gold, red, white, wood } = tones;

/** A dummy seen from its front, the ring hanging down. */
export const pacifier = () =>
  icon(
    [
      part("teat", oval(0, -44, 24, 22), "cream", { over: shine("M-12 -48q3 -9 11 -11", 5) }),
      part(
        "shield",
        "M-58 -14C-58 -40 -26 -44 0 -36C26 -44 58 -40 58 -14C58 14 26 26 0 26C-26 26 -58 14 -58 -14Z",
        "gold",
        { shift: [-6, -7], over: shine("M-42 -16Q-40 -26 -28 -28", 6) },
      ),
      part("ring", oval(0, 34, 32) + hole(oval(0, 36, 17)), "blue", { shift: [-4, -5] }),
      part("button", oval(0, -4, 19, 17), "red", { over: dot(-6, -9, 4.5, "#ffffff") }),
    ],
    -14,
  );

/** A rattle with stars in its head. */
export const rattle = () =>
  icon(
    [
      part("ring", oval(0, 66, 20) + hole(oval(0, 67, 8)), "red", { shift: [-4, -4] }),
      part("handle", limb(0, 4, 0, 46, 8.5), "white", {
        shift: [-4, -2],
        inside: stroke("M-12 22H12M-12 38H12", red.base, 8),
      }),
      part("head", oval(0, -34, 42), "gold", {
        shift: [-8, -8],
        inside: fill("M-50 -44Q0 -28 50 -44V-24Q0 -8 -50 -24Z", tones.sky.base),
        over: fill(star(0, -26, 13), white.base) + shine("M-27 -50Q-22 -62 -10 -66", 7),
      }),
      part("collar", limb(-12, 8, 12, 8, 6), "red", { shift: [-2, -2] }),
    ],
    34,
  );

/** The saucepan that crawlers wear for a helmet. */
export const saucepan = () =>
  icon([
    part("handle", limb(98, 82, 130, 70, 7, 9), "wood", { shift: [-2, -3] }),
    part("pan", "M14 84C12 40 30 18 58 18C86 18 104 40 102 84Z", "red", {
      shift: [-9, -7],
      over: shine("M28 62Q30 40 46 32", 8),
    }),
    part("knob", limb(52, 14, 64, 14, 7), "gold"),
    part("rim", roundRect(2, 78, 112, 20, 10), "steel", { shift: [-3, -4] }),
  ]);

/** A feather out of a pillow. */
export const feather = () =>
  icon(
    [
      part("stem", limb(0, 40, 0, 76, 4), "biscuit", { shift: [-1, 0] }),
      part(
        "feather",
        "M0 56C-14 50 -30 42 -32 22L-18 20L-34 8C-36 -26 -14 -54 8 -70C26 -50 36 -24 32 4L18 10L30 18C26 38 14 50 0 56Z",
        "white",
        { shift: [-7, -5], over: stroke("M0 56Q-2 6 8 -42", white.line, 4.5) },
      ),
    ],
    32,
  );

/** A bucket for the sand pit. */
export const bucket = () =>
  icon([
    part("handle", "M16 44C16 -14 112 -14 112 44H101C101 2 27 2 27 44Z", "gold", {
      shift: [-2, -3],
    }),
    part("bucket", "M12 46H116L102 108Q100 118 90 118H38Q28 118 26 108Z", "blue", {
      shift: [-9, -4],
      over: fill(star(64, 84, 23), white.base),
    }),
    part("rim", roundRect(4, 36, 120, 20, 10), "blue", { flat: "light" }),
  ]);

/**
 * A dumbbell, mirrored about x 0: a disc that starts at -56 and is 18 wide ends at -38, so its
 * twin starts at 38. The blue discs come after the red and overlap them by 4, which puts the
 * larger ones in front with no bar showing between.
 */
export const dumbbell = () =>
  icon(
    [
      part("bar", limb(-40, 0, 40, 0, 8), "gold"),
      part("disc", roundRect(-56, -24, 18, 48, 8), "red"),
      part("disc", roundRect(38, -24, 18, 48, 8), "red"),
      part("disc", roundRect(-42, -36, 22, 72, 9), "blue"),
      part("disc", roundRect(20, -36, 22, 72, 9), "blue"),
    ],
    -32,
  );

/** A gold bell. */
export const bell = () =>
  icon(
    [
      part("loop", oval(64, 14, 11), "gold"),
      part("clapper", oval(64, 108, 14), "red"),
      part(
        "bell",
        "M64 16C92 16 98 38 100 62C102 76 108 82 114 90Q118 102 106 102H22Q10 102 14 90C20 82 26 76 28 62C30 38 36 16 64 16Z",
        "gold",
        {
          shift: [-9, -5],
          inside: stroke("M14 86H114", gold.shade, 6),
          over: shine("M42 56Q43 38 54 32", 7),
        },
      ),
    ],
    14,
  );

/** A herald's horn with its ribbon. */
export const horn = () =>
  icon(
    [
      part("ribbon", "M26 44H76V108L51 94L26 108Z", "red", {
        over: fill(star(51, 70, 15), gold.base),
      }),
      part("mouthpiece", limb(2, 40, 8, 40, 11, 7), "gold"),
      part("tube", roundRect(6, 31, 84, 18, 8), "gold", { inside: shine("M24 37H72", 5) }),
      part("bell", "M80 31C100 31 110 20 116 4H124V76H116C110 60 100 49 80 49Z", "gold"),
      part("mouth", oval(124, 40, 9, 37), "gold", { flat: "line" }),
    ],
    -18,
  );

/** A rubber boot with a wing. */
export const boot = () =>
  icon([
    part(
      "wing",
      "M74 54C84 26 108 14 120 22C124 32 118 38 112 40C120 44 116 56 106 58C110 66 100 74 92 72C86 78 76 74 74 54Z",
      "white",
    ),
    part("boot", "M36 18H82V78Q82 118 70 118H22C6 118 4 96 18 90C30 86 36 82 36 70Z", "green", {
      over: shine("M48 40V66", 7),
    }),
    part("cuff", roundRect(30, 10, 58, 18, 8), "gold"),
    part("sole", roundRect(6, 104, 80, 14, 7), "gold"),
  ]);

/** A red mitten. */
export const glove = () =>
  icon(
    [
      part("thumb", limb(36, 78, 14, 54, 15, 13), "red"),
      part("mitten", "M30 88V46C30 -2 100 -2 100 46V88Z", "red", {
        over: fill(heart(66, 50, 17), white.base),
      }),
      part("cuff", roundRect(22, 82, 86, 32, 14), "white"),
    ],
    10,
  );

/** A toy cart full of parcels. */
export function cart(): string {
  // The height is 70 - `y`, so parcels of any height stand on the same level, 8 below the cart's
  // edge at y 62; `y` must stay under 70. The ribbon is 12 wide and centred: for `x` 48 and
  // `width` 48 it starts at 48 + 24 - 6 = 66 and has its middle at 72.
  const parcel = (x: number, y: number, width: number) =>
    part("parcel", roundRect(x, y, width, 70 - y, 7), "blue", {
      inside: fill(`M${x + width / 2 - 6} 0h12V80h-12Z`, gold.base),
    });
  // The bow is centred on x 72 to meet the ribbon of the taller parcel. If that parcel moves, the
  // bow has to move by hand. The cart follows the parcels to hide their feet, and the wheels come
  // last, with their middles on the cart's lower edge at y 102.
  return icon([
    part("handle", limb(106, 70, 122, 34, 6), "gold"),
    part("bow", "M72 18C54 18 54 -2 72 10C90 -2 90 18 72 18Z", "gold"),
    parcel(12, 38, 38),
    parcel(48, 16, 48),
    part("cart", "M6 62H112L104 98Q102 102 98 102H20Q16 102 14 98Z", "red"),
    part("wheel", oval(34, 102, 17), "gold", { over: dot(34, 102, 6, gold.line) }),
    part("wheel", oval(86, 102, 17), "gold", { over: dot(86, 102, 6, gold.line) }),
  ]);
}

/** A balloon that carries a castle away. */
export function teleport(): string {
  // Kept as a constant because it is both the outline of the part and the base of its crescent,
  // which must follow the same edge.
  const balloon =
    "M64 0C94 0 112 18 112 40C112 58 96 68 80 76H48C32 68 16 58 16 40C16 18 34 0 64 0Z";
  // Three closed shapes, one in the middle and one at each side. They overrun the balloon, which
  // spans 16 to 112, so the outline and not the stripe decides where the gold ends.
  const stripes =
    "M64 -4C42 10 40 54 54 80H74C88 54 86 10 64 -4ZM26 4C8 30 18 60 34 80H6V0ZM102 4C120 30 110 60 94 80H122V0Z";
  // The ropes go first: the balloon covers their upper ends at y 76 and the rim their lower ends
  // at y 102. Inside the balloon the crescent follows the stripes, so that it lies over gold and
  // purple alike.
  return icon([
    part("rope", limb(50, 76, 34, 102, 3), "wood", { flat: "base" }),
    part("rope", limb(78, 76, 94, 102, 3), "wood", { flat: "base" }),
    part("balloon", balloon, "purple", {
      shift: [0, 0],
      inside:
        fill(stripes, gold.base) +
        crescent(balloon, [-9, -7], tones.purple.line) +
        shine("M34 34Q36 20 46 13", 7, 0.9),
    }),
    part("basket", "M30 104H98L93 126Q92 134 82 134H46Q36 134 35 126Z", "wood", {
      inside: stroke("M24 120H104M50 100V140M64 100V140M78 100V140", wood.light, 4),
    }),
    part("rim", roundRect(25, 97, 78, 13, 6), "wood", { shift: [-2, -4] }),
  ]);
}

/** Biscuit bricks laid in icing. */
export function brick(): string {
  // The two holes sit at a third and two thirds of a long brick, 22 and 44 of 66. A short brick is
  // 34 or 36 wide, so the second hole would fall outside it; it gets none.
  const biscuitAt = (x: number, y: number, width: number) =>
    part("brick", roundRect(x, y, width, 33, 8), "biscuit", {
      inside:
        width > 40
          ? dot(x + 22, y + 16, 5, biscuit.shade) + dot(x + 44, y + 16, 5, biscuit.shade)
          : "",
    });
  // Rows start 40 apart and bricks are 33 high, which leaves 7 of icing, the same as between
  // neighbours: 8 + 66 = 74, and the next starts at 81. The middle row has its joint at 48 to 55
  // instead, so the joints do not run through. The icing comes first, as it shows only in the
  // gaps.
  return icon([
    part("icing", roundRect(14, 14, 100, 100, 8), "white", { flat: "base" }),
    biscuitAt(8, 8, 66),
    biscuitAt(81, 8, 36),
    biscuitAt(14, 48, 34),
    biscuitAt(55, 48, 66),
    biscuitAt(8, 88, 66),
    biscuitAt(81, 88, 36),
  ]);
}

/** A sticker with one corner lifted. */
export const shard = () =>
  icon(
    [
      part("sticker", "M20 8H108Q120 8 120 20V84L84 120H20Q8 120 8 108V20Q8 8 20 8Z", "white", {
        inside: fill(
          "M26 18H102Q110 18 110 26V80L80 110H26Q18 110 18 102V26Q18 18 26 18Z",
          tones.blue.base,
        ),
        over: fill(star(60, 60, 34), gold.base),
      }),
      part("corner", "M120 84L84 120Q78 100 82 90Q86 82 120 84Z", "white", { shift: [3, 3] }),
    ],
    -8,
  );

/** A quaver. */
export const note = () =>
  icon([
    part(
      "flag",
      "M54 14Q54 6 62 6Q70 6 71 14C74 34 112 40 108 78Q106 88 99 80C96 62 82 56 70 54V96H54Z",
      "purple",
    ),
    part("head", moved(oval(0, 0, 29, 23), { x: 44, y: 96, turn: -20 }), "purple", {
      over: shine("M28 94Q32 84 42 82", 6),
    }),
  ]);
