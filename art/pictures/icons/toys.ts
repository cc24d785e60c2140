import { dot, fill, shine, stroke } from "../../blocks/details";
import { part } from "../../blocks/figure";
import { heart, star } from "../../blocks/marks";
import { hole, limb, oval, roundRect } from "../../blocks/outlines";
import { moved } from "../../blocks/path";
import { tones } from "../../blocks/tones";
import { icon } from "./icon";

const { biscuit, gold, white, wood } = tones;

/** A dummy with its ring. */
export const pacifier = () =>
  icon(
    [
      part("ring", oval(0, 38, 31) + hole(oval(0, 40, 17)), "red"),
      part(
        "teat",
        "M-14 -6C-14 -18 -23 -24 -23 -40C-23 -56 -12 -64 0 -64C12 -64 23 -56 23 -40C23 -24 14 -18 14 -6Z",
        "cream",
        { over: shine("M-12 -40Q-11 -51 -3 -54", 5) },
      ),
      part(
        "shield",
        "M-48 -4C-48 -18 -24 -18 0 -12C24 -18 48 -18 48 -4C46 12 22 18 0 14C-22 18 -46 12 -48 -4Z",
        "gold",
      ),
    ],
    32,
  );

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
  const parcel = (x: number, y: number, width: number) =>
    part("parcel", roundRect(x, y, width, 70 - y, 7), "blue", {
      inside: fill(`M${x + width / 2 - 6} 0h12V80h-12Z`, gold.base),
    });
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
export const teleport = () =>
  icon([
    part("rope", limb(40, 74, 48, 98, 3), "wood", { flat: "base" }),
    part("rope", limb(88, 74, 80, 98, 3), "wood", { flat: "base" }),
    part(
      "balloon",
      "M64 2C98 2 116 22 116 44C116 64 96 76 82 82H46C32 76 12 64 12 44C12 22 30 2 64 2Z",
      "purple",
      {
        shift: [-9, -6],
        over: fill(star(64, 44, 28), gold.base) + shine("M26 40Q27 23 42 16", 7),
      },
    ),
    part("basket", "M42 98H86L82 118Q81 124 74 124H54Q47 124 46 118Z", "wood", {
      inside: stroke("M38 112H90M57 98V126M71 98V126", wood.light, 4),
    }),
    part("rim", roundRect(38, 92, 52, 11, 5), "wood"),
  ]);

/** Biscuit bricks laid in icing. */
export function brick(): string {
  const biscuitAt = (x: number, y: number, width: number) =>
    part("brick", roundRect(x, y, width, 33, 8), "biscuit", {
      inside:
        width > 40
          ? dot(x + 22, y + 16, 5, biscuit.shade) + dot(x + 44, y + 16, 5, biscuit.shade)
          : "",
    });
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
