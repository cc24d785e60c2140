/*
 * Draws four small stands as picture strings for littleBuilding. Two are seen from the front and
 * share counter, which works in canvas coordinates round x = 256; the other two are boxes on a
 * grid, where details are placed by projected points and leaned to match a wall. In both kinds the
 * parts are listed from back to front, and a few pieces are placed late just to stay in view. No
 * state is kept between calls.
 */
import { awning, door, littleBuilding, window } from "../../blocks/architecture";
import { dot, fill, shine, spot, stroke } from "../../blocks/details";
import { type Part, part, place } from "../../blocks/figure";
import { limb, oval, polygon, roundRect } from "../../blocks/outlines";
import { grid, softBox } from "../../blocks/solids";
import { type ToneName, tones } from "../../blocks/tones";
import { block, cookie, drips } from "../../blocks/treats";

const { gold, orange, red, white } = tones;

/** A counter seen from the front, `half` wide to either side of the middle. */
function counter(half: number, top: number, tone: ToneName, inside = ""): Part[] {
  // The front always ends at y 374, as its height of 370 - top is counted from top + 4. A larger
  // top thus gives a lower counter with the same foot, and it has to stay below 370.
  const [left, right] = [256 - half, 256 + half];
  // The surface is seen from above: 22 deep on the canvas and 13 wider at each front corner than
  // at the back. Its front line lies 2 below top, under the edge board that follows.
  const surface = polygon(
    [left + 4, top - 22],
    [right - 4, top - 22],
    [right + 9, top + 2],
    [left - 9, top + 2],
  );
  return [
    part("counter", roundRect(left, top + 4, right - left, 370 - top, 9), tone, {
      shift: [-7, -5],
      inside,
    }),
    part("counter-top", surface, "wood", { flat: "light" }),
    part("counter-edge", roundRect(left - 10, top, right - left + 20, 12, 5), "wood", {
      shift: [-3, -4],
    }),
  ];
}

/** A stall with a giant cookie on its roof. */
export function cookieStand(): string {
  // The posts and the back wall go behind the counter, the goods on top of it. The giant cookie
  // reaches down to 166 + 52 = 218, and the awning at 204 comes after it to hide its lower rim.
  return littleBuilding([
    part("post", limb(190, 316, 190, 222, 6), "wood", { shift: [-3, 0] }),
    part("post", limb(322, 316, 322, 222, 6), "wood", { shift: [-3, 0] }),
    part("back", roundRect(196, 226, 120, 80, 4), "chocolate", { flat: "shade" }),
    ...counter(70, 318, "pink"),
    part("icing", drips(186, 326, 332, 6, 18), "white", { shift: [0, -4] }),
    cookie(222, 298, 14),
    cookie(246, 300, 14),
    cookie(234, 282, 14),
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
  // The door is on the wall y = 2 and the window on the wall x = 2. Their leans below, 0.5 and
  // -0.5, belong to these walls and cannot be swapped.
  const [doorX, doorY] = at(0.72, 2);
  const [windowX, windowY] = at(2, 1, 1);
  // The handle goes first and reaches up to -16, inside the mallet, which ends at -6 and so covers
  // the joint.
  const hammer: Part[] = [
    part("handle", limb(0, 46, 0, -16, 8), "wood", { shift: [-4, 0] }),
    part("mallet", roundRect(-42, -46, 84, 40, 12), "gold", {
      shift: [-7, -7],
      inside: stroke("M-26 -50v50M26 -50v50", gold.shade, 6),
    }),
  ];
  // The roof starts at the shed's height of 1.7. Its offset of -0.14 and size of 2 + 2 * 0.14 =
  // 2.28 give the same overhang on all four sides.
  return littleBuilding([
    softBox("shed", at, [0, 0, 0], [2, 2, 1.7], "sky"),
    softBox("roof", at, [-0.14, -0.14, 1.7], [2.28, 2.28, 0.3], "red"),
    ...place([window(0, 0, 11, 17)], { x: windowX, y: windowY, lean: -0.5 }),
    ...place(hammer, { x: 250, y: 196, scale: 0.66, turn: 24 }),
    ...block(326, 366, 30, "gold", "star", -6),
    ...place(door(0, 0, { half: 20, rise: 32 }), { x: doorX, y: doorY, lean: 0.5 }),
  ]);
}

/** A giant juice box with a bent straw, and a cup. */
export function juiceCorner(): string {
  const at = grid(250, 296, 40);
  // The spokes are shares of r, so they fit a slice of any size, but their thickness of 4 stays
  // the same.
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
  // x and y are the middle of the cup's foot; the juice lies at the rim, 24 higher.
  const cup = (x: number, y: number): Part[] => [
    part(
      "cup",
      `M${x - 11} ${y - 24}H${x + 11}L${x + 8} ${y}Q${x} ${y + 4} ${x - 8} ${y}Z`,
      "red",
      {
        shift: [-3, -1],
      },
    ),
    part("juice", oval(x, y - 24, 11, 4.5), "orange", { flat: "light" }),
  ];
  // Two opposite corners of the hatch on the carton's wall y = 1.8. The other two, in the next
  // line, mix their values, in an order that goes round the outline without crossing it.
  const [from, to] = [at(0.42, 1.8, 0.95), at(1.5, 1.8, 1.72)];
  const hatch = polygon(from, at(1.5, 1.8, 0.95), to, at(0.42, 1.8, 1.72));
  // Four stripes 0.24 wide, one every 0.45, hang from the carton's top at 2.3. The last ends at
  // 1.35 + 0.24 = 1.59, inside the wall's width of 1.8.
  const stripes = [0, 0.45, 0.9, 1.35]
    .map((x) =>
      polygon(at(x, 1.8, 2.3), at(x + 0.24, 1.8, 2.3), at(x + 0.24, 1.8, 1.95), at(x, 1.8, 1.95)),
    )
    .join("");
  // The straw's two pieces meet at 276, 130 and come before the carton, which hides the foot. The
  // counter starts at y 1.8, flush with the wall, and its top at 0.78 + 0.16 = 0.94 lies just
  // under the hatch at 0.95 and the cups at 0.96.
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
      left: fill(hatch, tones.mint.line) + fill(stripes, white.base),
    }),
    ...slice(-0.5, at(1.8, 0.9, 1.3), 30),
    softBox("counter", at, [0.44, 1.8, 0.78], [1.26, 0.34, 0.16], "wood"),
    ...cup(...at(0.74, 1.98, 0.96)),
    ...cup(...at(1.28, 1.98, 0.96)),
  ]);
}

/** A jug of lemonade as high as the table is wide. */
export function lemonadeStand(): string {
  // Drawn round 0, 0 so that each lemon can be turned about its own middle.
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
  // The counter's surface starts at 312 - 22 = 290 and would cover the bottom of the jug, so
  // jug-foot draws that strip again afterwards, with the same lower curve as the jug. If the jug's
  // outline changes, the foot has to change with it. The lemonade is drawn from x 190 to 298,
  // wider than the jug, so that it meets both sides.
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
