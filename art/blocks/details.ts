import { moved, type Point, round } from "./path";

interface StrokeStyle {
  opacity?: number;
  /** Lengths of dashes and gaps; 0.1 gives round dots. */
  dashes?: string;
}

/** A line with round ends. */
export function stroke(
  path: string,
  color: string,
  width: number,
  style: StrokeStyle = {},
): string {
  const opacity = style.opacity ? ` opacity="${style.opacity}"` : "";
  const dashes = style.dashes ? ` stroke-dasharray="${style.dashes}"` : "";
  return `<path d="${path}" fill="none" stroke="${color}" stroke-width="${round(width)}" stroke-linecap="round" stroke-linejoin="round"${opacity}${dashes}/>`;
}

export function fill(path: string, color: string, opacity?: number): string {
  return `<path d="${path}" fill="${color}"${opacity ? ` opacity="${opacity}"` : ""}/>`;
}

/** A small form with a line of its own. */
export const outlined = (path: string, color: string, line: string, width = 4) =>
  `<path d="${path}" fill="${color}" stroke="${line}" stroke-width="${width}" stroke-linejoin="round"/>`;

export function spot(
  x: number,
  y: number,
  rx: number,
  ry: number,
  color: string,
  opacity?: number,
) {
  return `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(rx)}" ry="${round(ry)}" fill="${color}"${opacity ? ` opacity="${opacity}"` : ""}/>`;
}

export const dot = (x: number, y: number, r: number, color: string) => spot(x, y, r, r, color);

/** The one shine along the upper left of a big smooth form. */
export const shine = (path: string, width: number, opacity = 0.8) =>
  stroke(path, "#ffffff", width, { opacity });

/** Shade over stripes and swirls, for the `inside` of the part with this outline: what the outline leaves when it moves. */
export function crescent(outline: string, [dx, dy]: Point, color: string, opacity = 0.3): string {
  const lit = moved(outline, { x: dx, y: dy });
  return `<path d="${outline}${lit}" fill="${color}" fill-rule="evenodd" opacity="${opacity}"/>`;
}
