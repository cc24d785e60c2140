import type { BuildJob, PlayerState } from "@/client/records/player";
import { BUILDING_TYPES, buildCost, type BuildingType } from "@/rules";
import { examplePlayer } from "@/ui/gallery/parts/player";
import { effect, upgradeBlocker, upgradeGains } from "./upgradeRules";

const rich = { food: 1e12, ore: 1e12, gold: 1e12, gems: 0 };
const me = examplePlayer();

/** All buildings at one level but for those given. */
const city = (level: number, others: PlayerState["buildings"] = {}) => ({
  buildings: { ...Object.fromEntries(BUILDING_TYPES.map((type) => [type, level])), ...others },
});
const cookieStand: BuildJob = {
  building: "mill",
  little: 0,
  toLevel: 2,
  startedAt: 0,
  completesAt: 1,
};

test.each<[string, BuildingType, Pick<PlayerState, "buildings" | "buildQueue">, string | null]>([
  ["ready", "mill", city(7, { mill: 6 }), null],
  [
    "at the top, before all else",
    "mill",
    { ...city(25), buildQueue: cookieStand },
    "Max level reached",
  ],
  ["not unlocked", "hospital", city(3, { hospital: 0 }), "Requires Playhouse level 4"],
  ["unlocked", "hospital", city(4, { hospital: 0 }), null],
  ["as high as the Playhouse", "mill", city(7), "Upgrade your Playhouse first"],
  [
    "a Playhouse ahead of a building",
    "keep",
    city(7, { quarry: 6 }),
    "Every building must be Lv 7",
  ],
  ["a Playhouse ahead of optional ones", "keep", city(7, { clanHall: 0, buddyHall: 0 }), null],
  ["a Playhouse ahead of locked ones", "keep", city(3, { hospital: 0 }), null],
  [
    "buildings that the server leaves out",
    "keep",
    { buildings: { keep: 2 } },
    "Every building must be Lv 2",
  ],
  [
    "builders on a little building",
    "mill",
    { ...city(7, { mill: 6 }), buildQueue: cookieStand },
    "Builders are busy",
  ],
])("%s: %s", (_, type, player, blocker) => {
  expect(upgradeBlocker(type, player, rich)).toBe(blocker);
});

test("resources may miss a whole number by a hair", () => {
  const cost = buildCost("mill", 7);
  const player = city(7, { mill: 6 });
  expect(upgradeBlocker("mill", player, { ...cost, ore: cost.ore - 5e-7 })).toBeNull();
  expect(upgradeBlocker("mill", player, { ...cost, ore: cost.ore - 1 })).toBe(
    "Not enough resources",
  );
});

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
  const jars = examplePlayer({ research: { cookieJars: 2 } });
  expect(gains("keep", 1, jars)[0]).toBe("food Snacks Protected Cap +1.3k");
  expect(gains("wall", 0)).toEqual([
    "🛡️ Guard defense +6%",
    "🏕️ Babies Hidden in the Fort +100",
    "🦸 Heroes on the Wall +1",
  ]);
  expect(gains("wall", 1)).toHaveLength(2);
  expect(gains("heroHouse", 8)[0]).toBe("🦸 Heroes per Trip +0");
  expect(gains("heroHouse", 9)[0]).toBe("🦸 Heroes per Trip +1");
  expect(gains("university", 4)).toEqual(["📚 Research unlocked Lv 5"]);
  expect(gains("clanHall", 1)).toEqual(["🎁 Clan chests held +2"]);
  expect(gains("hospital", 0)).toEqual(["🩹 Hurt babies held +2k"]);
});

test.each([
  [0, "🪖 Unlocks Tier 1 babies NEW"],
  [14, "🛡️ Unlocks Tier 2 babies NEW"],
  [19, "🏹 Unlocks Tier 3 babies NEW"],
  [23, "🦅 Unlocks Tier 4 babies NEW"],
])("the Training Camp after level %i unlocks babies", (level, unlock) => {
  expect(gains("barracks", level)).toEqual(["⚔️ Babies per training +60", unlock]);
  expect(gains("barracks", level + 1)).toHaveLength(1);
});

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
