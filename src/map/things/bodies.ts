/*
 * Works out where the pictures, lights and fire of a world object lie on the map, as plain data. A
 * tile becomes a box whose lower edge sits near the tile's middle, and the parts are then placed
 * relative to that box. Parts are listed from back to front, so their order decides what covers
 * what. The box describes the thing itself: glows, domes and beams may stick out of it without
 * changing it.
 */
import type { WorldObject } from "@/client/records/world";
import { shieldFrame } from "@/marches/shield/dome";
import { isTitan } from "@/rules";
import {
  castleSprite,
  CRIB_SPRITE,
  CRIB_WON_SPRITE,
  MAP_GROUND,
  monsterLair,
  monsterSprite,
  nodeSprite,
  SHIELD_SPRITES,
  type Sprite,
} from "@/ui/pictures/sprites";
import { standOn, TW, type Box, type TilePoint, type Window } from "../world/geometry";
import { pictureName, pictureAt, type Part, type Picture } from "./placement";

export type Body = { box: Box; node: Part[] };

/** A thing's feet stand a little in front of the middle of its tile. */
function boxOn(tile: TilePoint, width: number, height: number, drop: number): Box {
  // Downwards is positive, so a larger `drop` brings the feet nearer to the viewer. The box grows
  // upwards from there, which keeps things of any height on their tile.
  const { x, y } = standOn(tile);
  return { left: x - width / 2, top: y + drop - height, width, height };
}

/**
 * Leaves out the box's height, since pictureAt derives it from the sprite's aspect. A box in
 * another shape would not be filled exactly.
 */
const filling = (sprite: Sprite, { left, top, width }: Box) => pictureAt(sprite, left, top, width);

/** A box that is given from the corner of another one. */
const within = (outer: Box, left: number, top: number, width: number, height = width): Box => ({
  left: outer.left + left,
  top: outer.top + top,
  width,
  height,
});

/**
 * The same for all levels; just the height follows the level's sprite.
 */
const CASTLE_W = 1.5 * TW;

export function castleBox(tile: TilePoint, level: number): Box {
  return boxOn(tile, CASTLE_W, CASTLE_W / castleSprite(level).aspect, 42.84);
}

/** `burnsUntil` is 0 for a Playhouse that does not burn. */
export function castleBody(castle: WorldObject, shielded: boolean, burnsUntil: number): Body {
  const { level } = castle;
  const box = castleBox(castle, level);
  const node: Part[] = [filling(castleSprite(level), box)];
  if (burnsUntil) node.push({ fire: box, until: burnsUntil });
  if (!shielded) return { box, node };
  const { left, top, width, height } = shieldFrame(level, box.width);
  const dome = within(box, left, top, width, height);
  const { back, front } = SHIELD_SPRITES;
  // The dome's halves enclose the Playhouse and its fire. The box stays that of the Playhouse, so
  // a shield doesn't shift what is placed by it.
  return { box, node: [filling(back, dome), ...node, filling(front, dome)] };
}

export const CRIB_W = 2.6 * TW;
/** How large a won crib is. */
export const CRIB_WON_BOX = { width: CRIB_W, height: CRIB_W / CRIB_WON_SPRITE.aspect };

/** What the crib's plaza covers and its column of light shines on: far more than its tile. */
export function cribReach(tile: TilePoint): Window {
  const { x, y } = standOn(tile);
  // Must cover the lights in cribBody, or placeAll drops the crib while they are still in view.
  // The ripples reach 1.1 widths to either side, and the beam starts 2.4 heights above the
  // picture, 3.4 above its foot.
  const side = 1.2 * CRIB_W;
  return {
    left: x - side,
    top: y - 3.4 * CRIB_WON_BOX.height,
    right: x + side,
    bottom: y + side / 2,
  };
}

export function cribBody(crib: WorldObject): Body {
  const won = crib.amount > 0;
  const bedtime = crib.level > 1;
  const sprite = won ? CRIB_WON_SPRITE : CRIB_SPRITE;
  const w = CRIB_W;
  const h = w / sprite.aspect;
  const box = boxOn(crib, w, h, 37.8);
  const picture = filling(sprite, box);
  if (won) {
    // The beam, ripples and rays lie behind the picture, and "won" comes last, over it. Shares
    // keep them centred: the beam's 0.225 plus half of 0.55 makes 0.5.
    const node: Part[] = [
      { light: "beam", box: within(box, 0.225 * w, -2.4 * h, 0.55 * w, 3 * h) },
      { light: "ripples", box: within(box, -0.6 * w, h - 0.75 * w, 2.2 * w, 1.1 * w) },
      { light: "royalRays", box: within(box, -0.5 * w, -0.55 * w, 2 * w) },
      picture,
      { light: "won", box },
    ];
    return { box, node };
  }
  const rays: Part = { light: "rays", box: within(box, -0.35 * w, -0.4 * w, 1.7 * w) };
  return { box, node: bedtime ? [rays, picture] : [picture] };
}

export function nodeBody(node: WorldObject): Body {
  const sprite = nodeSprite(node.subtype);
  const width = 0.85 * TW;
  const box = boxOn(node, width, width / sprite.aspect, 16.8);
  return { box, node: [filling(sprite, box)] };
}

const MONSTER_DROP = 14.7;
const GIANT_HOP = { height: 4, ms: 600, every: 2800, turns: false };
const HOP = { height: 5, ms: 320, every: 3500, turns: true };

function giantBody(giant: WorldObject): Body {
  const sprite = monsterSprite(giant.subtype);
  // A giant of level 4 is exactly one TW wide, and each level adds a tenth.
  const w = TW * (0.6 + 0.1 * giant.level);
  const h = w / sprite.aspect;
  // The box is 8.4 taller than the figure: 3.36 stay free above it and 5.04 below.
  const box = boxOn(giant, w, h + 8.4, MONSTER_DROP);
  const glow = within(box, -0.35 * w, box.height - 42, 1.7 * w, 50.4);
  const figure = pictureAt(sprite, box.left, box.top + 3.36, w);
  return {
    box,
    node: [
      { picture: pictureName(MAP_GROUND.titanGlow), ...glow },
      { ...figure, hop: GIANT_HOP },
    ],
  };
}

const CAMP_W = 0.95 * TW;

/** Something behind, something beside, and two or three monsters in front. */
function campBody(monster: WorldObject): Body {
  // A subtype without a lair borrows that of the goblins, so their entry must exist.
  const { back, side } = monsterLair(monster.subtype) ?? monsterLair("goblins")!;
  const sprite = monsterSprite(monster.subtype);
  // Wide pictures get a larger share of the camp than tall ones, which would otherwise tower over
  // it.
  const backW = CAMP_W * (back.aspect > 1 ? 0.8 : 0.55);
  const sideW = CAMP_W * (side.aspect > 1 ? 0.38 : 0.2);
  const w = 0.34 * CAMP_W;
  // Tall enough for whichever rises higher, the piece behind on its raised footing or the large
  // monster in front.
  const height = Math.max(backW / back.aspect + 23.1, (1.15 * w) / sprite.aspect + 4.2) + 6;
  const box = boxOn(monster, CAMP_W, height, MONSTER_DROP);
  /** Places count from the camp's lower left corner: the middle in shares of its width, the feet upwards. */
  const stand = (look: Sprite, middle: number, feet: number, width: number): Picture => {
    const left = box.left + middle * CAMP_W - width / 2;
    return pictureAt(look, left, box.top + height - feet - width / look.aspect, width);
  };
  // From level 5 on a third monster stands in the middle, 15% larger. It comes last and its feet
  // lie below the box's edge, so it covers the other two.
  const crowd =
    monster.level < 5
      ? [stand(sprite, 0.35, 2.94, w), stand(sprite, 0.65, 2.94, w)]
      : [
          stand(sprite, 0.26, 2.94, w),
          stand(sprite, 0.74, 2.94, w),
          stand(sprite, 0.5, -2.52, 1.15 * w),
        ];
  return {
    box,
    node: [
      stand(back, 0.4, 21, backW),
      stand(side, 0.88, 12.6, sideW),
      ...crowd.map((one) => ({ ...one, hop: HOP })),
    ],
  };
}

export const monsterBody = (monster: WorldObject): Body =>
  isTitan(monster.subtype) ? giantBody(monster) : campBody(monster);
