/*
 * Draws tree houses in three looks, with one, two and three huts, and a stump with fallen boards
 * as the ruin. Trees, huts, ladders, bridges and lanterns are functions that work out their parts
 * from a few points and sizes; the exported functions pick those numbers and list the results from
 * back to front. Crowns and trunks come before the huts, whose decks hide the tops of the trunks,
 * and bridges and ladders follow so that they overlap the decks. The pieces do not know of each
 * other, so moving a hut means moving its trunk, bridge ends and ladder too.
 */
import { building, eavesShadow, porthole } from "../../blocks/architecture";
import { dot, fill, stroke } from "../../blocks/details";
import { type Part, part, place } from "../../blocks/figure";
import { limb, oval, roundRect } from "../../blocks/outlines";
import { type Point, round } from "../../blocks/path";
import { ruin } from "../../blocks/ruins";
import { bell, drum, type Round, tower } from "../../blocks/solids";
import { tones } from "../../blocks/tones";
import { ball, teddyHead } from "../../blocks/toys";

const { biscuit, gold, green, purple, wood } = tones;

/** A cloud of leaves around (x, y). */
function leaves(x: number, y: number, rx: number, ry: number, lobes = 9): Part {
  // Corners between the lobes, evenly spaced around the ellipse. `on(lobes)` falls on `on(0)`
  // again, which lets the loop below close the outline.
  const on = (i: number): Point => {
    const angle = (2 * Math.PI * (i - 0.25)) / lobes;
    // The corners lie at 0.88 of the radius because the arcs bulge outwards from them. For a round
    // crown with nine lobes the bulge ends at about 1.01 of the radius, so `rx` and `ry` are close
    // to the real size.
    return [x + 0.88 * rx * Math.cos(angle), y + 0.88 * ry * Math.sin(angle)];
  };
  let outline = `M${on(0).map(round).join(" ")}`;
  for (let i = 0; i < lobes; i++) {
    const [[x1, y1], [x2, y2]] = [on(i), on(i + 1)];
    // An arc needs a radius of at least half the distance it spans. At 0.56 it is a little flatter
    // than a half circle, which gives soft lobes with clear notches between them.
    const r = round(Math.hypot(x2 - x1, y2 - y1) * 0.56);
    outline += `A${r} ${r} 0 0 1 ${round(x2)} ${round(y2)}`;
  }
  // Start and size are shares of the crown's radii, so the light strokes keep their place on
  // crowns of any size. With a middle of 256 and `rx` 132, -0.72 starts at about 161.
  const tuft = (dx: number, dy: number) =>
    `M${round(x + dx * rx)} ${round(y + dy * ry)}q${round(rx * 0.1)} ${round(-ry * 0.22)} ${round(rx * 0.26)} ${round(-ry * 0.1)}`;
  return part("leaves", `${outline}Z`, "green", {
    shift: [-12, -11],
    inside: stroke(tuft(-0.72, -0.2) + tuft(-0.36, -0.62) + tuft(0.42, -0.5), green.light, 8),
  });
}

/** A fat trunk with roots, standing on (x, y). */
const trunk = (x: number, y: number, half: number, height: number): Part =>
  part(
    "trunk",
    `M${x - half} ${y - height}C${x - half + 6} ${y - 50} ${x - half - 6} ${y - 20} ${x - half - 30} ${y - 4}Q${x - half - 20} ${y + 12} ${x - half + 8} ${y + 8}Q${x} ${y + 30} ${x + half - 6} ${y + 10}Q${x + half + 22} ${y + 12} ${x + half + 30} ${y - 6}C${x + half + 6} ${y - 20} ${x + half - 6} ${y - 50} ${x + half} ${y - height}Z`,
    "wood",
    {
      shift: [-18, -2],
      inside: stroke(
        `M${x - half * 0.4} ${y - 60}q-4 24 -12 42M${x + half * 0.3} ${y - 84}q-4 22 2 44M${x - half * 0.1} ${y - 20}q6 10 2 20`,
        wood.shade,
        5,
      ),
    },
  );

/** A doorway 34 wide standing on 0, 0, its frame so much narrower. */
const arch = (frame: number) =>
  `M${frame - 17} 0V-40A${17 - frame} ${17 - frame} 0 0 1 ${17 - frame} -40V0Z`;

/** A round hut of planks on its deck, under a thatched roof; its door is on the left. */
function hut([x, y, r, h]: Round, rise: number): Part[] {
  // The seams run down to `y + r`, well past the front of the foot at `y + r / 2`, so that they
  // reach the curved edge at any distance from the middle.
  const planks = [-0.72, -0.28, 0.2, 0.66]
    .map((dx) => `M${round(x + dx * r)} ${round(y - h)}V${round(y + r)}`)
    .join("");
  // The roof is 1.3 times as wide as the wall, the same as the deck below, so the two line up at
  // the sides.
  const roof: Round = [x, y - h, r * 1.3, rise];
  // Three strands fan out from the tip and end below the roof's base line, at different shares of
  // the radius so that they look uneven.
  const straw = stroke(
    `M${x} ${y - h - rise}Q${x - r * 0.5} ${y - h - rise * 0.3} ${x - r * 0.7} ${y - h + r * 0.4}M${x} ${y - h - rise}Q${x + r * 0.1} ${y - h - rise * 0.3} ${x + r * 0.1} ${y - h + r * 0.6}M${x} ${y - h - rise}Q${x + r * 0.6} ${y - h - rise * 0.3} ${x + r * 0.86} ${y - h + r * 0.3}`,
    gold.shade,
    4,
  );
  // The frame is the full arch and the dark door the same arch 4 narrower on each side, so it must
  // come second to leave a border. The door is drawn for a hut of radius 50 and scaled by `r /
  // 50`, which keeps its proportion to the wall. The roof goes last, over the top of the wall.
  return [
    ...drum("deck", [x, y + 8, r * 1.3, 9], "wood"),
    tower("hut", [x, y, r, h], "biscuit", {
      inside: stroke(planks, biscuit.shade, 4) + eavesShadow(x, y - h + 2, r * 1.2, "biscuit"),
    }),
    ...place(
      [
        part("door-frame", arch(0), "wood"),
        part("hut-door", arch(4), "night", { flat: "shade", inlaid: true }),
      ],
      {
        x: x - r * 0.34,
        y: y + r * 0.44,
        scale: r / 50,
        lean: 0.14,
      },
    ),
    bell("hut-roof", roof, "gold", { inside: straw }),
  ];
}

/** A ladder leaning from its foot to its top. */
function ladder([x1, y1]: Point, [x2, y2]: Point, width = 30): Part[] {
  // One rung for about every 22 of length. From (176, 388) to (208, 264) the ladder is 128 long,
  // which gives 6. Anything shorter than 11 gets none.
  const steps = Math.round(Math.hypot(x2 - x1, y2 - y1) / 22);
  // Both points describe the left rail; the right one is the same line moved over by `width`. The
  // ladder therefore takes up room to the right of the points passed in.
  const rail = (dx: number) =>
    part("rail", limb(x1 + dx, y1, x2 + dx, y2, 4.5), "red", { shift: [-2, -1] });
  return [
    ...Array.from({ length: steps }, (_, i) => {
      // The 0.6 shifts the rungs slightly towards the top and keeps them off both ends. With six
      // rungs they go from 0.1 to 0.93 of the way.
      const t = (i + 0.6) / steps;
      const [x, y] = [x1 + (x2 - x1) * t, y1 + (y2 - y1) * t];
      return part("rung", limb(x, y, x + width, y, 4), "cream", { shift: [0, -2] });
    }),
    rail(0),
    rail(width),
  ];
}

/** A kite that got caught at 0, 0. */
const kite = (): Part[] => [
  part("tail", limb(8, 34, 30, 58, 2), "white", { flat: "base", weight: 0.5 }),
  part("tail-bow", "M24 52L10 50L14 66L24 56L36 68L38 52Z", "gold", { shift: [-2, -2] }),
  part("kite", "M0 -38L30 -4L8 36L-26 0Z", "purple", {
    shift: [0, 0],
    inside: fill("M0 -40L34 -4L8 40Z", purple.light),
    over: stroke("M0 -38L8 36M-26 0L30 -4", purple.line, 3),
  }),
];

/** An open toy box, a teddy and a ball looking out; 84 wide, standing on 0, 0. */
const toyBox = (): Part[] => [
  part("lid", "M-40 -44L-30 -72H46L42 -44Z", "red", { shift: [-3, -5] }),
  ...place(ball("blue"), { x: 22, y: -34 }),
  ...place(teddyHead(), { x: -12, y: 6, scale: 0.68 }),
  part("box", roundRect(-42, -40, 84, 42, 7), "red", {
    shift: [-6, -5],
    over: dot(0, -19, 8, gold.base),
  }),
];

/** The Clubhouse, first look: a hut in a fat tree. */
export function clanHall(): string {
  // The trunk ends at 366 - 130 = 236, hidden by the hut. The small clumps of leaves come after
  // the hut and cover the ends of its deck, and the ladder's top reaches just under it.
  return building([
    leaves(256, 180, 132, 92, 10),
    ...place(kite(), { x: 346, y: 138, turn: 14 }),
    trunk(256, 366, 46, 130),
    ...hut([256, 240, 52, 70], 88),
    porthole(282, 224, 11),
    leaves(166, 258, 48, 34, 7),
    leaves(346, 258, 48, 34, 7),
    ...ladder([176, 388], [208, 264]),
    ...place(toyBox(), { x: 344, y: 396 }),
  ]);
}

/** A rope bridge sagging between two decks. */
function ropeBridge([x1, y1]: Point, [x2, y2]: Point): Part[] {
  // The control point is 28 below the middle, but a quadratic curve only goes half way to it, so
  // the bridge sags by 14.
  const [middleX, middleY] = [(x1 + x2) / 2, (y1 + y2) / 2 + 28];
  // The first point must be the left one: a negative width would give no planks.
  const count = Math.round((x2 - x1) / 13);
  const planks = Array.from({ length: count }, (_, i) => {
    const t = (i + 0.5) / count;
    // `56 * t * (1 - t)` is the height of the rope's curve worked out by hand, twice 28 times t(1
    // - t). Change the 28 above and this number has to follow, or the planks leave the rope.
    const [x, y] = [x1 + (x2 - x1) * t, y1 + (y2 - y1) * t + 56 * t * (1 - t)];
    return part("plank", roundRect(x - 5.5, y - 5, 11, 14, 3), "wood", { shift: [-2, -2] });
  });
  // Goes out along the upper edge and back along the lower, 5 below, so the rope is a thin filled
  // shape 28 above the planks' line.
  const rope = `M${x1} ${y1 - 28}Q${middleX} ${middleY - 28} ${x2} ${y2 - 28}v5Q${middleX} ${middleY - 22} ${x1} ${y1 - 23}Z`;
  return [part("rope", rope, "cream", { shift: [0, -2], weight: 0.8 }), ...planks];
}

/** Second look: two huts in two trees with a rope bridge. */
export function clanHallBridge(): string {
  // The decks end at about 245 and 290, so the bridge from 238 to 296 overlaps each by a few units
  // and leaves no gap.
  return building([
    leaves(198, 158, 84, 90, 9),
    leaves(326, 186, 72, 72, 8),
    trunk(330, 362, 25, 130),
    trunk(188, 370, 40, 140),
    ...place(kite(), { x: 292, y: 108, turn: 14 }),
    ...hut([338, 238, 37, 54], 66),
    ...hut([184, 222, 47, 70], 92),
    porthole(208, 206, 11),
    ...ropeBridge([238, 236], [296, 246]),
    ...ladder([132, 390], [152, 246]),
    ...place(toyBox(), { x: 364, y: 398, scale: 0.8 }),
  ]);
}

/** Lanterns on one rope that sags from (x1, y) to (x2, y). */
function lanterns(x1: number, x2: number, y: number, sag: number): Part[] {
  // The control point is lowered by twice `sag` so that the rope's lowest point is exactly `sag`
  // below its ends.
  const rope = `M${x1} ${y}Q${(x1 + x2) / 2} ${y + 2 * sag} ${x2} ${y}v4Q${(x1 + x2) / 2} ${y + 2 * sag + 4} ${x1} ${y + 4}Z`;
  const lamps = [0.12, 0.37, 0.63, 0.88].map((t) => {
    // Same curve as the rope, so each lantern hangs from it. With y = 258, a sag of 17 and t =
    // 0.37 the rope is at about 274.
    const [x, hung] = [x1 + (x2 - x1) * t, y + 4 * sag * t * (1 - t)];
    return part("lantern", oval(x, hung + 13, 13, 14), "orange", {
      shift: [-3, -3],
      inside: dot(x - 1, hung + 13, 7.5, gold.light),
    });
  });
  return [part("rope", rope, "cream", { flat: "base", weight: 0.8 }), ...lamps];
}

/** Third look: three huts in one crown, lanterns below them. */
export function clanHallCrown(): string {
  // The top hut comes before the lower two, which stand nearer. The bridge sags to 254 at most,
  // and the lantern rope starts at 258, just beneath it.
  return building([
    leaves(256, 184, 138, 108, 11),
    trunk(256, 368, 58, 130),
    leaves(170, 258, 54, 34, 7),
    leaves(342, 258, 54, 34, 7),
    ...hut([256, 168, 40, 52], 62),
    ...hut([170, 230, 42, 58], 68),
    ...hut([342, 230, 42, 58], 68),
    ...ropeBridge([214, 240], [298, 240]),
    ...lanterns(196, 386, 258, 17),
    ...ladder([166, 390], [176, 256]),
    ...place(toyBox(), { x: 350, y: 398, scale: 0.92 }),
  ]);
}

/** A stump, and boards that have fallen down. */
export function clanHallRuin(): string {
  // The board is drawn around its own middle, so `turn` swings both ends equally. A nail sits 10
  // from each end, whatever the length.
  const board = (x: number, y: number, long: number, turn: number) =>
    place(
      [
        part("board", roundRect(-long / 2, -9, long, 18, 4), "biscuit", {
          shift: [-2, -5],
          over: dot(-long / 2 + 10, 0, 3, wood.line) + dot(long / 2 - 10, 0, 3, wood.line),
        }),
      ],
      { x, y, turn },
    );
  // Written for the stump in this picture: the centre is fixed near that of the cut, and the
  // largest ring stays inside its 60 by 29. Move the stump and these numbers have to move too.
  const rings = [48, 33, 18].map(
    (r) =>
      `<ellipse cx="240" cy="262" rx="${r}" ry="${r / 2}" fill="none" stroke="${wood.base}" stroke-width="4"/>`,
  );
  // The cut is slightly wider than the trunk and covers its straight upper edge, so it has to
  // follow the trunk.
  return ruin(
    [
      trunk(240, 362, 58, 96),
      part("cut", oval(240, 264, 60, 29), "biscuit", { flat: "light", inside: rings.join("") }),
      part("sprout", limb(276, 258, 284, 231, 3.5), "green", { shift: [-1, 0] }),
      part("sprout-leaf", "M284 233C290 215 308 213 316 219C310 233 296 237 284 233Z", "green", {
        shift: [-3, -3],
      }),
      ...board(346, 350, 96, -24),
      ...board(338, 374, 104, 12),
      ...board(160, 382, 84, -8),
      ...ladder([150, 356], [128, 300], 26),
    ],
    [
      [268, 394],
      [392, 340],
    ],
  );
}
