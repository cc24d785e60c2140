/*
 * Draws two ghosts from the same sheet outline, one plain with a sewn-on patch and one covered in
 * a quilt with a separate white face. In both, the feet come first so that the hem falls over
 * them. The faces are plain markup, moved to y -246 and scaled by a transform inside the part that
 * carries them.
 */
import { crescent, stroke } from "../../blocks/details";
import { type Part, part, place } from "../../blocks/figure";
import { feet, monsterFace } from "../../blocks/monster";
import { heart } from "../../blocks/marks";
import { blob } from "../../blocks/outlines";
import { patchwork } from "../../blocks/patchwork";
import { type ToneName, tones } from "../../blocks/tones";

const { purple, white } = tones;

/**
 * Shared by both ghosts and used again for the quilt's shaded edge. Creases, patch and faces are
 * positioned by hand against it, so a change of shape means checking them all.
 */
const SHEET =
  "M-104 -196C-106 -312 -60 -382 0 -382C60 -382 106 -312 104 -196C124 -212 142 -198 138 -176C134 -146 120 -128 114 -114C118 -80 128 -52 132 -28C120 -8 102 -12 92 -26C78 -4 56 -6 46 -24C32 -4 10 -4 0 -22C-10 -4 -32 -4 -46 -24C-56 -6 -78 -4 -92 -26C-102 -12 -120 -8 -132 -28C-128 -52 -118 -80 -114 -114C-120 -128 -134 -146 -138 -176C-142 -198 -124 -212 -104 -196Z";

/** Somebody in booties under a mended bed sheet. */
export const ghosts = (): Part[] => [
  ...feet(44, "sky"),
  part("sheet", SHEET, "white", {
    shift: [-18, -12],
    inside: stroke(
      "M-60 -96Q-70 -60 -70 -40M2 -92V-40M62 -56Q66 -48 68 -36M-110 -166q12 8 8 34M110 -166q-12 8 -8 34",
      white.shade,
      9,
    ),
    over: `<g transform="translate(0 -246) scale(1.12)">${monsterFace(white, { lids: "sleepy", muzzle: "yawn", iris: "blue" })}</g>`,
  }),
  ...place([part("patch", heart(0, 0, 24), "pink", { shift: [-3, -3], inlaid: true })], {
    x: 62,
    y: -100,
    turn: 12,
  }),
];

/**
 * Five squares of 58 span 290, from x -145 to 145, just wider than the sheet. Four rows plus the
 * first three again make 406, from y -386 to 20, enough for its full height. The rows are
 * staggered so that no tone meets itself sideways or vertically, even where the pattern repeats.
 */
const QUILT: ToneName[][] = [
  ["sky", "pink", "gold", "mint", "purple"],
  ["gold", "mint", "purple", "sky", "pink"],
  ["purple", "sky", "pink", "gold", "mint"],
  ["pink", "gold", "mint", "purple", "sky"],
];

/** A giant for whom one sheet is not enough. */
export const giantGhost = (): Part[] => [
  ...feet(48, "red", 1.1),
  part("quilt", SHEET, "white", {
    flat: "base",
    inside:
      patchwork(-145, -386, 58, [...QUILT, ...QUILT.slice(0, 3)]) +
      crescent(SHEET, [-20, -13], purple.line),
  }),
  part(
    "face",
    blob([
      [0, -330],
      [70, -302],
      [90, -234],
      [66, -172],
      [0, -156],
      [-66, -172],
      [-90, -234],
      [-70, -302],
    ]),
    "white",
    {
      inlaid: true,
      shift: [-8, -7],
      over: `<g transform="translate(0 -246) scale(0.94)">${monsterFace(white, { lids: "sleepy", muzzle: "oh", iris: "teal", eyes: 38 })}</g>`,
    },
  ),
];
