import type { WorldObject } from "@/client/records/world";
import { isTitan } from "@/rules";
import {
  CRIB_ISLAND_SPRITE,
  CRIB_PLAZA_SPRITE,
  MAP_GROUND,
  type Sprite,
} from "@/ui/pictures/sprites";
import { standOn, type Box, type TilePoint } from "../world/geometry";
import { CRIB_W } from "./bodies";
import { pictureName, pictureAt, type Part } from "./placement";

/** The dark ellipse in the shadow's picture spans so much of its width. */
const SHADOW_SPAN = 0.6875;

const lying = (sprite: Sprite, x: number, y: number, width: number) =>
  pictureAt(sprite, x - width / 2, y - width / sprite.aspect / 2, width);

/** A shadow of half that width. */
export const shadowAt = (x: number, y: number, radius: number) =>
  lying(MAP_GROUND.shadow, x, y, (2 * radius) / SHADOW_SPAN);

/** What lies on the ground under a thing, its glow first. `tint` is the colour of a Playhouse's owner. */
export function shadowsOf(object: WorldObject, box: Box, tint: string): Part[] {
  const { left, width: w, height: h } = box;
  const x = left + w / 2;
  const bottom = box.top + h;
  switch (object.kind) {
    case "crib":
      return plaza(object);
    case "castle": {
      const middle = left + 0.52 * w;
      const glow = lying(MAP_GROUND.monsterGlow, middle, bottom - 0.3 * w, 1.375 * w);
      return [{ ...glow, tint }, shadowAt(middle, bottom - 0.3 * w, 0.5 * w)];
    }
    case "node":
      return [
        lying(MAP_GROUND.nodeGlow, x, bottom - 0.12 * h, 1.25 * w),
        shadowAt(x, bottom - 0.1 * h, 0.48 * w),
      ];
    default:
      return isTitan(object.subtype) ? [shadowAt(x, bottom - 6.3, 0.45 * w)] : camp(x, bottom, w);
  }
}

function camp(x: number, bottom: number, w: number): Part[] {
  const { camp: ground, monsterGlow } = MAP_GROUND;
  const width = 0.92 * w;
  const top = bottom - 8.4 - (0.55 * width) / ground.aspect;
  return [
    lying(monsterGlow, x, bottom - 8.4, 1.25 * w),
    pictureAt(ground, x - width / 2, top, width),
  ];
}

/** The Royal Crib's island, round which a river glints. */
function plaza(tile: TilePoint): Part[] {
  const { x, y } = standOn(tile);
  const ground = lying(CRIB_PLAZA_SPRITE, x, y, 2.4 * CRIB_W);
  const island = { ...ground, picture: pictureName(CRIB_ISLAND_SPRITE) };
  return [ground, { light: "river", box: ground }, island];
}
