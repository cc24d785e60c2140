import { building } from "../../blocks/architecture";
import { dot, fill, shine, spot, stroke } from "../../blocks/details";
import { type Part, part, place } from "../../blocks/figure";
import { limb, oval, polygon, roundRect, softPolygon } from "../../blocks/outlines";
import { ruin } from "../../blocks/ruins";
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

/** The way into the hill: an arch a little behind the fronts of the blocks beside it, a lamp over it. */
function mineDoor(x: number, y: number): Part[] {
  const [w, h] = [1.16, 1.36];
  const arch = (r: number, low: number, dx = 0) =>
    `M${dx - r} ${low}V-8A${r} ${r} 0 0 1 ${dx + r} -8V${low}Z`;
  const middle = ground(x + w / 2, y + 0.7, h / 2);
  const [lampX, lampY] = ground(x + w / 2, y + 0.7, h * 0.96);
  return [
    softBox("arch", ground, [x, y, 0], [w, 0.7, h], "wood", {
      left: onFace(
        "left",
        middle,
        UNIT,
        fill(arch(48, 76), wood.light) +
          fill(arch(38, 64), wood.line) +
          fill(arch(32, 64, 6), night.shade),
      ),
    }),
    part("lamp", oval(lampX, lampY, 10), "gold", {
      shift: [-2, -2],
      over: dot(lampX - 3, lampY - 3, 3, "#fff"),
    }),
  ];
}

/** A small block that closes the hill beside the way in. */
const doorstop = () => cube(ground, [2.16, 2.1, 0], "red", "star", { size: 0.62 });

/** Rails from the way in to the wagon. */
const rails = (): string => {
  const track = "M186 376C216 392 262 393 336 384";
  const rail = (y: number) =>
    `<g transform="translate(0 ${y})">${stroke(track, steel.line, 5)}${stroke(track, steel.base, 2.5)}</g>`;
  const sleepers = `<path d="${track}" fill="none" stroke="${wood.shade}" stroke-width="24" stroke-dasharray="7 9"/>`;
  return sleepers + rail(-6) + rail(6);
};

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
  return building(
    [
      ...hill(ground, [
        [2, 2, 1],
        [2, 1, 0],
        [1, 1, 0],
      ]),
      ...place(pickaxe(), { x: 258, y: 172 }),
      ...mineDoor(1, 2),
      doorstop(),
      ...loadedWagon(348, 371),
    ],
    rails(),
  );
}

/** A toy crane on a mast at (x, y): a block hangs from its jib, a weight holds the other end. */
function crane(x: number, y: number): Part[] {
  const top = y - 214;
  const hook = x + 92;
  const stay = (to: number) =>
    part("stay", limb(x, top - 26, to, top, 2), "white", { flat: "base", weight: 0.6 });
  return [
    stay(x - 30),
    stay(x + 88),
    part("rope", limb(hook, top, hook, top + 26, 2), "white", { flat: "base", weight: 0.6 }),
    part("mast", limb(x, y, x, top - 24, 11, 8), "red", {
      shift: [-5, -1],
      inside: stroke(
        Array.from({ length: 7 }, (_, i) => `M${x - 12} ${y - 20 - i * 30}l24 -18`).join(""),
        red.light,
        5,
      ),
    }),
    part("jib", limb(x - 30, top, hook + 8, top, 8), "red", { shift: [-2, -4] }),
    part("weight", roundRect(x - 42, top - 2, 28, 26, 6), "night", { shift: [-4, -4] }),
    cube(grid(hook, top + 24, 24), [0, 0, -1], "pink", "heart", { unit: 24 }),
  ];
}

/** Second look: a higher hill and a crane. */
export function quarryCrane(): string {
  return building(
    [
      ...crane(160, 302),
      ...hill(ground, [
        [2, 2, 1],
        [3, 2, 0],
        [2, 1, 0],
      ]),
      ...place(pickaxe(), { x: 304, y: 138, scale: 0.94 }),
      ...mineDoor(1, 2),
      doorstop(),
      ...loadedWagon(348, 371),
    ],
    rails(),
  );
}

/** A toy digger facing right on 0, 0, 130 wide, with a block in its shovel. */
function digger(): Part[] {
  const wheels = [-32, -10, 12, 34].map((x) => dot(x, -12, 6, gold.base)).join("");
  return [
    part("block", roundRect(62, -52, 24, 24, 5), "pink", { shift: [-3, -3] }),
    part("shovel", "M52 -44H94L88 -20Q70 -10 58 -22Z", "steel", { shift: [-4, -4] }),
    part("arm", limb(62, -88, 70, -40, 6), "orange", { shift: [-2, -1] }),
    part("boom", limb(10, -46, 60, -90, 9, 7), "orange", {
      shift: [-3, -3],
      over: dot(60, -90, 4, gold.light),
    }),
    part("engine", roundRect(-50, -52, 70, 34, 10), "orange", {
      over: stroke("M-42 -40v12M-34 -40v12", tones.orange.line, 4),
    }),
    part("cab", roundRect(-26, -90, 42, 44, 10), "orange", {
      over: fill(roundRect(-17, -82, 25, 24, 6), tones.sky.light),
    }),
    part("track", roundRect(-54, -24, 104, 24, 12), "night", { shift: [-3, -4], over: wheels }),
  ];
}

/** Third look: a mountain of blocks with a digger at work on top. */
export function quarryMountain(): string {
  return building(
    [
      ...hill(ground, [
        [3, 3, 1],
        [3, 2, 0],
        [2, 1, 0],
      ]),
      ...place(digger(), { x: 244, y: 146, scale: 0.92 }),
      ...place(pickaxe(), { x: 352, y: 192, scale: 0.72 }),
      ...mineDoor(1, 2),
      doorstop(),
      ...loadedWagon(348, 371),
    ],
    rails(),
  );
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
      [388, 330],
      [124, 330],
    ],
  );
}
