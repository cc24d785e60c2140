import type { Picture } from "./catalog";
import { roundRect } from "./blocks/outlines";
import { figure, looks, part } from "./blocks/figure";
import type { ToneName } from "./blocks/tones";

/** Draws one picture: SVG in the units of its canvas. */
export type Source = () => string;
export type Sources = Record<string, Source>;

/** Loaded one folder at a time, so that a half-written folder leaves the others working. */
export async function sourcesOf(folder: string): Promise<Sources> {
  const module: { pictures: Sources } = await import(`./pictures/${folder}/index`);
  return module.pictures;
}

const STAND_IN_TONES: Record<string, ToneName> = {
  buildings: "biscuit",
  city: "green",
  map: "mint",
  "map/decor": "green",
  troops: "blue",
  heroes: "purple",
  monsters: "red",
  lairs: "stone",
  magic: "purple",
  events: "orange",
  decor: "green",
  avatars: "pink",
  icons: "gold",
};

/** A plain soft shape where the picture has no source yet. */
export function standIn(folder: string, { width, height }: Picture): string {
  const look = folder === "map/decor" ? looks.mapDecor : looks.icon;
  const margin = look.contour + 2;
  // buildings leave the sides and the sky to their neighbours
  const [x, y, w, h] =
    folder === "buildings"
      ? [126, 170, 260, 232]
      : [margin, margin, width - 2 * margin, height - 2 * margin];
  const shape = roundRect(x, y, w, h, Math.round(Math.min(w, h) * 0.4));
  return figure([part("stand-in", shape, STAND_IN_TONES[folder])], look);
}
