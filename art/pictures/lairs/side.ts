/*
 * Draws four small props as lists of parts: a campfire, a signpost, a hanging lamp and a clock.
 * Each function builds a new list on every call and shares nothing with the others but the tones.
 * Everything stands on y 0, so heights are negative. Order in a list is layering: a part further
 * on lies over the earlier ones.
 */
import { dot, fill, spot, stroke } from "../../blocks/details";
import { type Part, part, place } from "../../blocks/figure";
import { moon } from "../../blocks/marks";
import { limb, oval, roundRect } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";

/** What stands beside a camp's monsters, on 0, 0; drawn very small. */

const { chocolate, cream, gold, pink, purple, wood } = tones;

export function campfire(): Part[] {
  // The cut end sits on the first point only, so the order of the two points picks the side it
  // shows on: the log starting at x 98 shows it on the right, the one starting at -96 on the left.
  const log = (x1: number, y1: number, x2: number, y2: number) => [
    part("log", limb(x1, y1, x2, y2, 26), "wood", {
      inside: stroke(`M${x1 + 30} ${y1 - 4}L${x2 - 30} ${y2 - 4}`, wood.light, 8),
    }),
    part("end", oval(x1, y1, 22, 25), "biscuit", {
      shift: [-4, -4],
      over: spot(x1, y1, 9, 10, tones.biscuit.shade),
    }),
  ];
  // The flame comes first so that the crossed logs lie over its foot, which ends at y -50 between
  // them.
  return [
    part(
      "fire",
      "M-6 -290C14 -240 74 -210 80 -140C84 -80 44 -50 0 -50C-46 -50 -84 -82 -78 -140C-74 -172 -54 -184 -48 -214C-30 -206 -24 -192 -22 -180C-4 -206 -10 -250 -6 -290Z",
      "orange",
      {
        shift: [-12, -6],
        inside: fill(
          "M4 -200C16 -168 48 -150 48 -112C48 -74 24 -54 0 -54C-26 -54 -48 -74 -44 -108C-42 -126 -30 -134 -26 -150C-12 -144 -10 -134 -8 -126C4 -144 0 -172 4 -200Z",
          gold.light,
        ),
      },
    ),
    ...log(98, -62, -98, -34),
    ...log(-96, -64, 96, -28),
  ];
}

/** Two boards nailed together: this way to the mud. */
export function signpost(): Part[] {
  // The board is drawn around its own middle, with its tip at x 144, so a turn swings it about the
  // nail at y -186. At 22 degrees the tip comes to about (134, -132), at 152 to about (-127,
  // -118): both boards point downwards, to opposite sides.
  const board = (turn: number, inside = "") =>
    place(
      [
        part("board", "M-136 -26H104L144 0L104 26H-136Q-144 0 -136 -26Z", "wood", {
          shift: [-5, -7],
          inside,
        }),
      ],
      { y: -186, turn },
    );
  // The nose follows the boards to cover their crossing, and the mud comes last to cover the foot
  // of the post.
  return [
    part("post", limb(0, -10, 0, -260, 16, 14), "wood", { shift: [-7, 0] }),
    ...board(152, stroke("M-110 8H60", wood.shade, 6)),
    ...board(22, stroke("M-110 10H-40M40 -12H90", wood.shade, 6)),
    part("nose", oval(0, -186, 36, 28), "pink", {
      shift: [-5, -5],
      over: spot(-12, -186, 6, 9, pink.line) + spot(12, -186, 6, 9, pink.line),
    }),
    part(
      "mud",
      "M-62 0C-70 -26 -40 -34 -26 -30C-10 -46 26 -44 34 -28C56 -34 72 -18 62 0Q0 10 -62 0Z",
      "chocolate",
      { shift: [-5, -6], inside: stroke("M-30 -18q10 -8 22 -8", chocolate.light, 6) },
    ),
  ];
}

export function lantern(): Part[] {
  // The lamp hangs centred on x 52, the middle of the pole's end (42 to 62). Glass, cap and base
  // all keep that middle, as in 0 to 104 for the cap, so they have to be moved together. Cap and
  // base follow the glass to cover its upper and lower edge.
  return [
    part(
      "pole",
      "M-84 0C-92 -90 -66 -150 -80 -230C-84 -274 -52 -300 -12 -300C30 -300 62 -266 62 -228L42 -226C40 -252 20 -272 -10 -272C-40 -272 -54 -252 -50 -222C-42 -150 -66 -90 -52 0Q-68 8 -84 0Z",
      "wood",
      {
        shift: [-7, -3],
        inside: stroke("M-70 -60v40M-62 -180v34", wood.light, 6),
      },
    ),
    part("lantern", "M14 -196H90L100 -92Q52 -78 4 -92Z", "gold", {
      shift: [4, 4],
      inside: fill("M52 -176C70 -152 74 -112 52 -100C30 -112 34 -152 52 -176Z", "#ffffff", 0.85),
    }),
    part("cap", "M0 -190C10 -226 94 -226 104 -190Q52 -178 0 -190Z", "purple", { shift: [-7, -5] }),
    part("base", roundRect(-6, -100, 116, 24, 10), "purple", { shift: [-5, -5] }),
  ];
}

/** A grandfather clock that nods off on the hour. */
export function clock(): Part[] {
  // The long hand points straight up and the short one 22 right and 12 down, about 119 degrees
  // from the top, which reads as four o'clock.
  const hands = stroke("M0 -206V-240M0 -206L22 -194", purple.line, 9);
  // The scrolls come before the head, which hides their inner halves. One tick at the top of the
  // dial is turned about the dial's middle, y -212, to make all four.
  return [
    part("case", "M-70 -160H70L84 -20Q0 -4 -84 -20Z", "wood", { shift: [-14, -4] }),
    part("pane", roundRect(-42, -138, 84, 100, 14), "night", {
      flat: "base",
      over: stroke("M0 -138V-92", gold.base, 7) + fill(moon(4, -76, 25), gold.base),
    }),
    part("plinth", roundRect(-102, -34, 204, 34, 12), "wood", { shift: [-8, -6] }),
    ...[-1, 1].map((side) =>
      part("scroll", oval(side * 88, -242, 24), "wood", {
        over: dot(side * 88, -242, 8, wood.shade),
      }),
    ),
    part(
      "head",
      "M-96 -168C-112 -260 -60 -300 0 -300C60 -300 112 -260 96 -168Q0 -150 -96 -168Z",
      "wood",
      { shift: [-12, -10] },
    ),
    part("dial", oval(0, -212, 64), "cream", {
      shift: [-7, -7],
      over:
        hands +
        dot(0, -206, 8, purple.line) +
        [0, 90, 180, 270]
          .map(
            (turn) =>
              `<path d="M0 -264v10" transform="rotate(${turn} 0 -212)" stroke="${cream.line}" stroke-width="7" stroke-linecap="round"/>`,
          )
          .join(""),
    }),
    part("knob", oval(0, -306, 14), "gold", { shift: [-3, -3] }),
  ];
}
