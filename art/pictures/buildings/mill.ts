/*
 * Draws a bakery at three stages of growth and once as a wreck, each returned as a single string.
 * Helpers turn a few numbers into lists of parts, and the exported functions spread those lists
 * into one array for building or ruin. The order of that array matters: what stands at the back
 * comes first and later parts cover it. Solids share one tuple of centre x, base y, radius and
 * height, so the top of a solid lies at y minus height.
 */
import {
  awning,
  building,
  chimney,
  door,
  eavesShadow,
  icingDots,
  turret,
} from "../../blocks/architecture";
import { dot, shine, stroke } from "../../blocks/details";
import { type Part, part, place } from "../../blocks/figure";
import { blob, limb, oval } from "../../blocks/outlines";
import { moved, type Point } from "../../blocks/path";
import { ruin } from "../../blocks/ruins";
import { dome, icing, type Round, tower } from "../../blocks/solids";
import { type ToneName, tones } from "../../blocks/tones";
import { cherry, cookie, sprinkles, wheat } from "../../blocks/treats";

const { biscuit, cream } = tones;

/** The Snack Farm, first look: a muffin bakery. */
export function mill(): string {
  // The wall's top is at 340 - 92 = 248, but the muffin dome starts at 258 and is 20 wider on each
  // side. So the dome hides the wall's upper rim and overhangs it like a roof.
  const wall: Round = [256, 340, 104, 92];
  const strands = sprinkles([
    [190, 228, 20],
    [216, 186, -40],
    [252, 164, 10],
    [294, 172, 60],
    [326, 202, -20],
    [282, 218, -10],
    [236, 214, 70],
    [256, 256, 20],
    [206, 258, -60],
    [322, 250, 30],
  ]);
  return building([
    ...chimney(344, 270, 124),
    tower("wall", wall, "biscuit", {
      inside: eavesShadow(256, 266, 124, "biscuit") + icingDots(wall, -6),
    }),
    dome("muffin", [256, 258, 124, 114], "chocolate"),
    icing("icing", [256, 238, 114, 104], "pink", [26, 44, 22, 50, 24, 40, 24], {
      inside: shine("M172 214q14 -46 60 -60", 11) + strands,
    }),
    ...cherry(256, 136),
    ...shopFront(),
  ]);
}

/** Door, awning, wheat and cookies: they stay as the bakery grows. */
function shopFront(): Part[] {
  // These positions are absolute, so a look that uses them must keep its wall centred on 256 with
  // its foot at 340. The list has to follow the wall, or the wall would cover the door.
  return [
    ...door(194, 385, { lean: 7 }),
    awning(150, 240, 312),
    ...wheat(324, 390),
    cookie(134, 372, 12),
    cookie(150, 386, 13),
    cookie(362, 384, 14),
  ];
}

/** A layer of chocolate cake with cream in it, pink icing running over its edge. */
function layer([x, y, r, h]: Round, drops: readonly number[], inside = ""): Part[] {
  // Half an ellipse from the left side to the right, sagging r / 2 in the middle to follow the
  // round front. For the layer at 264 with radius 122 and height 56 it starts at y 240.5 and dips
  // to 301.5.
  const filling = `M${x - r} ${y - h * 0.42}a${r} ${r / 2} 0 0 0 ${2 * r} 0`;
  // The icing's centre lies 4 below the sponge's top and it is 2 wider on each side, so no sponge
  // shows between the two at the rim.
  return [
    tower("sponge", [x, y, r, h], "chocolate", { inside: stroke(filling, cream.base, 12) }),
    icing("icing", [x, y - h + 4, r + 2, r * 0.62], "pink", drops, { inside }),
  ];
}

/** A cookie turning on an axle, with wafers for paddles. */
function cookieWheel(x: number, y: number, r: number): Part[] {
  const paddles = Array.from({ length: 8 }, (_, i) => {
    // Paddles stand 45 degrees apart; the extra 12 keeps them off the upright and level lines, so
    // the wheel looks caught in mid-turn.
    const angle = ((i * 45 + 12) * Math.PI) / 180;
    // A point at a share of the radius along this paddle's angle. The fixed pair lets it be spread
    // into the arguments of limb.
    const at = (reach: number) =>
      [x + reach * r * Math.cos(angle), y + reach * r * Math.sin(angle)] as const;
    return part("paddle", limb(...at(0.8), ...at(1.2), 7.5), "cream", { shift: [-3, -3] });
  });
  // Paddles come first because the cookie must cover their inner ends. With r = 45 they run from
  // 36 to 54, so 9 is hidden and 9 sticks out.
  return [
    ...paddles,
    cookie(x, y, r, "wheel"),
    part("axle", oval(x, y, r * 0.2), "gold", { shift: [-2, -2] }),
  ];
}

/** Second look: a layer cake with a cookie for a mill wheel. */
export function millCake(): string {
  // Same foot and radius as in the first look, but 18 lower, which makes room for the cake and
  // leaves the shop front fitting.
  const wall: Round = [256, 340, 104, 74];
  // These keep to the left and right of the lower layer, because the wheel with its paddles fills
  // x 202 to 310.
  const strands = sprinkles([
    [160, 222, 30],
    [186, 246, -30],
    [332, 244, 10],
    [354, 216, -50],
    [150, 204, -60],
  ]);
  const topStrands = sprinkles([
    [212, 134, 20],
    [240, 112, -40],
    [288, 118, 40],
    [312, 142, -20],
    [262, 140, 70],
  ]);
  // The lower layer must come before the upper one, whose foot at 190 rests on its icing. The
  // wheel follows both, since its centre at 226 lies across the joint between them.
  return building([
    ...chimney(352, 240, 126),
    tower("wall", wall, "biscuit", {
      inside: eavesShadow(256, 272, 124, "biscuit") + icingDots(wall, -6),
    }),
    ...layer([256, 264, 122, 56], [20, 34, 18, 30, 16, 36, 22, 28], strands),
    ...layer(
      [256, 190, 82, 46],
      [18, 30, 16, 32, 18, 26],
      topStrands + shine("M194 136q8 -20 32 -28", 9),
    ),
    ...cherry(256, 96),
    ...cookieWheel(256, 226, 45),
    ...shopFront(),
  ]);
}

/** A doughnut lying flat, half its height under glaze. */
function doughnut(x: number, y: number, r: number, tone: ToneName): Part[] {
  // Half the height of the flattened ring. It shrinks more slowly than the radius, so small
  // doughnuts stay plump: 84 gives 37 and 52 gives 29.
  const thick = r * 0.25 + 16;
  // The first and last dots have i % 3 equal to 0 and sit a little above the centre, the middle
  // two below it, so the row bends with the front of the glaze.
  const dots = [-0.62, -0.2, 0.24, 0.64].map((dx, i) =>
    dot(x + dx * r, y + thick * (i % 3 ? 0.18 : -0.1), 3.6, tones.white.base),
  );
  // The glaze is smaller than the dough and raised by 5, which leaves a band of biscuit showing
  // below it.
  return [
    part("doughnut", oval(x, y, r, thick), "biscuit"),
    icing("glaze", [x, y - 5, r * 0.95, thick * 0.8], tone, [2, 7, 1, 8, 3, 6, 1], {
      inside: dots.join(""),
    }),
  ];
}

/** A doughnut standing on its edge; one sees through its hole. */
function doughnutRing(x: number, y: number, r: number): Part[] {
  // the mirrored oval runs the other way round, which cuts it out
  const ring = (outer: number, hole: number) =>
    oval(x, y, outer) + moved(oval(0, 0, hole), { x, y, mirror: true });
  // The glaze has a smaller rim and a larger hole than the dough, so biscuit shows along both
  // edges. The sprinkles lie about 0.67 r from the centre, midway across the glaze.
  return [
    part("ring", ring(r, r * 0.33), "biscuit"),
    part("ring-glaze", ring(r * 0.86, r * 0.46), "pink", {
      inlaid: true,
      inside: sprinkles([
        [x - r * 0.5, y + r * 0.45, 30],
        [x + r * 0.66, y - r * 0.1, -70],
        [x + r * 0.34, y + r * 0.58, -10],
        [x - r * 0.68, y - r * 0.04, 80],
        [x + r * 0.3, y - r * 0.58, 30],
      ]),
      over: shine(
        `M${x - r * 0.5} ${y - r * 0.44}q${r * 0.14} ${-r * 0.16} ${r * 0.34} ${-r * 0.22}`,
        7,
      ),
    }),
  ];
}

/** It runs from tier to tier and gathers above the wheel. */
const SYRUP: Point[] = [
  [246, 106],
  [267, 106],
  [268, 132],
  [279, 152],
  [267, 166],
  [276, 184],
  [268, 200],
  [282, 214],
  [322, 226],
  [306, 250],
  [256, 256],
  [204, 248],
  [192, 224],
  [230, 214],
  [245, 200],
  [234, 182],
  [247, 166],
  [236, 150],
  [246, 132],
];

/** Third look: a palace of sweets; syrup falls from its doughnut tower and drives the wheel. */
export function millPalace(): string {
  const wall: Round = [256, 340, 108, 74];
  // The turrets come first to stand behind the wall. The doughnuts are piled from the bottom up,
  // each overlapping the one below, and the syrup runs over them. The wheel follows the syrup and
  // covers the middle of its pool, which shows on both sides from 192 to 322.
  return building([
    ...[152, 360].flatMap((x) => [
      ...cherry(x, 106, 12),
      ...turret([x, 300, 30, 118], { wall: "biscuit", roof: "mint", rim: "gold", rise: 72 }),
    ]),
    tower("wall", wall, "biscuit", {
      inside: eavesShadow(256, 272, 122, "biscuit") + icingDots(wall, -6),
    }),
    ...layer([256, 268, 118, 50], [20, 34, 18, 30, 16, 36, 22, 28]),
    ...doughnut(256, 214, 84, "chocolate"),
    ...doughnut(256, 182, 68, "mint"),
    ...doughnut(256, 154, 52, "white"),
    ...doughnutRing(256, 104, 46),
    part("syrup", blob(SYRUP), "gold", { shift: [-5, -3], over: shine("M252 122q-4 10 -2 18", 5) }),
    ...cookieWheel(256, 264, 35),
    ...shopFront(),
  ]);
}

/** A sack that has tipped over, flour running out; it lies on 0, 0. */
const tippedSack = (): Part[] => [
  part("flour", "M-62 4C-66 -12 -44 -20 -30 -18L-14 -6L-20 8Q-48 14 -62 4Z", "white", {
    shift: [-3, -4],
  }),
  part(
    "sack",
    "M-22 -32C0 -46 44 -48 52 -24C58 -2 46 10 20 10C0 10 -16 10 -24 2Q-30 -16 -22 -32Z",
    "biscuit",
    {
      inside: stroke("M4 -30q14 -6 28 0M8 -18q10 -4 20 0", biscuit.shade, 4),
    },
  ),
  part("sack-mouth", oval(-22, -15, 8, 18), "biscuit", { flat: "shade" }),
];

/** Crumbs, half a muffin, a crooked awning and a tipped sack. */
export function millRuin(): string {
  // The arcs from 246 256 to 268 310 are the tooth marks. The icing below repeats them number for
  // number, so change both paths together or the bitten edges will no longer meet.
  const bite =
    "M150 322C140 262 174 232 216 236C232 238 244 246 246 256A17 17 0 0 0 252 284A18 18 0 0 0 268 310A15 15 0 0 0 276 330L262 372Q212 388 164 366Z";
  // Starts 8 further left than the muffin to overhang it, and returns from the bite in scallops
  // that form the drips.
  const top =
    "M142 318C134 250 172 222 214 226C236 228 250 240 246 256A17 17 0 0 0 252 284A18 18 0 0 0 268 310C258 326 248 312 240 316C230 334 216 320 208 322C196 342 184 324 176 324C164 338 150 332 142 318Z";
  const pleats = "M178 330L184 374M206 334L208 380M236 332L232 378";
  // The awning is drawn around 0, 0 so that place can tilt it and then set it on the posts. The
  // half muffin comes before its icing, and the sack and crumbs lie in front.
  return ruin(
    [
      part("post", limb(300, 330, 294, 258, 5), "wood", { shift: [-2, 0] }),
      part("post", limb(370, 336, 364, 278, 5), "wood", { shift: [-2, 0] }),
      ...place([awning(-38, 38, 0)], { x: 330, y: 242, turn: 13 }),
      part("half-muffin", bite, "chocolate", { inside: stroke(pleats, tones.chocolate.light, 5) }),
      part("half-icing", top, "pink", {
        inside: sprinkles([
          [178, 276, 30],
          [206, 250, -30],
          [220, 290, 60],
        ]),
      }),
      ...place(tippedSack(), { x: 344, y: 366 }),
      cookie(302, 388, 10),
      cookie(150, 390, 12),
      ...[
        [286, 352],
        [306, 362],
        [272, 398],
      ].map(([x, y]) => part("crumb", oval(x, y, 6, 5), "biscuit", { shift: [-2, -2] })),
    ],
    [
      [128, 346],
      [384, 322],
    ],
  );
}
