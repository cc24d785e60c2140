import { moved, type Point, round } from "./path";

/** A tapered capsule between two discs: arms, legs, handles, poles, stems. */
export function limb(x1: number, y1: number, x2: number, y2: number, r1: number, r2 = r1): string {
  const across = Math.atan2(y2 - y1, x2 - x1) + Math.PI / 2;
  const [cos, sin] = [Math.cos(across), Math.sin(across)];
  const on = (x: number, y: number, r: number) => `${round(x + cos * r)} ${round(y + sin * r)}`;
  const cap = (r: number) => `A${round(r)} ${round(r)} 0 0 1 `;
  return `M${on(x1, y1, r1)}${cap(r1)}${on(x1, y1, -r1)}L${on(x2, y2, -r2)}${cap(r2)}${on(x2, y2, r2)}Z`;
}

/** The two sides of a limb that bends past `knee`, from `start` of its way on; and the whole of it. */
export function bent(
  [x1, y1]: Point,
  knee: Point,
  [x2, y2]: Point,
  [r1, r2]: readonly [number, number],
  start = 0,
) {
  // the rest of the curve is a curve again
  const between = (a: number, b: number) => a + (b - a) * start;
  const [kx, ky] = [between(knee[0], x2), between(knee[1], y2)];
  const first: Point = [between(between(x1, knee[0]), kx), between(between(y1, knee[1]), ky)];
  const r = between(r1, r2);
  const across = (fromX: number, fromY: number, toX: number, toY: number): Point => {
    const length = Math.hypot(toX - fromX, toY - fromY) || 1;
    return [(fromY - toY) / length, (toX - fromX) / length];
  };
  const [a, b, c] = [
    across(first[0], first[1], kx, ky),
    across(first[0], first[1], x2, y2),
    across(kx, ky, x2, y2),
  ];
  // further out at the knee, where both halves' sides meet
  const spread = 1 / Math.max(0.5, a[0] * b[0] + a[1] * b[1]);
  const at = (x: number, y: number, [nx, ny]: Point, reach: number) =>
    `${round(x + nx * reach)} ${round(y + ny * reach)}`;
  const side = (way: 1 | -1, grow = 0) => [
    at(first[0], first[1], a, way * (r + grow)),
    at(kx, ky, b, way * ((r + r2) / 2 + grow) * spread),
    at(x2, y2, c, way * (r2 + grow)),
  ];
  const [right, left] = [side(1), side(-1)];
  const cap = (radius: number) => `A${round(radius)} ${round(radius)} 0 0 `;
  const line = ([from, over, to]: string[]) => `M${from}Q${over} ${to}`;
  return {
    outline: `${line(right)}${cap(r2)}0 ${left[2]}Q${left[1]} ${left[0]}${cap(r)}0 ${right[0]}Z`,
    sides: (grow: number) => line(side(1, grow)) + line(side(-1, grow)),
  };
}

export function oval(x: number, y: number, rx: number, ry = rx): string {
  const [a, b] = [round(rx), round(ry)];
  const half = (width: number) => `a${a} ${b} 0 1 1 ${round(width)} 0`;
  return `M${round(x - rx)} ${round(y)}${half(2 * rx)}${half(-2 * rx)}Z`;
}

export function roundRect(x: number, y: number, width: number, height: number, r: number): string {
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${round(dx)} ${round(dy)}`;
  const [w, h] = [width - 2 * r, height - 2 * r];
  return (
    `M${round(x + r)} ${round(y)}h${round(w)}${corner(r, r)}v${round(h)}${corner(-r, r)}` +
    `h${round(-w)}${corner(-r, -r)}v${round(-h)}${corner(r, -r)}Z`
  );
}

export function polygon(...points: Point[]): string {
  return `M${points.map(([x, y]) => `${round(x)} ${round(y)}`).join("L")}Z`;
}

/** A polygon with corners rounded by `r`, less where a side is short. */
export function softPolygon(points: readonly Point[], r: number): string {
  const towards = (from: Point, to: Point) => {
    const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
    const share = Math.min(r, length / 2) / length;
    return `${round(from[0] + (to[0] - from[0]) * share)} ${round(from[1] + (to[1] - from[1]) * share)}`;
  };
  const corners = points.map((corner, i) => {
    const before = points[(i + points.length - 1) % points.length];
    const after = points[(i + 1) % points.length];
    return `${towards(corner, before)}Q${round(corner[0])} ${round(corner[1])} ${towards(corner, after)}`;
  });
  return `M${corners.join("L")}Z`;
}

/** A smooth closed curve through the points: islands, puddles, clouds. */
export function blob(points: readonly Point[]): string {
  const at = (i: number) => points[(i + points.length) % points.length];
  const curves = points.map((from, i) => {
    const [before, to, after] = [at(i - 1), at(i + 1), at(i + 2)];
    const pull = (axis: 0 | 1) => [
      round(from[axis] + (to[axis] - before[axis]) / 6),
      round(to[axis] - (after[axis] - from[axis]) / 6),
    ];
    const [x, y] = [pull(0), pull(1)];
    return `C${x[0]} ${y[0]} ${x[1]} ${y[1]} ${round(to[0])} ${round(to[1])}`;
  });
  return `M${round(points[0][0])} ${round(points[0][1])}${curves.join("")}Z`;
}

/** An outline, symmetrical about `x`, run the other way round: appended to a bigger one it is a hole. */
export const hole = (outline: string, x = 0) => moved(outline, { x: 2 * x, mirror: true });
