/*
 * Draws plants and a splash of mud as icons. Leaves and petals share one blade shape that grows
 * upwards from 0,0; it is turned and moved into place, and the resulting parts are spread into the
 * list that icon fits to the canvas.
 */
import { stroke } from "../../blocks/details";
import { type Part, part, place } from "../../blocks/figure";
import { blob, limb, oval } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";
import { icon } from "./icon";

const { chocolate, green } = tones;

/**
 * The control points lie half to each side, but the curve reaches three quarters of that: a half
 * of 28 gives a blade 21 wide on each side of its middle.
 */
const blade = (length: number, half: number) =>
  `M0 0C${-half} ${-length * 0.25} ${-half} ${-length * 0.7} 0 ${-length}C${half} ${-length * 0.7} ${half} ${-length * 0.25} 0 0Z`;

/** A green sprig. */
export function leaf(): string {
  // The vein starts 8 above the base and stops at 62% of the length, so at 50 it ends at -31,
  // short of the tip.
  const grown = (x: number, y: number, turn: number, length: number): Part[] =>
    place(
      [
        part("leaf", blade(length, length * 0.44), "green", {
          over: stroke(`M0 -8V${-length * 0.62}`, green.shade, 4),
        }),
      ],
      { x, y, turn },
    );
  return icon([
    part("stem", limb(64, 60, 58, 124, 4, 6), "green"),
    ...grown(60, 104, -66, 50),
    ...grown(62, 96, 62, 54),
    ...grown(62, 74, -48, 50),
    ...grown(64, 66, 46, 50),
    ...grown(64, 58, 0, 54),
  ]);
}

/** A water lily on its pad. */
export function lotus(): string {
  // Petals share the base 64,100, so only turn, length and half tell them apart.
  const petal = (turn: number, length: number, half: number): Part[] =>
    place([part("petal", blade(length, half), "pink", { shift: [-5, -4] })], {
      x: 64,
      y: 100,
      turn,
    });
  // Outer petals come first and the upright one last, so that it overlaps its neighbours.
  return icon([
    part("pad", oval(64, 98, 53, 19), "green"),
    ...petal(-74, 58, 20),
    ...petal(74, 58, 20),
    ...petal(-42, 70, 24),
    ...petal(42, 70, 24),
    ...petal(0, 84, 28),
  ]);
}

/** A splash of mud. */
export const mud = () =>
  icon([
    part("drop", oval(14, 22, 9), "chocolate"),
    part("drop", oval(110, 106, 11), "chocolate"),
    part("drop", oval(116, 84, 5), "chocolate"),
    part(
      "splash",
      blob([
        [54, 8],
        [68, 32],
        [92, 18],
        [108, 34],
        [96, 54],
        [106, 72],
        [92, 84],
        [84, 112],
        [64, 116],
        [54, 98],
        [30, 106],
        [18, 92],
        [28, 74],
        [8, 56],
        [16, 40],
        [38, 42],
        [38, 14],
      ]),
      "chocolate",
      {
        shift: [-7, -7],
        over:
          stroke("M38 66Q40 52 54 47", chocolate.light, 9) +
          stroke("M60 84Q74 82 80 70", chocolate.shade, 7),
      },
    ),
  ]);
