import { WORLD_SIZE } from "@/rules";

/** The line that names a place in a chat. */
export const coordsMessage = (label: string, x: number, y: number) => `📍 ${label} X: ${x} Y: ${y}`;

const COORD_PATTERN = /x\s*:?\s*(\d{1,4})\s*,?\s*y\s*:?\s*(\d{1,4})/gi;

type CoordLink = { text: string; x: number; y: number };

/** A text cut where it names a tile of the world. */
export function findCoords(text: string): (string | CoordLink)[] {
  const pieces: (string | CoordLink)[] = [];
  let end = 0;
  for (const match of text.matchAll(COORD_PATTERN)) {
    const [x, y] = [Number(match[1]), Number(match[2])];
    if (x >= WORLD_SIZE || y >= WORLD_SIZE) continue;
    if (match.index > end) pieces.push(text.slice(end, match.index));
    pieces.push({ text: match[0], x, y });
    end = match.index + match[0].length;
  }
  if (end < text.length) pieces.push(text.slice(end));
  return pieces;
}
