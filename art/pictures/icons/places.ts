/*
 * Draws buildings, rooms and beds as icons. Parts go from back to front, so walls, posts and poles
 * may run on beneath a roof, rail or counter that covers their ends. The crib and the bed borrow a
 * sleeping head and a tuft of hair from the shared blocks. Head and hair are scaled separately but
 * by the same number, 0.42 or 0.38, and then moved as one; changing just one scale would leave the
 * hair too big or too small for the head. The blanket follows and covers whatever reaches below
 * its upper edge.
 */
import { crescent, dot, fill, shine, stroke } from "../../blocks/details";
import { part, place } from "../../blocks/figure";
import { head } from "../../blocks/head";
import { hair } from "../../blocks/hair";
import { star } from "../../blocks/marks";
import { limb, oval, roundRect } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";
import { icon } from "./icon";

/**
 * These colour details inside or on top of parts, while the parts name their own tones. Red serves
 * stripes on white cloth in both the shop and the tent: white is the part's tone and red is added
 * to it.
 */
const { gold, red, sky, white, wood } = tones;

/** The Playhouse at its first look. */
export const castle = () =>
  icon([
    part("pole", limb(64, -2, 64, 22, 4), "gold"),
    part("flag", "M67 -6Q78 -10 86 -5T104 -6L97 5L104 16Q94 20 86 15T67 15Z", "gold"),
    part("wall", "M20 66H108V108Q64 128 20 108Z", "cream", { shift: [-14, -2] }),
    part("door", "M28 113V92A13 15 0 0 1 54 90V118Q38 118 28 113Z", "wood", { shift: [-4, -2] }),
    part(
      "roof",
      "M64 16C74 38 122 42 122 66C122 78 92 86 64 86C36 86 6 78 6 66C6 42 54 38 64 16Z",
      "red",
      {
        shift: [-12, -5],
        over: shine("M24 60Q28 48 40 42", 7),
      },
    ),
    part("crest", oval(74, 80, 19), "gold", {
      shift: [-3, -3],
      over: dot(74, 80, 12, sky.base) + dot(74, 80, 7, white.base),
    }),
  ]);

/** A market stall with an awning. */
export function shop(): string {
  // Straight along the top, with five scallops below, each 22 wide: the curves meet at x = 97, 75,
  // 53 and 31 between the ends at 119 and 9. Their control points at 66 pull the cloth down to
  // about 62, not to 66 itself. The stripes use these same meeting points, so a change here has to
  // be made there too.
  const awning =
    "M26 12H102Q108 12 110 18L119 50C119 66 97 66 97 52C97 66 75 66 75 52C75 66 53 66 53 52C53 66 31 66 31 52C31 66 9 66 9 50L18 18Q20 12 26 12Z";
  // The posts start at 50, under the awning, and end at 100, behind the counter that begins at 82,
  // so neither end shows. Three red stripes cover the first, third and fifth scallops, from 9 to
  // 31, 53 to 75 and 97 to 119, and leave white between them. They run down to 70, beyond the
  // cloth, so that the red fills each scallop to its edge.
  return icon([
    part("back", roundRect(20, 40, 88, 70, 4), "chocolate", { flat: "shade" }),
    part("post", limb(22, 50, 22, 100, 6), "wood"),
    part("post", limb(106, 50, 106, 100, 6), "wood"),
    part("counter", roundRect(12, 82, 104, 34, 8), "wood", {
      inside: stroke("M44 82V118M84 82V118", wood.shade, 4),
    }),
    part("awning", awning, "white", {
      shift: [0, 0],
      inside: fill(
        "M9 70V44L20 8H40L31 50V70ZM53 70V50L56 8H72L75 50V70ZM97 70V50L88 8H108L119 44V70Z",
        red.base,
      ),
    }),
  ]);
}

/** A cot of gold, a baby asleep behind its bars. */
export const crib = () =>
  icon([
    part("pillow", roundRect(12, 16, 104, 52, 22), "white"),
    ...place(
      [
        ...head({ x: 0, y: 0, scale: 0.42 }, { skin: "skinA", mood: "sleep" }),
        ...place(hair.tuft("orange"), { scale: 0.42 }),
      ],
      { x: 64, y: 34 },
    ),
    part("blanket", "M10 74Q64 58 118 74V104H10Z", "purple", { shift: [-5, -5] }),
    ...[27, 46, 64, 82, 101].map((x) =>
      part("bar", limb(x, 76, x, 104, 5), "gold", { shift: [-2, 0] }),
    ),
    part("rail", roundRect(0, 66, 128, 15, 7), "gold"),
    part("rail", roundRect(0, 99, 128, 15, 7), "gold"),
    part("post", limb(6, 44, 6, 118, 10), "gold"),
    part("post", limb(122, 44, 122, 118, 10), "gold"),
  ]);

/** A striped tent. */
export function tent(): string {
  // Kept in a constant because it is used twice, as the outline of the tent and for the crescent
  // of shadow, which has to follow the same edge.
  const canvas = "M64 18C72 40 98 62 118 104Q120 116 108 116H20Q8 116 10 104C30 62 56 40 64 18Z";
  // The stripes fan out from 64,10, just above the tip of the canvas, to bases at 120: -10 to 24,
  // 44 to 84 and 104 to 138, with white gaps of 20 between. The crescent is added after them, or
  // the red would paint over the shadow. The opening is 42 to 86 wide at its foot, a little more
  // than the middle stripe, so that stripe shows above it but not beside it at the ground.
  return icon([
    part("pole", limb(64, 6, 64, 24, 4), "wood"),
    part("flag", "M66 2L94 11L66 22Z", "gold"),
    part("tent", canvas, "white", {
      inside:
        fill("M64 10L-10 120H24ZM64 10L44 120H84ZM64 10L138 120H104Z", red.base) +
        crescent(canvas, [-8, -4], red.line),
    }),
    part("opening", "M64 62C70 80 82 100 86 118H42C46 100 58 80 64 62Z", "chocolate", {
      flat: "shade",
      inlaid: true,
    }),
  ]);
}

/** A little volcano. */
export const volcano = () =>
  icon([
    part(
      "puff",
      "M42 30C30 28 32 12 44 14C46 2 64 0 68 10C78 2 94 8 90 20C102 24 96 38 84 34Z",
      "white",
    ),
    part(
      "mountain",
      "M46 40H82C88 70 104 84 118 106Q122 118 108 118H20Q6 118 10 106C24 84 40 70 46 40Z",
      "wood",
    ),
    part(
      "lava",
      "M42 42Q42 34 50 34H78Q86 34 86 42C90 62 88 78 82 78C74 78 78 62 70 62C62 62 66 96 56 96C46 96 52 70 46 66C38 64 40 52 42 42Z",
      "orange",
      {
        inlaid: true,
      },
    ),
  ]);

/** A door, ajar: it is light inside. */
export const door = () =>
  icon([
    part("frame", "M16 118V58A48 50 0 0 1 112 58V118Z", "stone", { shift: [-6, -5] }),
    part("room", "M30 118V60A34 36 0 0 1 98 60V118Z", "gold", { flat: "light", inlaid: true }),
    part("leaf", "M30 118V60C30 40 44 26 62 25L76 36V122Z", "red", {
      shift: [-5, -3],
      inside: stroke("M46 26V126M61 20V126", red.shade, 4),
      over: dot(66, 82, 6, gold.base),
    }),
    part("step", roundRect(6, 112, 116, 13, 6), "stone"),
  ]);

/** A thatched hut in a tree. */
export const hut = () =>
  icon([
    part("leaves", oval(26, 70, 25) + oval(102, 70, 25) + oval(64, 34, 44), "green"),
    part("trunk", "M48 92H80C80 108 90 114 98 120H30C38 114 48 108 48 92Z", "wood", {
      shift: [-6, -2],
    }),
    part("deck", roundRect(18, 84, 92, 13, 6), "wood", { shift: [-2, -5] }),
    part("wall", "M32 50H96V86H32Z", "biscuit", { shift: [-10, -2] }),
    part("way-in", "M50 86V72A14 14 0 0 1 78 72V86Z", "chocolate", { flat: "line", inlaid: true }),
    part("roof", "M64 4C74 26 100 36 112 54Q64 70 16 54C28 36 54 26 64 4Z", "gold", {
      shift: [-9, -4],
      inside: stroke("M64 10Q48 40 38 58M64 10V62M64 10Q80 40 90 58", gold.shade, 4),
    }),
  ]);

/** A cosy bed for clan mates who stay overnight. */
export const bed = () =>
  icon([
    part("headboard", "M8 62V30Q8 8 64 8T120 30V62Z", "wood", { shift: [-6, -6] }),
    part("pillow", roundRect(18, 26, 92, 46, 20), "white"),
    ...place(
      [
        ...head({ x: 0, y: 0, scale: 0.38 }, { skin: "skinB", mood: "sleep" }),
        ...place(hair.tuft("chocolate"), { scale: 0.38 }),
      ],
      { x: 64, y: 46 },
    ),
    part("blanket", "M6 78Q6 64 20 64H108Q122 64 122 78V108H6Z", "blue", {
      shift: [-8, -6],
      over: fill(star(64, 91, 11), gold.base),
    }),
    part("hem", roundRect(2, 60, 124, 18, 9), "white", { shift: [-3, -4] }),
    part("footboard", roundRect(2, 104, 124, 16, 7), "wood", { shift: [-4, -4] }),
  ]);
