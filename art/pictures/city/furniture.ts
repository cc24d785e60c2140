/*
 * Draws small pieces of scenery, each in a little coordinate space of its own, as functions that
 * return a string of SVG. The outlined pieces gather their parts from back to front and hand them
 * to `figure` with the decor look, while the flat ones come straight from `fill`. They share
 * nothing but the colour tones, so they can be called in any order. `plainGround` returns a
 * function instead of a string, so that its result fits beside the others in the table of
 * pictures.
 */
import { fill, shine, spot, stroke } from "../../blocks/details";
import { figure, looks, part, place } from "../../blocks/figure";
import { limb, oval, roundRect, softPolygon } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";

const { green, wood } = tones;

/** A board on a post for an empty plot, a toy hammer painted on it. */
export function sign(): string {
  // Drawn upright round 0, 0 and then scaled, turned and moved as one piece, so its parts keep
  // their fit. It lands at 116, 104, near the middle of the board.
  const hammer = place(
    [
      part("handle", limb(0, -18, 0, 48, 8, 9), "wood", { inlaid: true, shift: [-3, 0] }),
      part("mallet", roundRect(-32, -46, 64, 38, 6), "steel", { inlaid: true, shift: [-4, -5] }),
      part("end", roundRect(-46, -50, 24, 46, 9), "red", { inlaid: true, shift: [-3, -5] }),
      part("end", roundRect(22, -50, 24, 46, 9), "gold", { inlaid: true, shift: [-3, -5] }),
    ],
    { x: 116, y: 104, scale: 1.05, turn: 38 },
  );
  // The order is depth: the board hides the top of the post, the hammer lies on the board, and the
  // stones come last to cover the foot of the post at y 296.
  return figure(
    [
      part("post", limb(117, 296, 117, 170, 15, 15), "wood", {
        shift: [-8, 0],
        over: stroke("M112 210v30M121 250v24", wood.shade, 4),
      }),
      part(
        "board",
        softPolygon(
          [
            [18, 40],
            [118, 30],
            [214, 42],
            [216, 164],
            [116, 172],
            [16, 160],
          ],
          20,
        ),
        "wood",
        {
          shift: [-8, -10],
          inside: fill("M34 58L118 49L198 59L199 147L116 154L33 144Z", tones.cream.base),
          over: [
            [38, 56],
            [196, 58],
            [38, 146],
            [196, 148],
          ]
            .map(
              ([x, y]) =>
                spot(x, y, 6, 6, wood.line) + spot(x - 1.5, y - 1.5, 2.5, 2.5, wood.light),
            )
            .join(""),
        },
      ),
      ...hammer,
      part("stone", roundRect(72, 278, 52, 32, 15), "stone", { shift: [-5, -6] }),
      part("stone", roundRect(112, 286, 42, 24, 12), "stone", { shift: [-5, -5] }),
    ],
    looks.decor,
  );
}

/** A slim pine in three tiers. */
export function treePine(): string {
  // Both sides mirror each other about the trunk's axis at x 59. With `top` 132, `low` 276 and
  // `half` 46, the outline flares from (59, 132) to (105, 268), waves along the hem and climbs
  // back from x 13.
  const tier = (top: number, low: number, half: number) =>
    `M59 ${top}C64 ${top + 26} ${59 + half * 0.5} ${low - 34} ${59 + half} ${low - 8}C${59 + half + 3} ${low + 2} ${59 + half * 0.7} ${low + 2} ${59 + half * 0.5} ${low}C${59 + half * 0.3} ${low + 10} ${59 - half * 0.3} ${low + 10} ${59 - half * 0.5} ${low}C${59 - half * 0.7} ${low + 2} ${59 - half - 3} ${low + 2} ${59 - half} ${low - 8}C${59 - half * 0.5} ${low - 34} 54 ${top + 26} 59 ${top}Z`;
  // Darkens a tier where the one above overhangs it: the low tier is shaded at y 178, just above
  // the middle tier's hem at 186.
  const shade = (low: number, half: number) => spot(59, low, half, 20, green.line, 0.28);
  return figure(
    [
      part("trunk", limb(59, 300, 59, 262, 11, 10), "wood"),
      part("low", tier(132, 276, 46), "green", { shift: [-12, -4], inside: shade(178, 40) }),
      part("middle", tier(66, 186, 38), "green", { shift: [-10, -4], inside: shade(106, 34) }),
      part("top", tier(12, 114, 29), "green", {
        shift: [-8, -4],
        inside: shine("M49 78q3 -18 7 -28", 6, 0.5),
      }),
    ],
    looks.decor,
  );
}

/** A puff of building dust. */
export function dust(): string {
  const lobes = [
    [42, 78, 34],
    [86, 76, 36],
    [66, 46, 36],
  ] as const;
  const cloud = lobes.map(([x, y, r]) => oval(x, y, r)).join("");
  // Each circle shrinks by 7 and moves about 7.8 to the upper left, so the tan rim is nearly 15
  // wide at the lower right and vanishes at the upper left.
  const light = lobes.map(([x, y, r]) => oval(x - 5, y - 6, r - 7)).join("");
  return fill(cloud, "#e8d6ae") + fill(light, "#ffffff");
}

/** One plain colour for each ground, 64 × 32. */
export const plainGround = (color: string) => () => fill("M0 0H64V32H0Z", color);
