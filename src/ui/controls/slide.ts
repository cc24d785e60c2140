/** The round thumb that every slider of the game has. */
export const THUMB = 34;

/** How far the thumb's left edge can travel. */
export const slideLength = (width: number) => Math.max(1, width - THUMB);

/** The whole number under a touch `x` from the track's left end; the thumb's centre follows the finger. */
export function slideValue(x: number, width: number, min: number, max: number) {
  const length = slideLength(width);
  const fraction = Math.min(length, Math.max(0, x - THUMB / 2)) / length;
  return Math.round(min + fraction * (max - min));
}
