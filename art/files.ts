import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";

/** The game's display font. */
export const FONT =
  require.resolve("@expo-google-fonts/lilita-one/400Regular/LilitaOne_400Regular.ttf");

export interface Pixels {
  width: number;
  height: number;
  /** Red, green, blue, alpha; rows from the top. */
  data: Buffer;
}

export function rasterize(svg: string, fonts: string[] = []): Pixels {
  const image = new Resvg(svg, {
    // the machine's fonts would change the picture from machine to machine
    font: { loadSystemFonts: false, fontFiles: fonts },
  }).render();
  return { width: image.width, height: image.height, data: unmultiplied(image.pixels) };
}

/** The renderer multiplies colours by their alpha; files keep them apart. */
function unmultiplied(pixels: Buffer): Buffer {
  const data = Buffer.from(pixels);
  for (let i = 0; i < data.length; i += 4) {
    const alpha = data[i + 3];
    if (alpha === 0 || alpha === 255) continue;
    for (let k = i; k < i + 3; k++) data[k] = Math.min(255, Math.round((data[k] * 255) / alpha));
  }
  return data;
}

export const image = ({ data, width, height }: Pixels) =>
  sharp(data, { raw: { width, height, channels: 4 } });

/** Flat pictures lose nothing visible with 256 colours and halve their size; below a quality of 100 with fewer still. */
export const flatPng = (pixels: Pixels, quality = 100) =>
  image(pixels).png({ palette: true, quality, dither: 0, effort: 10 }).toBuffer();

export const flatWebp = async (pixels: Pixels, quality?: number) =>
  sharp(await flatPng(pixels, quality))
    .webp({ lossless: true, effort: 6 })
    .toBuffer();

export const softWebp = (pixels: Pixels) =>
  image(pixels).webp({ quality: 90, alphaQuality: 100, effort: 6 }).toBuffer();
