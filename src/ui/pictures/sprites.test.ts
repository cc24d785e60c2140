/*
 * Checks the sprite tables through the file names behind their pictures: the list for loading
 * ahead, art by level, and the fallbacks for monsters, lairs and nodes.
 */
import {
  ALL_SPRITE_SOURCES,
  buildingSprite,
  castleTier,
  monsterLair,
  monsterSprite,
  nodeSprite,
} from "./sprites";

/** The file behind a picture, which only its stand-in in tests can tell. */
function fileOf(source: unknown): string {
  const { testUri } = source as { testUri: string };
  return testUri.replace(/^.*\/game\//, "").replace(".webp", "");
}

test("every sprite is loaded ahead, the three that serve twice also twice", () => {
  const files = ALL_SPRITE_SOURCES.map(fileOf);
  // The three files that stand twice are the dragon, the giant dragon and the sleepy dragon. Both
  // numbers change when art is added to the tables.
  expect([files.length, new Set(files).size]).toEqual([164, 161]);
});

test("art grows at levels 10 and 20", () => {
  expect([0, 9, 10, 19, 20, 40].map(castleTier)).toEqual([0, 0, 1, 1, 2, 2]);
  const mills = [0, 10, 20].map((level) => fileOf(buildingSprite("mill", level).source));
  expect(mills).toEqual(["buildings/mill", "buildings/mill-t2", "buildings/mill-t3"]);
});

// Golden has a picture only as a giant, so the plain kind falls back to goblins. A giant without a
// picture gets the small goblins too, not the giant ones.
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
  // The sleepy dragon has no lair and lodges with no other kind, so the result is undefined.
  const lair = monsterLair(kind);
  expect(lair ? fileOf(lair.back.source) : null).toBe(file);
});

test.each([
  ["gold", "map/node-gold"],
  ["keys", "map/node-keys"],
  ["toString", "map/node-food"],
])("a node of %s shows %s", (subtype, file) => {
  expect(fileOf(nodeSprite(subtype).source)).toBe(file);
});
