import { moved, type Point, round } from "./path";

/** A tapered capsule between two discs: arms, legs, handles, poles, stems. */
export function limb(x1: number, y1: number, x2: number, y2: number, r1: number, r2 = r1): string {
  const across = Math.atan2(y2 - y1, x2 - x1) + Math.PI / 2;
  const [cos, sin] = [Math.cos(across), Math.sin(across)];
  const on = (x: number, y: number, r: number) => `${round(x + cos * r)} ${round(y + sin * r)}`;
  const cap = (r: number) => `A${round(r)} ${round(r)} 0 0 1 `;
  return `M${on(x1, y1, r1)}${cap(r1)}${on(x1, y1, -r1)}L${on(x2, y2, -r2)}${cap(r2)}${on(x2, y2, r2)}Z`;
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
