/*
 * Draws four looks of a clinic as picture strings. ward turns a round solid and a roof height into
 * one house, and the three whole looks are put together from one or more of these. The ruin sets
 * out its wall and roof by hand, so that the roof can tilt by itself. Small things such as the
 * thermometer and the pram are drawn round 0, 0 and moved by place, and later parts in a list
 * belong in front of earlier ones.
 */
import { band, building, door, eavesShadow, window } from "../../blocks/architecture";
import { dot, fill, shine, stroke } from "../../blocks/details";
import { type Part, part, place } from "../../blocks/figure";
import { heart } from "../../blocks/marks";
import { limb, oval } from "../../blocks/outlines";
import { ruin } from "../../blocks/ruins";
import { dome, type Round, tower } from "../../blocks/solids";
import { type ToneName, tones } from "../../blocks/tones";
import { teddy } from "../../blocks/toys";
import { plaster } from "../../blocks/treats";

const { mint, red, white } = tones;

const crossedPlasters = (x: number, y: number, scale: number): Part[] => [
  plaster(x, y, scale, 35),
  plaster(x, y, scale, -35),
];

/** A round white house under a mint roof. */
function ward([x, y, r, h]: Round, rise: number): Part[] {
  // The solid's y is its foot, so the wall ends, and the roof begins, at y minus h: 340 - 82 = 258
  // in the first look.
  const top = y - h;
  const rim = r * 1.16;
  // The gleam is measured in shares of rim and rise, so it keeps its place on a roof of any size.
  // Its thickness below is capped: a radius of 102 would give 12.24 and gets 11, a wing of 41 gets
  // 4.92.
  const gleam = `M${x - rim * 0.72} ${top - rise * 0.28}q${rim * 0.1} ${-rise * 0.38} ${rim * 0.4} ${-rise * 0.5}`;
  return [
    tower("wall", [x, y, r, h], "white", {
      inside: eavesShadow(x, top + 6, rim * 0.97, "white"),
    }),
    band(x, y - 16, r, 10, "mint"),
    dome("roof", [x, top, rim, rise], "mint", { inside: shine(gleam, Math.min(11, r * 0.12)) }),
  ];
}

/** A thermometer stuck into the roof at 0, 0: the house has a temperature. */
const thermometer = (): Part[] => [
  part("thermometer", limb(0, 0, 0, -74, 11), "white", {
    shift: [-5, -1],
    inside: stroke("M0 6V-48", red.base, 8) + stroke("M4 -60h8M4 -46h8M4 -32h8", white.line, 3),
  }),
];

/** A teddy with a plaster on its forehead, sitting on 0, 0. */
const patient = (): Part[] => [
  ...teddy("biscuit", "blue"),
  { ...plaster(6, -101, 0.36, 14), tone: tones.white },
];

/** The Boo-Boo Clinic, first look: a round house with plasters on its roof. */
export function hospital(): string {
  // The thermometer comes before the ward so that the roof covers its foot.
  return building([
    ...place(thermometer(), { x: 322, y: 172, turn: 22 }),
    ...ward([256, 340, 102, 82], 112),
    ...crossedPlasters(256, 206, 1.3),
    ...door(186, 380, { lean: 8, tone: "red" }),
    ...place(patient(), { x: 340, y: 394, scale: 0.82 }),
  ]);
}

/** A pram with its hood up, 90 wide, standing on 0, 0. */
function pram(tone: ToneName = "purple"): Part[] {
  // The centre lies one radius, 12, above 0, so the wheel just touches the ground line.
  const wheel = (x: number) =>
    part("wheel", oval(x, -12, 12), "white", {
      shift: [-3, -3],
      over: dot(x, -12, 4, tones.gold.base),
    });
  return [
    part("handle", limb(34, -46, 54, -66, 4), "wood", { shift: [-1, -2] }),
    part("hood", "M-42 -46C-44 -84 -10 -92 4 -84L2 -46Z", tone, {
      shift: [-6, -5],
      inside: stroke("M0 -46L-22 -88M0 -46L-46 -66", tones[tone].line, 3.5, { opacity: 0.5 }),
    }),
    part("pram", "M-44 -48H40C40 -20 24 -14 -2 -14C-30 -14 -44 -24 -44 -48Z", tone, {
      inside: fill("M-50 -50H46V-40H-50Z", tones[tone].light),
    }),
    wheel(-24),
    wheel(22),
  ];
}

/** Second look: a garage for the prams. */
export function hospitalGarage(): string {
  // The garage and its gate come before the main house, which overlaps them: its wall reaches x
  // 316, while the garage starts at 290.
  return building([
    ...place(thermometer(), { x: 296, y: 130, turn: 22 }),
    ...ward([340, 318, 50, 62], 50),
    part("gate", "M306 350V300A36 36 0 0 1 378 300V344Q344 362 306 350Z", "night", {
      flat: "shade",
    }),
    ...ward([224, 338, 92, 106], 106),
    ...crossedPlasters(224, 178, 1.2),
    window(276, 304, 11, 20),
    ...door(166, 376, { lean: 8, tone: "red" }),
    ...place(pram(), { x: 346, y: 396 }),
  ]);
}

/** Third look: two wings and a tower with a heart on top. */
export function hospitalHeart(): string {
  // The wings stand 91 to either side of 256, and the middle ward comes after them, over their
  // inner sides. Their windows are therefore moved 12 outwards, to x 153 and 359.
  return building([
    ...ward([256, 250, 44, 102], 40),
    part("heart", heart(256, 88, 40), "red", {
      shift: [-8, -7],
      over: shine("M233 78q2 -14 14 -16", 7),
    }),
    ...[165, 347].flatMap((x) => [
      ...ward([x, 306, 41, 70], 48),
      window(x < 256 ? x - 12 : x + 12, 284, 10, 18),
    ]),
    ...ward([256, 342, 84, 84], 88),
    ...crossedPlasters(256, 224, 1.12),
    ...door(196, 380, { lean: 8, tone: "red" }),
    ...place(pram(), { x: 346, y: 400, scale: 0.95 }),
  ]);
}

/** A cracked wall that has sunk under its roof, which needs more than plasters. */
export function hospitalRuin(): string {
  const crack = "M300 318L286 338L300 354L288 374";
  // Drawn round 0, 0 so that one place call tilts dome, hole and plasters together. The radius of
  // 112 is about what ward would give this wall: 96 * 1.16 = 111.4.
  const roof = [
    dome("roof", [0, 0, 112, 78], "mint", {
      inside: stroke("M64 -64L50 -44L66 -30L56 -8", mint.line, 5),
    }),
    part("hole", "M-84 -22L-66 -48L-54 -36L-38 -54L-30 -28L-46 -14L-62 -20Z", "night", {
      flat: "shade",
      inlaid: true,
    }),
    ...crossedPlasters(12, -30, 0.86),
  ];
  // Unlike in the other looks, the thermometer comes last, because it lies in front of the house
  // and no longer sticks in the roof.
  return ruin(
    [
      tower("wall", [252, 340, 96, 50], "white", {
        inside:
          eavesShadow(256, 304, 108, "white") +
          stroke(crack, white.line, 6) +
          stroke("M146 376Q252 428 358 376", mint.base, 9),
      }),
      ...door(184, 378, { lean: 8, tone: "red", rise: 24, half: 21 }),
      ...place(roof, { x: 256, y: 292, turn: 7 }),
      ...place(thermometer(), { x: 322, y: 402, turn: 72, scale: 0.8 }),
    ],
    [
      [134, 380],
      [392, 360],
    ],
  );
}
