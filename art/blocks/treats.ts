/*
 * Draws sweets, wheat, a bottle and other small things as parts, along with a few bare outlines
 * and details for use in other drawings. Most shapes are drawn at a fixed size around 0, 0 and
 * then moved, scaled or turned by `place`. Cookie, balloon and lollipop instead work their
 * position and radius into the coordinates. Cushion and drips return only path data, which the
 * caller must still fill.
 */
import { dot, fill, shine, stroke } from "./details";
import { type Part, part, place } from "./figure";
import { heart, moon, star } from "./marks";
import { limb, oval, roundRect } from "./outlines";
import { round } from "./path";
import { type ToneName, tones } from "./tones";

/**
 * Offsets from the middle as shares of the radius. The farthest lie 0.57 out, so with a chip's own
 * 0.17 they stay within 0.74 of it.
 */
const CHIPS = [
  [-0.4, -0.35],
  [0.3, -0.45],
  [0.45, 0.15],
  [-0.1, 0.1],
  [-0.45, 0.35],
  [0.15, 0.55],
] as const;

export function cookie(x: number, y: number, r: number, name = "cookie"): Part {
  const chips = CHIPS.map(([dx, dy]) =>
    dot(x + dx * r, y + dy * r, r * 0.17, tones.chocolate.base),
  );
  // From a radius of 20 the shift grows with the cookie, 4.16 at 26; smaller ones get a fixed 4.
  const shift = r < 20 ? 4 : r * 0.16;
  return part(name, oval(x, y, r), "biscuit", { shift: [-shift, -shift], inside: chips.join("") });
}

/** Three ears of wheat growing from (x, y), 100 high. */
export function wheat(x: number, y: number, scale = 1): Part[] {
  const ear = (side: -1 | 0 | 1) => {
    // The side ears mirror each other, and the middle one stands 10 higher. Its top, 34 above this
    // point, comes to -98.
    const [tipX, tipY] = [side * 22, side ? -54 : -64];
    const at = (dx: number, dy: number) => `${tipX + dx} ${tipY + dy}`;
    const grains = `M${at(-7, -6)}l7 7l7 -7M${at(-6 + side * 2, -18)}l6 7l7 -7`;
    return [
      part("stalk", limb(side * 8, 0, tipX, tipY, 2.8), "gold", { shift: [-1, 0] }),
      part(
        "ear",
        `M${at(0, 14)}C${at(-13, 4)} ${at(-12, -20)} ${at(side * 5, -34)}C${at(13 + side * 3, -18)} ${at(12, 4)} ${at(0, 14)}Z`,
        "gold",
        { shift: [-3, -3], over: stroke(grains, tones.gold.line, 2.6) },
      ),
    ];
  };
  // The middle ear is last, to lie in front of the other two.
  return place([...ear(-1), ...ear(1), ...ear(0)], { x, y, scale });
}

/** A milk bottle with a gold teat, standing on (x, y), 100 high. */
export function bottle(x: number, y: number, scale = 1, turn = 0, cap: ToneName = "blue"): Part[] {
  // The ring spans -82 to -62 and so covers the bottle's upper edge at -68. The teat starts at
  // -80, within the ring, so no gap shows between them.
  const parts = [
    part("bottle", roundRect(-30, -68, 60, 68, 20), "white", {
      shift: [-10, -4],
      inside: fill("M-34 -40Q-17 -48 0 -40T34 -40V-31Q17 -23 0 -31T-34 -31Z", tones.white.shade),
      over:
        stroke("M12 -50h10M8 -36h14M12 -22h10", tones.white.line, 4) + shine("M-20 -54v32", 6, 1),
    }),
    part("bottle-ring", roundRect(-34, -82, 68, 20, 8), cap, { shift: [-6, -4] }),
    part(
      "teat",
      "M-22 -80C-22 -92 -8 -90 -7 -98C-6 -106 6 -106 7 -98C8 -90 22 -92 22 -80Z",
      "gold",
      {
        shift: [-5, -3],
      },
    ),
  ];
  return place(parts, { x, y, scale, turn });
}

/** A sticking plaster 100 long around (x, y). */
export function plaster(x: number, y: number, scale = 1, turn = -35): Part {
  const holes = [-8, 0, 8].flatMap((dx) => [
    dot(dx, -7, 2.4, "#b88a4c"),
    dot(dx, 7, 2.4, "#b88a4c"),
  ]);
  const pad = fill(roundRect(-17, -19, 34, 38, 3), tones.cream.light);
  // The pad goes before the holes, which would otherwise vanish under it where they overlap.
  const strip = part("plaster", roundRect(-50, -19, 100, 38, 18), "biscuit", {
    shift: [-5, -5],
    inside: pad + holes.join(""),
  });
  // `place` gives back a list; with one part put in, the first entry is the whole plaster.
  return place([strip], { x, y, scale, turn })[0];
}

/** A balloon whose string is held at (x, y). */
export function balloon(x: number, y: number, length: number, r: number, tone: ToneName): Part[] {
  // Here `length` is the string below the balloon's circle. With y 118, length 45 and r 28 the
  // middle is at 45, and the string runs from 73 to 118. The skin reaches down to 1.1 r and hides
  // its upper end.
  const middle = y - length - r;
  const skin = `M${round(x)} ${round(middle + r * 1.1)}C${round(x - r * 0.7)} ${round(middle + r * 0.9)} ${round(x - r)} ${round(middle + r * 0.3)} ${round(x - r)} ${round(middle - r * 0.1)}A${round(r)} ${round(r)} 0 0 1 ${round(x + r)} ${round(middle - r * 0.1)}C${round(x + r)} ${round(middle + r * 0.3)} ${round(x + r * 0.7)} ${round(middle + r * 0.9)} ${round(x)} ${round(middle + r * 1.1)}Z`;
  const gleam = `M${round(x - r * 0.55)} ${round(middle - r * 0.1)}q${round(r * 0.05)} ${round(-r * 0.4)} ${round(r * 0.4)} ${round(-r * 0.5)}`;
  return [
    part("string", limb(x, middle + r, x, y, 1.4), "white", { flat: "base", weight: 0.4 }),
    part("balloon", skin, tone, { over: shine(gleam, r * 0.18) }),
  ];
}

/** The outline of a stuffed cushion around 0, 0, its corners drawn out. */
export function cushion(width: number, height: number): string {
  const [w, h] = [width / 2, height / 2];
  // Taken from the shorter side, so that a long cushion has the same corners at both ends: 100 ×
  // 60 gives 10.8.
  const tip = Math.min(w, h) * 0.36;
  const corner = (x: number, y: number, onward: boolean) => {
    // from one side's end round the tip to the next side's start
    const [a, b] = [
      [x * (w - tip * 1.1), y * (h - tip * 0.15)],
      [x * (w - tip * 0.15), y * (h - tip * 1.1)],
    ];
    // The outline runs clockwise. The first point lies on the upper or lower side and the second
    // on the left or right one, so their order swaps from corner to corner.
    const [from, to] = onward ? [a, b] : [b, a];
    const at = ([px, py]: number[]) => `${round(px)} ${round(py)}`;
    return `${at(from)}Q${round(x * w * 1.06)} ${round(y * h * 1.06)} ${at(to)}`;
  };
  // Gives only the control point of the curve; the point it ends on is the start of the corner
  // that follows. The control lies further in than both ends, which makes the side bend inwards.
  const side = (x: number, y: number) =>
    `Q${round(x * (w - tip * 0.75))} ${round(y * (h - tip * 0.75))} `;
  // The last side has no corner after it, so the starting point is written out again to end its
  // curve.
  return `M${corner(1, -1, true)}${side(1, 0)}${corner(1, 1, false)}${side(0, 1)}${corner(-1, 1, true)}${side(-1, 0)}${corner(-1, -1, false)}${side(0, -1)}${round(w - tip * 1.1)} ${round(-(h - tip * 0.15))}Z`;
}

/** A plump pillow, 92 wide and 80 high, around (x, y). */
export function pillow(x: number, y: number, scale = 1, turn = 0, tone: ToneName = "white"): Part {
  const outline =
    "M-40 -26C-46 -40 -34 -44 -26 -36C-10 -30 10 -30 26 -36C36 -44 46 -38 40 -26C34 -10 34 10 40 26C46 38 36 44 26 36C10 30 -10 30 -26 36C-36 44 -46 38 -40 26C-34 10 -34 -10 -40 -26Z";
  const crease = part("pillow", outline, tone, {
    inside: stroke("M-22 -18q20 10 44 0", tones[tone].shade, 5),
  });
  return place([crease], { x, y, scale, turn })[0];
}

export type BlockMark = "star" | "moon" | "heart";
/**
 * The three functions take the same arguments, middle and radius, so one call serves them all. A
 * new mark needs its function here.
 */
const markOutline = { star, moon, heart };

/** The sign on a toy block, to lay on any of its faces. */
export const blockMark = (mark: BlockMark, x = 0, y = 0, r = 28, color = "#ffffff") =>
  fill(markOutline[mark](x, y, r), color);

/** A toy block seen from the front, `size` wide, its middle at (x, y). */
export function block(
  x: number,
  y: number,
  size: number,
  tone: ToneName,
  mark: BlockMark,
  turn = 0,
): Part[] {
  // The size is worked into the outline, and `place` only moves and turns it. A size of 50 gives
  // corners of 8 and a mark with radius 13.5.
  const half = size / 2;
  const parts = [
    part("block", roundRect(-half, -half, size, size, Math.round(size * 0.16)), tone, {
      over: blockMark(mark, 0, 0, size * 0.27),
    }),
  ];
  return place(parts, { x, y, turn });
}

/** Sugar strands for the `inside` of icing: places and angles in turn, three colours. */
export function sprinkles(
  places: readonly (readonly [x: number, y: number, turn: number])[],
): string {
  const colors = ["#ffffff", tones.gold.base, tones.sky.base];
  return places
    .map(([x, y, turn], i) => {
      const angle = (turn * Math.PI) / 180;
      // Half a strand, taken off and added on either side of its place, so a strand turns about
      // its middle and is 14 long between its ends.
      const [dx, dy] = [7 * Math.cos(angle), 7 * Math.sin(angle)];
      return stroke(
        `M${round(x - dx)} ${round(y - dy)}L${round(x + dx)} ${round(y + dy)}`,
        colors[i % 3],
        7,
      );
    })
    .join("");
}

/** Icing running over an edge from x1 to x2, its drops unequally long. */
export function drips(x1: number, x2: number, y: number, thick: number, drop: number): string {
  const lengths = [1, 0.55, 0.8, 0.45, 1.15, 0.6];
  // Picks the whole number of drops that comes nearest to 46 units each, then stretches them to
  // fill the edge: 200 units make 4 drops of 50. The edge must be at least 23 long to get one.
  const count = Math.round((x2 - x1) / 46);
  const step = (x2 - x1) / count;
  let outline = `M${x1} ${round(y - thick)}H${x2}V${round(y)}`;
  // Goes from right to left, because the outline so far has come down at x2. Each drop ends where
  // the next begins, and the last ends at x1.
  for (let i = count; i > 0; i--) {
    const [from, to] = [x1 + i * step, x1 + (i - 1) * step];
    // A curve with both control points at one depth reaches three quarters of it. The factor 1.35
    // makes up for that: a length of 1 hangs 0.75 × 1.35, or about 1.01, times `drop`.
    const low = y + drop * 1.35 * lengths[i % lengths.length];
    outline += `C${round(from - 3)} ${round(low)} ${round(to + 3)} ${round(low)} ${round(to)} ${round(y)}`;
  }
  return `${outline}Z`;
}

/** A cherry with its stem; r is 20 on a building. */
export function cherry(x: number, y: number, r = 20): Part[] {
  const k = r / 20;
  return place(
    [
      part("stem", limb(1, -14, 14, -38, 3.6, 3), "green", { shift: [-1, 0] }),
      part("cherry", oval(0, 0, 20), "red", { shift: [-5, -5], over: dot(-7, -7, 5, "#ffffff") }),
    ],
    { x, y, scale: k },
  );
}

/** A wrapped sweet around (x, y), 2.6 r wide. */
export function candy(x: number, y: number, r: number, tone: ToneName = "red", turn = 0): Part[] {
  const swirl =
    "M0 -100C48 -72 48 -34 0 0C-48 34 -48 72 0 100M-100 0C-72 -48 -34 -48 0 0C34 48 72 48 100 0";
  // The sweet is drawn with a radius of 100, so its stripes shrink along with it: at r 22 their
  // width of 26 becomes 5.7.
  const k = r / 100;
  const parts = [
    part(
      "wrapper",
      "M-80 -20L-128 -60Q-142 -20 -124 0Q-142 28 -122 58L-80 20ZM80 -20L128 -60Q142 -20 124 0Q142 28 122 58L80 20Z",
      tone,
      { shift: [-16, -16] },
    ),
    part("candy", oval(0, 0, 100), tone, {
      shift: [-18, -18],
      inside: `<path d="${swirl}" fill="none" stroke="#ffffff" stroke-width="26" opacity=".9"/>`,
    }),
  ];
  return place(parts, { x, y, scale: k, turn });
}

/** A lollipop on a stick that stands at (x, y). */
export function lollipop(
  x: number,
  y: number,
  length: number,
  r: number,
  tone: ToneName = "pink",
): Part[] {
  // Unlike the balloon's, this length runs to the middle of the sweet: with 60 and r 22 only 38 of
  // the stick show.
  const middle = y - length;
  // After the start the steps are relative and scale with r. The spiral ends about 0.8 r from the
  // middle, so half its stroke, 0.1 r, still fits inside.
  const spiral = `M${round(x)} ${round(middle)}c${round(r * 0.3)} ${round(-r * 0.3)} ${round(r * 0.5)} ${round(r * 0.3)} 0 ${round(r * 0.42)}c${round(-r * 0.7)} ${round(r * 0.1)} ${round(-r * 0.8)} ${round(-r)} 0 ${round(-r)}c${round(r * 0.8)} 0 ${round(r)} ${round(r * 0.7)} ${round(r * 0.5)} ${round(r * 1.2)}`;
  return [
    part("stick", limb(x, middle, x, y, 3.5), "white", { shift: [-1, 0] }),
    part("lollipop", oval(x, middle, r), tone, { inside: stroke(spiral, "#ffffff", r * 0.2) }),
  ];
}
