/** Of its size, with the air around it: how wide a letter or a digit of the display font is. */
const LETTER = 0.55;

/** How big a text of the display font can be, at most `size`, to stay on one line of that width. */
export const oneLineSize = (text: string, width: number, size: number) =>
  Math.min(size, width / (LETTER * text.length));
