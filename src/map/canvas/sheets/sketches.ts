import { FIGURE_DRAWINGS, TRIP_COLORS } from "@/marches/figures/drawings";
import { SPARKLE } from "@/marches/shield/dome";
import {
  beamDrawing,
  PLAIN_RAYS,
  RIPPLE,
  RIVER,
  ROYAL_RAYS,
  STAR,
} from "@/quests/crib/cribDrawings";
import { FLAME, SMOKE_COLOR } from "@/scene/fireMotion";
import { oval, type Drawing } from "@/ui/pictures/Drawn";
import { markDrawing } from "@/ui/text/Glyph";
import { colors } from "@/ui/theme";
import { MAGIC_DRAWINGS } from "../../balloon/magicDrawings";
import { CRIB_WON_BOX } from "../../things/bodies";
import { paintDrawing } from "../paint";
import type { Sketch } from "./sheet";

/** `height` is how large it shows at most; soft things need few pixels for it. */
function sketch(drawing: Drawing, height = drawing.height, density?: number): Sketch {
  const scale = height / drawing.height;
  return {
    width: drawing.width * scale,
    height,
    density,
    draw(canvas) {
      canvas.scale(scale, scale);
      paintDrawing(canvas, drawing);
    },
  };
}

const all = (drawings: Record<string, Drawing>) =>
  Object.fromEntries(Object.entries(drawings).map(([name, one]) => [name, sketch(one)]));

const one = (width: number, height: number, shape: Drawing["shapes"][number]) =>
  sketch({ width, height, shapes: [shape] });

/** What shows whose a trip is: the ring round its feet, the disc behind its icon, a piece of its way. */
const tripSketches = Object.fromEntries(
  Object.values(TRIP_COLORS).flatMap((color) => [
    [
      `feet${color}`,
      one(44, 20, {
        d: oval(22, 10, 20, 8),
        fill: "rgba(0,0,0,0.25)",
        stroke: color,
        strokeWidth: 3,
      }),
    ],
    [
      `disc${color}`,
      one(20, 20, { d: oval(10, 10, 9), fill: color, stroke: colors.outline, strokeWidth: 1.5 }),
    ],
    // clear all round: else its edges are jagged when it lies aslant
    [`dash${color}`, one(14, 6, { d: "M1 1H13V5H1Z", fill: color, opacity: 0.9 })],
  ]),
);

/** Everything that trips are made of beside pictures. */
export const TRIP_SKETCHES = {
  ...all(FIGURE_DRAWINGS),
  ...tripSketches,
  back: sketch(markDrawing("back", colors.white), 13),
};

const { width: cribWidth, height: cribHeight } = CRIB_WON_BOX;

/** What is seen now and then. */
export const RARE_SKETCHES: Record<string, Sketch> = {
  ...all(MAGIC_DRAWINGS),
  runes: sketch(MAGIC_DRAWINGS.runes, 160),
  runeGlow: sketch(MAGIC_DRAWINGS.runeGlow, 160, 0.5),
  flash: sketch(MAGIC_DRAWINGS.flash, 150, 1),
  flame: sketch(FLAME, 38),
  smoke: one(20, 20, { d: oval(10, 10, 10), fill: SMOKE_COLOR }),
  halo: sketch(PLAIN_RAYS.halo, 1.7 * cribWidth, 0.5),
  rays: sketch(PLAIN_RAYS.wheel, 1.7 * cribWidth, 1),
  royalHalo: sketch(ROYAL_RAYS.halo, 2 * cribWidth, 0.5),
  royalRays: sketch(ROYAL_RAYS.wheel, 2 * cribWidth, 1),
  ripple: sketch(RIPPLE, 1.1 * cribWidth, 1),
  river0: sketch(RIVER[0], 2.4 * cribWidth, 1),
  river1: sketch(RIVER[1], 2.4 * cribWidth, 1),
  cribStar: sketch(STAR, 24),
  bubbleStar: sketch(SPARKLE),
  beam: sketch(beamDrawing(0.55 * cribWidth, 3 * cribHeight), 3 * cribHeight, 0.5),
};
