import { DECOR, type Sprite } from "@/ui/pictures/sprites";

export const YARD_HEIGHT = 190;
/** Where grass and sky meet, from the top. */
export const HORIZON = 112;

/** How fast each layer moves, compared with the babies in front. */
export const FAR = 0.12;
export const MID = 0.4;

const countTo = (count: number) => Array.from({ length: count }, (_, i) => i);

export function hills(layerWidth: number) {
  return countTo(Math.ceil(layerWidth / 110) + 1).map((i) => {
    const height = 40 + (i % 3) * 12;
    return {
      left: i * 110 - 40,
      top: HORIZON - height,
      width: 170 + (i % 2) * 60,
      // the lower half lies behind the horizon
      height: 2 * height,
      backgroundColor: i % 2 ? "#8fcf79" : "#a3da8b",
    };
  });
}

/** The player's own camp and wall between trees, over and over. */
export function props(layerWidth: number, barracks: Sprite, wall: Sprite) {
  const { tree, treeCone, bush, treeOak, rock, treeFat } = DECOR;
  const row = [barracks, tree, treeCone, wall, bush, treeOak, rock, treeFat];
  return countTo(Math.ceil(layerWidth / 80) + 1).map((i) => {
    const sprite = row[i % row.length];
    const building = sprite === barracks || sprite === wall;
    const height = sprite === barracks ? 110 : sprite === wall ? 96 : 44 + (i % 3) * 6;
    return {
      source: sprite.source,
      left: i * 80 - 20,
      top: 110 - height * (building ? 0.75 : 0.92),
      width: height * sprite.aspect,
      height,
    };
  });
}
