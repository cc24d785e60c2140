/** A picture that the game ships: its canvas in drawing units and the size of the exported file. */
export interface Picture {
  width: number;
  height: number;
  /**
   * The helpers below fix one side and derive the other from the canvas, so both axes keep the
   * same scale up to rounding. The checks compare a rendered picture with these numbers exactly.
   */
  pixels: [width: number, height: number];
  /** Glows and bubbles: 256 colours would show as bands in them. */
  soft?: true;
  /** Of the palette, if not the best: what is exported large does with fewer colours. */
  quality?: number;
}

/**
 * Fixes the height in pixels, whatever the shape: a canvas of 250 × 320 at 480 becomes 375 × 480,
 * and one of 320 × 277 at 320 becomes 370 × 320, wider than it is tall.
 */
const tall = (width: number, height: number, pixelHeight: number): Picture => ({
  width,
  height,
  pixels: [Math.round((pixelHeight * width) / height), pixelHeight],
});

/**
 * Fixes the width in pixels: a canvas of 1000 × 2040 at 1250 becomes 1250 × 2550.
 */
const wide = (width: number, height: number, pixelWidth: number): Picture => ({
  width,
  height,
  pixels: [pixelWidth, Math.round((pixelWidth * height) / width)],
});

/** `longer` pixels on the longer side. */
const within = (width: number, height: number, longer: number): Picture =>
  width > height ? wide(width, height, longer) : tall(width, height, longer);

/**
 * Returns a copy, as `lighter` does, so the two can wrap any of the size helpers without changing
 * what they were given.
 */
const soft = (picture: Picture): Picture => ({ ...picture, soft: true });

const lighter = (picture: Picture): Picture => ({ ...picture, quality: 84 });

/**
 * Calls `entry` anew for each name, so no two names share a Picture object. A name that occurs
 * twice keeps its last entry.
 */
function each<T>(names: readonly string[], entry: (name: string) => T): Record<string, T> {
  return Object.fromEntries(names.map((name) => [name, entry(name)]));
}

/**
 * Trimming first keeps the line breaks and indents of the long lists below from yielding empty
 * names.
 */
const words = (text: string) => text.trim().split(/\s+/);

/**
 * One more name here asks for five more pictures: three looks, a ruin and a little house. The
 * order matters as well, since the City scene deals out the little houses in catalog order.
 */
const BUILDINGS = words(
  "keep mill quarry barracks wall heroHouse university hospital clanHall buddyHall",
);
/**
 * The keep and the wall have no ruin, which leaves eight types that do.
 */
const RUINS = BUILDINGS.filter((type) => type !== "keep" && type !== "wall");

/**
 * Later keys replace earlier ones. The first spread already enters `keep-t3` at 768 pixels, so its
 * own line must stay below that spread for the 1152 to hold.
 */
const buildings = {
  ...each(
    BUILDINGS.flatMap((type) => [type, `${type}-t2`, `${type}-t3`]),
    () => tall(512, 512, 768),
  ),
  // also fills the login screen
  "keep-t3": tall(512, 512, 1152),
  ...each(
    RUINS.map((type) => `${type}-ruin`),
    () => tall(512, 512, 768),
  ),
  ...each([...BUILDINGS.map((type) => `little-${type}`), "construction"], () =>
    tall(512, 512, 512),
  ),
};

/**
 * The main island and the strips share a canvas width of 1000 and 1250 pixels, so they line up at
 * one scale: a strip of 1000 × 500 comes out as 1250 × 625. The checks look for plain sea along
 * the seams of the names that begin with `iso-strip`.
 */
const city = {
  "iso-main": lighter(wide(1000, 2040, 1250)),
  ...each(
    [0, 1, 2, 3, 4, 5, 6, 7].map((row) => `iso-strip-${row}`),
    () => lighter(wide(1000, 500, 1250)),
  ),
  clouds: wide(1000, 750, 1200),
  ...each(["forest", "strip", "bottom"], () => tall(64, 32, 32)),
  "wall-wood": wide(1100, 253, 1100),
  "wall-t1": wide(1100, 182, 1100),
  "wall-t2": wide(1100, 229, 1100),
  "wall-t3": wide(1100, 377, 1100),
  sign: tall(233, 320, 320),
  "tree-pine": tall(119, 320, 480),
  dust: tall(128, 128, 192),
};

/**
 * Most nodes get 480 pixels on their longer side, by `wide` or `tall` as the canvas asks.
 * `node-cakes` fixes the height although its canvas is slightly wider, so it comes out 488 × 480.
 */
const map = {
  "castle-t1": wide(320, 234, 640),
  "castle-t2": wide(320, 295, 640),
  "castle-t3": wide(320, 313, 640),
  "shield-back": soft(wide(400, 397, 640)),
  "shield-front": soft(wide(400, 397, 640)),
  ...each(["shadow", "titan-glow", "glow-monster", "glow-node"], () => soft(tall(256, 128, 128))),
  "camp-ground": wide(320, 173, 320),
  "node-food": wide(320, 235, 480),
  "node-ore": tall(320, 321, 480),
  "node-gold": tall(250, 320, 480),
  "node-gems": wide(320, 278, 480),
  "node-toys": wide(320, 228, 480),
  "node-cakes": tall(320, 315, 480),
  "node-keys": wide(320, 294, 480),
  "node-candies": tall(306, 320, 480),
  "crib-plaza": wide(640, 335, 1280),
  "crib-island": wide(640, 333, 1280),
  crib: wide(640, 708, 960),
  "crib-won": wide(610, 660, 960),
};

/**
 * Makes a group that differs in width alone. One canvas height and one pixel height give all its
 * members the same scale, so their drawings keep their relative sizes.
 */
const widths = (table: Record<string, number>, height: number, pixelHeight: number) =>
  each(Object.keys(table), (name) => tall(table[name], height, pixelHeight));

/**
 * At 480 pixels for 384 units each unit is 1.25 pixels: the recruit's 214 units become 267.5,
 * rounded to 268.
 */
const troops = widths(
  {
    recruit: 214,
    soldier: 210,
    hunter: 215,
    attacker: 209,
    defender: 256,
    eliteHunter: 239,
    eliteAttacker: 216,
    eliteDefender: 228,
  },
  384,
  480,
);

/**
 * Canvas widths in drawing units, for a height of 384. They stand apart from `widths` because each
 * hero also goes through `lighter`.
 */
const HERO_WIDTHS: Record<string, number> = {
  wayfarer: 197,
  ranger: 255,
  mudfoot: 339,
  bogWitch: 293,
  catFighter: 259,
  pirate: 241,
  pumpkin: 223,
  bee: 240,
  chef: 194,
  dino: 318,
  ninja: 284,
  robot: 199,
  astronaut: 202,
  unicorn: 226,
};
/**
 * Three pixels to a unit: the wayfarer is 591 × 1152.
 */
const heroes = each(Object.keys(HERO_WIDTHS), (name) =>
  lighter(tall(HERO_WIDTHS[name], 384, 1152)),
);

/**
 * Titans have the same canvas height as the others but 768 pixels instead of 480, so 2 pixels to a
 * unit against 1.25. The crabs have a lower canvas of their own and can't go through `widths`.
 */
const monsters = {
  ...widths(
    {
      goblins: 351,
      skeletons: 273,
      wraiths: 286,
      dragon: 223,
      pumpkins: 216,
      socks: 222,
      snowmen: 283,
      bunnies: 174,
    },
    384,
    480,
  ),
  crabs: tall(384, 377, 480),
  ...widths(
    {
      titan_goblins: 311,
      titan_skeletons: 284,
      titan_wraiths: 284,
      titan_dragon: 240,
      titan_sleepyDragon: 265,
      titan_golden: 327,
    },
    384,
    768,
  ),
};

/**
 * The pixel height, not the canvas, sets the detail: `crypt` and `logs` are both 320 units high,
 * but one is exported at 320 pixels and the other at 192.
 */
const lairs = {
  tent: tall(320, 277, 320),
  grave: tall(320, 255, 320),
  "dead-pine": tall(320, 289, 320),
  crypt: tall(242, 320, 320),
  logs: tall(288, 320, 192),
  cross: tall(320, 301, 192),
  lantern: tall(226, 320, 192),
  obelisk: tall(260, 320, 192),
};

const magic = { wizard: tall(238, 320, 480), scout: tall(142, 320, 320) };

const events = { growth: tall(244, 320, 320) };

/**
 * Trees stand and rocks lie, so `within` picks the side to fix: `tree` becomes 202 × 384 and
 * `rock` 384 × 296.
 */
const decor = {
  tree: within(168, 320, 384),
  "tree-oak": within(247, 320, 384),
  "tree-cone": within(164, 320, 384),
  "tree-fat": within(290, 320, 384),
  "tree-dark": within(270, 320, 384),
  "tree-cone-dark": within(166, 320, 384),
  "tree-fall": within(256, 320, 384),
  "tree-fat-fall": within(275, 320, 384),
  rock: within(320, 247, 384),
  "rock-tall": within(239, 320, 384),
  mushrooms: within(320, 297, 384),
  bush: within(320, 259, 384),
  stump: within(320, 227, 384),
  flowers: within(320, 255, 384),
};

/**
 * The names of `decor` again on canvases of about half the size. With 192 pixels instead of 384
 * the scale stays at 1.2 pixels to a unit. They need a folder of their own in the catalog, as the
 * names would clash.
 */
const mapDecor = {
  tree: within(84, 160, 192),
  "tree-oak": within(123, 160, 192),
  "tree-cone": within(82, 160, 192),
  "tree-fat": within(145, 160, 192),
  "tree-dark": within(135, 160, 192),
  "tree-cone-dark": within(83, 160, 192),
  "tree-fall": within(128, 160, 192),
  "tree-fat-fall": within(137, 160, 192),
  rock: within(160, 123, 192),
  "rock-tall": within(119, 160, 192),
  mushrooms: within(160, 148, 192),
  bush: within(160, 130, 192),
  stump: within(160, 113, 192),
  flowers: within(160, 127, 192),
};

/**
 * One pixel to a unit. The checks let these run off the lower edge, and no other side.
 */
const avatars = each(
  words(`wayfarer knight lady archer friar ranger mudfoot bogWitch king queen wizard dragon potHead
    babyKing goblinGoof chickenKnight grumpyViking skeletonKing pumpkinSprout candyGhost batBaby
    witchBaby pumpkinKing grassMaster mudMaster swampMaster wraith jester`),
  () => tall(256, 256, 256),
);

/**
 * The same canvas of 128 is exported at 192 or, for the second list, at 384 pixels. The mystery
 * entries have canvases of their own; by their prefix the budget counts them with the heroes, and
 * the checks want them to stand on the lower edge.
 */
const icons = {
  ...each(
    words(`bag barrel basket bell bolt book boot brick burst calendar cart chart clock crib dragon
      bed eye fire gear glove gradcap heart horn horse idol letter lock magnifier march mud mule door
      dumbbell warning nope note hands ogre pacifier pickaxe reports shard shop skull telescope tent
      medalBronze medalSilver medalGold ticket volcano bucket feather glass hut ninja rattle saucepan
      plaster tack target sprout bee sparkle snore`),
    () => tall(128, 128, 192),
  ),
  // also drawn large
  ...each(
    words(`brew build cake cakeMega cakeParty castle chat coinCommon coinUncommon coinRare coinEpic
      coinLegendary coinMythic crates crown food gems gold helmet key leaf lotus map ore pin quest
      quill research reward shield sword teleport timers trophy vault`),
    () => tall(128, 128, 384),
  ),
  mysteryCommon: tall(313, 384, 960),
  mysteryUncommon: tall(313, 384, 960),
  mysteryRare: tall(263, 384, 960),
  mysteryEpic: tall(340, 390, 960),
  mysteryLegendary: tall(240, 335, 960),
  mysteryMythic: tall(366, 476, 960),
};

/** Every picture of the game by folder and name. */
export const CATALOG: Record<string, Record<string, Picture>> = {
  buildings,
  city,
  map,
  "map/decor": mapDecor,
  troops,
  heroes,
  monsters,
  lairs,
  magic,
  events,
  decor,
  avatars,
  icons,
};
