import { WORLD_SIZE } from "@/rules";

/** A tile as players type it. */
export type TileText = { x: string; y: string };

/** What a field for a coordinate keeps of a text. */
export const coordinateText = (text: string) => text.replace(/[^0-9]/g, "").slice(0, 3);

const coordinate = (text: string) =>
  /^[0-9]+$/.test(text) && Number(text) < WORLD_SIZE ? Number(text) : null;

/** The tile that two texts name; null while either names none. */
export function typedTile(text: TileText): { x: number; y: number } | null {
  const x = coordinate(text.x);
  const y = coordinate(text.y);
  return x === null || y === null ? null : { x, y };
}
