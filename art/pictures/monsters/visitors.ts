/*
 * Draws five visitors, each as a list of parts from back to front with the ground near y 0.
 * Pumpkin, sock and crab carry their face as markup on the body part itself, while snowman and
 * bunny get a full monsterHead. Much depends on the order: the egg comes after the bunny's head
 * and hides its lower part, and the paws then grip the jagged edge; the snowman's scarf covers the
 * upper end of its loose tail; and the bucket's rim covers the seam between bucket and shell.
 */
import { crescent, dot, fill, outlined, shine, stroke } from "../../blocks/details";
import { type Part, pair, part } from "../../blocks/figure";
import { hand } from "../../blocks/limbs";
import { star } from "../../blocks/marks";
import { arm, feet, monsterFace, monsterHead, nappy } from "../../blocks/monster";
import { bent, limb, oval, roundRect } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";

/**
 * Needed where a colour value or a whole tone is expected, as in strokes, dots and monsterFace;
 * part looks its tone up by name.
 */
const { blue, gold, mint, orange, red, sky, white } = tones;

/**
 * Moves and scales markup drawn around 0, 0. SVG applies the rightmost transform first, so the
 * drawing is scaled and then shifted, and x and y stay in the surrounding units. With y -130 and
 * scale 1.45, a point at y 20 lands at -130 + 29 = -101; in the opposite order the shift itself
 * would grow to -188.5. Line widths inside grow by the same factor. The result is a string, so it
 * goes into a part's over or inside layer and cannot stand in a list of parts.
 */
const facing = (x: number, y: number, scale: number, drawing: string) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${drawing}</g>`;

/** A pumpkin that sat up and pouted. */
export const pumpkins = (): Part[] => [
  ...feet(30, "purple"),
  part(
    "body",
    "M-46 -146C-60 -90 -58 -50 -46 -28C-22 -12 22 -12 46 -28C58 -50 60 -90 46 -146Z",
    "green",
  ),
  ...nappy(-70, 58, 50),
  ...pair(arm([40, -132], [96, -106], [56, -72], 14, "green")),
  part("stalk", "M-14 -328C-16 -354 -30 -368 -26 -382C-12 -390 14 -378 16 -328Z", "green", {
    shift: [-5, -3],
  }),
  part(
    "pumpkin",
    "M-30 -330C-78 -348 -108 -300 -106 -234C-104 -166 -74 -128 -34 -134C-12 -126 12 -126 34 -134C74 -128 104 -166 106 -234C108 -300 78 -348 30 -330C12 -338 -12 -338 -30 -330Z",
    "orange",
    {
      shift: [-14, -11],
      inside: stroke(
        "M-32 -328C-70 -290 -72 -176 -36 -136M32 -328C70 -290 72 -176 36 -136",
        orange.shade,
        8,
      ),
      over: facing(0, -232, 1.02, monsterFace(orange, { eyes: 44, iris: "green" })),
    },
  ),
  part("leaf", "M10 -332C30 -362 66 -366 82 -350C74 -326 40 -316 10 -332Z", "grass", {
    shift: [-5, -4],
  }),
];

/** Most of it is toe, and the toe is all face. */
const SOCK =
  "M0 -372C4 -300 2 -248 -16 -226C-84 -228 -126 -184 -128 -108C-128 -32 -86 0 -34 0H50C88 0 104 -28 102 -72C98 -160 100 -270 106 -372Z";

/** A sock that lost its twin, with the peg it hung from. */
export const socks = (): Part[] => [
  part("sock", SOCK, "white", {
    flat: "base",
    inside:
      stroke("M-60 -340H130M-60 -288H130M-60 -236H130M20 -184H130M40 -132H130", sky.base, 26) +
      fill("M68 10C64 -34 80 -66 124 -78V10Z", red.base) +
      fill("M-160 20V-244H-26C38 -230 68 -150 58 -70Q54 -20 56 20Z", red.base) +
      crescent(SOCK, [-14, -9], tones.purple.line),
    over: facing(
      -32,
      -114,
      1.18,
      monsterFace(red, { lids: "bored", muzzle: "sulk", iris: "teal", eyes: 38 }),
    ),
  }),
  part("cuff", roundRect(-18, -414, 140, 56, 20), "red", {
    shift: [-8, -6],
    inside: stroke("M8 -408v44M36 -408v44M64 -408v44M92 -408v44", red.shade, 6),
  }),
  part("peg", roundRect(66, -440, 26, 60, 8), "gold", {
    shift: [-5, -2],
    over: stroke("M79 -408v20", gold.line, 4),
  }),
];

/**
 * Markup in head units, laid over the snowman's face in place of the muzzle that is switched off
 * there. The ring is one circle of radius 13 stroked twice: 13 wide in the line colour, covering
 * radii 6.5 to 19.5, then 6 wide in gold, covering 10 to 16, which leaves a dark edge of 3.5 on
 * both sides. The gold knob has to come last: it spans y 38 to 56 and hides the top of the ring at
 * 49, so that the ring seems to hang from it.
 */
const dummy =
  outlined(oval(0, 48, 34, 20), sky.base, sky.line, 5) +
  `<circle cx="0" cy="62" r="13" fill="none" stroke="${gold.line}" stroke-width="13"/>` +
  `<circle cx="0" cy="62" r="13" fill="none" stroke="${gold.base}" stroke-width="6"/>` +
  outlined(oval(0, 47, 13, 9), gold.base, gold.line, 4.5);

/** Two snowballs under a bobble hat. */
export const snowmen = (): Part[] => [
  ...pair([
    part("arm", limb(80, -96, 116, -132, 9), "wood", { shift: [-2, -2] }),
    ...hand(1, [122, -146, { shape: "up", turn: -24 }], "red"),
  ]),
  part("body", oval(0, -82, 104, 82), "white", {
    shift: [-18, -14],
    over: dot(0, -62, 8, tones.night.base) + dot(0, -34, 8, tones.night.base),
  }),
  ...monsterHead({ y: -206, scale: 1.02 }, "white", {
    lids: "bored",
    muzzle: "none",
    iris: "blue",
    over: dummy,
  }),
  part("scarf-end", "M40 -128C52 -100 60 -76 58 -54L92 -58C94 -88 84 -116 72 -140Z", "red", {
    shift: [-5, -4],
    inside: stroke("M40 -76L100 -82", white.base, 9),
  }),
  part(
    "scarf",
    "M-84 -152C-50 -116 50 -116 84 -152C98 -146 96 -124 84 -114C50 -88 -50 -88 -84 -114C-96 -124 -98 -146 -84 -152Z",
    "red",
    {
      shift: [-4, -8],
      inside: stroke("M-52 -140l-8 40M0 -130v40M52 -140l8 40", white.base, 10),
    },
  ),
  part("bobble", oval(0, -346, 24), "white"),
  part("hat", "M-84 -250C-88 -310 -44 -334 0 -334C44 -334 88 -310 84 -250Z", "blue", {
    shift: [-12, -8],
  }),
  part(
    "brim",
    "M-94 -244C-96 -266 -84 -272 -70 -272H70C84 -272 96 -266 94 -244C92 -230 82 -230 70 -234C30 -244 -30 -244 -70 -234C-82 -230 -92 -230 -94 -244Z",
    "sky",
    {
      shift: [-4, -6],
      inside: stroke("M-50 -268v30M-16 -268v26M16 -268v26M50 -268v30", sky.shade, 6),
    },
  ),
];

/** A bunny that will not come out of its egg. */
export const bunnies = (): Part[] => [
  ...pair([
    part("ear", "M8 -240C0 -300 8 -376 34 -382C64 -384 70 -300 54 -236Z", "cream", {
      inside: fill("M24 -244C18 -300 24 -352 36 -360C52 -356 54 -296 44 -240Z", tones.pink.base),
    }),
  ]),
  ...monsterHead({ y: -194, scale: 0.8 }, "cream", {
    lids: "sleepy",
    muzzle: "none",
    iris: "plum",
    over:
      fill("M-10 38h20q-2 12 -10 14q-8 -2 -10 -14Z", tones.pink.shade) +
      outlined("M-9 58h18v18q-9 5 -18 0Z", "#fff", tones.cream.line, 4) +
      stroke("M-20 54Q-8 64 0 54Q8 64 20 54", tones.cream.line, 6),
  }),
  part(
    "egg",
    "M-80 -128Q-60 -162 -42 -136Q-32 -118 -20 -136Q0 -162 20 -136Q32 -118 42 -136Q60 -162 80 -128C92 -50 56 0 0 0C-56 0 -92 -50 -80 -128Z",
    "purple",
    {
      shift: [-13, -10],
      inside:
        stroke("M-96 -92Q0 -64 96 -92", gold.base, 14) +
        stroke(
          "M-90 -50l18 -14l18 14l18 -14l18 14l18 -14l18 14l18 -14l18 14l18 -14",
          mint.base,
          9,
        ) +
        [-36, 0, 36].map((x) => dot(x, -24 + Math.abs(x) * -0.1, 8, tones.pink.light)).join(""),
    },
  ),
  ...pair([part("paw", oval(46, -132, 17, 15), "cream", { shift: [-4, -4] })]),
];

/**
 * The arm bends from the shoulder at (92, -110) over the elbow at (176, -116) up to the wrist at
 * (152, -176). The claw follows it in the list and covers the wrist, its lower edge being near y
 * -178. The shoulder needs no finish, because crabs lists the shell later and its side reaches out
 * to about x 138 at that height. The parts are built once on loading and shared by all calls, so
 * they must not be altered in place.
 */
const claws = pair([
  part("arm", bent([92, -110], [176, -116], [152, -176], [16, 14]).outline, "red", {
    shift: [-5, -5],
  }),
  part(
    "claw",
    "M120 -206C108 -268 136 -318 176 -312C166 -290 164 -274 166 -262C178 -274 190 -284 206 -288C218 -238 190 -182 150 -178C134 -180 124 -190 120 -206Z",
    "red",
    { over: shine("M135 -238q2 -24 15 -40", 9) },
  ),
]);

/** A crab whose hat makes sandcastles. */
export const crabs = (): Part[] => [
  ...pair([
    part("leg", limb(88, -60, 146, -10, 14, 10), "red", { shift: [-4, -4] }),
    part("leg", limb(56, -46, 96, -10, 14, 10), "red", { shift: [-4, -4] }),
  ]),
  ...claws,
  part(
    "shell",
    "M-138 -120C-140 -208 -78 -246 0 -246C78 -246 140 -208 138 -120C134 -44 76 -12 0 -12C-76 -12 -134 -44 -138 -120Z",
    "red",
    {
      shift: [-16, -13],
      over: facing(0, -130, 1.45, monsterFace(red, { muzzle: "sulk", iris: "teal", eyes: 37 })),
    },
  ),
  part("handle", "M-52 -372C-48 -424 48 -424 52 -372L40 -370C36 -404 -36 -404 -40 -370Z", "white", {
    shift: [-2, -3],
  }),
  part("bucket", "M-66 -226L-48 -372Q0 -390 48 -372L66 -226Q0 -206 -66 -226Z", "blue", {
    shift: [-14, -4],
    inside: stroke("M-60 -350Q0 -330 60 -350", blue.light, 7),
    over: fill(star(0, -282, 30), gold.base),
  }),
  part(
    "rim",
    "M-74 -236Q0 -208 74 -236Q82 -216 72 -210Q0 -184 -72 -210Q-82 -216 -74 -236Z",
    "blue",
    {
      shift: [-2, -6],
      over: dot(-60, -217, 7, white.base) + dot(60, -217, 7, white.base),
    },
  ),
];
