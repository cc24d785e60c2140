/*
 * Builds one still picture that holds a tag for each ring from level 2 up to the highest.
 */
import type { SkPicture } from "@shopify/react-native-skia";
import { areaRadius, MAX_AREA_LEVEL, WORLD_SIZE } from "@/rules";
import { PLATES } from "../../things/plates";
import { iso } from "../../world/geometry";
import type { Looks } from "../sheets/looks";
import { still } from "../sheets/stamps";
import { stampSigns } from "./labels";

const MIDDLE = WORLD_SIZE / 2;

/** The level of each ring, written where it passes straight above the middle of the world. */
export function ringTags(looks: Looks): SkPicture {
  const tags = Array.from({ length: MAX_AREA_LEVEL - 1 }, (_, i) => {
    // Index 0 stands for level 2, so level 1 gets no tag.
    const level = i + 2;
    // Equal steps on x and y make a diagonal, so a radius of 100 becomes about 70.7 on each axis.
    const away = areaRadius(level) / Math.SQRT2;
    const { x, y } = iso(MIDDLE - away, MIDDLE - away);
    const text = level === MAX_AREA_LEVEL ? "🌋 Lava" : `Lv ${level}`;
    return { plate: "ring", text, x, bottom: y + PLATES.ring.height / 2 } as const;
  });
  return still(stampSigns(looks, tags));
}
