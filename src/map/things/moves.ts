import type { WorldObject } from "@/client/records/world";
import type { TilePoint } from "../world/geometry";

/** A Playhouse that was seen to stand on another tile: it vanishes there and pops up here. */
export type Move = {
  id: number;
  /** The tile that it left. */
  from: TilePoint;
  level: number;
  /** Grows with every move, so that the same Playhouse can float off again. */
  play: number;
  /** When it was seen, by the server's clock. */
  at: number;
};

/** How long both ends of a move take. */
export const MOVE_MS = 2400;

const castlesOf = (objects: readonly WorldObject[]) =>
  objects.filter(({ kind }) => kind === "castle");

/** The moves that run once the world has changed. Playhouses that come into sight or leave it don't move. */
export function movesAfter(
  running: Move[],
  before: readonly WorldObject[],
  after: readonly WorldObject[],
  now: number,
): Move[] {
  const stood = new Map(castlesOf(before).map((castle) => [castle.id, castle]));
  const play = (running[running.length - 1]?.play ?? 0) + 1;
  const fresh = castlesOf(after).flatMap(({ id, x, y, level }): Move[] => {
    const last = stood.get(id);
    const moved = last && (last.x !== x || last.y !== y);
    return moved ? [{ id, from: { x: last.x, y: last.y }, level, play, at: now }] : [];
  });
  if (fresh.length === 0) return running;
  const again = new Set(fresh.map(({ id }) => id));
  return [...running.filter(({ id }) => !again.has(id)), ...fresh];
}
