/*
 * Checks the sprite tables against `PICTURE_SIZES` by walking through what the sprites module
 * exports, and tests the functions that choose a picture by level or kind, including their
 * fallbacks.
 */
import { BUILDING_TYPES } from "@/rules";
import { PICTURE_SIZES } from "./pictureSizes";
import * as sprites from "./sprites";

const { buildingSprite, castleSprite, castleTier, monsterLair, monsterSprite, nodeSprite } =
  sprites;

/** The file behind a picture, which only its stand-in in tests can tell. */
function fileOf(source: unknown): string {
  const { testUri } = source as { testUri: string };
  // Turns a path ending in `/game/map/node-gold.webp` into `map/node-gold`, the form of the keys
  // in `PICTURE_SIZES`.
  return testUri.replace(/^.*\/game\//, "").replace(".webp", "");
}

type Found = { file: string; aspect?: number };

/** Every picture in the tables, however deep, with the shape that its record gives. */
function picturesIn(value: unknown): Found[] {
  if (typeof value !== "object" || value === null) return [];
  // Must come before the walk below, which would otherwise go into the picture object itself.
  if ("testUri" in value) return [{ file: fileOf(value) }];
  if ("aspect" in value && "source" in value) {
    return [{ file: fileOf(value.source), aspect: value.aspect as number }];
  }
  return Object.values(value).flatMap(picturesIn);
}

/**
 * The tables for these levels aren't exported. The list of sources shows their files but not their
 * shapes, so the sprites are fetched through the functions.
 */
const grown = [10, 20].flatMap((level) => [
  castleSprite(level),
  ...BUILDING_TYPES.map((type) => buildingSprite(type, level)),
]);
const found = picturesIn([Object.values(sprites), grown]);

test("each sprite has the shape of its own picture", () => {
  const wrong = found.filter(({ file, aspect }) => {
    const [width, height] = PICTURE_SIZES[file as keyof typeof PICTURE_SIZES];
    // Bare pictures have no aspect to compare.
    return aspect !== undefined && aspect !== width / height;
  });
  expect(wrong).toEqual([]);
});

test("every picture that ships is in the tables", () => {
  const used = new Set(found.map(({ file }) => file));
  expect(Object.keys(PICTURE_SIZES).filter((file) => !used.has(file))).toEqual([]);
});

test("art grows at levels 10 and 20", () => {
  expect([0, 9, 10, 19, 20, 40].map(castleTier)).toEqual([0, 0, 1, 1, 2, 2]);
  const mills = [0, 10, 20].map((level) => fileOf(buildingSprite("mill", level).source));
  expect(mills).toEqual(["buildings/mill", "buildings/mill-t2", "buildings/mill-t3"]);
});

// `titan:pumpkins` has no giant picture and gets the ordinary goblins, not the giant ones.
test.each([
  ["wolves", "monsters/skeletons"],
  ["cribGuard", "monsters/dragon"],
  ["golden", "monsters/goblins"],
  ["nonsense", "monsters/goblins"],
  ["titan:sleepyDragon", "monsters/titan_sleepyDragon"],
  ["titan:cribVampire", "monsters/titan_dragon"],
  ["titan:pumpkins", "monsters/goblins"],
])("%s look like %s", (kind, file) => expect(fileOf(monsterSprite(kind).source)).toBe(file));

test.each([
  ["trolls", "lairs/dead-pine"],
  ["golden", "lairs/tent"],
  ["cribGuard", "lairs/crypt"],
  ["titan:sleepyDragon", null],
])("%s camp at %s", (kind, file) => {
  const lair = monsterLair(kind);
  expect(lair ? fileOf(lair.back.source) : null).toBe(file);
});

// `toString` is inherited by every plain object, so it shows that only a table's own rows count.
test.each([
  ["gold", "map/node-gold"],
  ["keys", "map/node-keys"],
  ["toString", "map/node-food"],
])("a node of %s shows %s", (subtype, file) => {
  expect(fileOf(nodeSprite(subtype).source)).toBe(file);
});
