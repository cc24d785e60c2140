/*
 * Makes plants, sweets and toys as lists of parts, not as finished SVG, so the caller still has to
 * place them and give them a look. Upward is negative y. Later parts lie in front of earlier ones,
 * which is why a trunk opens its list and the big middle piece of a group closes it. Some pieces
 * are built from outlines here, others rework or arrange ready-made ones such as the fir and the
 * toy blocks.
 */
import { dot, fill, shine, stroke } from "../../blocks/details";
import { type Part, part, place } from "../../blocks/figure";
import { limb, oval, roundRect } from "../../blocks/outlines";
import { bounds, round } from "../../blocks/path";
import { type ToneName, tones } from "../../blocks/tones";
import { block, lollipop } from "../../blocks/treats";
import { fir } from "../decor/trees";

/** What grows on the small islands, standing on 0, 0 and about 300 high. */

/** A palm leaf growing from the top of the trunk to one side. */
function frond(long: number, turn: number, mirror: boolean): Part {
  // A point given as a share of the leaf's length, so long and short leaves keep the same shape
  // while their thickness stays fixed: for 130, a share of 0.3 is x 39.
  const at = (share: number, y: number) => `${round(long * share)} ${y}`;
  // The upper edge runs out to the tip in one curve; the way back is broken into notches that make
  // the leaf look feathered.
  const outline = `M0 0C${at(0.3, -46)} ${at(0.8, -36)} ${at(1, 22)}C${at(0.8, 6)} ${at(0.72, 18)} ${at(0.62, 12)}C${at(0.5, 2)} ${at(0.42, 18)} ${at(0.34, 14)}C${at(0.2, 8)} 8 18 0 0Z`;
  const vein = stroke(`M6 -4Q${at(0.5, -32)} ${at(0.9, 8)}`, tones.green.light, 7);
  const leaf = part("frond", outline, "green", { inside: vein });
  // The leaf's root goes to the middle of the trunk's top, which spans x 10 to 42. The turn
  // changes sign with the mirror, so that both leaves of a pair droop alike. `place` takes and
  // gives a list, hence the `[0]`.
  return place([leaf], { x: 26, y: -216, turn: mirror ? -turn : turn, mirror })[0];
}

/**
 * Three pairs of leaves follow the trunk and cover its top; the nuts come last and hang in front
 * of them.
 */
export function palm(): Part[] {
  const rings = "M-30 -40q30 14 64 0M-26 -86q30 14 62 0M-18 -132q28 14 58 0M-8 -176q24 12 52 0";
  return [
    part("trunk", "M-22 0C-16 -80 -8 -150 10 -214L42 -214C28 -150 24 -80 28 0Q4 8 -22 0Z", "wood", {
      inside: stroke(rings, tones.wood.shade, 7),
    }),
    ...[
      [130, -34],
      [140, 10],
      [110, 46],
    ].flatMap(([long, turn]) => [frond(long, turn, false), frond(long, turn, true)]),
    part("nut", oval(12, -200, 17), "chocolate", { shift: [-4, -4] }),
    part("nut", oval(42, -196, 17), "chocolate", { shift: [-4, -4] }),
  ];
}

/** A fir after a snowfall. */
export const snowFir = (): Part[] =>
  fir(tones.pine).map((tier) => {
    // Parts are told apart by name, so the snow depends on `fir` calling its green layers "tier";
    // the rest pass through unchanged.
    if (tier.name !== "tier") return tier;
    const { left, right, top, bottom } = bounds([tier.outline]);
    // Snow covers the upper 60 % of a tier: from 0 to 100, its edge lies at 60.
    const [low, width] = [top + (bottom - top) * 0.6, right - left];
    // Four scallops of a quarter width each end exactly at the right side. The control point is 26
    // down, so each sags by 13.
    const hem = `q${width / 8} 26 ${width / 4} 0`.repeat(4);
    return {
      ...tier,
      inside: `${tier.inside}${fill(`M${left} ${top - 9}V${low}${hem}V${top - 9}Z`, "#ffffff")}${stroke(`M${left} ${low}${hem}`, "#c9def0", 6)}`,
    };
  });

/**
 * The outer arc of radius 62 and the inner one of 22 share a centre, which keeps the cane 40 thick
 * round the bend, as its stem is.
 */
export function candyCane(): Part[] {
  const bands = Array.from({ length: 9 }, (_, i) => `M-30 ${-10 - i * 34}l150 -60`).join("");
  return [
    part(
      "cane",
      "M-20 0V-170A62 62 0 0 1 104 -170V-150Q84 -138 64 -150V-170A22 22 0 0 0 20 -170V0Q0 8 -20 0Z",
      "white",
      { shift: [-9, -3], inside: stroke(bands, tones.red.base, 15) },
    ),
  ];
}

export const lollipopTree = (tone: ToneName) => lollipop(0, 0, 200, 74, tone);

/** Rings stacked on a peg, the widest below. */
export function ringTower(): Part[] {
  const rings: ToneName[] = ["red", "orange", "gold", "green", "blue"];
  return [
    ...rings.map((tone, i) => {
      // Half widths go 88, 75, 62, 49, 36. The rings are 50 high but only 44 apart, so each
      // overlaps the one below by 6 and no gap shows.
      const half = 88 - i * 13;
      return part("ring", roundRect(-half, -48 - i * 44, 2 * half, 50, 24), tone, {
        over: shine(`M${-half + 24} ${-34 - i * 44}h16`, 9, 0.7),
      });
    }),
    part("ball", oval(0, -246, 32), "purple", { over: dot(-11, -256, 8, "#fff") }),
  ];
}

/** Bulrushes at a pond. */
export const reeds = (): Part[] => [
  part("blade", "M-14 0C-30 -60 -50 -100 -66 -130C-34 -110 -8 -60 2 0Z", "green"),
  part("blade", "M-2 0C10 -70 34 -110 60 -140C48 -90 34 -50 18 0Z", "green"),
  ...[
    [-26, -170],
    [20, -210],
  ].flatMap(([x, y]) => [
    part("stem", limb(x * 0.3, 0, x, y, 4), "green", { flat: "base" }),
    part("head", limb(x, y + 6, x * 1.1, y - 40, 12), "chocolate", { shift: [-5, -2] }),
  ]),
];

export function snail(): Part[] {
  return [
    part("body", "M-58 -4C-70 -50 -40 -64 -32 -40C-24 -16 30 -20 66 0Q10 8 -58 -4Z", "cream", {
      shift: [-4, -6],
      over: dot(-48, -40, 5, "#2b1b33"),
    }),
    part("shell", oval(10, -42, 36), "pink", {
      over: stroke(
        "M10 -42c8 -8 16 6 4 12c-16 6 -26 -14 -12 -26c18 -12 40 6 32 26",
        tones.pink.line,
        6,
      ),
    }),
  ];
}

/**
 * Centres sit at 0.8 of the radius, so a ball sinks a fifth of it below the ground line: 15.6 for
 * the radius of 78.
 */
export const snowballs = (): Part[] =>
  [
    [-84, 56],
    [78, 50],
    [0, 78],
  ].map(([x, r]) =>
    part("snowball", oval(x, -r * 0.8, r), "white", { shift: [-r * 0.22, -r * 0.18] }),
  );

export const gumdrops = (): Part[] =>
  (
    [
      [-92, 0.8, "gold"],
      [88, 0.75, "mint"],
      [0, 1.1, "purple"],
    ] as const
  ).flatMap(([x, scale, tone]) =>
    place(
      [
        part(
          "gumdrop",
          "M-62 -14C-60 -90 -34 -126 0 -126C34 -126 60 -90 62 -14Q0 16 -62 -14Z",
          tone,
          {
            shift: [-14, -8],
            over: shine("M-36 -62q4 -28 20 -38", 12),
          },
        ),
      ],
      { x, scale },
    ),
  );

/**
 * The lower two have their y at minus half their size, 52 of 104 and 50 of 100, to rest on the
 * ground; the third is set on top of them and listed last.
 */
export const blocks = (): Part[] => [
  ...block(-66, -52, 104, "red", "star", -4),
  ...block(56, -50, 100, "gold", "heart", 3),
  ...block(-6, -148, 96, "blue", "moon", 8),
];
