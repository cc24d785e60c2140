/*
 * Draws ground scenery as flat lists of parts. Some helpers draw around 0, 0 and let `place` move,
 * scale or turn the result, while others take final coordinates. The exported functions join these
 * pieces, and the list order is the stacking order, so whatever lies in front has to come later.
 * Where a function takes `simple`, it leaves out small extras and keeps the main shapes.
 */
import { dot, shine, spot, stroke } from "../../blocks/details";
import { type Part, part, place } from "../../blocks/figure";
import { leaves } from "../../blocks/foliage";
import { limb, oval } from "../../blocks/outlines";
import { round } from "../../blocks/path";
import { plaster } from "../../blocks/treats";
import { CHEEK, EYE, type ToneName, tones } from "../../blocks/tones";

/** Things on the ground, standing on 0, 0 and about 300 wide. `simple` ones are drawn very small. */

const { biscuit, grass, stone, white } = tones;

const tuft = (x: number, scale = 1): Part[] =>
  place(
    [
      part(
        "tuft",
        "M-30 2C-38 -18 -36 -30 -30 -38C-22 -30 -18 -22 -15 -14C-14 -34 -8 -50 0 -58C8 -48 13 -34 14 -14C18 -24 24 -32 32 -36C36 -26 36 -14 30 2Q0 8 -30 2Z",
        "green",
        { shift: [-5, -4] },
      ),
    ],
    { x, scale },
  );

export function rocks(simple = false): Part[] {
  // The right rock comes first, so the broad left one overlaps its edge. The crack is part of a
  // rock's own drawing and falls away as an empty string; the plaster and tufts are list entries
  // and fall away as an empty list.
  return [
    part(
      "rock",
      "M4 -20C-2 -84 26 -148 84 -146C138 -144 166 -80 154 -22C140 4 20 6 4 -20Z",
      "stone",
      {
        shift: [-16, -12],
        inside: shine("M62 -114q12 -10 28 -8", 12, 0.6),
      },
    ),
    part(
      "rock",
      "M-152 -20C-170 -110 -134 -220 -50 -222C36 -224 80 -110 62 -22C46 6 -132 8 -152 -20Z",
      "stone",
      {
        shift: [-24, -18],
        inside:
          shine("M-122 -126C-116 -156 -102 -176 -82 -186", 15, 0.6) +
          (simple ? "" : stroke("M2 -160l-16 26l20 20l-18 30", stone.shade, 9)),
      },
    ),
    ...(simple ? [] : [plaster(-8, -124, 0.86, -20), ...tuft(-112, 0.9), ...tuft(78)]),
  ];
}

export function tallRock(simple = false): Part[] {
  // The moss repeats the rock's outline from -26, -284 over 30, -304 to 64, -276, so a change to
  // the crown must be made in both paths. The crack stays in the simple picture; only the tuft
  // goes.
  return [
    part(
      "rock",
      "M30 -10C30 -50 54 -92 84 -88C118 -84 126 -40 118 -14C108 6 44 8 30 -10Z",
      "stone",
      { shift: [-12, -10] },
    ),
    part(
      "rock",
      "M-104 -18C-116 -80 -96 -160 -84 -216C-74 -262 -52 -274 -26 -284L30 -304C50 -308 62 -296 64 -276C72 -200 86 -90 78 -18C60 8 -84 8 -104 -18Z",
      "stone",
      {
        shift: [-28, -14],
        inside:
          shine("M-84 -120C-80 -156 -72 -190 -64 -214", 14, 0.6) +
          stroke("M24 -190l-14 24l18 20l-16 30", stone.shade, 9),
      },
    ),
    part(
      "moss",
      "M-84 -212C-76 -262 -52 -274 -26 -284L30 -304C50 -308 62 -296 64 -276C67 -252 60 -240 48 -244C40 -218 16 -222 12 -240C2 -216 -26 -222 -28 -240C-36 -222 -52 -226 -54 -232C-58 -206 -82 -200 -84 -212Z",
      "grass",
      { shift: [-8, -8], inside: stroke("M-56 -246q8 -14 24 -20", grass.light, 9) },
    ),
    ...(simple ? [] : tuft(-72, 0.9)),
  ];
}

/** A toadstool standing on (x, 0). */
function toadstool(x: number, size: number, turn: number, tone: ToneName): Part[] {
  const dots: [number, number, number][] = [
    [-50, -116, 13],
    [-8, -144, 16],
    [42, -122, 14],
    [4, -106, 8],
  ];
  // The stalk reaches up to y -110, but the middle of the cap's underside lies at -88, so the cap
  // must follow the stalk to hide its flat top. Placing both together keeps them joined at any
  // size and turn.
  return place(
    [
      part("stalk", "M-22 -110C-20 -60 -24 -24 -30 -8Q0 12 30 -8C24 -24 20 -60 22 -110Z", "cream", {
        shift: [-12, 0],
      }),
      part(
        "cap",
        "M-82 -106C-82 -146 -48 -172 0 -172C48 -172 82 -146 82 -106C82 -76 46 -88 0 -88C-46 -88 -82 -76 -82 -106Z",
        tone,
        {
          shift: [-11, -11],
          inside: dots.map(([dx, dy, r]) => spot(dx, dy, r, r * 0.86, white.base)).join(""),
        },
      ),
    ],
    { x, scale: size, turn },
  );
}

export function toadstools(simple = false): Part[] {
  return [
    ...toadstool(-96, 1, -9, "orange"),
    ...toadstool(98, 0.84, 11, "purple"),
    ...toadstool(2, 1.62, 0, "red"),
    ...(simple ? [] : [...tuft(-46, 0.8), ...tuft(64, 0.7)]),
  ];
}

const berry = (x: number, y: number) =>
  part("berry", oval(x, y, 15), "red", {
    shift: [-4, -4],
    inlaid: true,
    over: dot(x - 5, y - 5, 4.5, "#fff"),
  });

export function berryBush(): Part[] {
  return [
    leaves("green", 1, [-86, -76, 62], [-50, -40, 42]),
    leaves("green", 0, [88, -76, 62], [50, -40, 42]),
    leaves("green", 2, [-50, -148, 52], [14, -180, 60], [70, -140, 46], [0, -90, 78]),
    ...[berry(-104, -72), berry(-44, -142), berry(24, -112)],
    ...[berry(100, -84), berry(-22, -60), berry(40, -188)],
  ];
}

/** A snail creeping to the left, 120 wide. */
const snail: Part[] = [
  part("horn", limb(-42, -30, -54, -56, 4.5), "biscuit", { shift: [-1, -1] }),
  part("horn", limb(-32, -32, -28, -62, 4.5), "biscuit", { shift: [-1, -1] }),
  part("eye", oval(-56, -62, 9), "white", { shift: [-2, -2], over: dot(-58, -61, 4.5, EYE) }),
  part("eye", oval(-28, -68, 9), "white", { shift: [-2, -2], over: dot(-30, -67, 4.5, EYE) }),
  part(
    "snail",
    "M-54 -14C-60 -44 -22 -48 -16 -22C10 -16 40 -12 64 0Q10 6 -42 2Q-52 -2 -54 -14Z",
    "biscuit",
    {
      shift: [-4, -5],
      over: stroke("M-46 -14q4 5 9 1", biscuit.line, 4) + spot(-32, -16, 6, 4, CHEEK, 0.7),
    },
  ),
  part("shell", oval(14, -40, 36), "pink", {
    over: stroke(
      "M14 -40c8 -8 16 6 4 12c-16 6 -26 -14 -12 -26c18 -12 40 6 32 26",
      tones.pink.line,
      6,
    ),
  }),
];

export function stump(simple = false): Part[] {
  // The trunk's sides end at y -120, at x -92 and 96. The top is an oval around 2, -122 with a
  // half-width of 95, so it spans -93 to 97 and just covers that edge. The rings repeat this
  // centre in raw markup and must move along with it. The snail is drawn standing on y 0, so y
  // -124 sets it down near the middle of the top.
  return [
    part(
      "stump",
      "M-92 -120C-88 -70 -98 -40 -142 -22Q-152 0 -128 2Q-90 -6 -60 14Q-10 2 30 18Q70 2 122 6Q154 2 144 -20C104 -40 92 -70 96 -120Z",
      "wood",
      {
        shift: [-30, -2],
        inside: stroke("M-50 -66q-2 26 -12 44M20 -58v34M60 -72q2 20 10 34", tones.wood.shade, 8),
      },
    ),
    part("top", oval(2, -122, 95, 44), "biscuit", {
      flat: "light",
      inside: `<g fill="none" stroke="${biscuit.shade}" stroke-width="6"><ellipse cx="2" cy="-122" rx="64" ry="28"/><ellipse cx="2" cy="-122" rx="32" ry="13"/></g>`,
    }),
    part("shoot", "M100 -70C104 -100 130 -116 152 -112C154 -86 134 -66 108 -62Z", "green", {
      shift: [-5, -5],
    }),
    ...(simple ? [] : place(snail, { x: 6, y: -124, scale: 1.05 })),
  ];
}

/**
 * Petal centres lie 0.64 of `r` out and each petal has a radius of 0.36 of `r`, so the flower
 * reaches exactly `r`: for 50 that is 32 plus 18. Eight petals overlap their neighbours; with five
 * or fewer they would no longer touch.
 */
const petals = (x: number, y: number, r: number, count = 8) =>
  Array.from({ length: count }, (_, i) => {
    // Eight petals stand 45 degrees apart, starting on the right. Dividing by `count - 1` instead
    // would put the last petal on the first.
    const angle = (2 * Math.PI * i) / count;
    return oval(x + r * 0.64 * Math.cos(angle), y + r * 0.64 * Math.sin(angle), r * 0.36);
  }).join("");

/**
 * The petals leave a hole of 0.28 of `r` in the middle. The eye, at 0.42, covers it and so has to
 * come second.
 */
const daisy = (x: number, y: number, r = 46): Part[] => [
  part("petals", petals(x, y, r), "white", { shift: [-5, -5] }),
  part("eye", oval(x, y, r * 0.42), "gold", { shift: [-4, -4], inlaid: true }),
];

const tulip = (x: number, y: number, tone: ToneName, turn = 0): Part[] =>
  place(
    [
      part(
        "tulip",
        "M-34 -4C-42 -40 -36 -60 -32 -72Q-18 -66 -12 -54Q-6 -72 0 -80Q6 -72 12 -54Q18 -66 32 -72C36 -60 42 -40 34 -4Q0 22 -34 -4Z",
        tone,
        {
          shift: [-9, -7],
          inside: stroke("M-12 -54q-4 20 -2 34M12 -54q4 20 2 34", tones[tone].shade, 5),
        },
      ),
    ],
    { x, y, turn },
  );

const stem = (x: number, y: number, foot: number) =>
  part("stem", limb(foot, -6, x, y, 7, 6), "green", { shift: [-3, -1] });

/**
 * Only the height follows `long`; the sideways points are fixed, so a short leaf looks broader.
 * With 104 the tip is at 2, -104, and the root stays at 0, 4.
 */
const leaf = (x: number, turn: number, long: number) =>
  place(
    [
      part(
        "leaf",
        `M0 4C${-24} ${round(-long * 0.4)} -18 ${round(-long * 0.8)} 2 ${-long}C20 ${round(-long * 0.8)} 22 ${round(-long * 0.3)} 0 4Z`,
        "green",
        { shift: [-6, -3] },
      ),
    ],
    { x, turn },
  );

export function flowers(simple = false): Part[] {
  // Stems and flowers are matched by hand: the stem ending at -30, -180 belongs to the daisy at
  // -30, -186, so move both together. Flowers follow the stems to hide their ends. The low daisy
  // at -2, -84 has no stem and comes after the two inner leaves.
  return [
    stem(-96, -120, -34),
    stem(-30, -180, -10),
    stem(46, -150, 12),
    stem(108, -104, 34),
    ...leaf(-40, -58, 104),
    ...leaf(40, 58, 104),
    ...tulip(-100, -118, "red", -14),
    ...tulip(52, -156, "purple", 8),
    ...daisy(-30, -186, 50),
    ...daisy(112, -110, 44),
    ...leaf(-14, -26, 100),
    ...leaf(18, 22, 92),
    ...daisy(-2, -84, 42),
    ...(simple ? [] : [...leaf(-70, -74, 56), ...leaf(72, 76, 56)]),
  ];
}
