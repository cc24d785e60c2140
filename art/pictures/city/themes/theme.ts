import { figure, looks, type Part, place } from "../../../blocks/figure";
import type { Point } from "../../../blocks/path";
import type { Soil } from "../../../blocks/scenery";

/** What tells one small island from the next. Their outline and their plots are the same. */
export interface Theme {
  soil: Soil;
  plot: { base: string; edge: string; stone: string };
  /** 300 high; behind the first two plots, between them, and at the far end. */
  trees: [Part[], Part[], Part[]];
  /** Laid over the whole ground, round the island's centre. */
  carpet?: (centre: Point) => string;
  /** 300 wide; low things at the island's edges. */
  low: Part[];
  /** Flat on the ground at each of some places. */
  scatter: (x: number, y: number, i: number) => string;
  /** Who lives here, standing round 0, 0 in the clearing at the front. */
  folk: () => string;
  /** In the free water. */
  afloat: Part[];
}

/** Parts set down on an island. */
export const drawn = (parts: readonly Part[], x = 0, y = 0, scale = 1, turn = 0) =>
  figure(place(parts, { x, y, scale, turn }), looks.plant);
