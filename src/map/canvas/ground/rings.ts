import { Skia, type SkCanvas, type SkColor } from "@shopify/react-native-skia";
import type { GroundOval } from "@/rules/world/groundDecor";
import { colorOf, fillPaint, linePaint } from "../paint";

/** A part of the ground frame: all that is as near as that to a point. */
type Spot = { x: number; y: number; reach: number };

/** A very large circle round the middle of the world: its shade, and dashes along its border. */
type Ring = GroundOval;

/** The rings that lie over all of a spot, and those whose border crosses it. */
export function ringsOver(rings: Ring[], { x, y, reach }: Spot) {
  const within = ({ cx, cy, rx }: Ring) => rx - Math.hypot(x - cx, y - cy);
  return {
    around: rings.filter((ring) => within(ring) > reach),
    crossing: rings.filter((ring) => Math.abs(within(ring)) <= reach),
  };
}

export type Ink = (color: string) => SkColor;

/**
 * Colours as they look in the shade of rings. Laid over the painted ground, each shade would take as long as
 * the ground itself.
 */
export function inkUnder(rings: Ring[]): Ink {
  const shades = rings.map(({ fill }) => colorOf(fill!));
  const mixed = new Map<string, SkColor>();
  return (color) => {
    const known = mixed.get(color);
    if (known) return known;
    const ink = colorOf(color);
    for (const shade of shades) {
      for (const part of [0, 1, 2]) ink[part] += (shade[part] - ink[part]) * shade[3];
    }
    mixed.set(color, ink);
    return ink;
  };
}

export function drawRing(canvas: SkCanvas, ring: Ring, { x, y, reach }: Spot) {
  const { cx, cy, rx, fill, stroke, sw, dash } = ring;
  canvas.drawCircle(cx, cy, rx, fillPaint(fill!));
  // only the dashes near by: the library would first dash all of the ring
  const [on, off] = dash!;
  const step = (on + off) / rx;
  const middle = Math.atan2(y - cy, x - cx);
  const dashes = Skia.PathBuilder.Make();
  for (let i = Math.floor((middle - reach / rx) / step); i * step < middle + reach / rx; i++) {
    const [from, to] = [i * step, i * step + on / rx];
    dashes.moveTo(cx + rx * Math.cos(from), cy + rx * Math.sin(from));
    dashes.lineTo(cx + rx * Math.cos(to), cy + rx * Math.sin(to));
  }
  canvas.drawPath(dashes.detach(), linePaint(stroke!, sw!));
}
