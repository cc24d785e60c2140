import {
  BlendMode,
  FilterMode,
  MipmapMode,
  Skia,
  type SkCanvas,
  type SkColor,
  type SkImage,
  type SkPicture,
  type SkRect,
  type SkRSXform,
} from "@shopify/react-native-skia";
import type { Pose } from "@/ui/motion/pose";
import { record } from "../record";
import type { Cut } from "./sheet";

/** A picture that stands with the middle of its lower edge on its place. */
export type Stamp = Pose & { look: Cut; width: number };

const paint = Skia.Paint();
/** From the nearest of a picture's smaller copies. A mix of two is less sharp, and takes a fifth of each frame. */
const SMOOTH = { filter: FilterMode.Linear, mipmap: MipmapMode.Nearest };

/** Neighbours from one sheet reach the graphics card together. */
type Lot = {
  image: SkImage;
  from: SkRect[];
  at: SkRSXform[];
  opacities: number[];
  /** For the one picture that is wider or taller than it should be. */
  stretched?: Pose;
};

function placed({ look, width, x, y, tilt }: Stamp, size: number): SkRSXform {
  const scale = (size * width) / look.width;
  const angle = (tilt * Math.PI) / 180;
  const cos = scale * Math.cos(angle);
  const sin = scale * Math.sin(angle);
  const middle = look.width / 2;
  const feet = look.height - look.foot;
  return Skia.RSXform(cos, sin, x - cos * middle + sin * feet, y - sin * middle - cos * feet);
}

export const UNMOVED = { tilt: 0, wide: 1, tall: 1, opacity: 1 };

function lotsOf(stamps: Stamp[]): Lot[] {
  const lots: Lot[] = [];
  for (const stamp of stamps) {
    const { wide, tall, opacity } = stamp;
    const look = wide < 0 ? (stamp.look.twin ?? stamp.look) : stamp.look;
    const mirrored = wide < 0 && !stamp.look.twin;
    const stretched = mirrored || Math.abs(Math.abs(wide) - tall) > 0.005;
    let lot = lots[lots.length - 1];
    if (stretched || !lot || lot.stretched || lot.image !== look.image) {
      lot = { image: look.image, from: [], at: [], opacities: [] };
      if (stretched) lot.stretched = { ...stamp, wide: mirrored ? wide : Math.abs(wide) };
      lots.push(lot);
    }
    lot.from.push(look.from);
    lot.at.push(
      stretched
        ? placed({ ...stamp, look, x: 0, y: 0, tilt: 0 }, 1)
        : placed({ ...stamp, look }, tall),
    );
    lot.opacities.push(opacity);
  }
  return lots;
}

const OPAQUE: SkColor[] = Array.from({ length: 256 }, (_, i) => Float32Array.of(0, 0, 0, i / 255));
const faded = (opacity: number) => OPAQUE[Math.round(255 * Math.min(1, Math.max(0, opacity)))];

/**
 * Draws pictures in their order. Of all the library's ways to draw a part of a sheet, this alone uses
 * the smaller copies that the graphics card makes of it. With the others, pictures flicker when they
 * are drawn small.
 */
export function drawStamps(canvas: SkCanvas, stamps: Stamp[]) {
  for (const { image, from, at, opacities, stretched } of lotsOf(stamps)) {
    if (stretched) {
      canvas.save();
      canvas.translate(stretched.x, stretched.y);
      canvas.rotate(stretched.tilt, 0, 0);
      canvas.scale(stretched.wide, stretched.tall);
    }
    if (opacities.every((opacity) => opacity === 1)) {
      canvas.drawAtlas(image, from, at, paint, BlendMode.SrcOver, undefined, SMOOTH);
    } else {
      canvas.drawAtlas(image, from, at, paint, BlendMode.SrcIn, opacities.map(faded), SMOOTH);
    }
    if (stretched) canvas.restore();
  }
}

export const still = (stamps: Stamp[]): SkPicture => record((canvas) => drawStamps(canvas, stamps));
