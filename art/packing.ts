export interface Box {
  width: number;
  height: number;
}

interface Space extends Box {
  x: number;
  y: number;
}

const overlap = (a: Space, b: Space) =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

const holds = (outer: Space, inner: Space) =>
  outer.x <= inner.x &&
  outer.y <= inner.y &&
  outer.x + outer.width >= inner.x + inner.width &&
  outer.y + outer.height >= inner.y + inner.height;

/** What is left of a space beside a taken one: up to four spaces, which may overlap. */
function around(space: Space, taken: Space): Space[] {
  if (!overlap(space, taken)) return [space];
  const [right, bottom] = [space.x + space.width, space.y + space.height];
  const [takenRight, takenBottom] = [taken.x + taken.width, taken.y + taken.height];
  return [
    { ...space, width: taken.x - space.x },
    { ...space, x: takenRight, width: right - takenRight },
    { ...space, height: taken.y - space.y },
    { ...space, y: takenBottom, height: bottom - takenBottom },
  ].filter(({ width, height }) => width > 0 && height > 0);
}

/** A place for each box in a square sheet, `gap` pixels apart; fails when they do not fit. */
export function pack(boxes: readonly Box[], size: number, gap: number): { x: number; y: number }[] {
  const places: { x: number; y: number }[] = [];
  let free: Space[] = [{ x: 0, y: 0, width: size + gap, height: size + gap }];
  const largestFirst = boxes
    .map((box, index) => ({ index, width: box.width + gap, height: box.height + gap }))
    .sort((a, b) => b.width * b.height - a.width * a.height);
  for (const { index, width, height } of largestFirst) {
    // where the least is left beside it, so that big spaces stay whole
    const rest = (space: Space) => Math.min(space.width - width, space.height - height);
    const fitting = free.filter((space) => space.width >= width && space.height >= height);
    if (!fitting.length) throw new Error(`No room for a picture of ${width} × ${height} pixels`);
    const { x, y } = fitting.reduce((best, space) => (rest(space) < rest(best) ? space : best));
    places[index] = { x, y };
    const parts = free.flatMap((space) => around(space, { x, y, width, height }));
    free = parts.filter(
      (part, i) =>
        !parts.some((other, k) => k !== i && holds(other, part) && (k < i || !holds(part, other))),
    );
  }
  return places;
}
