/*
 * Draws small keepsakes and signs as icons, from a drawing pin to a snore. Most are laid out
 * around 0,0, some with negative coordinates far off the canvas, because icon measures and refits
 * the result. The plaster comes from a shared block, imported under the name strip because this
 * module exports a plaster of its own. The tack is drawn upright and leans by the turn of 30 given
 * to icon.
 */
import { dot, shine, stroke } from "../../blocks/details";
import { part, place } from "../../blocks/figure";
import { spark } from "../../blocks/marks";
import { oval, polygon, roundRect } from "../../blocks/outlines";
import { INK, tones } from "../../blocks/tones";
import { plaster as strip } from "../../blocks/treats";
import { icon } from "./icon";

/**
 * Used for details inside parts. In the target the discs of 40, 27 and 13 go from large to small,
 * as a bigger one painted later would cover the rest.
 */
const { night, red } = tones;

/** A sticking plaster. */
export const plaster = () => icon([strip(0, 0, 1, -35)]);

/** A drawing pin in cork: leans over, where the map's own pin stands upright. */
export const tack = () =>
  icon(
    [
      part("needle", polygon([-4, 20], [4, 20], [0, 66]), "steel", { flat: "base" }),
      part("collar", roundRect(-28, 8, 56, 16, 8), "blue", { shift: [-4, -4] }),
      part("neck", "M-16 12L-12 -26H12L16 12Z", "blue", { shift: [-6, 0] }),
      part("head", roundRect(-25, -42, 50, 20, 9), "blue", {
        shift: [-4, -5],
        over: shine("M-14 -34H-4", 5),
      }),
    ],
    30,
  );

/** A target with a gold heart. */
export const target = () =>
  icon([
    part("target", oval(0, 0, 54), "red", {
      shift: [-6, -6],
      over:
        dot(0, 0, 40, tones.white.base) + dot(0, 0, 27, red.base) + dot(0, 0, 13, tones.gold.base),
    }),
  ]);

/** Two first leaves. */
export const sprout = () =>
  icon([
    part("stem", "M-6 60C-6 30 -5 14 0 -4L9 0C6 18 7 34 7 60Z", "green", { shift: [-3, 0] }),
    part("leaf", "M2 4C-14 -30 -44 -36 -60 -30C-58 -4 -32 14 2 4Z", "green", {
      over: stroke("M-44 -20Q-24 -14 -8 -2", tones.green.shade, 4),
    }),
    part("leaf", "M2 0C8 -38 38 -54 62 -50C62 -20 38 4 2 0Z", "green", {
      over: stroke("M46 -38Q28 -30 12 -10", tones.green.shade, 4),
    }),
  ]);

/** A plump bee. */
export const bee = () =>
  icon([
    part("wing", oval(2, -38, 20, 28), "sky"),
    part("wing", oval(34, -32, 18, 26), "sky"),
    part("sting", polygon([50, -6], [70, 4], [50, 16]), "night", { flat: "base" }),
    part("bee", oval(6, 6, 52, 38), "gold", {
      shift: [-6, -7],
      inside: stroke("M6 -40Q18 6 6 52M34 -36Q46 6 34 48", night.base, 13),
      over:
        dot(-26, 0, 7, INK) +
        dot(-28, -3, 2.4, "#ffffff") +
        stroke("M-34 16Q-26 22 -18 17", INK, 4),
    }),
  ]);

/** Three glints. */
export const sparkle = () =>
  icon([
    part("spark", spark(-8, 8, 46), "gold", { shift: [-4, -4] }),
    part("spark", spark(38, -34, 24), "gold", { shift: [-2, -2] }),
    part("spark", spark(40, 42, 18), "gold", { shift: [-2, -2] }),
  ]);

/**
 * A closed Z, 40 wide and 44 high, centred on 0,0 so that snore can shrink and turn it on the spot
 * before moving it. At scale 0.8 it is 32 wide, at 0.56 about 22. Its shift is set per copy.
 */
const zee = "M-20 -22H20V-10L-2 10H20V22H-20V10L2 -10H-20Z";

/** Somebody snores. */
export const snore = () =>
  icon([
    part("z", zee, "sky", { shift: [-3, -4] }),
    ...place([part("z", zee, "sky", { shift: [-3, -4] })], { x: 42, y: -40, scale: 0.8, turn: 8 }),
    ...place([part("z", zee, "sky", { shift: [-2, -3] })], {
      x: 74,
      y: -74,
      scale: 0.56,
      turn: 14,
    }),
  ]);
