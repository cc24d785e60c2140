import { dot, fill, shine, stroke } from "../../blocks/details";
import { part } from "../../blocks/figure";
import { heart as heartOutline, star } from "../../blocks/marks";
import { softPolygon } from "../../blocks/outlines";
import type { Point } from "../../blocks/path";
import { tones } from "../../blocks/tones";
import { icon } from "./icon";

const { blue, chocolate } = tones;

export const bolt = () =>
  icon([
    part(
      "bolt",
      softPolygon(
        [
          [48, 10],
          [100, 10],
          [80, 44],
          [112, 44],
          [38, 122],
          [52, 76],
          [16, 76],
        ],
        9,
      ),
      "gold",
      { inside: stroke("M55 20L31 66", "#ffffff", 6) },
    ),
  ]);

/** A fat gold star. */
export function quest(): string {
  const tips = Array.from({ length: 10 }, (_, i): Point => {
    const angle = ((i * 36 - 90) * Math.PI) / 180;
    const reach = i % 2 ? 36 : 62;
    return [reach * Math.cos(angle), reach * Math.sin(angle)];
  });
  return icon([
    part("star", softPolygon(tips, 13), "gold", {
      shift: [-7, -7],
      over: shine("M-8 -36L-17 -18", 7),
    }),
  ]);
}

export const heart = () =>
  icon([
    part("heart", heartOutline(0, 0, 53), "red", {
      shift: [-8, -8],
      over: shine("M-37 -14Q-36 -29 -23 -32", 8),
    }),
  ]);

export const warning = () =>
  icon([
    part(
      "sign",
      softPolygon(
        [
          [64, 4],
          [126, 114],
          [2, 114],
        ],
        24,
      ),
      "gold",
      {
        over:
          fill("M54 42Q64 34 74 42L70 74Q64 80 58 74Z", chocolate.shade) +
          dot(64, 92, 8, chocolate.shade),
      },
    ),
  ]);

export const chat = () =>
  icon([
    part(
      "bubble",
      "M64 12C98 12 117 30 117 56C117 82 98 98 66 98C58 98 54 98 48 96C42 108 30 114 18 114C26 106 28 98 26 88C16 80 11 70 11 56C11 30 30 12 64 12Z",
      "blue",
      { over: dot(38, 56, 9, "#ffffff") + dot(64, 56, 9, "#ffffff") + dot(90, 56, 9, "#ffffff") },
    ),
  ]);

/** A blue shield with a gold star. */
export function shield(): string {
  const outline = (grow: number) =>
    `M64 ${12 - grow}C80 ${24 - grow} 96 ${26 - grow} ${108 + grow} ${24 - grow}C${112 + grow} 72 96 ${102 + grow} 64 ${116 + grow}C32 ${102 + grow} ${16 - grow} 72 ${20 - grow} ${24 - grow}C32 ${26 - grow} 48 ${24 - grow} 64 ${12 - grow}Z`;
  return icon([
    part("rim", outline(0), "gold"),
    part("shield", outline(-11), "blue", {
      shift: [0, 0],
      inside: fill("M64 0H120V120H64Z", blue.shade),
    }),
    part("star", star(64, 62, 27), "gold", { shift: [-3, -3] }),
  ]);
}
