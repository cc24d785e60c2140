/*
 * Draws a pair of round huts under one heart-shaped roof in three looks, and what is left of them
 * as a ruin. Every look is a flat list of parts, ordered from back to front, that `building` or
 * `ruin` turns into a string. Huts come before the heart so that it can lie over their tops, and
 * doors and toys come after it. Small props are drawn around 0, 0 and then moved, scaled or
 * mirrored by `place`, while huts, doors and slide use picture coordinates directly and have to be
 * kept in step by hand.
 */
import { building, bunting, door, eavesShadow, turret } from "../../blocks/architecture";
import { fill, shine, spot, stroke } from "../../blocks/details";
import { type Part, part, place } from "../../blocks/figure";
import { heart } from "../../blocks/marks";
import { limb, oval, roundRect } from "../../blocks/outlines";
import { brokenWall, ruin } from "../../blocks/ruins";
import { type Round, tower } from "../../blocks/solids";
import { type ToneName, tones } from "../../blocks/tones";
import { duck, teddy } from "../../blocks/toys";
import { balloon } from "../../blocks/treats";

const { gold, white } = tones;

/** A heart lying over both huts like a cushion, its tip towards the viewer; (x, y) is the dip between its lobes. */
function heartRoof(x: number, y: number, rim: ToneName = "white"): Part[] {
  // Mirrored around x: 140 to each side at the widest, with the tip 138 below the dip. The lobes
  // rise about 32 above y, so the roof needs that much room over the point passed in.
  const outline = `M${x} ${y + 138}C${x - 80} ${y + 112} ${x - 140} ${y + 76} ${x - 140} ${y + 26}C${x - 140} ${y - 42} ${x - 46} ${y - 52} ${x} ${y}C${x + 46} ${y - 52} ${x + 140} ${y - 42} ${x + 140} ${y + 26}C${x + 140} ${y + 76} ${x + 80} ${y + 112} ${x} ${y + 138}Z`;
  // a quilted cushion: seams both ways, a button where they cross
  const seams = stroke(
    [-3, -2, -1, 0, 1, 2, 3]
      .map(
        (i) =>
          `M${x + 58 * i - 130} ${y - 60}Q${x + 58 * i - 16} ${y + 40} ${x + 58 * i + 130} ${y + 140}M${x + 58 * i + 130} ${y - 60}Q${x + 58 * i + 16} ${y + 40} ${x + 58 * i - 130} ${y + 140}`,
      )
      .join(""),
    tones.pink.shade,
    3.5,
    { opacity: 0.75 },
  );
  // Offsets from the dip, in mirrored pairs apart from the two on the middle line. The x values
  // are multiples of 29, half the 58 between neighbouring seams, so a new seam spacing needs new
  // offsets.
  const dots = [
    [-87, 29],
    [-29, 29],
    [29, 29],
    [87, 29],
    [-58, 3],
    [0, 57],
    [58, 3],
    [-58, 56],
    [58, 56],
    [-29, 83],
    [29, 83],
    [0, 108],
  ]
    .map(([dx, dy]) => spot(x + dx, y + dy, 5.5, 4.5, white.base))
    .join("");
  // The same outline is laid down first, 15 lower, and shows below the pink one as the thickness
  // of the cushion. At y = 160 the pink tip is at 298 and the rim's at 313.
  return [
    ...place([part("heart-edge", outline, rim, { shift: [-6, -4] })], { y: 15 }),
    part("heart-roof", outline, "pink", {
      shift: [-12, -9],
      inside: seams + dots + shine(`M${x - 118} ${y + 10}q6 -32 40 -38`, 10),
    }),
  ];
}

/**
 * The shadow sits 26 below the top of the wall and is a little wider than the hut, so that it
 * spans the full width. For a hut at 336 with height 96 that is 266.
 */
function hut(solid: Round, tone: ToneName): Part {
  const [x, y, r, h] = solid;
  return tower("hut", solid, tone, {
    inside: eavesShadow(x, y - h + 26, r * 1.1, tone),
  });
}

/** The post box that both share. */
const postBox = (): Part[] => [
  part("post", limb(0, 0, 0, -30, 6), "wood", { shift: [-3, 0] }),
  part("post-box", "M-22 -30V-56A22 18 0 0 1 22 -56V-30Z", "red", {
    shift: [-6, -3],
    over: fill(heart(0, -50, 10), white.base),
  }),
];

/** A pair of rubber boots waiting at 0, 0. */
const boots = (tone: ToneName): Part[] =>
  [0, 16].map((x) =>
    part("boot", `M${x - 7} -24H${x + 6}V-10Q${x + 16} -9 ${x + 16} 0H${x - 7}Z`, tone, {
      shift: [-3, -2],
      inside: fill(`M${x - 9} -26H${x + 9}V-18H${x - 9}Z`, white.base),
    }),
  );

/**
 * The x values are fixed and suit huts centred near 178 and 334; only the height of the threshold
 * varies between looks.
 */
const twoDoors = (y: number): Part[] => [
  ...door(178, y, { tone: "orange" }),
  ...door(334, y, { tone: "blue" }),
];

/** The Buddy House, first look: two round huts under one heart. */
export function buddyHall(): string {
  // The huts end at 244 and 268, which leaves a gap of 24 around x = 256. The tip of the heart
  // hangs into its upper part and the post box stands in front of it.
  return building([
    hut([182, 336, 62, 96], "sky"),
    hut([330, 336, 62, 96], "gold"),
    ...heartRoof(256, 160),
    ...twoDoors(362),
    ...place(postBox(), { x: 256, y: 392 }),
    ...place(boots("blue"), { x: 136, y: 382, mirror: true }),
    ...place(boots("red"), { x: 376, y: 382 }),
  ]);
}

/** A slide from the upper floor of one hut past the other's door to the ground. */
const slide = (): Part[] => {
  // The gold sliding surface is this line drawn 17 wide inside the red body. The body's outline in
  // `wide` is a separate set of curves that follows the same course, so a change to one has to be
  // repeated in the other.
  const run = "M196 308C218 308 226 322 248 350C266 374 290 386 334 386";
  // Pushes the two edges apart by about `half` on either side and closes the lower end with a half
  // circle of that radius. With 17 the upper end spans 291 to 325, and the lower end 365 to 399.
  const wide = (half: number) =>
    `M196 ${308 - half}C226 ${308 - half} ${238 + half * 0.6} ${322 - half} ${254 + half} ${346 - half * 0.5}C${270 + half} ${366 - half * 0.5} 300 ${382 - half} 336 ${382 - half}A${half} ${half} 0 0 1 336 ${382 + half}C288 ${382 + half} ${256 - half} ${376 + half} ${238 - half} ${350 + half * 0.5}C${222 - half} ${330 + half * 0.5} 212 ${308 + half} 196 ${308 + half}Z`;
  // The landing comes last because it covers the foot of the upper door, the start of the slide
  // and the tops of the struts.
  return [
    ...door(168, 292, { tone: "orange", rise: 26 }),
    part("slide", wide(17), "red", { shift: [-2, -5], inside: stroke(run, gold.base, 17) }),
    part("strut", limb(140, 306, 152, 336, 4), "wood", { shift: [-1, 0] }),
    part("strut", limb(204, 306, 192, 336, 4), "wood", { shift: [-1, 0] }),
    part("landing", "M130 288H212L222 306H120Z", "wood", { flat: "light" }),
    part("landing-edge", roundRect(118, 304, 106, 12, 5), "wood", { flat: "shade" }),
  ];
};

/** Second look: another storey, and a slide from hut to hut. */
export function buddyHallSlide(): string {
  // The huts are 36 higher than in the first look and the heart moves up by 32 to stay on them.
  // The white hall stands behind and fills the gap between the huts. Only one ground door is
  // listed, as `slide` brings the upper one.
  return building([
    tower("hall", [256, 330, 40, 110], "white"),
    hut([182, 336, 62, 132], "sky"),
    hut([330, 336, 62, 132], "gold"),
    ...heartRoof(256, 128),
    ...door(340, 362, { tone: "blue" }),
    ...slide(),
    ...place(boots("blue"), { x: 150, y: 386, mirror: true }),
  ]);
}

/** A see-saw on a ball, a teddy at one end and a duck at the other. */
const seeSaw = (): Part[] => [
  ...place(teddy("biscuit", "red"), { x: -36, y: -20, scale: 0.5 }),
  ...place(duck(), { x: 34, y: -44, scale: 0.6 }),
  part("ball", oval(0, -12, 13), "purple", { shift: [-4, -4] }),
  part("plank", limb(-50, -18, 50, -34, 5.5), "red", { shift: [-1, -3] }),
];

/** Third look: a clubhouse with a lookout, bunting and a see-saw. */
export function buddyHallClub(): string {
  // The turret's foot at 250 is hidden by the hut and the heart drawn after it. The two strings of
  // bunting end at 246 and 266, just below the tip of the heart.
  return building([
    ...turret([340, 250, 32, 134], { wall: "gold", roof: "blue", rim: "white", rise: 56 }),
    tower("hall", [256, 322, 80, 120], "white"),
    hut([178, 334, 60, 122], "sky"),
    hut([334, 334, 60, 122], "gold"),
    ...heartRoof(256, 150, "gold"),
    ...bunting([122, 270], [246, 320], 8, ["red", "gold", "purple"]),
    ...bunting([266, 320], [390, 270], 8, ["purple", "red", "blue"]),
    ...twoDoors(360),
    ...balloon(136, 346, 44, 17, "red"),
    ...balloon(136, 346, 16, 15, "gold"),
    ...place(seeSaw(), { x: 322, y: 408, scale: 0.88 }),
  ]);
}

/** Two door frames that stand alone, and half a heart. */
export function buddyHallRuin(): string {
  // The shares drop to 0.1 in the middle of the wall, where the frame stands. The frame is drawn
  // around the middle of its threshold, so `turn` tilts it there.
  const rest = (x: number, tone: ToneName, shares: number[], turn: number) => [
    ...brokenWall([x, 338, 58, 44], tone, shares),
    ...place(
      [
        part("frame", "M-31 4V-46A31 31 0 0 1 31 -46V4H20V-46A20 20 0 0 0 -20 -46V4Z", "white", {
          shift: [-4, -3],
        }),
      ],
      { x, y: 364, turn },
    ),
  ];
  // The left side is the curve of a lobe, the right side a zigzag for the torn edge.
  const half =
    "M-4 88C-70 62 -112 30 -112 -10C-112 -58 -44 -70 -6 -34L-18 -14L2 4L-14 24L6 42L-10 62Z";
  // Used twice, so that the white half and the pink one get the same shape and tilt. Buttons
  // passed as `inside` are in the half's own coordinates and tilt with it.
  const heartHalf = (y: number, tone: ToneName, inside = "") =>
    place([part("half-heart", half, tone, { shift: [-8, -6], inside })], { x: 308, y, turn: 16 });
  const dots = [
    [-80, -8],
    [-44, -30],
    [-48, 18],
  ];
  // The white half lies 13 lower and comes first, which gives the broken heart the same thick edge
  // as the whole roof.
  return ruin(
    [
      ...heartHalf(299, "white"),
      ...heartHalf(286, "pink", dots.map(([x, y]) => spot(x, y, 9, 7, white.base)).join("")),
      ...rest(174, "sky", [0.8, 1, 0.3, 0.1, 0.3, 0.9, 0.6], -4),
      ...rest(340, "gold", [0.5, 0.9, 0.3, 0.1, 0.3, 1, 0.8], 6),
      ...place(boots("red"), { x: 368, y: 392 }),
    ],
    [[124, 374]],
  );
}
