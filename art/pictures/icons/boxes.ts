/*
 * Draws six container icons: a school bag, a glowing toy chest, a milk barrel, a picnic basket, a
 * full crate and a safe. Each function hands `icon` a flat list of parts, ordered from back to
 * front, on a canvas roughly 128 units across. Much of the drawing rests on that order: handles,
 * hinges and contents come early so that the body hides where they join. Details given as `inside`
 * often run past their part's outline, while those given as `over` lie on top. Where several parts
 * must turn as one, they are placed as a group and spread into the list.
 */
import { fill, shine, stroke } from "../../blocks/details";
import { part, place } from "../../blocks/figure";
import { heart, star } from "../../blocks/marks";
import { limb, oval, roundRect } from "../../blocks/outlines";

import { tones } from "../../blocks/tones";
import { icon } from "./icon";

const { biscuit, gold, white, wood } = tones;

/** A school bag. */
export const bag = () =>
  icon([
    part(
      "loop",
      "M46 24V16Q46 4 64 4Q82 4 82 16V24H72V18Q72 14 64 14Q56 14 56 18V24Z",
      "chocolate",
    ),
    part("pocket", roundRect(8, 66, 22, 40, 9), "red"),
    part("pocket", roundRect(98, 66, 22, 40, 9), "red"),
    part(
      "bag",
      "M20 58C20 30 36 18 64 18C92 18 108 30 108 58V104Q108 118 94 118H34Q20 118 20 104Z",
      "red",
    ),
    part("pocket", roundRect(34, 78, 60, 40, 12), "red", { inlaid: true }),
    part("flap", "M20 58C20 30 36 18 64 18C92 18 108 30 108 58Q64 82 20 58Z", "red", {
      inlaid: true,
      over: shine("M32 48Q34 34 46 30", 6),
    }),
    part("buckle", roundRect(53, 60, 22, 26, 7), "gold"),
  ]);

/** A toy chest that opens by itself: light shines out under its lid. */
export function reward(): string {
  // Lid and rim are drawn shut and level, then lifted and tilted together further down. The gold
  // bands use the same spans as those on the chest, 24 to 42 and 86 to 104, so that they look like
  // straps running over both; change them in pairs.
  const lid = [
    part("lid", "M4 46V38Q4 4 38 4H90Q124 4 124 38V46Z", "purple", {
      shift: [-6, -7],
      inside: fill("M24 0H42V50H24ZM86 0H104V50H86Z", gold.base),
      over: shine("M54 16H70", 6),
    }),
    part("lid-rim", roundRect(0, 42, 128, 13, 6), "gold"),
  ];
  // The light goes first, so that lid and chest cover its edges and only the strip in the gap
  // shows. Lifting the lid by 10 brings the rim's lower edge from 55 to 45 at the left end, the
  // chest starts at 66, and the light fills 48 to 68. The tilt opens the gap wider towards the
  // right.
  return icon([
    part("light", "M12 68L8 48H120L116 68Z", "gold", { flat: "light" }),
    ...place(lid, { x: 0, y: -10, turn: -4 }),
    part("chest", "M8 66H120V108Q120 120 108 120H20Q8 120 8 108Z", "purple", {
      shift: [-6, -4],
      inside: fill("M24 60H42V124H24ZM86 60H104V124H86Z", gold.base),
    }),
    part("clasp", star(64, 84, 25), "gold", { shift: [-4, -4] }),
  ]);
}

/** A barrel of milk, filled to the brim. */
export const barrel = () =>
  icon([
    part("barrel", "M28 22H100C116 50 116 88 100 116Q64 124 28 116C12 88 12 50 28 22Z", "wood", {
      shift: [-9, -3],
      inside: stroke("M50 20C44 50 44 90 50 124M78 20C84 50 84 90 78 124", wood.shade, 4),
    }),
    part("hoop", "M17 82Q64 94 111 82L107 98Q64 110 21 98Z", "gold"),
    part("rim", oval(64, 24, 42, 15), "gold"),
    part(
      "milk",
      "M30 24C30 18 46 15 64 15C82 15 98 18 98 24C98 28 92 30 86 31V58C86 70 68 70 68 58V34C46 34 30 30 30 24Z",
      "white",
      { inlaid: true, shift: [-4, -4] },
    ),
  ]);

/** A picnic basket with its cloth. */
export const basket = () =>
  icon([
    part("handle", "M14 66C14 -10 114 -10 114 66H100C100 12 28 12 28 66Z", "biscuit"),
    part("basket", "M12 62H116L106 108Q104 118 94 118H34Q24 118 22 108Z", "biscuit", {
      inside: stroke("M6 94H122M40 60L44 122M64 60V122M88 60L84 122", biscuit.shade, 5),
    }),
    part(
      "cloth",
      "M10 56H118Q122 56 120 62L108 84L88 66L64 90L40 66L20 84L8 62Q6 56 10 56Z",
      "red",
      {
        inside: stroke("M6 64H122M34 50V90M64 50V92M94 50V90", white.base, 5),
      },
    ),
  ]);

/** A wooden crate, so full that its lid rides on the treats. */
export const crates = () =>
  icon([
    part("ball", oval(32, 40, 22), "red", { inside: stroke("M8 46Q32 34 56 46", white.base, 9) }),
    part("cube", "M82 22L108 14L118 42L92 52Z", "blue", { shift: [-4, -4] }),
    part("treat", star(64, 32, 31), "gold", { shift: [-5, -5] }),
    part(
      "straw",
      "M12 70L8 54L22 60L28 48L40 58L52 50L62 58L74 48L84 58L98 50L104 60L120 54L116 70Z",
      "gold",
      {
        flat: "light",
      },
    ),
    part("crate", roundRect(6, 62, 116, 60, 7), "wood", {
      shift: [0, 0],
      inside:
        fill("M0 56H128V128H0Z", wood.shade) +
        stroke("M20 112L108 74", biscuit.base, 14) +
        `<rect x="12" y="68" width="104" height="48" fill="none" stroke="${biscuit.base}" stroke-width="13"/>` +
        `<path d="M18.5 74.5H109.5M18.5 74.5V109.5" stroke="${wood.line}" stroke-width="2.5" fill="none"/>`,
    }),
  ]);

/** A small safe with a wheel on its door. */
export function vault(): string {
  // Each bar passes through the middle and sticks out 31 both ways, so three bars turned by 60
  // degrees make a wheel with six ends. They are drawn round 0, 0 because that is the point they
  // turn about, and only then moved to 66, 60.
  const spokes = [0, 60, 120].map((turn) =>
    place([part("spoke", limb(0, -31, 0, 31, 5.5), "gold", { inlaid: true, shift: [-2, -2] })], {
      x: 66,
      y: 60,
      turn,
    }),
  );
  // A knob sits at one end only, so it takes six turns to cap all the bars. Its distance of 31 is
  // the bars' half length, and its centre the same 66, 60; both must stay equal to those above.
  const knobs = [0, 60, 120, 180, 240, 300].map((turn) =>
    place([part("knob", oval(0, -31, 8), "gold", { inlaid: true, shift: [-2, -2] })], {
      x: 66,
      y: 60,
      turn,
    }),
  );
  // Feet and hinges come before the safe, which leaves just 8 units of each showing. The door
  // spans 24 to 108 by 21 to 99, so its middle is the wheel's centre. `place` gives a list for
  // each turn, hence `flat`. The hub is last and covers the crossing of the bars.
  return icon([
    part("foot", roundRect(18, 102, 26, 18, 6), "steel"),
    part("foot", roundRect(84, 102, 26, 18, 6), "steel"),
    part("hinge", roundRect(2, 30, 16, 18, 5), "steel"),
    part("hinge", roundRect(2, 72, 16, 18, 5), "steel"),
    part("safe", roundRect(10, 8, 108, 104, 16), "steel", { shift: [-7, -7] }),
    part("door", roundRect(24, 21, 84, 78, 11), "blue", { inlaid: true, shift: [-5, -5] }),
    ...spokes.flat(),
    ...knobs.flat(),
    part("hub", oval(66, 60, 15), "gold", {
      inlaid: true,
      over: fill(heart(66, 61, 7), gold.line),
    }),
  ]);
}
