import { awning, door, littleBuilding } from "../../blocks/architecture";
import { dot, fill, shine, spot, stroke } from "../../blocks/details";
import { type Part, part, place } from "../../blocks/figure";
import { limb, oval, roundRect, softPolygon } from "../../blocks/outlines";
import { grid, softBox } from "../../blocks/solids";
import { type ToneName, tones } from "../../blocks/tones";
import { cookie, drips } from "../../blocks/treats";

const { gold, orange, red, white } = tones;

/** A counter seen from the front, `half` wide to either side of the middle. */
function counter(half: number, top: number, tone: ToneName, inside = ""): Part[] {
  const [left, width] = [256 - half, 2 * half];
  return [
    part("counter", roundRect(left, top, width, 372 - top, 9), tone, { shift: [-7, -5], inside }),
    part("counter-top", roundRect(left - 6, top - 22, width + 12, 32, 9), "wood", {
      flat: "light",
    }),
  ];
}

/** A stall with a giant cookie on its roof. */
export function cookieStand(): string {
  return littleBuilding([
    part("post", limb(190, 316, 190, 222, 6), "wood", { shift: [-3, 0] }),
    part("post", limb(322, 316, 322, 222, 6), "wood", { shift: [-3, 0] }),
    part("back", roundRect(196, 226, 120, 80, 4), "chocolate", { flat: "shade" }),
    ...counter(70, 318, "pink"),
    part("icing", drips(186, 326, 332, 6, 18), "white", { shift: [0, -4] }),
    cookie(222, 296, 14),
    cookie(246, 298, 14),
    cookie(234, 280, 14),
    part("jar", roundRect(274, 262, 34, 42, 9), "sky", {
      over:
        dot(284, 292, 6, tones.biscuit.base) +
        dot(297, 290, 6, tones.biscuit.base) +
        dot(290, 280, 6, tones.biscuit.base),
    }),
    part("jar-lid", roundRect(272, 256, 38, 11, 4), "red", { shift: [-3, -2] }),
    cookie(256, 166, 52),
    awning(188, 324, 204),
  ]);
}

/** A shed with a workbench hammer for a sign. */
export function toyWorkshop(): string {
  const at = grid(256, 298, 35);
  const [doorX, doorY] = at(0.72, 2);
  const hammer: Part[] = [
    part("handle", limb(0, 46, 0, -16, 8), "wood", { shift: [-4, 0] }),
    part("mallet", roundRect(-42, -46, 84, 40, 12), "gold", {
      shift: [-7, -7],
      inside: stroke("M-26 -50v50M26 -50v50", gold.shade, 6),
    }),
  ];
  return littleBuilding([
    softBox("shed", at, [0, 0, 0], [2, 2, 1.7], "sky"),
    softBox("roof", at, [-0.14, -0.14, 1.7], [2.28, 2.28, 0.3], "red"),
    ...place(hammer, { x: 260, y: 186, turn: 24 }),
    ...place(door(0, 0, { half: 20, rise: 32 }), { x: doorX, y: doorY, lean: 0.5 }),
  ]);
}

/** A giant juice box with a bent straw, and a cup. */
export function juiceCorner(): string {
  const at = grid(250, 296, 40);
  const slice = (lean: number, [x, y]: readonly [number, number], r: number) =>
    place(
      [
        part("fruit", oval(0, 0, r), "orange", {
          inlaid: true,
          shift: [0, 0],
          over:
            dot(0, 0, r * 0.78, orange.light) +
            stroke(
              `M0 ${-r * 0.7}V${r * 0.7}M${-r * 0.62} ${-r * 0.35}L${r * 0.62} ${r * 0.35}M${-r * 0.62} ${r * 0.35}L${r * 0.62} ${-r * 0.35}`,
              orange.base,
              4,
            ),
        }),
      ],
      { x, y, lean },
    );
  return littleBuilding([
    part("straw", limb(270, 190, 276, 130, 6), "white", {
      shift: [-2, 0],
      inside: stroke("M264 176l20 -8M266 156l20 -8M266 138l20 -8", red.base, 6),
    }),
    part("straw", limb(276, 130, 312, 114, 6), "white", {
      shift: [0, -2],
      inside: stroke("M286 132l4 -20M302 126l4 -20", red.base, 6),
    }),
    softBox("carton", at, [0, 0, 0], [1.8, 1.8, 2.3], "mint", {
      left: fill(
        softPolygon([at(0, 1.8, 0.5), at(1.8, 1.8, 0.5), at(1.8, 1.8, 0), at(0, 1.8, 0)], 0),
        white.base,
      ),
      right: fill(
        softPolygon([at(1.8, 0, 0.5), at(1.8, 1.8, 0.5), at(1.8, 1.8, 0), at(1.8, 0, 0)], 0),
        white.shade,
      ),
    }),
    ...slice(0.5, at(0.9, 1.8, 1.42), 25),
    ...slice(-0.5, at(1.8, 0.9, 1.42), 25),
    part("cup", "M318 346H356L351 388Q337 394 323 388Z", "red", { shift: [-5, -2] }),
    part("juice", oval(337, 346, 19, 8), "orange", { flat: "light" }),
  ]);
}

/** A jug of lemonade as high as the table is wide. */
export function lemonadeStand(): string {
  const lemon = (x: number, y: number, turn: number) =>
    place(
      [
        part(
          "lemon",
          "M-22 0C-18 -14 14 -18 20 -4Q28 -2 26 4Q22 6 18 6C10 18 -14 14 -22 0Z",
          "gold",
          {
            shift: [-4, -4],
            over: dot(-6, -6, 3, white.base),
          },
        ),
      ],
      { x, y, turn },
    );
  const jug = "M196 196H292L284 292Q244 306 204 292Z";
  return littleBuilding([
    part("handle", "M286 208C326 204 330 264 284 270V256C308 252 306 222 286 222Z", "sky"),
    part("jug", jug, "white", {
      shift: [-8, -2],
      inside:
        fill("M190 226Q218 216 244 226T298 226V310H190Z", gold.light) +
        spot(226, 250, 9, 9, white.light) +
        spot(258, 272, 8, 8, white.light) +
        shine("M212 236l4 40", 7),
    }),
    part("jug-rim", oval(244, 196, 50, 14), "sky", { flat: "light" }),
    part("slice", oval(290, 184, 25), "gold", {
      over:
        dot(290, 184, 17, gold.light) +
        stroke("M290 168v32M275 176l30 16M275 192l30 -16", gold.base, 4),
    }),
    ...counter(74, 312, "gold", stroke("M212 310V380M256 310V380M300 310V380", white.base, 20)),
    part("jug-foot", "M204 284Q244 300 284 284V292Q244 306 204 292Z", "sky", { flat: "base" }),
    ...lemon(304, 298, -10),
    ...lemon(150, 384, 12),
    ...lemon(360, 388, -16),
  ]);
}
