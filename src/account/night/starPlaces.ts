export const STARS = 18;

/** Where star `i` twinkles in a band across the top of the screen, and how late it starts. */
export function starPlace(i: number, width: number, height: number) {
  const x = ((i * 73) % 97) / 97;
  const y = ((i * 41) % 89) / 89;
  return {
    left: x * width,
    top: 20 + y * (height - 20),
    size: 2 + (i % 3),
    delay: (i * 370) % 2400,
  };
}
