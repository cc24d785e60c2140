/*
 * Draws four camp backdrops: a tent, a wallow, a pine hung with washing and a wardrobe. Each
 * function returns plain parts for its caller to use, not a finished picture. The ground lies near
 * y 0 and heights are negative, so the tent's poles reach up to -276. Parts run from back to
 * front, and small props such as a carrot or a sheet are drawn around their own 0, 0 and then put
 * in place, which is why their lists are spread into the larger one.
 */
import { fill, outlined, shine, spot, stroke } from "../../blocks/details";
import { type Part, pair, part, place } from "../../blocks/figure";
import { moon, star } from "../../blocks/marks";
import { limb, oval, roundRect } from "../../blocks/outlines";
import { round } from "../../blocks/path";
import { EYE, type ToneName, tones } from "../../blocks/tones";

/** What stands behind a camp's monsters, on 0, 0: the lower half is mostly hidden. */

const { chocolate, gold, night, purple, red, white, wood } = tones;

/** The goblins' tent. */
export function tent(): Part[] {
  // Each side gets two wedges that fan out from the peak. At y 20 they cover 62 to 104 and 146 to
  // 210, past the edge of the canvas, which has to cut them off.
  const stripes = [-1, 1].map(
    (side) => `M0 -250L${side * 62} 20H${side * 104}ZM0 -250L${side * 146} 20H${side * 210}Z`,
  );
  // The poles come before the canvas, so only their tips show above the peak. The flaps reuse the
  // curves of the dark opening as their inner edges; change one and the other must follow, or a
  // gap appears.
  return [
    part("pole", limb(-26, -276, 22, -214, 7), "wood", { shift: [-2, -2] }),
    part("pole", limb(26, -276, -22, -214, 7), "wood", { shift: [-2, -2] }),
    part(
      "tent",
      "M-150 -8C-104 -70 -52 -170 -18 -236Q0 -262 18 -236C52 -170 104 -70 150 -8Q158 6 140 8Q0 26 -140 8Q-158 6 -150 -8Z",
      "white",
      {
        shift: [-14, -2],
        inside:
          fill(stripes.join(""), red.base) +
          fill("M18 -236C52 -170 104 -70 170 20H96C70 -70 40 -170 18 -236Z", red.line, 0.25),
      },
    ),
    part("inside", "M0 -168C22 -110 44 -50 58 14Q0 20 -58 14C-44 -50 -22 -110 0 -168Z", "night", {
      flat: "shade",
    }),
    part("flap", "M0 -172C-10 -120 -38 -60 -84 10L-58 14C-44 -50 -22 -110 0 -168Z", "red", {
      shift: [-3, 0],
    }),
    part("flap", "M0 -172C10 -120 38 -60 84 10L58 14C44 -50 22 -110 0 -168Z", "red", {
      shift: [-3, 0],
    }),
  ];
}

/**
 * The greens come first, so the top of the carrot covers where they grow out.
 */
const carrot = (x: number, y: number, turn: number) =>
  place(
    [
      part(
        "greens",
        "M-14 -40C-24 -62 -14 -74 -8 -60C-6 -80 8 -80 8 -60C16 -74 26 -60 14 -40Z",
        "green",
        { shift: [-3, -3] },
      ),
      part("carrot", "M-19 -38Q0 -50 19 -38C16 0 8 34 0 40C-8 34 -16 0 -19 -38Z", "orange", {
        shift: [-6, -3],
        over: stroke("M-14 -18h12M4 -2h8", tones.orange.line, 4),
      }),
    ],
    { x, y, turn },
  );

/** The piglets' wallow with its trough. */
export function wallow(): Part[] {
  const bubble = (x: number, y: number, r: number) =>
    outlined(oval(x, y, r, r * 0.8), chocolate.light, chocolate.line, 4);
  // Carrots and apples precede the trough, whose front hides their lower parts; the rim then
  // covers its upper edge.
  return [
    part(
      "mud",
      "M-146 -50C-176 -70 -150 -112 -112 -108C-96 -130 96 -130 112 -108C148 -114 178 -78 150 -52C166 -28 134 -14 112 -20C92 2 40 4 6 -4C-30 10 -84 4 -100 -16C-130 -8 -158 -24 -146 -50Z",
      "chocolate",
      {
        shift: [-5, -9],
        inside: stroke("M-112 -40q30 16 60 14M30 -20q40 0 66 -16", chocolate.light, 9),
        over: bubble(-112, -50, 15) + bubble(-84, -30, 9) + bubble(106, -40, 17),
      },
    ),
    ...carrot(-56, -180, -24),
    part("apple", oval(-8, -184, 30), "red", { over: shine("M-24 -190q2 -12 14 -14", 7) }),
    ...carrot(44, -186, 14),
    part("apple", oval(82, -170, 26), "gold"),
    part("trough", "M-126 -172Q0 -152 126 -172L104 -78Q0 -60 -104 -78Z", "wood", {
      shift: [-14, -4],
      inside:
        stroke("M-120 -132Q0 -114 120 -132", wood.shade, 7) +
        spot(-84, -148, 5, 5, wood.line) +
        spot(84, -148, 5, 5, wood.line),
    }),
    part("rim", "M-134 -184Q0 -162 134 -184V-164Q0 -142 -134 -164Z", "biscuit", {
      shift: [-3, -5],
    }),
  ];
}

/** The ghosts' washing dries on a bare pine. */
export function washing(): Part[] {
  // Gives a left and a right branch at once. With `y` -150, `half` 138 and `up` 34 they end at
  // -138, -184 and 138, -184.
  const branch = (y: number, half: number, up: number) =>
    [-1, 1].map((side) =>
      part("branch", limb(0, y, side * half, y - up, 10, 6), "wood", { shift: [-3, -4] }),
    );
  /** Pinned at its upper corners, it sags between them and billows a little. */
  const sheet = (x: number, y: number, w: number, long: number, tone: ToneName, inside = "") => {
    // Three scallops, drawn from right to left, each a third of the width. They are relative
    // steps, so they lead from `w + 6` back to about 6.
    const hem = [0, 1, 2].map(() => `q${round(-w / 6)} 18 ${round(-w / 3)} 0`).join("");
    // The top edge sags by 10 in its middle, half the depth of its control point. Both lower
    // corners lie 6 to the right of the upper ones, which makes the sheet swing. The left edge
    // uses absolute numbers and so closes at 0, 0 even if the rounded hem ends slightly off.
    const outline = `M0 0Q${w / 2} 20 ${w} 0C${w - 4} ${long * 0.4} ${w + 12} ${long * 0.7} ${w + 6} ${long}${hem}C${2} ${long * 0.7} 8 ${long * 0.4} 0 0Z`;
    const folds = stroke(
      `M${w * 0.22} 24q-2 ${long * 0.3} 4 ${long * 0.5}M${w * 0.82} 24q6 ${long * 0.3} 2 ${long * 0.5}`,
      tones[tone].shade,
      6,
    );
    const peg = (px: number) => part("peg", limb(px, -9, px, 8, 5), "gold", { shift: [-1, -1] });
    // The pegs sit 5 in from the corners and come after the sheet, so they grip it from the front.
    return place(
      [
        part("sheet", outline, tone, { shift: [-8, -4], inside: folds + inside }),
        peg(5),
        peg(w - 5),
      ],
      { x, y },
    );
  };
  // What a sheet gets as its last argument is drawn in the sheet's own space, from its upper left
  // corner: the eyes at 42 and 76 lie on a sheet 112 wide.
  return [
    part(
      "trunk",
      "M-12 -268Q0 -284 12 -268C14 -160 18 -60 34 -4Q0 10 -34 -4C-18 -60 -14 -160 -12 -268Z",
      "wood",
      {
        shift: [-9, 0],
        inside: stroke("M-4 -60v30M4 -150v24", wood.shade, 6),
      },
    ),
    ...branch(-226, 66, 24),
    ...branch(-150, 138, 34),
    ...sheet(26, -246, 66, 66, "sky", stroke("M-20 26H90M-20 50H90", white.base, 9)),
    ...sheet(-146, -184, 112, 112, "white", spot(42, 52, 10, 14, EYE) + spot(76, 52, 10, 14, EYE)),
    ...sheet(38, -180, 104, 104, "pink", fill(star(54, 58, 26), white.base)),
  ];
}

/**
 * A bat around 0, 0, mirrored left to right and 112 wide.
 */
const BAT =
  "M0 -16L7 -26L12 -12C24 -22 44 -24 56 -10C46 -10 42 -4 42 4C34 -2 26 0 22 8C14 4 6 8 0 18C-6 8 -14 4 -22 8C-26 0 -34 -2 -42 4C-42 -4 -46 -10 -56 -10C-44 -24 -24 -22 -12 -12L-7 -26Z";

/** The vampires sleep among the coats. */
export function wardrobe(): Part[] {
  // The move stands before the scale, so `x` and `y` are not shrunk along with the bat. At 0.7 it
  // is about 78 wide and fits the door's 88.
  const bat = (x: number, y: number, scale: number) =>
    `<path d="${BAT}" transform="translate(${x} ${y}) scale(${scale})" fill="${purple.line}"/>`;
  // The left door is shut, and the right one stands open: its slanted shape begins at x 92, just
  // where the dark gap ends. The cornice comes after crest and case to cover the seam between
  // them. In the gap, each eye's pupil sits 1 right of and 3 below the middle of the white.
  return [
    ...pair([part("foot", oval(84, -12, 18, 14), "gold", { shift: [-4, -4] })]),
    part(
      "crest",
      "M-112 -262C-108 -292 -60 -286 -44 -304C-24 -326 24 -326 44 -304C60 -286 108 -292 112 -262Z",
      "purple",
      {
        over: fill(moon(4, -286, 22), gold.base),
      },
    ),
    part("case", roundRect(-108, -266, 216, 250, 12), "purple", { shift: [-12, -6] }),
    part("door", roundRect(-92, -244, 88, 208, 10), "purple", {
      flat: "light",
      inside: bat(-48, -186, 0.7) + bat(-48, -96, 0.7),
    }),
    part("gap", roundRect(6, -244, 86, 208, 10), "night", {
      flat: "shade",
      over: [36, 60]
        .map((x) => spot(x, -170, 8, 10, "#ffffff") + spot(x + 1, -167, 4, 5, night.line))
        .join(""),
    }),
    part("door", "M92 -246L122 -258Q126 -258 126 -254V-26Q126 -20 122 -22L92 -36Z", "purple", {
      flat: "base",
      inside: stroke("M104 -232L114 -236V-46L104 -50Z", purple.light, 4),
    }),
    part("cornice", roundRect(-120, -272, 240, 24, 10), "gold", { shift: [-4, -6] }),
    part("knob", oval(-18, -136, 8), "gold", { shift: [-2, -2] }),
  ];
}
