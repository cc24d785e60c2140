import {
  BlendMode,
  ClipOp,
  FilterMode,
  MipmapMode,
  Skia,
  type SkCanvas,
  type SkImage,
  type SkPicture,
} from "@shopify/react-native-skia";
import { biomeOf, type BiomeGrid } from "@/client/world/biomeGrid";
import {
  GROUND_PALETTES,
  GROUND_RINGS,
  ownRow,
  paintGround,
  ringOps,
  WORLD_SIZE,
  type GroundPalette,
} from "@/rules";
import { GROUND_TILE, iso, unIso, type TilePoint, type Window } from "../../world/geometry";
import { SEA } from "../../world/sea";
import { fillPaint } from "../paint";
import { record } from "../record";
import { drawGround } from "./groundOps";
import { drawRing, inkUnder, ringsOver } from "./rings";

const WORLD = WORLD_SIZE * GROUND_TILE;
const BEACH = 0.35 * GROUND_TILE;
/** The world without its beach. */
const LAND = { x: BEACH, y: BEACH, width: WORLD - 2 * BEACH, height: WORLD - 2 * BEACH };

const paletteOf = (theme: string): GroundPalette =>
  ownRow(GROUND_PALETTES, theme) ?? GROUND_PALETTES.normal;

/** Turns and squashes the upright world into the map's view. */
function enterFrame(canvas: SkCanvas) {
  const corner = iso(0, 0);
  canvas.translate(corner.x, corner.y);
  canvas.scale(1, 0.5);
  canvas.rotate(45, 0, 0);
}

/** The bare world in its frame: mud with a beach round it. */
function drawBare(canvas: SkCanvas, theme: string) {
  const { beach, mud } = paletteOf(theme);
  canvas.drawRect({ x: 0, y: 0, width: WORLD, height: WORLD }, fillPaint(beach));
  canvas.drawRect(LAND, fillPaint(mud));
}

/** What shows where the ground is not painted yet. */
export const backdrop = (theme: string): SkPicture =>
  record((canvas) => {
    enterFrame(canvas);
    drawBare(canvas, theme);
  });

/** Something on the ground of a tile, drawn in its upright square. */
export const onTile = ({ x, y }: TilePoint, draw: (canvas: SkCanvas, side: number) => void) =>
  record((canvas) => {
    enterFrame(canvas);
    canvas.translate(x * GROUND_TILE, y * GROUND_TILE);
    draw(canvas, GROUND_TILE);
  });

/** The ground is painted once, in squares of this side on the content plane. */
const SIDE = 256;
/** From a square's middle to its corners on the ground, with room for a line. */
const SQUARE_REACH = (SIDE / 2) * Math.hypot(1, 2) + 4;
/** Outlines are smoothed over their neighbours. */
const MARGIN = 2;
/** More than a phone's view and its surroundings need. A tablet shows more, and keeps all that it shows. */
const KEPT = 120;

const inWorld = (tile: number) => Math.min(WORLD_SIZE, Math.max(0, tile));

/** A square at one pixel a point: soft shapes without a contour need no more. */
function paintSquare(biomes: BiomeGrid, theme: string, left: number, top: number): SkImage | null {
  const [right, bottom] = [left + SIDE, top + SIDE];
  const x0 = inWorld(Math.floor(unIso(left, top).x) - MARGIN);
  const x1 = inWorld(Math.ceil(unIso(right, bottom).x) + MARGIN);
  const y0 = inWorld(Math.floor(unIso(right, top).y) - MARGIN);
  const y1 = inWorld(Math.ceil(unIso(left, bottom).y) + MARGIN);
  if (x1 <= x0 || y1 <= y0) return null;
  const surface = Skia.Surface.Make(SIDE, SIDE);
  if (!surface) return null;
  const canvas = surface.getCanvas();
  canvas.drawColor(Skia.Color(SEA));
  canvas.translate(-left, -top);
  enterFrame(canvas);
  drawBare(canvas, theme);
  canvas.clipRect(LAND, ClipOp.Intersect, true);
  canvas.translate(x0 * GROUND_TILE, y0 * GROUND_TILE);
  const biome = (x: number, y: number) => biomeOf(biomes, x, y);
  const ops = paintGround(biome, x0, y0, x1, y1, GROUND_TILE, theme);
  const middle = unIso(left + SIDE / 2, top + SIDE / 2);
  const spot = {
    x: (middle.x - x0) * GROUND_TILE,
    y: (middle.y - y0) * GROUND_TILE,
    reach: SQUARE_REACH,
  };
  const rings = ringsOver(ringOps(GROUND_RINGS, x0, y0, GROUND_TILE), spot);
  drawGround(canvas, ops, inkUnder(rings.around));
  for (const ring of rings.crossing) drawRing(canvas, ring, spot);
  surface.flush();
  const image = surface.makeImageSnapshot();
  surface.dispose();
  return image;
}

const WHOLE = Skia.XYWHRect(0, 0, SIDE, SIDE);
/** Squares hide all that is under them: nothing needs to be mixed, not even at smooth edges. */
const cover = Skia.Paint();
cover.setBlendMode(BlendMode.Src);
cover.setAntiAlias(false);

type Square = { key: string; left: number; top: number };

/** The squares that cover a window, those in its middle first. */
function squaresIn({ left, top, right, bottom }: Window): Square[] {
  const away = (square: Square) =>
    Math.hypot(
      square.left + SIDE / 2 - (left + right) / 2,
      square.top + SIDE / 2 - (top + bottom) / 2,
    );
  const squares: Square[] = [];
  for (let y = Math.floor(top / SIDE) * SIDE; y < bottom; y += SIDE) {
    for (let x = Math.floor(left / SIDE) * SIDE; x < right; x += SIDE) {
      squares.push({ key: `${x},${y}`, left: x, top: y });
    }
  }
  return squares.sort((a, b) => away(a) - away(b));
}

/** Paints the ground of one world piece by piece, and remembers it. */
export function groundPainter(biomes: BiomeGrid, theme: string) {
  const painted = new Map<string, SkImage | null>();

  return {
    /** Paints what is missing, for so long at the most; tells whether there was anything to do. */
    paint(windows: Window[], ms: number): boolean {
      const end = performance.now() + ms;
      const missing = windows.flatMap(squaresIn).filter(({ key }) => !painted.has(key));
      for (const { key, left, top } of missing) {
        painted.set(key, paintSquare(biomes, theme, left, top));
        if (performance.now() > end) break;
      }
      return missing.length > 0;
    },
    picture(windows: Window[]): SkPicture {
      const shown = new Map<string, Square & { image: SkImage }>();
      for (const square of windows.flatMap(squaresIn)) {
        const image = painted.get(square.key);
        if (!image) continue;
        // used last, forgotten last
        painted.delete(square.key);
        painted.set(square.key, image);
        shown.set(square.key, { ...square, image });
      }
      for (const [key, image] of painted) {
        if (painted.size <= KEPT || shown.has(key)) break;
        painted.delete(key);
        image?.dispose();
      }
      return record((canvas) => {
        for (const { image, left, top } of shown.values()) {
          // a hair larger, or the squares' edges show
          const place = Skia.XYWHRect(left - 0.25, top - 0.25, SIDE + 0.5, SIDE + 0.5);
          const { Linear } = FilterMode;
          // never smaller than it was painted: smaller copies would cost half of each frame
          canvas.drawImageRectOptions(image, WHOLE, place, Linear, MipmapMode.None, cover);
        }
      });
    },
    forget() {
      for (const image of painted.values()) image?.dispose();
      painted.clear();
    },
  };
}
