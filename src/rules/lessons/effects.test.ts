/*
 * Checks the bonus record against the lesson table, so that what a lesson's text promises and what
 * its level adds cannot drift apart. Records are flattened to dotted paths and compared with the
 * record of a player who has learned nothing, which leaves just the numbers that moved. The other
 * two tests cover the sum over several sources and the starting values.
 */
import { lessonEffects, researchEffects, type Effects } from "./effects";
import { RESEARCH } from "./lessonTable";

/** Every number of the record by its path. */
function flat(record: object, path = ""): Record<string, number> {
  return Object.assign(
    {},
    ...Object.entries(record).map(([key, value]) =>
      typeof value === "object" ? flat(value, `${path}${key}.`) : { [path + key]: value },
    ),
  );
}

function changes(fx: Effects): Record<string, number> {
  const before = flat(researchEffects());
  return Object.fromEntries(
    Object.entries(flat(fx)).filter(([key, value]) => value !== before[key]),
  );
}

/** Unlocks, faces and buddies: lessons that work elsewhere. */
const NO_EFFECT = /Unlock$|Mastery$|Buddy(Gifts|Hugs)$/;

test("each lesson raises one bonus, by what its text promises", () => {
  const before = flat(researchEffects());
  const fieldOf: Record<string, string> = {};
  for (const [id, { perLevel }] of Object.entries(RESEARCH)) {
    const raised = Object.entries(changes(lessonEffects({ [id]: 1 })));
    expect([id, raised.length]).toEqual([id, NO_EFFECT.test(id) ? 0 : 1]);
    if (raised.length === 0) continue;

    const [[field, value]] = raised;
    // "+0.1% max giant damage with Bug Catchers" gives 0.1, "%" and the words; its field ends in
    // Damage, so it stays 0.1, while "+3% Crawler strength" becomes 0.03.
    const [, amount, percent, what] = /^\+([\d.]+)(%?) (.*)$/.exec(perLevel)!;
    // damage is counted in percent points
    const unit = percent && !/Damage$/.test(field) ? 100 : 1;
    expect([id, value - before[field]]).toEqual([id, Number(amount) / unit]);
    // lessons with the same words raise the same bonus
    expect([id, (fieldOf[what] ??= field)]).toEqual([id, field]);
  }
});

test("levels, little buildings, heroes and buddies add up", () => {
  const research = { marchCap1: 5, grassMarch1: 2, sleepover: 3, food1: 10, hunterTitanDamage: 3 };
  const little = [
    { type: "mill", level: 2 },
    { type: "mill", level: 3 },
    { type: "buddyHall", level: 3 },
    { type: "buddyHall", level: 0 },
    { type: "toString", level: 9 },
  ];
  // Only mud and attack count. The others are a string, an object field, an inherited name or
  // names that match no field.
  const heroFx = {
    "buddy:mud": 0.01,
    "buddy:lava": 1,
    attack: 0.02,
    buildSpeed: "0.5",
    tier: 1,
    toString: 1,
    naps: 1,
  };
  // toEqual compares floats exactly, so the food sum is written in the order the code adds it: the
  // lesson first, then each mill.
  expect(changes(researchEffects(research, little, heroFx))).toEqual({
    marchSize: 600,
    sleepover: 3000,
    foodProduction: 0.2 + 0.04 + 0.06,
    hunterTitanDamage: 0.1 * 3,
    buddySlots: 3,
    "biome.mud.power": 0.01,
    attack: 0.02,
  });
});

test("without anything learned, only the first levels are open", () => {
  const open = Object.entries(flat(researchEffects(null, null, null))).filter(([, n]) => n !== 0);
  expect(open).toEqual([
    ["gatherLevel", 1],
    ["huntLevel", 1],
  ]);
});
