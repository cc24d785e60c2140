/** Who holds a plot: three small monsters, or one giant. Places count in widths of a figure, from the group's foot. */
type Place = { x: number; up: number; mirrored?: boolean };

const THREE: Place[] = [
  { x: -0.58, up: 0.16 },
  { x: 0.58, up: 0.13, mirrored: true },
  { x: 0, up: 0 },
];
const ONE: Place[] = [{ x: 0, up: 0 }];

/** The figures of a group from back to front, and its width in theirs. */
export const groupOf = (titan: boolean) =>
  titan ? { places: ONE, across: 1 } : { places: THREE, across: 2.2 };
