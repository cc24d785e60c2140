import type { Pose } from "@/ui/motion/pose";

/**
 * A part of a figure at a moment. Its place counts from the ground point where the figure stands, and it
 * turns and grows about its feet.
 */
export type Piece = Pose & (PictureOf | Letters);

/** A picture of the game, or one of `FIGURE_DRAWINGS`, by its name. */
type PictureOf = { picture: string; height: number };

/** Words in the display font. Their feet are the middle of their base line. */
export type Letters = { text: string; size: number; color: string; shadow: string };

/** Pieces that move, back to front. */
export type Motion = {
  /** Then a figure begins again, and a fight is over. */
  ms: number;
  at: (ms: number) => Piece[];
};

const REST: Pose = { x: 0, y: 0, tilt: 0, wide: 1, tall: 1, opacity: 1 };

export const posed = <Look>(look: Look, pose: Partial<Pose>): Pose & Look => ({
  ...REST,
  ...pose,
  ...look,
});

/** 1 as drawn, −1 mirrored. Babies, heroes and the scout are drawn looking left. */
export type Side = 1 | -1;

/** How far a repeating motion is in its round, from 0 to 1. */
export function turnOf(ms: number, roundMs: number, delay = 0): number {
  const turns = (ms - delay) / roundMs;
  return turns - Math.floor(turns);
}

export const wave = (turn: number) => Math.sin(2 * Math.PI * turn);

/** How high a hop is: fast off the ground, slow at the top. */
const hop = (turn: number) => 1 - (2 * turn - 1) ** 2;

type Hopper = { x: number; y: number; side: Side; lift: number; turn: number };

/** Somebody who hops in place and rocks. */
export function hopping(
  picture: string,
  height: number,
  { x, y, side, lift, turn }: Hopper,
): Piece {
  const up = hop(turn);
  return posed({ picture, height }, { x, y: y - lift * up, tilt: 6 * (up - 0.5), wide: side });
}
