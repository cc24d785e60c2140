/*
 * Draws signs and symbols, from a lightning bolt to two clasped hands, each as a list of parts
 * that run from back to front. Plain shapes are written out as paths or corner lists, while the
 * stars and bursts get their corners from angles and radii. Some are drawn around 0, 0 and others
 * around 64, 64, so the details of an icon must use the same middle as its outline. In the clasped
 * hands the order carries the meaning: the second hand's fingers come after the first hand and so
 * close over it.
 */
import { dot, fill, shine, stroke } from "../../blocks/details";
import { part } from "../../blocks/figure";
import { heart as heartOutline, star } from "../../blocks/marks";
import { limb, oval, roundRect, softPolygon } from "../../blocks/outlines";
import type { Point } from "../../blocks/path";
import { tones } from "../../blocks/tones";
import { icon } from "./icon";

const { blue, chocolate } = tones;

/**
 * A lightning bolt, its seven corners listed in order around the edge and then softened.
 */
export const bolt = () =>
  icon([
    part(
      "bolt",
      softPolygon(
        [
          [48, 10],
          [100, 10],
          [80, 44],
          [112, 44],
          [38, 122],
          [52, 76],
          [16, 76],
        ],
        9,
      ),
      "gold",
      { inside: stroke("M55 20L31 66", "#ffffff", 6) },
    ),
  ]);

/** A fat gold star. */
export function quest(): string {
  // Ten corners, 36 degrees apart, alternate between tip and notch. The -90 puts the first tip
  // straight up at 0, -62; the next corner is a notch at about 21, -29. A five-pointed star with
  // straight lines from tip to tip would have its notches at about 24, so 36 makes it fat.
  const tips = Array.from({ length: 10 }, (_, i): Point => {
    const angle = ((i * 36 - 90) * Math.PI) / 180;
    const reach = i % 2 ? 36 : 62;
    return [reach * Math.cos(angle), reach * Math.sin(angle)];
  });
  return icon([
    part("star", softPolygon(tips, 13), "gold", {
      shift: [-7, -7],
      over: shine("M-8 -36L-17 -18", 7),
    }),
  ]);
}

/**
 * The outline helper is imported as `heartOutline` because this icon takes the name `heart`
 * itself.
 */
export const heart = () =>
  icon([
    part("heart", heartOutline(0, 0, 53), "red", {
      shift: [-8, -8],
      over: shine("M-37 -14Q-36 -29 -23 -32", 8),
    }),
  ]);

/**
 * A rounded triangle with an exclamation mark. The bar ends at y 77 and the dot starts at y 84,
 * which keeps the two apart.
 */
export const warning = () =>
  icon([
    part(
      "sign",
      softPolygon(
        [
          [64, 4],
          [126, 114],
          [2, 114],
        ],
        24,
      ),
      "gold",
      {
        over:
          fill("M54 42Q64 34 74 42L70 74Q64 80 58 74Z", chocolate.shade) +
          dot(64, 92, 8, chocolate.shade),
      },
    ),
  ]);

/**
 * A speech bubble whose tail, down to 18, 114, belongs to the same outline, so no seam shows
 * between them. The three dots sit 26 apart.
 */
export const chat = () =>
  icon([
    part(
      "bubble",
      "M64 12C98 12 117 30 117 56C117 82 98 98 66 98C58 98 54 98 48 96C42 108 30 114 18 114C26 106 28 98 26 88C16 80 11 70 11 56C11 30 30 12 64 12Z",
      "blue",
      { over: dot(38, 56, 9, "#ffffff") + dot(64, 56, 9, "#ffffff") + dot(90, 56, 9, "#ffffff") },
    ),
  ]);

/** A blue shield with a gold star. */
export function shield(): string {
  // Moves the edges outwards by `grow`, or inwards when it is negative. With -11 the top goes from
  // y 12 to 23, the sides from 20 and 108 to 31 and 97, and the foot from 116 to 105, which leaves
  // the gold rim showing around the blue.
  const outline = (grow: number) =>
    `M64 ${12 - grow}C80 ${24 - grow} 96 ${26 - grow} ${108 + grow} ${24 - grow}C${112 + grow} 72 96 ${102 + grow} 64 ${116 + grow}C32 ${102 + grow} ${16 - grow} 72 ${20 - grow} ${24 - grow}C32 ${26 - grow} 48 ${24 - grow} 64 ${12 - grow}Z`;
  return icon([
    part("rim", outline(0), "gold"),
    part("shield", outline(-11), "blue", {
      shift: [0, 0],
      inside: fill("M64 0H120V120H64Z", blue.shade),
    }),
    part("star", star(64, 62, 29), "gold", { shift: [-3, -3] }),
  ]);
}

/** A comic burst. */
export function burst(): string {
  // Yields a tip and then a notch for each entry of `outer`, with the notch half a step further
  // on. Eight entries make 16 corners: tips 45 degrees apart and notches 22.5 after them.
  // `flatMap` removes one level of nesting only, so the points stay pairs.
  const spikes = (outer: readonly number[], inner: number, turn = 0) =>
    outer.flatMap((reach, i) =>
      [reach, inner].map((r, k): Point => {
        const angle = (((i + k / 2) * 360) / outer.length + turn - 90) * (Math.PI / 180);
        return [r * Math.cos(angle), r * Math.sin(angle)];
      }),
    );
  // The layers share eight spikes and a turn of 12, so their tips line up and each gold tip stays
  // inside a longer red one. Turned on its own, the gold layer would poke through, as its tips
  // reach 46 and the red notches only 31.
  return icon([
    part("burst", softPolygon(spikes([62, 48, 64, 50, 60, 52, 64, 46], 31, 12), 4), "red"),
    part("flame", softPolygon(spikes([45, 34, 46, 36, 43, 37, 46, 33], 22, 12), 4), "gold", {
      inlaid: true,
      shift: [-4, -4],
    }),
    part("flash", softPolygon(spikes([24, 18, 24, 18, 24, 18, 24, 18], 12, 12), 3), "white", {
      inlaid: true,
      flat: "base",
    }),
  ]);
}

/** A flame in a flame. */
export const fire = () =>
  icon([
    part(
      "flame",
      "M66 6C72 28 92 36 96 50C100 44 100 38 98 32C116 48 120 74 110 92C100 112 84 118 64 118C42 118 26 110 18 90C10 66 26 54 30 38C38 42 42 48 44 56C52 42 64 30 66 6Z",
      "red",
      { shift: [-7, -5] },
    ),
    part(
      "heart",
      "M66 56C72 70 90 78 88 96C86 110 76 116 64 116C50 116 42 108 42 96C42 84 62 76 66 56Z",
      "gold",
      { inlaid: true },
    ),
  ]);

/**
 * A white bar across a red disc, both with their middle at 64, 64.
 */
export const nope = () =>
  icon([
    part("disc", oval(64, 64, 53), "red", { shift: [-7, -7] }),
    part("bar", roundRect(30, 52, 68, 24, 8), "white", { inlaid: true, flat: "base" }),
  ]);

/**
 * A map pin. Its round top is a half circle about 64, 50, the same middle as the white hole, so
 * the two must move together.
 */
export const pin = () =>
  icon([
    part("pin", "M64 120C34 88 22 68 22 50A42 42 0 0 1 106 50C106 68 94 88 64 120Z", "red", {
      shift: [-8, -6],
    }),
    part("hole", oval(64, 50, 19), "white", { inlaid: true, shift: [4, 4] }),
  ]);

/** A pennant on its pole. */
export const march = () =>
  icon([
    part("pole", limb(22, 18, 22, 118, 7), "wood"),
    part(
      "pennant",
      "M26 14C50 4 66 28 90 20Q114 14 122 26Q126 36 114 44C94 58 76 62 58 76C46 86 36 92 26 94Z",
      "red",
      { shift: [-6, -7] },
    ),
    part("knob", oval(22, 12, 11), "gold"),
  ]);

/** Two babies clasp hands. */
export const hands = () =>
  icon([
    part("thumb", limb(-6, -28, 22, -44, 13, 14), "skinC", { shift: [-3, -4] }),
    part("hand", limb(-34, 22, 2, -14, 25, 27), "skinC", { shift: [-4, -6] }),
    part("sleeve", limb(-50, 44, -36, 29, 24), "blue", { shift: [-6, -6] }),
    part("hand", limb(34, 22, 10, -10, 25, 26), "skinA", { shift: [-5, -6] }),
    ...[-26, -6, 14].map((y) =>
      part("finger", limb(6, y, -16, y + 6, 11), "skinA", { shift: [-2, -4] }),
    ),
    part("sleeve", limb(50, 44, 36, 29, 24), "red", { shift: [-6, -6] }),
  ]);
