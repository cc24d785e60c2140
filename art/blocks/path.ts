export type Point = readonly [x: number, y: number];

/** One tenth of a unit is finer than any screen shows. */
export const round = (value: number) => String(Math.round(value * 10) / 10 + 0);

type Segment = { to: "M" | "L" | "C"; points: Point[] } | { to: "Z" };

const TOKENS = /([MLHVCSQTAZ])|(-?(?:\d*\.\d+|\d+\.?)(?:e-?\d+)?)/gi;

/** The handle that S or T mirrors when the curve before was of its kind. */
interface Pull {
  of: "cubic" | "quadratic";
  handle: Point;
}

/** The path in absolute lines and cubic curves. */
function segments(outline: string): Segment[] {
  const tokens = outline.match(TOKENS) ?? [];
  const result: Segment[] = [];
  let at: Point = [0, 0];
  let start: Point = at;
  let pull: Pull | null = null;
  let command = "";
  for (let i = 0; i < tokens.length;) {
    if (/[a-z]/i.test(tokens[i])) command = tokens[i++];
    const kind = command.toUpperCase();
    const relative = command !== kind;
    const next = () => Number(tokens[i++]);
    const point = (): Point => {
      const [x, y] = [next(), next()];
      return relative ? [at[0] + x, at[1] + y] : [x, y];
    };
    const curve = (a: Point, b: Point, c: Point) => result.push({ to: "C", points: [a, b, c] });
    const mirrored = (of: Pull["of"]): Point =>
      pull?.of === of ? [2 * at[0] - pull.handle[0], 2 * at[1] - pull.handle[1]] : at;
    let nextPull: Pull | null = null;
    if (kind === "Z") {
      result.push({ to: "Z" });
      at = start;
    } else if (kind === "M" || kind === "L") {
      const end = point();
      result.push({ to: kind, points: [end] });
      if (kind === "M") {
        start = end;
        command = relative ? "l" : "L";
      }
      at = end;
    } else if (kind === "H" || kind === "V") {
      const value = next();
      const end: Point =
        kind === "H"
          ? [relative ? at[0] + value : value, at[1]]
          : [at[0], relative ? at[1] + value : value];
      result.push({ to: "L", points: [end] });
      at = end;
    } else if (kind === "C" || kind === "S") {
      const a = kind === "C" ? point() : mirrored("cubic");
      const b = point();
      const end = point();
      curve(a, b, end);
      nextPull = { of: "cubic", handle: b };
      at = end;
    } else if (kind === "Q" || kind === "T") {
      const q = kind === "Q" ? point() : mirrored("quadratic");
      const end = point();
      const towards = (from: Point): Point => [
        from[0] + ((q[0] - from[0]) * 2) / 3,
        from[1] + ((q[1] - from[1]) * 2) / 3,
      ];
      curve(towards(at), towards(end), end);
      nextPull = { of: "quadratic", handle: q };
      at = end;
    } else {
      const radii: Point = [next(), next()];
      const turn = (next() * Math.PI) / 180;
      const large = next() === 1;
      const sweep = next() === 1;
      const end = point();
      for (const piece of arc(at, end, radii, turn, large, sweep)) curve(...piece);
      at = end;
    }
    pull = nextPull;
  }
  return result;
}

/** An elliptic arc as cubic curves of at most a quarter turn each. */
function arc(
  from: Point,
  to: Point,
  [rx, ry]: Point,
  turn: number,
  large: boolean,
  sweep: boolean,
): [Point, Point, Point][] {
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  // on the unit circle of the ellipse
  const flat = ([x, y]: Point): Point => [(x * cos + y * sin) / rx, (y * cos - x * sin) / ry];
  const back = ([x, y]: Point): Point => [x * rx * cos - y * ry * sin, x * rx * sin + y * ry * cos];
  const [a, b] = [flat(from), flat(to)];
  const half = Math.hypot(b[0] - a[0], b[1] - a[1]) / 2;
  const grow = Math.max(1, half);
  const away =
    (Math.sqrt(Math.max(0, grow * grow - half * half)) / (half || 1)) * (large === sweep ? -1 : 1);
  const centre: Point = [
    (a[0] + b[0]) / 2 - ((b[1] - a[1]) / 2) * away,
    (a[1] + b[1]) / 2 + ((b[0] - a[0]) / 2) * away,
  ];
  const first = Math.atan2(a[1] - centre[1], a[0] - centre[0]);
  let angle = Math.atan2(b[1] - centre[1], b[0] - centre[0]) - first;
  if (sweep && angle < 0) angle += 2 * Math.PI;
  if (!sweep && angle > 0) angle -= 2 * Math.PI;
  const count = Math.max(1, Math.ceil(Math.abs(angle) / (Math.PI / 2) - 1e-6));
  const step = angle / count;
  const pull = (4 / 3) * Math.tan(step / 4);
  const on = (t: number, along = 0): Point =>
    back([
      centre[0] + grow * (Math.cos(t) - along * Math.sin(t)),
      centre[1] + grow * (Math.sin(t) + along * Math.cos(t)),
    ]);
  return Array.from({ length: count }, (_, i) => {
    const t = first + i * step;
    return [on(t, pull), on(t + step, -pull), i === count - 1 ? to : on(t + step)];
  });
}

export interface Placing {
  x?: number;
  y?: number;
  scale?: number;
  /** Degrees, clockwise. */
  turn?: number;
  /** Left and right change sides. */
  mirror?: boolean;
  /** How much lower a point one unit further right lies: 0.5 on the left side of a box, -0.5 on the right. */
  lean?: number;
  /** Height against width; below 1 is flatter. */
  squash?: number;
}

/** The placing as a transform of a group. */
export function transform(placing: Placing): string {
  const { x = 0, y = 0, scale = 1, turn = 0, mirror = false, lean = 0, squash = 1 } = placing;
  const parts = [`translate(${round(x)} ${round(y)})`];
  if (turn) parts.push(`rotate(${round(turn)})`);
  const k = Math.round(scale * 1000) / 1000;
  if (mirror) parts.push(`scale(${-k} ${k})`);
  else if (scale !== 1) parts.push(`scale(${k})`);
  if (lean) parts.push(`skewY(${round((Math.atan(lean) * 180) / Math.PI)})`);
  if (squash !== 1) parts.push(`scale(1 ${Math.round(squash * 1000) / 1000})`);
  return parts.join(" ");
}

/** The outline itself moved, so that lines drawn along it keep their width. */
export function moved(outline: string, placing: Placing): string {
  const { x = 0, y = 0, scale = 1, turn = 0, mirror = false, lean = 0, squash = 1 } = placing;
  const angle = (turn * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle) * scale, Math.sin(angle) * scale];
  const side = mirror ? -1 : 1;
  const move = ([px, flat]: Point) => {
    const py = flat * squash + lean * px;
    return `${round(x + px * side * cos - py * sin)} ${round(y + px * side * sin + py * cos)}`;
  };
  return segments(outline)
    .map((segment) => (segment.to === "Z" ? "Z" : segment.to + segment.points.map(move).join(" ")))
    .join("");
}

/** Points along the outline, close enough for measuring it. */
function along(outline: string): Point[] {
  const points: Point[] = [];
  let at: Point = [0, 0];
  for (const segment of segments(outline)) {
    if (segment.to === "Z") continue;
    const end = segment.points[segment.points.length - 1];
    if (segment.to === "C") {
      const [a, b] = segment.points;
      for (const t of [0.25, 0.5, 0.75]) {
        const u = 1 - t;
        const mix = (axis: 0 | 1) =>
          u ** 3 * at[axis] +
          3 * u * u * t * a[axis] +
          3 * u * t * t * b[axis] +
          t ** 3 * end[axis];
        points.push([mix(0), mix(1)]);
      }
    }
    points.push(end);
    at = end;
  }
  return points;
}

/** How high the outline rises, and how far it reaches to either side of 0. */
export function extent(outline: string): { top: number; reach: number } {
  const points = along(outline);
  return {
    top: Math.min(...points.map(([, y]) => y)),
    reach: Math.max(...points.map(([x]) => Math.abs(x))),
  };
}

/** The smallest upright box around the outlines. */
export function bounds(outlines: readonly string[]) {
  const points = outlines.flatMap(along);
  const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)];
  return {
    left: Math.min(...xs),
    top: Math.min(...ys),
    right: Math.max(...xs),
    bottom: Math.max(...ys),
  };
}

/** How thick a form is: a disc's diameter; between one and two widths of a long limb. */
export function girth(outline: string): number {
  const points = along(outline);
  let area = 0;
  let length = 0;
  points.forEach(([x, y], i) => {
    const [nextX, nextY] = points[(i + 1) % points.length];
    area += x * nextY - nextX * y;
    length += Math.hypot(nextX - x, nextY - y);
  });
  return length ? (2 * Math.abs(area)) / length : 0;
}
