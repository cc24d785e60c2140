import type { TileBiome } from "./biomes";
import type { GroundPalette } from "./groundColors";

/** One drawing step, in pixels of the painted rectangle. */
export type GroundOp =
  | { k: "rect"; x: number; y: number; w: number; h: number; fill: string }
  | {
      k: "oval";
      cx: number;
      cy: number;
      rx: number;
      ry: number;
      fill?: string;
      stroke?: string;
      /** Width of the stroke. */
      sw?: number;
      /** Opacity of the whole shape. */
      o?: number;
      /** Lengths drawn and left out. */
      dash?: [number, number];
    }
  | {
      k: "path";
      d: string;
      fill?: string;
      evenodd?: boolean;
      stroke?: string;
      sw?: number;
      /** Opacity of the stroke, on top of `o`. */
      so?: number;
      o?: number;
      /** Round line ends and joins. */
      round?: boolean;
      /** Shifts the shape along both axes. */
      dx?: number;
    }
  /** Draws `ops` inside the even-odd region of `d`. */
  | { k: "clip"; d: string; ops: GroundOp[] };

export type GroundOval = Extract<GroundOp, { k: "oval" }>;

/** Scrambles a tile's hash and the number of a draw into [0, 1). */
export function scatter(tileHash: number, draw: number): number {
  let hash = tileHash + Math.imul(draw, 1442695041);
  hash = Math.imul(hash ^ (hash >>> 13), 1274126177);
  return ((hash ^ (hash >>> 16)) >>> 0) / 4294967296;
}

/** A place for decor on a tile. */
export interface DecorSpot {
  /** Decides what grows here, and how big. */
  r: number;
  cx: number;
  cy: number;
  tileHash: number;
  /** All eight tiles around are of the same biome. */
  surrounded: boolean;
}

/** A tile whose `r` is as high as this has no decor, whatever its biome. */
export const DECOR_LIMIT = 0.19;

function circle(cx: number, cy: number, radius: number, fill: string): GroundOp {
  return { k: "oval", cx, cy, rx: radius, ry: radius, fill };
}

/** What lies about in a biome; s is the size of a tile. */
export const DECOR: Record<
  TileBiome,
  (spot: DecorSpot, colors: GroundPalette, s: number) => GroundOp[]
> = {
  mud({ r, cx, cy, tileHash, surrounded }, colors, s) {
    if (r < 0.07) {
      const [rx, ry] = [s * (0.7 + 6 * r), s * (0.5 + 4 * r)];
      return [{ k: "oval", cx, cy, rx, ry, fill: colors.mudDust, o: 0.55 }];
    }
    if (r < 0.11 && surrounded) {
      const d = crackPath(tileHash, cx, cy, s);
      return [{ k: "path", d, stroke: colors.crack, sw: 0.05 * s, round: true, o: 0.7 }];
    }
    if (r < 0.16) {
      return [
        circle(cx, cy, 0.09 * s, colors.pebble),
        circle(cx + 0.16 * s, cy + 0.08 * s, 0.06 * s, colors.pebble),
      ];
    }
    return [{ k: "oval", cx, cy, rx: 0.6 * s, ry: 0.45 * s, fill: colors.mudDark, o: 0.35 }];
  },

  swamp({ r, cx, cy, surrounded }, colors, s) {
    if (!surrounded || r >= 0.09) return [];
    if (r < 0.05) {
      const [rx, ry] = [0.45 * s, 0.3 * s];
      return [{ k: "oval", cx, cy, rx, ry, stroke: colors.ripple, sw: 0.04 * s, o: 0.8 }];
    }
    return [
      circle(cx, cy, 0.17 * s, colors.lily),
      circle(cx + 0.26 * s, cy + 0.12 * s, 0.11 * s, colors.lily),
    ];
  },

  lava({ r, cx, cy }, colors, s) {
    if (r >= 0.12) return [];
    const [rx, ry] = [s * (0.3 + 3 * r), s * (0.25 + 2 * r)];
    const fill = r < 0.06 ? colors.lavaCrust : colors.lavaGlow;
    return [{ k: "oval", cx, cy, rx, ry, fill, o: 0.7 }];
  },

  grass({ r, cx, cy, surrounded }, colors, s) {
    if (r < 0.08) {
      const [rx, ry] = [s * (0.6 + 8 * r), s * (0.5 + 5 * r)];
      const fill = r < 0.04 ? colors.grassLight : colors.grassDark;
      return [{ k: "oval", cx, cy, rx, ry, fill, o: 0.6 }];
    }
    if (!surrounded || r >= 0.16) return [];
    if (r < 0.14) {
      const d = tuftPath(cx, cy, 0.12 * s);
      return [{ k: "path", d, stroke: colors.grassDark, sw: 0.05 * s, round: true }];
    }
    return [
      circle(cx, cy, 0.06 * s, colors.flower),
      circle(cx + 0.18 * s, cy - 0.1 * s, 0.06 * s, colors.flowerHeart),
    ];
  },
};

function crackPath(tileHash: number, cx: number, cy: number, s: number): string {
  let path = `M${cx.toFixed(1)},${cy.toFixed(1)}`;
  for (let i = 0; i < 4; i++) {
    cx += s * (0.15 + 0.2 * scatter(tileHash, 20 + i));
    cy += s * (scatter(tileHash, 30 + i) - 0.5) * 0.5;
    path += `L${cx.toFixed(1)},${cy.toFixed(1)}`;
  }
  return path;
}

/** Three blades of grass. */
function tuftPath(cx: number, cy: number, a: number): string {
  return `M${cx - a},${cy}l${0.5 * a},${-1.6 * a}M${cx},${cy}l0,${-2 * a}M${cx + a},${cy}l${-0.5 * a},${-1.6 * a}`;
}
