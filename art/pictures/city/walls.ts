/*
 * Draws four walls of different heights, each 1100 wide and returned as one SVG string. Every wall
 * derives two levels from its height, the walk and the foot, and hangs its parts on them. Helpers
 * return single parts or lists of parts, which are spread into one array and given to figure with
 * the wall look. The order in the array is the paint order, so the joints between pieces are
 * hidden by whatever follows.
 */
import { dot, fill, shine, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { heart, star } from "../../blocks/marks";
import { limb, oval, roundRect } from "../../blocks/outlines";
import { round } from "../../blocks/path";
import { type ToneName, tones } from "../../blocks/tones";
import { candy, drips, sprinkles } from "../../blocks/treats";

/** Walls are seen straight from the front. Heroes stand on the walk, at 45 % of the height. */
const WIDTH = 1100;
/**
 * Room left free below each wall: a height of 182 puts the foot at 171.
 */
const EDGE = 11;
/**
 * Since y grows downwards, 45 % up from the bottom is 55 % down from the top. A height of 182
 * gives 100, and 377 gives 207.
 */
const walkOf = (height: number) => Math.round(height * 0.55);

const { biscuit, chocolate, gold, wood } = tones;

/** A butter biscuit with holes and a wavy lower rim. */
function butterBiscuit(x: number, y: number, width: number, height: number): Part {
  // Rounding to a whole number lets the waves fill the rim exactly: a width of 114 gives 7 waves
  // of about 16.3. The width must be at least 8.5, or there would be none to divide by.
  const waves = Math.round(width / 17);
  // Runs to the left, because the outline reaches the rim at its right end. A control point 9 down
  // makes a bulge of 4.5, which fits into the 5 taken off the height.
  const wave = `q${round(-width / waves / 2)} 9 ${round(-width / waves)} 0`;
  const outline = `M${round(x)} ${round(y)}h${round(width)}v${round(height - 5)}${wave.repeat(waves)}Z`;
  const holes: string[] = [];
  // Holes sit in the middle of equal cells. A biscuit of 114 by 57 gets 4 columns and 2 rows, and
  // a very low one still keeps one row.
  const [columns, rows] = [Math.round(width / 26), Math.max(1, Math.round(height / 24))];
  for (let i = 0; i < columns; i++)
    for (let k = 0; k < rows; k++)
      holes.push(
        dot(x + (width * (i + 0.5)) / columns, y + (height * (k + 0.5)) / rows, 3.4, biscuit.shade),
      );
  return part("biscuit", outline, "biscuit", { shift: [-5, -5], inside: holes.join("") });
}

/** Half-timbered joints between biscuit bricks. */
function brickJoints(top: number, bottom: number, rows: number): string {
  const height = (bottom - top) / rows;
  let lines = "";
  for (let row = 0; row < rows; row++) {
    const y = top + row * height;
    // The first row has no line above it, since the edge of the wall is already there.
    if (row) lines += `M0 ${round(y)}H${WIDTH}`;
    // Bricks are 80 wide. Odd rows begin 40 further right than even ones, which is half a brick,
    // so upright joints never line up between neighbouring rows.
    for (let x = row % 2 ? 10 : -30; x < WIDTH; x += 80)
      lines += `M${x} ${round(y)}v${round(height)}`;
  }
  return `<path d="${lines}" fill="none" stroke="${biscuit.shade}" stroke-width="6"/>`;
}

/** A round-topped tooth of icing with a sprinkle of colour. */
const merlon = (x: number, y: number, width: number, height: number, tone: ToneName): Part =>
  part("merlon", roundRect(x, y, width, height, 15), tone, {
    shift: [-6, -4],
    inside: sprinkles([
      [x + width * 0.3, y + 15, 30],
      [x + width * 0.68, y + 20, -40],
    ]),
  });

/** Macarons stacked on each other: shells with cream between, a shining top. */
function macaronTower(x: number, r: number, top: number, foot: number, first: ToneName): Part[] {
  const second: ToneName = first === "pink" ? "mint" : "pink";
  // Aims at layers 1.15 times the radius high and then stretches them to fit. With radius 50 from
  // 16 to 218 that is 202 / 57.5, rounded to 4 layers of 50.5.
  const count = Math.round((foot - top) / (r * 1.15));
  const step = (foot - top) / count;
  const layers = Array.from({ length: count }, (_, i): Part[] => {
    // Layers are counted from the foot upwards, so each new one is painted over the one below.
    const low = foot - i * step;
    const high = low - step;
    const tone = i % 2 ? second : first;
    // The lowest shell reaches down to the foot, 0.12 + 0.88 of a step. The others stop 0.12
    // short, which leaves a gap of 0.24 of a step between two shells.
    const shell = roundRect(
      x - r,
      high + step * 0.12,
      2 * r,
      step * (i ? 0.76 : 0.88),
      Math.round(step * 0.3),
    );
    // The cream spans from 0.26 of a step above the boundary to 0.24 below it, so it fills the gap
    // and overlaps both shells. It comes before its own macaron, which covers its upper part. Only
    // the top layer gets the shine.
    return [
      ...(i
        ? [
            part(
              "cream",
              roundRect(x - r * 0.88, low - step * 0.26, r * 1.76, step * 0.5, 6),
              "white",
              { shift: [-8, 0] },
            ),
          ]
        : []),
      part("macaron", shell, tone, {
        shift: [-r * 0.45, -2],
        inside:
          i === count - 1
            ? shine(
                `M${round(x - r * 0.66)} ${round(high + step * 0.48)}q2 -${round(step * 0.16)} ${round(r * 0.4)} -${round(step * 0.18)}`,
                7,
              )
            : "",
      }),
    ];
  });
  return layers.flat();
}

/**
 * Here y is the foot of the pole and height is measured upwards from it. The flag points right
 * wherever the pole stands.
 */
function pennant(x: number, y: number, height: number, tone: ToneName): Part[] {
  const top = y - height;
  return [
    part("pole", limb(x, y, x, top, 4), "gold", { shift: [-1, 0] }),
    part("pennant", `M${x + 3} ${top + 1}L${x + 40} ${top + 13}L${x + 3} ${top + 27}Z`, tone, {
      shift: [-4, -4],
    }),
  ];
}

/** A double door of chocolate in the middle of the front. */
function gate(foot: number, half: number, rise: number): Part[] {
  const x = WIDTH / 2;
  // Straight sides rise by up, and a flat arc of 0.8 times the half width closes them. With a half
  // width of 51, a rise of 42 and a foot at 218, the top comes to about 135.
  const arch = (w: number, up: number, low: number) =>
    `M${x - w} ${low}V${round(foot - up)}A${w} ${round(w * 0.8)} 0 0 1 ${x + w} ${round(foot - up)}V${low}Z`;
  // The middle line parts the two leaves and the others halve each leaf. They start at y 0, far
  // above the arch, so they meet its curve at any rise.
  const seams = `M${x} 0V${foot}M${x - half / 2} 0V${foot}M${x + half / 2} 0V${foot}`;
  return [
    part("gate-frame", arch(half + 13, rise, foot), "white", { shift: [-5, -3] }),
    part("gate", arch(half, rise - 3, foot), "chocolate", {
      shift: [-7, -4],
      inside: `<path d="${seams}" stroke="${chocolate.shade}" stroke-width="5"/>`,
      over:
        dot(x - 10, foot - rise * 0.5, 5, gold.base) + dot(x + 10, foot - rise * 0.5, 5, gold.base),
    }),
  ];
}

/** A biscuit standing on its edge, its upper part dipped in icing. */
function dippedBiscuit(x: number, y: number, width: number, height: number, icing: ToneName): Part {
  // The icing starts 9 outside the biscuit, which keeps its outline off the sides and the top.
  // Three waves of 0.4 of the width then lead back: at a width of 71 they cover 85.2 of the 80
  // needed and end beyond the left side.
  const dip = `M${x - 9} ${y - 9}h${width + 18}v${height * 0.42 + 9}q${-width * 0.2} 12 ${-width * 0.4} 0t${-width * 0.4} 0t${-width * 0.4} 0Z`;
  const holes = [0.25, 0.5, 0.75].map((at) =>
    dot(x + width * at, y + height * 0.72, 3.6, biscuit.shade),
  );
  const strands = sprinkles([
    [x + width * 0.24, y + height * 0.2, 30],
    [x + width * 0.52, y + height * 0.26, -50],
    [x + width * 0.78, y + height * 0.18, 10],
  ]);
  return part("biscuit", roundRect(x, y, width, height, 13), "biscuit", {
    shift: [-5, -4],
    inside:
      holes.join("") + fill(dip, tones[icing].base) + stroke(dip, tones[icing].shade, 5) + strands,
  });
}

/** A low wall of butter biscuits with icing on top. */
export function wallBiscuits(): string {
  const height = 182;
  const [walk, foot] = [walkOf(height), height - EDGE];
  // Divides the width between two equal margins and yields pairs of left edge and step. Thirteen
  // pieces with a margin of 24 get about 80.9 each.
  const row = (count: number, left: number) => {
    const step = (WIDTH - 2 * left) / count;
    return Array.from({ length: count }, (_, i) => [left + i * step, step] as const);
  };
  // The dipped biscuits end at y 104 or 112. The walk reaches from 87 to 117 and is painted after
  // them, so it hides their uneven lower ends.
  return figure(
    [
      ...row(13, 24).map(([x, step], i) =>
        dippedBiscuit(
          Math.round(x + 5),
          i % 2 ? 22 : 14,
          Math.round(step - 10),
          90,
          i % 2 ? "white" : "pink",
        ),
      ),
      part("walk", roundRect(14, walk - 13, WIDTH - 28, 30, 12), "cream", { flat: "light" }),
      ...row(9, 18).map(([x, step]) => butterBiscuit(x + 2, walk + 14, step - 4, foot - walk - 14)),
      part("icing", drips(16, WIDTH - 16, walk + 20, 11, 22), "white", { shift: [0, -5] }),
      ...gate(foot, 42, 34),
    ],
    looks.wall,
  );
}

/**
 * Teeth is a y measured from the top and must be smaller than the walk's, because the parapet is
 * fitted between the two.
 */
interface Castle {
  height: number;
  /** Rows of bricks in the front. */
  rows: number;
  /** Upper edge of the icing teeth. */
  teeth: number;
}

/** Bricks below, the flat walk, and behind it a parapet with teeth of icing. */
function castleWall({ height, rows, teeth }: Castle, left: number, trim: string): Part[] {
  const [walk, foot] = [walkOf(height), height - EDGE];
  const right = WIDTH - left;
  // Rounding down keeps each tooth's share at 66 or more: 960 gives 14 teeth of about 68.6, and
  // 880 gives 13 of about 67.7.
  const count = Math.floor((right - left) / 66);
  const step = (right - left) / count;
  // Lies 42 % of the way from the teeth down to the walk, about 83 for teeth at 52 and a walk at
  // 126. The teeth run 20 further down and are painted first, so the parapet covers their feet.
  const parapet = teeth + (walk - teeth) * 0.42;
  return [
    ...Array.from({ length: count }, (_, i) =>
      merlon(
        left + i * step + 10,
        teeth,
        step - 20,
        parapet - teeth + 20,
        i % 2 ? "white" : "pink",
      ),
    ),
    part(
      "parapet",
      roundRect(left - 20, parapet, right - left + 40, walk - parapet, 6),
      "biscuit",
      {
        shift: [0, -6],
        inside: fill(`M0 ${round(walk - 16)}H${WIDTH}V${walk + 10}H0Z`, biscuit.shade, 0.6),
      },
    ),
    part("walk", roundRect(left - 30, walk - 12, right - left + 60, 30, 8), "cream", {
      flat: "light",
    }),
    part(
      "front",
      roundRect(left - 26, walk + 14, right - left + 52, foot - walk - 14, 10),
      "biscuit",
      {
        shift: [0, -8],
        inside: brickJoints(walk + 14, foot, rows) + trim,
      },
    ),
    part("icing", drips(left - 30, right + 30, walk + 20, 9, 24), "white", { shift: [0, -6] }),
  ];
}

/** Biscuit bricks between two towers of macarons. */
export function wallCastle(): string {
  const height = 229;
  const foot = height - EDGE;
  // The towers follow the wall because they have to cover its ends: the left one spans x 14 to
  // 114, while the front begins at 44.
  return figure(
    [
      ...castleWall({ height, rows: 3, teeth: 52 }, 70, ""),
      ...gate(foot, 38, 42),
      ...macaronTower(64, 50, 16, foot, "pink"),
      ...macaronTower(WIDTH - 64, 50, 16, foot, "pink"),
    ],
    looks.wall,
  );
}

/** A high wall with two towers at each end, sweets, gold and pennants. */
export function wallPalace(): string {
  const height = 377;
  const [walk, foot] = [walkOf(height), height - EDGE];
  // The places mirror each other about x 550 and leave the middle free for the gate, whose frame
  // spans 487 to 613. A candy is already a list of parts, hence the flattening.
  const sweets = [210, 330, 450, 650, 770, 890].flatMap((x, i) => {
    const y = walk + 78;
    return i % 2
      ? [
          part("jewel", heart(x, y, 17), "red", {
            shift: [-4, -4],
            over: dot(x - 7, y - 6, 3.4, "#fff"),
          }),
        ]
      : candy(x, y, 17, "purple", -12);
  });
  // Builds one end of the wall, with the right one mirrored through at. The slim tower comes
  // first, since the wide one stands in front and overlaps it by 15.
  const end = (side: -1 | 1): Part[] => {
    const at = (x: number) => (side < 0 ? x : WIDTH - x);
    return [
      ...macaronTower(at(102), 28, 132, foot, "mint"),
      ...pennant(at(52) - 4, 62, 48, "red"),
      ...macaronTower(at(52), 37, 58, foot, "pink"),
      part("gold-ring", roundRect(at(52) - 40, walk + 2, 80, 15, 7), "gold", { shift: [-6, -3] }),
    ];
  };
  // The broad line covers 15 to 1 above the foot, and the narrow one sits directly on it, from 19
  // to 15.
  const trim = `<path d="M0 ${foot - 8}H${WIDTH}" stroke="${gold.base}" stroke-width="14"/><path d="M0 ${foot - 17}H${WIDTH}" stroke="${gold.line}" stroke-width="4"/>`;
  // The star comes after the gate and is centred at y 249, right at the crown of the gate's frame.
  return figure(
    [
      ...castleWall({ height, rows: 4, teeth: 108 }, 110, trim),
      ...gate(foot, 50, 66),
      part("gate-star", star(WIDTH / 2, walk + 42, 21), "gold", { shift: [-4, -4] }),
      ...sweets,
      ...end(-1),
      ...end(1),
    ],
    looks.wall,
  );
}

/** A fence of wax crayons with a broad rail and a garden gate. */
export function wallCrayons(): string {
  const height = 253;
  const [walk, foot] = [walkOf(height), height - EDGE];
  const colors: ToneName[] = ["red", "gold", "green", "blue"];
  // Distance from one crayon to the next, of which 7 stays free. Twenty of them reach from x 17 to
  // about 1078.
  const pitch = 53.4;
  const crayon = (i: number): Part => {
    const [x, w] = [17 + i * pitch, pitch - 7];
    const inGate = i > 7 && i < 12;
    // The middle four crayons, 8 to 11, are lower and form the arch of the gate. Elsewhere height
    // and colour both repeat every four, so red ones start at 22, gold at 40, green at 26 and blue
    // at 34.
    const top = inGate ? [74, 58, 58, 74][i - 8] : [22, 34, 26, 40][(i * 3) % 4];
    const tone = tones[colors[i % 4]];
    const middle = x + w / 2;
    // Shoulders lie 42 below top, and the curve at the tip peaks 1 below it, halfway between its
    // ends at 6 and its control point at -4.
    const outline = `M${round(x)} ${foot}V${top + 42}L${round(middle - 8)} ${top + 6}Q${round(middle)} ${top - 4} ${round(middle + 8)} ${top + 6}L${round(x + w)} ${top + 42}V${foot}Z`;
    const band = (y: number) =>
      fill(`M${round(x - 2)} ${y}h${round(w + 4)}v8h${round(-w - 4)}Z`, tone.line, 0.55);
    // The light patch ends at the shoulders, so it brightens just the sharpened tip. The bands
    // hang on tip and foot and thus follow each crayon's height.
    return part("crayon", outline, tone, {
      shift: [-9, 0],
      inside:
        fill(`M${round(x - 2)} ${top - 8}h${round(w + 4)}v50h${round(-w - 4)}Z`, tone.light, 0.55) +
        band(top + 54) +
        band(foot - 24),
    });
  };
  const rail = (x: number, y: number, width: number, thick: number) =>
    part("rail", roundRect(x, y, width, thick, 9), "wood", {
      shift: [0, -7],
      inside: stroke(
        `M${x + 30} ${y + thick * 0.55}h${width * 0.3}m40 2h${width * 0.36}`,
        wood.shade,
        4,
        { opacity: 0.7 },
      ),
    });
  // Falls in the gap between crayons 7 and 8, at about x 440. The second post stands four pitches
  // further on, in the gap after crayon 11.
  const gateLeft = 17 + 8 * pitch - 4;
  // One nail near the middle of every second crayon; 8 and 10 are left out because they belong to
  // the gate.
  const nails = (y: number) =>
    [0, 2, 4, 6, 12, 14, 16, 18].map((i) => spot(17 + i * pitch + 23, y, 5, 5, wood.line)).join("");
  // The rail lies over the crayons and carries the nails on top. The heart is centred at the same
  // height as the nails, and the posts come last to cover the rail where the gate begins and ends.
  return figure(
    [
      ...Array.from({ length: 20 }, (_, i) => crayon(i)),
      { ...rail(12, walk + 50, WIDTH - 24, 24), over: nails(walk + 62) },
      part("walk", roundRect(12, walk - 14, WIDTH - 24, 34, 10), "wood", {
        shift: [0, -16],
        inside: fill(`M0 ${walk - 16}H${WIDTH}v18H0Z`, wood.light),
      }),
      ...place(
        [
          part("gate-heart", heart(0, 0, 24), "red", {
            shift: [-5, -5],
            over: dot(-10, -9, 4.5, "#fff"),
          }),
        ],
        {
          x: gateLeft + 2 * pitch,
          y: walk + 62,
        },
      ),
      ...[gateLeft, gateLeft + 4 * pitch].flatMap((x) => [
        part("gatepost", limb(x, foot - 15, x, 46, 15, 13), "wood", { shift: [-9, 0] }),
        part("knob", oval(x, 32, 16), "gold", { shift: [-5, -5], over: dot(x - 6, 26, 4, "#fff") }),
      ]),
    ],
    looks.wall,
  );
}
