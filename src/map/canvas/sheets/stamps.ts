import {
  BlendMode,
  FilterMode,
  MipmapMode,
  Skia,
  TileMode,
  VertexMode,
  type SkCanvas,
  type SkColor,
  type SkImage,
  type SkPaint,
  type SkPicture,
  type SkPoint,
} from "@shopify/react-native-skia";
import type { Pose } from "@/ui/motion/pose";
import { record } from "../record";
import type { Cut } from "./sheet";

/** A picture that stands with the middle of its lower edge on its place. */
export type Stamp = Pose & { look: Cut; width: number };

/** Neighbours from one sheet reach the graphics card together. */
type Lot = { image: SkImage; places: SkPoint[]; corners: SkPoint[]; opacities: number[] };

/** Where a stamp's four corners lie. */
function placesOf({ look, width, x, y, tilt, wide, tall }: Stamp): SkPoint[] {
  const scale = width / look.width;
  const angle = (tilt * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const right = (wide * scale * look.width) / 2;
  const bottom = tall * scale * look.foot;
  const top = bottom - tall * scale * look.height;
  const place = (across: number, down: number) => ({
    x: x + across * cos - down * sin,
    y: y + across * sin + down * cos,
  });
  return [place(-right, top), place(right, top), place(right, bottom), place(-right, bottom)];
}

export const UNMOVED = { tilt: 0, wide: 1, tall: 1, opacity: 1 };

function lotsOf(stamps: Stamp[]): Lot[] {
  const lots: Lot[] = [];
  for (const stamp of stamps) {
    const { image, corners } = stamp.look;
    let lot = lots[lots.length - 1];
    if (lot?.image !== image) {
      lot = { image, places: [], corners: [], opacities: [] };
      lots.push(lot);
    }
    lot.places.push(...placesOf(stamp));
    lot.corners.push(...corners);
    lot.opacities.push(stamp.opacity);
  }
  return lots;
}

const paints = new WeakMap<SkImage, SkPaint>();

/** Paints with a sheet of pictures. */
function paintOf(sheet: SkImage): SkPaint {
  const known = paints.get(sheet);
  if (known) return known;
  const { Clamp } = TileMode;
  const paint = Skia.Paint();
  // from the nearest of its smaller copies: a mix of two is less sharp, and takes a fifth of each frame
  paint.setShader(sheet.makeShaderOptions(Clamp, Clamp, FilterMode.Linear, MipmapMode.Nearest));
  paints.set(sheet, paint);
  return paint;
}

const WHITE: SkColor[] = Array.from({ length: 256 }, (_, i) => Float32Array.of(1, 1, 1, i / 255));
const faded = (opacity: number) => WHITE[Math.round(255 * Math.min(1, Math.max(0, opacity)))];

/** Two triangles for each picture. */
const trianglesOf = (pictures: number) =>
  Array.from({ length: pictures }, (_, i) => [0, 1, 2, 0, 2, 3].map((corner) => 4 * i + corner));

/**
 * Draws pictures in their order, as triangles: the library sends those of many figures to the graphics card
 * together, wherever they stand, and uses the smaller copies that the card makes of a sheet. Without
 * these, pictures flicker when they are drawn small.
 */
export function drawStamps(canvas: SkCanvas, stamps: Stamp[]) {
  for (const { image, places, corners, opacities } of lotsOf(stamps)) {
    const colors = opacities.some((opacity) => opacity < 1)
      ? opacities.flatMap((opacity) => Array<SkColor>(4).fill(faded(opacity)))
      : undefined;
    const triangles = trianglesOf(opacities.length).flat();
    const shapes = Skia.MakeVertices(VertexMode.Triangles, places, corners, colors, triangles);
    canvas.drawVertices(shapes, BlendMode.Modulate, paintOf(image));
    shapes.dispose();
  }
}

export const still = (stamps: Stamp[]): SkPicture => record((canvas) => drawStamps(canvas, stamps));
