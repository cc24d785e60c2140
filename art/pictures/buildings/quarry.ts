import { building, ruin } from "../../blocks/architecture";
import { dot, fill, shine, spot, stroke } from "../../blocks/details";
import { type Part, part, place } from "../../blocks/figure";
import { limb, oval, polygon, softPolygon } from "../../blocks/outlines";
import type { Point } from "../../blocks/path";
import { type Grid, grid, onFace, softBox } from "../../blocks/solids";
import { type ToneName, tones } from "../../blocks/tones";
import { duck } from "../../blocks/toys";
import { type BlockMark, blockMark } from "../../blocks/treats";

const UNIT = 46;
const { gold, night, red, steel, wood } = tones;

/** The back corner of the hill; three blocks in a row fill the paving. */
const ground = grid(256, 330 - 1.5 * UNIT, UNIT);

const TONES: ToneName[] = ["blue", "gold", "red", "green", "purple"];
const MARKS: BlockMark[] = ["star", "moon", "heart"];

/** A toy block on the grid, its mark on both faces. */
export function cube(
  at: Grid,
  [x, y, z]: readonly [number, number, number],
  tone: ToneName,
  mark: BlockMark,
  { size = 1, unit = UNIT } = {},
): Part {
  const half = size / 2;
  const lay = (side: "left" | "right", middle: readonly [number, number], color: string) =>
    onFace(side, middle, unit * size, blockMark(mark, 0, 0, 31, color));
  return softBox("block", at, [x, y, z], [size, size, size], tone, {
    left: lay("left", at(x + half, y + size, z + half), tones.white.light),
    right: lay("right", at(x + size, y + half, z + half), tones[tone].light),
  });
}

/** Blocks heaped on the grid, so many on each place; rows run from the back to the lower left. */
export function hill(at: Grid, heights: readonly (readonly number[])[]): Part[] {
  const cubes = heights.flatMap((row, x) =>
    row.flatMap((height, y) => Array.from({ length: height }, (_, z) => [x, y, z] as const)),
  );
  return cubes
    .sort((a, b) => a[0] + a[1] + a[2] - b[0] - b[1] - b[2])
    .map(([x, y, z]) =>
      cube(at, [x, y, z], TONES[(x + 3 * y + 2 * z) % 5], MARKS[(x + 2 * y + z) % 3]),
    );
}

/** An arch block as the way into the hill, a lamp over it. */
function mineDoor(x: number, y: number): Part[] {
  const [w, h] = [1.3, 1.55];
  const arch = (r: number, low: number) => `M${-r} ${low}V-6A${r} ${r} 0 0 1 ${r} -6V${low}Z`;
  const middle = ground(x + w / 2, y + 0.5, h / 2);
  const [lampX, lampY] = ground(x + w / 2, y + 0.5, h * 0.93);
  return [
    softBox("arch", ground, [x, y, 0], [w, 0.5, h], "wood", {
      left: onFace(
        "left",
        middle,
        UNIT,
        fill(arch(54, 90), wood.light) + fill(arch(43, 72), night.shade),
      ),
    }),
    part("lamp", oval(lampX, lampY, 9), "gold", { shift: [-2, -2] }),
  ];
}

/** A pickaxe stuck in a block at 0, 0. */
const pickaxe = (): Part[] => [
  part("handle", limb(0, 0, 30, -58, 6), "wood", { shift: [-2, -1] }),
  part(
    "pick",
    "M-14 -72Q18 -82 44 -60Q60 -44 62 -18Q50 -38 32 -46Q10 -58 -14 -56Q-22 -64 -14 -72Z",
    "steel",
    {
      shift: [-4, -4],
      over: shine("M-4 -66q22 -4 38 8", 4.5),
    },
  ),
];

/** An empty wagon around (x, y), on so many of its wheels. */
function wagon(x: number, y: number, wheels = 3): Part[] {
  const at = grid(x, y, 34);
  const wheel = (dx: number, dy: number) =>
    part("wheel", oval(x + dx, y + dy, 13), "wood", {
      shift: [-3, -3],
      over: dot(x + dx, y + dy, 4.5, gold.base),
    });
  const [left, near, right] = [at(-0.85, 0.7, 0.9), at(0.8, 0.7, 0.9), at(0.8, -0.85, 0.9)];
  const sides = softPolygon(
    [left, near, right, at(0.7, -0.75, 0.2), at(0.7, 0.6, 0.2), at(-0.75, 0.6, 0.2)],
    6,
  );
  return [
    part("hold", softPolygon([left, near, right, at(-0.85, -0.85, 0.9)], 6), "red", {
      flat: "line",
    }),
    part("wagon", sides, "red", {
      flat: "base",
      inside:
        fill(polygon(near, right, at(0.7, -0.75, 0), at(0.7, 0.6, 0)), red.shade) +
        stroke(`M${left.join(" ")}L${near.join(" ")}L${right.join(" ")}`, red.light, 9),
    }),
    ...[wheel(-32, 6), wheel(4, 24), wheel(34, 8)].slice(0, wheels),
  ];
}

/** The wagon full of blocks, a duck riding on them. */
function loadedWagon(x: number, y: number): Part[] {
  const at = grid(x, y, 34);
  const load = { size: 0.82, unit: 34 };
  const [hold, ...front] = wagon(x, y);
  return [
    hold,
    cube(at, [-0.72, -0.72, 0.6], "blue", "moon", load),
    cube(at, [-0.72, -0.1, 0.5], "gold", "star", load),
    ...place(duck(), { x: x + 14, y: y - 26, scale: 0.56 }),
    ...front,
  ];
}

/** The Block Mine, first look: a hill of toy blocks with a way in. */
export function quarry(): string {
  return building([
    ...hill(ground, [
      [2, 2, 1],
      [2, 1, 1],
      [1, 1, 0],
    ]),
    ...place(pickaxe(), { x: 258, y: 172 }),
    ...mineDoor(0.85, 2.7),
    ...loadedWagon(348, 371),
  ]);
}

/** A toy crane whose beam rises from (x, y), a block on its hook. */
function crane(x: number, y: number): Part[] {
  const [tipX, tipY] = [x + 78, y - 232];
  const rungs = [0.3, 0.46, 0.62, 0.78]
    .map((t) => dot(x + 78 * t, y - 232 * t, 3.6, wood.line))
    .join("");
  return [
    part("rope", limb(tipX + 8, tipY, tipX + 8, tipY + 40, 2), "white", {
      flat: "base",
      weight: 0.5,
    }),
    part("beam", limb(x, y, tipX, tipY, 12, 8), "wood", { shift: [-5, -2], over: rungs }),
    part("pulley", oval(tipX, tipY, 14), "red", {
      shift: [-3, -3],
      over: dot(tipX, tipY, 5, gold.base),
    }),
    cube(grid(tipX + 8, tipY + 34, 25), [0, 0, -1], "pink", "heart", { unit: 25 }),
  ];
}

/** Second look: a higher hill and a wooden crane. */
export function quarryCrane(): string {
  return building([
    ...crane(146, 296),
    ...hill(ground, [
      [2, 2, 1],
      [3, 2, 1],
      [2, 1, 0],
    ]),
    ...place(pickaxe(), { x: 304, y: 138 }),
    ...mineDoor(0.85, 2.7),
    ...loadedWagon(348, 371),
  ]);
}

/** The nose of a toy drill, its base at 0, 0 and its tip 88 above. */
function drill(): Part[] {
  const groove = "M-40 -6Q0 22 40 -20M-30 -30Q0 -6 30 -42M-20 -52Q0 -32 20 -62";
  return [
    part(
      "drill",
      "M-34 0C-26 -34 -14 -62 -6 -84Q0 -92 6 -84C14 -62 26 -34 34 0Q0 18 -34 0Z",
      "steel",
      { shift: [-10, -2], inside: stroke(groove, steel.shade, 7) },
    ),
    part("collar", "M-40 -4Q0 18 40 -4V12Q0 34 -40 12Z", "gold", { shift: [-8, -2] }),
  ];
}

/** A belt that brings blocks down from the mountain. */
function conveyor([x1, y1]: Point, [x2, y2]: Point): Part[] {
  const at = (t: number): Point => [x1 + (x2 - x1) * t, y1 + (y2 - y1) * t];
  const rollers = [0, 0.34, 0.67, 1].map((t) => dot(...at(t), 5.5, gold.base)).join("");
  const load = (t: number, tone: ToneName, mark: BlockMark) => {
    const [x, y] = at(t);
    return cube(grid(x + 8, y - 18, 21), [-0.5, -0.5, 0], tone, mark, { unit: 21 });
  };
  return [
    part("frame", limb(x1, y1 + 8, x2, y2 + 8, 16), "red", { shift: [-3, -4] }),
    part("belt", limb(x1, y1, x2, y2, 12), "night", { shift: [-2, -4], over: rollers }),
    load(0.1, "pink", "heart"),
    load(0.62, "green", "star"),
  ];
}

/** Third look: a mountain of blocks with a drill and a conveyor. */
export function quarryMountain(): string {
  return building([
    ...hill(ground, [
      [4, 3, 1],
      [3, 2, 1],
      [2, 1, 0],
    ]),
    ...place(pickaxe(), { x: 208, y: 142, mirror: true }),
    ...place(drill(), { x: 196, y: 226, turn: -62 }),
    ...conveyor([296, 212], [372, 296]),
    ...mineDoor(0.85, 2.7),
    ...loadedWagon(348, 371),
  ]);
}

/** Scattered blocks and a wagon that has lost its wheels. */
export function quarryRuin(): string {
  const lone = (x: number, y: number, unit: number, tone: ToneName, mark: BlockMark) =>
    cube(grid(x, y, unit), [0, 0, 0], tone, mark, { unit });
  return ruin(
    [
      lone(214, 266, 42, "blue", "star"),
      lone(318, 270, 36, "gold", "moon"),
      ...place([lone(0, 0, 38, "green", "heart")], { x: 268, y: 270, turn: 14 }),
      ...mineDoor(0.85, 2.3).slice(0, 1),
      ...place(wagon(0, 0, 2), { x: 340, y: 356, turn: 16 }),
      part("lost-wheel", oval(276, 392, 14, 8), "wood", { over: spot(276, 391, 5, 3, gold.base) }),
      lone(148, 352, 22, "pink", "star"),
    ],
    [
      [232, 386],
      [388, 330],
      [124, 330],
    ],
  );
}
