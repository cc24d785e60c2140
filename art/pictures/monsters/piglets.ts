/*
 * Draws a small and a giant piglet that share muddy knees, ears and snout. The small one takes the
 * ears as they are, and its mud cap repeats the head's placement, so those two sets of numbers
 * must stay equal. The giant scales knees and ears and has its own mud, drawn in the picture's
 * coordinates, with the duck listed last on top. A knee is moved aside before it is paired, so
 * that its twin lands on the other side; pairing first would shift both the same way.
 */
import { fill, outlined, spot, stroke } from "../../blocks/details";
import { type Part, pair, part, place } from "../../blocks/figure";
import { arm, monsterHead, nappy } from "../../blocks/monster";
import { oval } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";
import { duck } from "../../blocks/toys";

const { chocolate, pink } = tones;

/** A lump of mud between the ears, in head units. */
const mud = part(
  "mud",
  "M-56 -62C-74 -84 -50 -108 -20 -104C-4 -118 34 -116 44 -100C66 -98 74 -76 60 -62C58 -48 46 -46 42 -58C38 -66 28 -66 26 -56C26 -26 2 -26 2 -54C0 -66 -12 -66 -14 -58C-18 -42 -34 -44 -36 -58C-40 -66 -50 -54 -56 -62Z",
  "chocolate",
  { shift: [-6, -6], inside: stroke("M-40 -84q10 -10 24 -10", chocolate.light, 8) },
);

/**
 * Markup in head units for the head's over layer, taking the place of the muzzle that both heads
 * switch off. Nostrils are painted last: they reach up to y 34.5, where the mud runs, and would
 * otherwise be partly buried. A dry snout just gets an empty string in the mud's place.
 */
const snout = (muddy: boolean) =>
  outlined(oval(0, 42, 33, 24), pink.light, pink.line, 5.5) +
  (muddy
    ? fill(
        "M-30 34C-26 12 26 12 30 34Q20 30 14 36Q6 46 -2 36Q-10 28 -16 38Q-24 42 -30 34Z",
        chocolate.base,
      )
    : "") +
  spot(-12, 43, 6, 8.5, pink.line) +
  spot(12, 43, 6, 8.5, pink.line);

/**
 * Drawn to fit the small piglet's head. The giant reuses them at scale 0.96 and 14 lower, which
 * takes a root at y -240 to -216.4. Placing them after pairing is harmless there, because nothing
 * moves sideways.
 */
const ears = pair([
  part("ear", "M50 -300C76 -344 124 -350 136 -332C146 -290 130 -254 98 -240Z", "pink", {
    inside: fill("M66 -294C88 -324 114 -330 122 -322C126 -294 116 -268 98 -256Z", pink.shade),
  }),
]);

/** Splashed up to the knees; drawn 100 wide. */
const knee = part("knee", "M-27 0V-34Q-22 -52 -8 -50Q0 -58 10 -49Q26 -50 27 -32V0Z", "chocolate", {
  shift: [-5, -6],
});

/** A piglet that found the best puddle, and will not leave it. */
export const piglets = (): Part[] => [
  ...pair(place([knee], { x: 42 })),
  part(
    "body",
    "M-62 -150C-100 -108 -100 -52 -72 -32C-34 -14 34 -14 72 -32C100 -52 100 -108 62 -150Z",
    "pink",
    {
      inside: spot(0, -92, 48, 40, pink.light, 0.8),
    },
  ),
  ...nappy(-78, 88, 56),
  ...pair(arm([60, -136], [132, -112], [78, -84], 18, "pink", "chocolate")),
  ...ears,
  ...monsterHead({ y: -226, scale: 1.16 }, "pink", {
    lids: "bored",
    muzzle: "none",
    iris: "brown",
    eyes: 54,
    inside: spot(-84, 58, 14, 10, chocolate.light) + spot(70, 64, 9, 7, chocolate.light),
    over: snout(true) + stroke("M-11 74Q0 67 11 74", pink.line, 6),
  }),
  ...place([mud], { y: -226, scale: 1.16 }),
];

/** So much mud that a duck moved in. */
export const giantPiglet = (): Part[] => {
  // The face alone follows this. Ears, mud and duck have numbers of their own, so moving or
  // resizing the head means adjusting them as well; the duck's -354 matches the top of the mud
  // near -350.
  const head = { y: -240, scale: 1.08 };
  return [
    ...pair(place([knee], { x: 62, scale: 1.3 })),
    part(
      "belly",
      "M-80 -210C-126 -170 -142 -90 -116 -50C-84 -16 84 -16 116 -50C142 -90 126 -170 80 -210Z",
      "pink",
      {
        shift: [-16, -12],
        inside:
          spot(0, -106, 74, 62, pink.light, 0.8) +
          spot(-64, -118, 16, 12, chocolate.base) +
          spot(-42, -100, 7, 5, chocolate.base) +
          spot(60, -60, 12, 9, chocolate.base),
        over: stroke("M-7 -92q7 8 14 0", pink.line, 6),
      },
    ),
    ...pair(arm([92, -178], [166, -150], [104, -92], 24, "pink", "chocolate")),
    ...place(ears, { y: 14, scale: 0.96 }),
    ...monsterHead(head, "pink", {
      lids: "sleepy",
      muzzle: "none",
      iris: "brown",
      eyes: 56,
      over: snout(true) + stroke("M-11 74Q0 82 11 74", pink.line, 6),
    }),
    part(
      "mud",
      "M-96 -284C-116 -304 -104 -328 -84 -328C-80 -350 -48 -356 -30 -344C-14 -360 30 -360 42 -344C64 -354 90 -342 88 -326C110 -320 112 -298 98 -284C92 -270 78 -274 74 -288C64 -296 46 -292 42 -284C36 -268 16 -268 12 -284C6 -296 -8 -296 -14 -286C-18 -264 -40 -264 -46 -282C-52 -294 -62 -290 -66 -280C-72 -266 -92 -266 -96 -284Z",
      "chocolate",
      {
        shift: [-7, -7],
        inside: stroke("M-72 -312q8 -14 26 -18M14 -336q14 -4 24 4", chocolate.light, 10),
      },
    ),
    ...place(duck(), { x: 2, y: -354, scale: 1.05 }),
  ];
};
