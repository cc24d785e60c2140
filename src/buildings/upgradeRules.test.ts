/*
 * Pins the finished texts of `upgradeGains` and `effect` for one example player, so both the
 * numbers from the game's rules and their formatting are covered.
 */
import { examplePlayer } from "@/client/examplePlayer";
import type { BuildingType } from "@/rules";
import { effect, upgradeGains } from "./upgradeRules";

const me = examplePlayer();

/**
 * Drops the power entry, which comes first for all buildings, and joins the rest into one line
 * each.
 */
const gains = (type: BuildingType, level: number, player = me) =>
  upgradeGains(type, level, player)
    .slice(1)
    .map(({ icon, label, value }) => `${icon} ${label} ${value}`);

test("a level's gains", () => {
  expect(upgradeGains("keep", 0, me)[0]).toMatchObject({ key: "power", label: "Power" });
  expect(gains("mill", 0, examplePlayer({ gameSpeed: 10 }))).toEqual([
    "food Snacks per hour +2.2k",
  ]);
  expect(gains("keep", 0)).toEqual([
    "food Snacks Protected Cap +3k",
    "ore Blocks Protected Cap +3k",
    "gold Candy Protected Cap +3k",
  ]);
  // Research changes the protected cap, so the gain depends on the player and not on the level
  // alone.
  const jars = examplePlayer({ research: { cookieJars: 2 } });
  expect(gains("keep", 1, jars)[0]).toBe("food Snacks Protected Cap +1.3k");
  expect(gains("wall", 0)).toEqual([
    "🛡️ Guard defense +6%",
    "🏕️ Babies Hidden in the Fort +100",
    "🦸 Heroes on the Wall +1",
  ]);
  // The second wall level adds no hero slot and its line is left out, while the hero house does
  // show a +0.
  expect(gains("wall", 1)).toHaveLength(2);
  expect(gains("heroHouse", 8)[0]).toBe("🦸 Heroes per Trip +0");
  expect(gains("heroHouse", 9)[0]).toBe("🦸 Heroes per Trip +1");
  expect(gains("university", 4)).toEqual(["📚 Research unlocked Lv 5"]);
  expect(gains("clanHall", 1)).toEqual(["🎁 Clan chests held +2"]);
  expect(gains("hospital", 0)).toEqual(["🩹 Hurt babies held +2k"]);
});

// The level given is the one before the upgrade: 14 unlocks what needs camp level 15. One level
// later the unlock line is gone again.
test.each([
  [0, "🪖 Unlocks Tier 1 babies NEW"],
  [14, "🛡️ Unlocks Tier 2 babies NEW"],
  [19, "🏹 Unlocks Tier 3 babies NEW"],
  [23, "🦅 Unlocks Tier 4 babies NEW"],
])("the Training Camp after level %i unlocks babies", (level, unlock) => {
  expect(gains("barracks", level)).toEqual(["⚔️ Babies per training +60", unlock]);
  expect(gains("barracks", level + 1)).toHaveLength(1);
});

// Here the level is the one the building has now. The camp at 25 has no later tier to announce.
test.each<[BuildingType, number, string]>([
  ["mill", 1, "225 snacks / hour"],
  ["keep", 1, "Protects 🍖3,000 🪨3,000 🪙3,000 from snack raiders"],
  ["university", 3, "Unlocks lessons that need Research Lab Lv 3"],
  ["heroHouse", 9, "+45% hero XP from cakes · 1 hero per trip"],
  ["heroHouse", 25, "+125% hero XP from cakes · 3 heroes per trip"],
  ["barracks", 15, "Trains Tier 1, 2 · 900 at once · Tier 3 at Lv 20"],
  ["barracks", 25, "Trains Tier 1, 2, 3, 4 · 1,500 at once"],
  ["clanHall", 25, "🎁 Holds 55 clan chests until you open them"],
  ["hospital", 2, "🩹 Holds 2,400 babies hurt in pillow fights · healing is 5% faster"],
  ["buddyHall", 25, ""],
])("what the %s does at level %i", (type, level, text) => {
  expect(effect(type, level, me)).toBe(text);
});
