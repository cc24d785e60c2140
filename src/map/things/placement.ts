import type { WorldObject } from "@/client/records/world";
import { PICTURES, type Sprite } from "@/ui/pictures/pictures";
import type { Box, TilePoint } from "../world/geometry";
import type { PlateLook } from "./plates";

/** A picture of the map's sheets in its box on the content plane. */
export type Picture = Box & {
  picture: string;
  /** Glows take the colour of who lives there. */
  tint?: string;
};

/** Somebody who hops now and then, and may turn round at it. */
export type Hopper = Picture & {
  hop: { height: number; ms: number; every: number; turns: boolean };
};

/** The lights of the Royal Crib. */
export type CribLight = "river" | "beam" | "ripples" | "rays" | "royalRays" | "won";

export type Part =
  | Picture
  | Hopper
  | { light: CribLight; box: Box }
  /** Ends by the server's clock. */
  | { fire: Box; until: number };

/** Signs above all that stands on the map. */
export type Tag =
  | Picture
  | { badge: string; color: string; left: number; bottom: number }
  /** `x` is its middle. */
  | { plate: PlateLook; text: string; x: number; bottom: number }
  /** How much of a monster is awake, from 0 to 1, or of a node is left. */
  | { bar: number | WorldObject; left: number; bottom: number; width: number }
  | { dome: Box; until: number };

/** Everything that stands on a tile, as plain data. */
export type Placement = {
  key: string;
  /** Painter's order, the lowest first. */
  depth: number;
  box: Box;
  tile: TilePoint;
  /** Lies on the ground, under all that stands. */
  shadow: Part[];
  node: Part[];
  /** None for scenery, and for a Playhouse that is just arriving. */
  label: Tag[] | null;
  /** Where a tap means this thing, whatever else stands there. */
  labelHits: Box[];
};

const NAMES = new Map<Sprite, string>(
  Object.entries(PICTURES).flatMap(([folder, pictures]) =>
    Object.entries(pictures).map(([name, sprite]) => [sprite, `${folder}/${name}`] as const),
  ),
);

/** The name under which a picture lies on the map's sheets. */
export const pictureName = (sprite: Sprite) => NAMES.get(sprite)!;

/** A picture as wide as that, in its own shape. */
export const pictureAt = (sprite: Sprite, left: number, top: number, width: number): Picture => ({
  picture: pictureName(sprite),
  left,
  top,
  width,
  height: width / sprite.aspect,
});
