/*
 * Draws a striped tent camp in three looks and as a ruin, each returned as one string of SVG. The
 * exported functions take no arguments: they spread the part lists of the small functions into one
 * flat list and hand it to `building` or `ruin`. Order in that list matters, because far things
 * come first and near things later, so a moved entry can end up hidden. Nothing is kept between
 * calls. Positions are plain numbers with y growing downwards, so a tent and whatever stands on or
 * against it have to be moved together.
 */
import { building, flag, valance } from "../../blocks/architecture";
import { dot, fill, spot, stroke } from "../../blocks/details";
import { type Part, part, place } from "../../blocks/figure";
import { limb, oval, roundRect } from "../../blocks/outlines";
import { type Point, round } from "../../blocks/path";
import { ruin } from "../../blocks/ruins";
import { bell, type Round, tower } from "../../blocks/solids";
import { type ToneName, tones } from "../../blocks/tones";
import { teddy } from "../../blocks/toys";
import { cushion } from "../../blocks/treats";

const { night, orange, red, white, wood } = tones;

const at = (x: number, y: number) => `${round(x)} ${round(y)}`;

/** Every other stripe around a tent; `outline` gets its two sides as places on a front of radius 1. */
function stripes(count: number, outline: (from: Point, to: Point) => string): string {
  // Runs along the front half of the ellipse from left to right: `on(0)` is (-1, 0), the middle is
  // (0, 0.5) and `on(count)` is (1, 0). The y is already halved for the flattened view, so callers
  // multiply both values by the same radius.
  const on = (i: number): Point => {
    const angle = (Math.PI * i) / count;
    return [-Math.cos(angle), Math.sin(angle) / 2];
  };
  // Sectors 0-1, 2-3 and so on are filled and the ones between stay bare. An odd count puts colour
  // at both edges: 9 gives five stripes, the last from 8 to 9. An even count would leave the right
  // edge bare.
  return Array.from({ length: Math.ceil(count / 2) }, (_, i) => {
    const [from, to] = [on(2 * i), on(2 * i + 1)];
    // Stripes that start well over to the right take the darker tone, which makes the flat fill
    // look round.
    return fill(outline(from, to), from[0] > 0.5 ? orange.shade : orange.base);
  }).join("");
}

/** A round striped tent: radius and height of its wall, then how high the roof rises above it. */
function tent([x, y, r, h]: Round, rise: number): Part[] {
  // `| 1` forces an odd number, as `stripes` needs for colour at both edges. A radius of 48 gives
  // 4, which becomes 5; a radius of 102 gives 9, which stays.
  const count = Math.round(r / 12) | 1;
  const roof: Round = [x, y - h, r * 1.17, rise];
  const rim = roof[2];
  // The lower edge is a straight line between two points of a curve, so it is dropped by 4 to
  // reach past the bulge of the wall's foot.
  const wallStripe = ([x1, y1]: Point, [x2, y2]: Point) =>
    `M${at(x + x1 * r, y + y1 * r - h)}L${at(x + x2 * r, y + y2 * r - h)}V${round(y + y2 * r + 4)}L${at(x + x1 * r, y + y1 * r + 4)}Z`;
  // Both sides of a roof stripe start from the tip and curve out to the rim. The control point in
  // `bend` lies at 0.62 of the way outwards but only about a third of the way up, which makes the
  // roof sag inwards like cloth.
  const roofStripe = ([x1, y1]: Point, [x2, y2]: Point) => {
    const bend = ([dx, dy]: Point) =>
      at(x + dx * rim * 0.62, roof[1] - rise * 0.34 + (dy * rim) / 2);
    const end = ([dx, dy]: Point) => at(x + dx * rim, roof[1] + dy * rim);
    const tip = at(x, roof[1] - rise);
    return `M${tip}Q${bend([x1, y1])} ${end([x1, y1])}L${end([x2, y2])}Q${bend([x2, y2])} ${tip}Z`;
  };
  return [
    tower("canvas", [x, y, r, h], "white", {
      inside: stripes(count, wallStripe),
    }),
    valance(x, roof[1] + 2, rim, 15, "blue"),
    bell("tent-roof", roof, "white", { inside: stripes(count, roofStripe) }),
  ];
}

/** The way into a tent, its flaps tied back; (x, y) is the middle of the threshold. */
function flaps(x: number, y: number, scale = 1): Part[] {
  // `side` mirrors the x values, but in `2 + 4 * side` it sets a height: the left hem ends at -2
  // and the right one at 6. That follows the threshold of the way in, which slopes from -4 on the
  // left to 6 on the right.
  const flap = (side: -1 | 1) =>
    part(
      "flap",
      `M${2 * side} -72C${10 * side} -44 ${20 * side} -30 ${24 * side} -26Q${19 * side} -12 ${26 * side} ${2 + 4 * side}H${38 * side}V-50Q${20 * side} -74 ${2 * side} -72Z`,
      "orange",
      { shift: [-4, -2], over: dot(27 * side, -26, 4, tones.blue.base) },
    );
  return place(
    [
      part("way-in", "M0 -72C-24 -70 -36 -40 -36 -4Q0 10 36 6C36 -36 24 -70 0 -72Z", "night", {
        flat: "shade",
      }),
      flap(-1),
      flap(1),
    ],
    { x, y, scale },
  );
}

/** The crews' sign: a wooden spoon and a pillow, crossed. */
function crossedArms(x: number, y: number, scale = 1): Part[] {
  // The pillow is turned on its own before the whole sign is scaled and moved, so the turn leaves
  // the spoon as it is.
  const pillow = part("pillow", cushion(94, 60), "blue", {
    inside: stroke("M-28 -14q28 12 56 0", tones.blue.shade, 5),
  });
  return place(
    [
      ...place([pillow], { turn: -42 }),
      part("spoon", limb(34, 38, -14, -18, 6.5), "wood", { shift: [-2, -2] }),
      part(
        "spoon-bowl",
        "M-44 -40C-50 -58 -30 -68 -16 -54C-4 -41 -8 -16 -18 -14C-32 -14 -40 -26 -44 -40Z",
        "wood",
        { shift: [-4, -4], inside: spot(-28, -41, 10, 13, wood.shade) },
      ),
    ],
    { x, y, scale },
  );
}

/** A teddy with rings on its tummy and a sucker arrow on its forehead, sitting on (x, y). */
function target(x: number, y: number, scale: number): Part[] {
  // The dots go from large to small, since a larger one added later would cover those before it.
  const rings = part("rings", oval(0, -26, 21), "white", {
    inlaid: true,
    shift: [0, 0],
    over: dot(0, -26, 14.5, red.base) + dot(0, -26, 8, white.base) + dot(0, -26, 3.6, red.base),
  });
  const arrow = [
    part("shaft", limb(4, -104, 22, -140, 3), "gold", { shift: [-1, 0] }),
    part("sucker", oval(4, -103, 11, 7), "red", { shift: [-2, -2] }),
  ];
  // Rings and arrow are drawn in the teddy's own units and placed together with it, so they stay
  // on tummy and forehead at any scale.
  return place([...teddy("biscuit", "blue"), rings, ...arrow], { x, y, scale });
}

/** The Pillow Camp, first look: a round striped tent. */
export function barracks(): string {
  // The flag stands on the tip of the roof: 338 - 82 - 148 = 108. The threshold of the flaps lies
  // on the curved foot of the wall: 72 left of the middle, a wall of radius 102 comes down to
  // about 338 + 36 = 374. Change the tent and both have to be worked out again.
  return building([
    ...tent([256, 338, 102, 82], 148),
    ...flag(256, 108, 40, "blue"),
    ...crossedArms(256, 214, 1.15),
    ...flaps(184, 374),
    ...target(344, 392, 0.86),
  ]);
}

/** An arch of bars to climb on, its foot in the middle at (x, y). */
function climbingArch(x: number, y: number, r: number): Part[] {
  const back: Point = [16, -24];
  const leg = 36;
  const arch = ([dx, dy]: Point, tone: ToneName) => {
    const [cx, low] = [x + dx, y + dy];
    // The bar is 11 thick, so the inner curve has a radius 11 smaller and the `h-11` at the foot
    // has to match it. A radius of 11 or less leaves no opening.
    const inner = r - 11;
    return part(
      "arch",
      `M${at(cx - r, low)}V${round(low - leg)}A${r} ${r} 0 0 1 ${at(cx + r, low - leg)}V${round(low)}h-11V${round(low - leg)}A${inner} ${inner} 0 0 0 ${at(cx - inner, low - leg)}V${round(low)}Z`,
      tone,
      { shift: [-3, -3] },
    );
  };
  // The rungs start at `r - 5`, about the middle of the bar, and end at the same spot on the rear
  // arch, offset by `back`. At 0 degrees with r = 34 and the foot at (350, 386), a rung goes from
  // (321, 350) to (337, 326).
  const rungs = [0, 36, 72, 108, 144, 180].map((degrees) => {
    const angle = (degrees * Math.PI) / 180;
    const [rx, ry] = [x - (r - 5) * Math.cos(angle), y - leg - (r - 5) * Math.sin(angle)];
    return part("rung", limb(rx, ry, rx + back[0], ry + back[1], 4.5), "gold", { shift: [-1, -1] });
  });
  return [arch(back, "red"), ...rungs, arch([0, 0], "red")];
}

/** Second look: two tents and a climbing frame. */
export function barracksTents(): string {
  return building([
    ...tent([332, 312, 54, 78], 96),
    ...flag(332, 140, 34, "red"),
    ...tent([212, 338, 82, 104], 146),
    ...flag(212, 90, 35, "blue"),
    ...crossedArms(212, 190, 1.05),
    ...flaps(164, 372),
    ...climbingArch(350, 386, 34),
    ...target(320, 398, 0.62),
  ]);
}

/** Cushions in two rows around (x, y), on the half away from the viewer or towards them. */
function cushionRing([x, y, r, h]: Round, half: "back" | "front"): Part[] {
  const count = 9;
  const sign = half === "front" ? 1 : -1;
  // Half steps keep the angles between 10 and 170 degrees, so the two halves of the ring do not
  // put cushions on the same spot at the sides. The sort goes from far to near: the back half
  // begins with its middle, the front half ends with it. `i` is carried along because the colours
  // alternate by place in the ring, not by drawing order.
  const places = Array.from({ length: count }, (_, i) => (Math.PI * (i + 0.5)) / count)
    .map((angle, i) => ({ angle, i }))
    .sort((a, b) => sign * (Math.sin(a.angle) - Math.sin(b.angle)));
  return places.flatMap(({ angle, i }) =>
    [0, 1].flatMap((row) => {
      // Cushions narrow from 58 in the middle to about 32 at the sides, as if seen at an angle.
      // Each is 5 higher than half the wall, so the upper row overlaps the lower.
      const [width, height] = [26 + 32 * Math.sin(angle), h / 2 + 5];
      const tone = row ? (["orange", "white"] as const)[i % 2] : "blue";
      // plump, without tips: small tips would be nothing but contour
      const plump = roundRect(-width / 2, -height / 2, width, height, 12);
      return place([part("cushion", plump, tone, { shift: [-6, -6] })], {
        x: x - r * Math.cos(angle),
        y: y + ((sign * r) / 2) * Math.sin(angle) - h * (0.25 + row / 2),
      });
    }),
  );
}

/** Third look: an arena of cushions, flags all round. */
export function barracksArena(): string {
  // Both halves share this ring, and the tents stand between them in the list. The gold flags are
  // at 256 - 122 and 256 + 122, its outermost points.
  const ring: Round = [256, 334, 122, 60];
  return building([
    ...cushionRing(ring, "back"),
    part("sand", oval(256, 322, 122, 58), "biscuit", { flat: "light" }),
    ...tent([206, 300, 62, 92], 122),
    ...tent([322, 292, 48, 72], 92),
    ...flag(206, 92, 36, "blue"),
    ...flag(322, 134, 36, "red"),
    ...crossedArms(206, 172, 0.9),
    ...target(304, 332, 0.8),
    ...cushionRing(ring, "front"),
    ...flag(134, 280, 74, "gold"),
    ...place(flag(0, 0, 74, "gold"), { x: 378, y: 280, mirror: true }),
    ...flaps(180, 386, 0.95),
  ]);
}

/** A torn tent that has sunk down over its bent pole. */
export function barracksRuin(): string {
  const canvas =
    "M120 352C124 318 146 316 160 300C176 280 196 284 212 254C220 238 240 236 250 254C262 280 286 268 306 288C326 306 366 306 388 346C392 366 360 378 330 376C300 392 214 394 188 378C160 384 118 376 120 352Z";
  // Three closed shapes in one path, filled as the orange stripes of the slumped canvas.
  const folds =
    "M212 254C190 300 168 330 140 376H182C196 336 212 306 224 250ZM238 250C244 300 240 340 232 392H280C278 340 268 300 250 254ZM300 284C316 310 326 340 326 380H372C366 340 350 316 322 298Z";
  // The two pole pieces meet at (226, 250), which gives the bend, and the canvas after them hides
  // the lower end. The stitches start on the edges of the patch and point 6 outwards, so they must
  // move with it.
  return ruin(
    [
      part("pole", limb(230, 300, 226, 250, 6), "wood", { shift: [-2, 0] }),
      part("pole", limb(226, 250, 254, 220, 6), "wood", { shift: [-2, 0] }),
      part(
        "flag",
        "M252 214C270 214 286 226 288 250L276 246L268 256C266 240 258 232 248 230Z",
        "blue",
        {
          shift: [-3, -4],
        },
      ),
      part("canvas", canvas, "white", { inside: fill(folds, orange.base) }),
      part("tear", "M304 330L318 312L322 330L340 326L330 346L314 342L300 352Z", "night", {
        flat: "shade",
        inlaid: true,
      }),
      part("patch", roundRect(150, 322, 34, 30, 5), "blue", {
        inlaid: true,
        shift: [0, 0],
        over: stroke(
          "M150 332h-6M150 344h-6M184 332h6M184 344h6M160 322v-6M174 322v-6",
          night.shade,
          3,
        ),
      }),
      ...place(teddy("biscuit", "blue"), { x: 356, y: 396, scale: 0.62, turn: 10 }),
    ],
    [
      [136, 392],
      [392, 330],
    ],
  );
}
