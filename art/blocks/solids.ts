import { fill, stroke } from "./details";
import { type Part, part } from "./figure";
import { oval, polygon, softPolygon } from "./outlines";
import { type Point, round } from "./path";
import { type Tone, type ToneName, tones } from "./tones";

/** A round solid standing on the ground at (x, y): its radius and height. Seen from above by 30°, a circle is half as high as wide. */
export type Round = readonly [x: number, y: number, r: number, h: number];

interface Details {
  inside?: string;
  over?: string;
}

/** A round wall without a lid, for towers that carry a roof. */
export function tower(
  name: string,
  [x, y, r, h]: Round,
  tone: ToneName | Tone,
  details: Details = {},
): Part {
  const rim = `${round(r)} ${round(r / 2)} 0 0 1`;
  const [left, right] = [round(x - r), round(x + r)];
  const outline = `M${left} ${round(y)}V${round(y - h)}A${rim} ${right} ${round(y - h)}V${round(y)}A${rim} ${left} ${round(y)}Z`;
  return part(name, outline, tone, { shift: [-0.45 * r, -2], ...details });
}

/** A round wall with its flat lid. `top` lies on the lid. */
export function drum(
  name: string,
  [x, y, r, h]: Round,
  tone: ToneName | Tone,
  { top, ...details }: Details & { top?: string } = {},
): Part[] {
  return [
    tower(name, [x, y, r, h], tone, details),
    part(`${name}-top`, oval(x, y - h, r, r / 2), tone, { flat: "light", inside: top }),
  ];
}

/** The upper outline that dome and icing share, from the left edge over the top to the right edge. */
function vault([x, y, r, h]: Round, belly: number): string {
  const at = (dx: number, up: number) => `${round(x + dx * r)} ${round(y - up * h)}`;
  return `M${at(-1, 0)}C${at(-belly, 0.82)} ${at(-0.55, 1)} ${at(0, 1)}C${at(0.55, 1)} ${at(belly, 0.82)} ${at(1, 0)}`;
}

/** A muffin top. */
export function dome(
  name: string,
  solid: Round,
  tone: ToneName | Tone,
  details: Details = {},
): Part {
  const [x, y, r, h] = solid;
  const outline = `${vault(solid, 1.04)}A${round(r)} ${round(r / 2)} 0 0 1 ${round(x - r)} ${round(y)}Z`;
  return part(name, outline, tone, { shift: [-0.28 * r, -0.1 * h], ...details });
}

/** A round roof with a tip. `low` and `high` bend its side, as shares of radius and height. */
function pointedRoof([x, y, r, h]: Round, low: Point, high: Point): string {
  const at = (dx: number, up: number) => `${round(x + dx * r)} ${round(y - up * h)}`;
  const [left, right] = [-1, 1].map((side) => [low, high].map(([dx, up]) => at(side * dx, up)));
  return (
    `M${at(-1, 0)}C${left[0]} ${left[1]} ${at(0, 1)}C${right[1]} ${right[0]} ${at(1, 0)}` +
    `A${round(r)} ${round(r / 2)} 0 0 1 ${at(-1, 0)}Z`
  );
}

/** A pointed roof whose sides bend inwards a little. */
export function cone(
  name: string,
  solid: Round,
  tone: ToneName | Tone,
  details: Details = {},
): Part {
  const outline = pointedRoof(solid, [0.55, 0.35], [0.2, 0.7]);
  return part(name, outline, tone, { shift: [-0.4 * solid[2], -2], ...details });
}

/** Curved seams round a cone, for its `inside`: rows of tiles, folds of a tent. */
export function coneSeams([x, y, r, h]: Round, color: string, rows = 3): string {
  const seams = Array.from({ length: rows }, (_, row) => {
    const up = row / rows;
    const half = r * (1 - up) ** 1.25;
    const at = y - up * h;
    return `M${round(x - half)} ${round(at)}q${round(half)} ${round(half * 0.9)} ${round(2 * half)} 0`;
  });
  return `<path d="${seams.join("")}" fill="none" stroke="${color}" stroke-width="4" opacity=".4"/>`;
}

/** Half width and height along the side of a bell, from its rim (0) to its tip (1). */
function bellSide(t: number): Point {
  const u = 1 - t;
  const mix = (a: number, b: number, c: number, d: number) =>
    u ** 3 * a + 3 * u * u * t * b + 3 * u * t * t * c + t ** 3 * d;
  return [mix(1, 1.03, 0.42, 0), mix(0, 0.3, 0.42, 1)];
}

/** A pointed roof with full shoulders. */
export function bell(
  name: string,
  solid: Round,
  tone: ToneName | Tone,
  details: Details = {},
): Part {
  const outline = pointedRoof(solid, [1.03, 0.3], [0.42, 0.42]);
  return part(name, outline, tone, { shift: [-0.32 * solid[2], -2], ...details });
}

/** Scalloped rows of tiles on a bell, for its `inside`. */
export function bellTiles([x, y, r, h]: Round, color: string, count = 9): string {
  const rows = [0.1, 0.3, 0.48, 0.65].map((t, row) => {
    const [half, up] = bellSide(t);
    const on = (angle: number) =>
      [x - half * r * Math.cos(angle), y - up * h + half * (r / 2) * Math.sin(angle)] as const;
    const tiles = count - row * 2;
    let path = "";
    for (let i = 0; i < tiles; i++) {
      const [from, to] = [on((Math.PI * i) / tiles), on((Math.PI * (i + 1)) / tiles)];
      const sag = (to[0] - from[0]) * 0.62;
      const low = Math.max(from[1], to[1]) + sag;
      path += `${i ? "" : `M${round(from[0])} ${round(from[1])}`}C${round(from[0])} ${round(low)} ${round(to[0])} ${round(low)} ${round(to[0])} ${round(to[1])}`;
    }
    return path;
  });
  return `<path d="${rows.join("")}" fill="none" stroke="${color}" stroke-width="4" stroke-linejoin="round" opacity=".45"/>`;
}

/** Icing over a dome: its lower edge hangs in one lobe for each length in `drops`, from left to right. */
export function icing(
  name: string,
  solid: Round,
  tone: ToneName | Tone,
  drops: readonly number[],
  details: Details = {},
): Part {
  const [x, y, r, h] = solid;
  const edge = (i: number): Point => {
    const across = (2 * i) / drops.length - 1;
    return [x + r * across, y + 0.4 * r * Math.sqrt(Math.max(0, 1 - across * across))];
  };
  let outline = vault(solid, 1.03);
  for (let i = drops.length; i > 0; i--) {
    const [from, to] = [edge(i), edge(i - 1)];
    const tuck = (from[0] - to[0]) * 0.02;
    const drop = drops[i - 1];
    outline += `C${round(from[0] - tuck)} ${round(from[1] + drop)} ${round(to[0] + tuck)} ${round(to[1] + drop)} ${round(to[0])} ${round(to[1])}`;
  }
  return part(name, `${outline}Z`, tone, { shift: [-0.228 * r, -0.096 * h], ...details });
}

/** Where a point of a grid on the ground lies in the picture: x runs to the lower right, y to the lower left, z up. */
export type Grid = (x: number, y: number, z?: number) => Point;

export function grid(x: number, y: number, unit: number): Grid {
  return (gx, gy, gz = 0) => [x + (gx - gy) * unit, y + ((gx + gy) * unit) / 2 - gz * unit * 1.2];
}

interface Faces {
  left?: string;
  right?: string;
  top?: string;
}

/** A block on the grid from corner (x, y, z), with its width along x, depth along y and height. */
export function box(
  name: string,
  at: Grid,
  [x, y, z]: readonly [number, number, number],
  [w, d, h]: readonly [number, number, number],
  tone: ToneName | Tone,
  faces: Faces = {},
): Part[] {
  const [x2, y2, z2] = [x + w, y + d, z + h];
  const left = polygon(at(x, y2, z), at(x2, y2, z), at(x2, y2, z2), at(x, y2, z2));
  const right = polygon(at(x2, y, z), at(x2, y2, z), at(x2, y2, z2), at(x2, y, z2));
  const top = polygon(at(x, y, z2), at(x2, y, z2), at(x2, y2, z2), at(x, y2, z2));
  return [
    part(`${name}-left`, left, tone, { flat: "base", inside: faces.left }),
    part(`${name}-right`, right, tone, { flat: "shade", inside: faces.right }),
    part(`${name}-top`, top, tone, { flat: "light", inside: faces.top }),
  ];
}

/** A toy block: as `box`, with rounded corners and worn edges. */
export function softBox(
  name: string,
  at: Grid,
  [x, y, z]: readonly [number, number, number],
  [w, d, h]: readonly [number, number, number],
  tone: ToneName | Tone,
  faces: Faces = {},
): Part {
  const { base, light } = typeof tone === "string" ? tones[tone] : tone;
  const [x2, y2, z2] = [x + w, y + d, z + h];
  const [left, near, right] = [at(x, y2, z2), at(x2, y2, z2), at(x2, y, z2)];
  const foot = at(x2, y2, z);
  const back = at(x, y, z2);
  const corner = Math.min(9, (near[0] - left[0]) * 0.2);
  const outline = softPolygon([at(x, y2, z), foot, at(x2, y, z), right, back, left], corner);
  const edges = `M${left.map(round).join(" ")}L${near.map(round).join(" ")}L${right.map(round).join(" ")}M${near.map(round).join(" ")}L${foot.map(round).join(" ")}`;
  return part(name, outline, tone, {
    flat: "shade",
    inside:
      fill(polygon(at(x, y2, z), foot, near, left), base) +
      fill(polygon(left, near, right, back), light) +
      (faces.left ?? "") +
      (faces.right ?? "") +
      (faces.top ?? "") +
      stroke(edges, light, corner * 0.45),
  });
}

/** A flat drawing laid on one side of a box: 0, 0 is the middle of the face, one unit is `unit / 100`. */
export function onFace(
  face: "left" | "right" | "top",
  [x, y]: Point,
  unit: number,
  drawing: string,
): string {
  const k = Math.round(unit) / 100;
  const skew = { left: [1, 0.5, 0, 1.2], right: [1, -0.5, 0, 1.2], top: [1, 0.5, -1, 0.5] }[face];
  const matrix = skew.map((value) => Math.round(value * k * 1000) / 1000).join(" ");
  return `<g transform="matrix(${matrix} ${round(x)} ${round(y)})">${drawing}</g>`;
}
