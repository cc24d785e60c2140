/*
 * Checks the lesson rules against the real lesson table, so a changed cost, requirement or text in
 * the table can fail here just as a changed rule can. The first test studies every visible branch
 * to its end through researchBlocker; the later ones pin single answers of that and the other
 * rules. Lesson levels are plain records handed to each call, and a missing lesson counts as level
 * 0, so a case names only the lessons that matter to it.
 */
import { TROOP_TYPES } from "../babies/troops";
import {
  biomeMasteries,
  nextLevelLesson,
  requirementsOf,
  researchBlocker,
  researchBonus,
  researchCategoryHidden,
  researchDepth,
  researchUniversityLevel,
  troopResearch,
  troopUnlocked,
  VISIBLE_RESEARCH_CATEGORIES,
} from "./lessons";
import { RESEARCH, RESEARCH_CATEGORIES } from "./lessonTable";

test("the lesson tree is whole and can be studied from its first lessons to its last", () => {
  const ids = Object.keys(RESEARCH);
  // Both totals cover the hidden branches too. Adding a lesson or changing a maxLevel has to
  // change them as well.
  expect(ids).toHaveLength(178);
  expect(ids.reduce((sum, id) => sum + RESEARCH[id].maxLevel, 0)).toBe(2498);

  for (const { key } of VISIBLE_RESEARCH_CATEGORIES) {
    const branch = ids.filter((id) => RESEARCH[id].category === key);
    // Each branch starts from nothing with levels of its own, so a requirement on another branch's
    // lesson would stay at level 0 and leave this branch unfinished.
    const levels: Record<string, number> = {};
    let learned = -1;
    // Passes repeat until one starts no new lesson, since a lesson may be listed before those it
    // requires. Counting started lessons is enough: requirements are the same for all levels of a
    // lesson, so once begun it climbs in the same pass to its top, or to where lab level 25 stops
    // it. The -1 lets the first pass run while nothing is learned.
    while (learned !== Object.keys(levels).length) {
      learned = Object.keys(levels).length;
      for (const id of branch) {
        while (researchBlocker(id, levels, 25) === null) levels[id] = (levels[id] ?? 0) + 1;
      }
    }
    expect(branch.filter((id) => levels[id] !== RESEARCH[id].maxLevel)).toEqual([]);
    // Compared as text, because a Set would take two equal arrays for different places.
    const places = branch.map((id) => String(RESEARCH[id].grid));
    expect(new Set(places).size).toBe(branch.length);
  }
});

test("lessons of a row share their costs; mastering a biome costs its own", () => {
  expect(RESEARCH.marchCap2).toMatchObject({
    university: [2, 0.25],
    baseCost: { food: 4500, ore: 2400, gold: 450 },
    costGrowth: 1.55,
  });
  expect(RESEARCH.rallyCap2).toMatchObject({ baseCost: { gold: 810 }, costGrowth: 1.25 });
  expect(RESEARCH.swampMastery).toMatchObject({
    name: "Swamp Mastery",
    university: [14, 0],
    baseCost: { food: 400000, ore: 300000, gold: 60000 },
    requires: [
      { research: "swampMarch2", level: 10 },
      { research: "swampRally", level: 10 },
      { research: "swampPower2", level: 10 },
    ],
  });
});

test("hidden branches are those that no screen lists", () => {
  // "cooking" is in no category of the table: an unknown key counts as hidden too.
  const hidden = [...RESEARCH_CATEGORIES.map(({ key }) => key), "cooking"].filter((key) =>
    researchCategoryHidden(key),
  );
  expect(hidden).toEqual(["heroes", "cooking"]);
});

test("requirements may be a list, one record or nothing", () => {
  expect(requirementsOf(RESEARCH.heroTraining)).toEqual([]);
  expect(requirementsOf(RESEARCH.leadership)).toEqual([{ research: "heroTraining", level: 2 }]);
  // The order matters, as researchBlocker names the first unmet requirement.
  expect(requirementsOf(RESEARCH.sparkle2)).toEqual([
    { research: "gatherMarch2", level: 1 },
    { research: "sparkle1", level: 1 },
  ]);
});

// The lab level rounds down and the depth rounds up, and from a step of 0.25 on the depth gains a
// whole point per level. With marchCap2's [2, 0.25], level 5 needs lab floor(2 + 1) = 3 and stands
// at depth 2 + 4 = 6.
test.each([
  ["marchCap1", 1, 1, 1],
  ["marchCap1", 5, 2, 5],
  ["sleepover", 20, 8, 23],
  ["rallyCap4", 20, 22, 37],
  ["hunterUnlock", 1, 8, 8],
  ["heroTraining", 10, 5, 10],
  ["leadership", 10, 6, 11],
])("%s %i needs Research Lab level %i and stands at depth %i", (id, level, lab, depth) => {
  expect(researchUniversityLevel(id, level)).toBe(lab);
  expect(researchDepth(id, level)).toBe(depth);
});

// The total is rounded to hundredths, so a binary remainder as in 3 × 0.1 never shows. Level 0
// still gives a number, "+0%", and a unit such as "min" is simply part of the label.
test.each([
  ["sleepover", 20, "+20,000 clan mates' babies your Playhouse can hold"],
  ["grassBuddyGifts", 3, "+0.75% strength & toughness you give your owner in Grassland"],
  ["hunterTitanDamage", 3, "+0.3% max giant damage with Bug Catchers"],
  ["t3MarchSpeed", 15, "+45% Tier 3 trip speed"],
  ["food1", 0, "+0% snack production"],
  ["freeSpeed1", 5, "+5 min free speedup"],
])("%s at level %i gives %s", (id, level, text) => {
  expect(researchBonus(id, level)).toBe(text);
});

const t1 = { t1Toughness: 9, t1Training: 9, t1Strength: 10 };

// The rows follow the order in which researchBlocker asks: top level, hidden branch, lab,
// requirements. It always asks for the next level, so marchCap1 at 4 is judged as level 5, which
// needs lab 2, while at 3 it is still free in lab 1.
test.each([
  ["at the top, before all else", "heroTraining", { heroTraining: 10 }, 0, "Fully researched"],
  ["of a hidden branch", "heroTraining", {}, 25, "Coming soon"],
  ["with a small lab, before requirements", "defenderCap1", {}, 1, "Requires Research Lab level 2"],
  ["for its next level", "marchCap1", { marchCap1: 4 }, 1, "Requires Research Lab level 2"],
  ["first unmet requirement", "marchCap2", t1, 2, "Requires Crawler Toughness Bonus Lv 10"],
  ["free", "marchCap1", { marchCap1: 3 }, 1, null],
])("a lesson's blocker: %s", (_case, id, levels, lab, blocker) => {
  expect(researchBlocker(id, levels, lab)).toBe(blocker);
});

test("babies unlock by Training Camp and lesson", () => {
  expect(TROOP_TYPES.map(troopResearch)).toEqual([
    undefined,
    "t2Unlock",
    "hunterUnlock",
    "attackerUnlock",
    "defenderUnlock",
    "eliteHunterUnlock",
    "eliteAttackerUnlock",
    "eliteDefenderUnlock",
  ]);
  expect(troopUnlocked("recruit", 1, {})).toBe(true);
  // A soldier needs both the camp at level 15 and the lesson; either one alone is not enough.
  expect(troopUnlocked("soldier", 15, {})).toBe(false);
  expect(troopUnlocked("soldier", 15, { t2Unlock: 1 })).toBe(true);
  expect(troopUnlocked("soldier", 14, { t2Unlock: 1 })).toBe(false);
});

test("the next lesson for a higher limit", () => {
  expect(nextLevelLesson("huntLevel")).toBe("hunt1");
  // A lesson at its maxLevel is passed over, and the first one with levels left is the answer.
  expect(nextLevelLesson("huntLevel", { hunt1: 3 })).toBe("hunt2");
  expect(nextLevelLesson("huntLevel", { hunt1: 3, hunt2: 3, hunt3: 3 })).toBeNull();
});

test("mastered biomes come in the map's order", () => {
  // Swamp is written first on purpose: the result follows BIOMES, not the record, and a mastery at
  // level 0 does not count.
  const levels = { swampMastery: 1, mudMastery: 0, grassMastery: 1 };
  expect(biomeMasteries(levels)).toEqual(["grass", "swamp"]);
});
