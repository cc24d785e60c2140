/*
 * Checks which babies are picked for a trip on their own. The strongest for the target go first,
 * and a march takes no more of them than the damage or load calls for, within the room given.
 * Expected counts rest on the power and carry rules of hunting and gathering, so a change there
 * shifts them too.
 */
import type { Troops } from "../babies/troops";
import { researchEffects } from "../lessons/effects";
import { huntPower, tickleDamage } from "./hunting";
import { gatherMarch, huntMarch, strongestFirst, strongestMarch } from "./tripAutoFill";

const fx = researchEffects();

/**
 * A march has an entry for each of the eight kinds, zeros included, so those are dropped before
 * comparing.
 */
const picked = (march: Troops) =>
  Object.fromEntries(Object.entries(march).filter(([, count]) => count !== 0));

const BY_POWER = "eliteHunter eliteAttacker eliteDefender hunter attacker defender soldier recruit";

test.each([
  ["castle", "eliteAttacker attacker eliteHunter eliteDefender hunter defender soldier recruit"],
  ["monster", BY_POWER],
  ["crib", BY_POWER],
  ["toString", BY_POWER],
])("the best babies for a %s come first", (target, kinds) => {
  expect(strongestFirst(target).join(" ")).toBe(kinds);
});

test("the strongest fill a trip, and weaker ones the places they leave", () => {
  const have = { recruit: 900, attacker: 400, eliteAttacker: 50 };
  const march = strongestMarch(have, 300, "castle");
  expect(picked(march)).toEqual({ eliteAttacker: 50, attacker: 250 });
  expect(Object.keys(march)).toHaveLength(8);
});

// A hunter counts 9 power, so top damage at 500 takes 56 and a doubling bonus halves that to 28.
// For the last 5 percent the needed 200 is enough: 23 hunters.
test.each([
  ["hits as hard as it can", { level: 1, amount: 100 }, 0, { hunter: 56 }],
  ["sends fewer babies when its heroes help", { level: 1, amount: 100 }, 1, { hunter: 28 }],
  ["needs no more than the monster's last yawn", { level: 1, amount: 5 }, 0, { hunter: 23 }],
  ["sends everybody where that is hardly enough", { level: 9, amount: 100 }, 0, { hunter: 300 }],
])("a tickle %s", (_, monster, bonus, babies) => {
  const have = { hunter: 400, recruit: 100 };
  const march = huntMarch(have, 300, { subtype: "goblins", ...monster }, bonus, fx);
  expect(picked(march)).toEqual(babies);
});

test("a tickle takes weaker babies only for what the best leave over", () => {
  const have = { eliteHunter: 30, recruit: 200 };
  // 30 elite hunters bring 450 power, so 50 recruits at 1 each close the gap to 500.
  const march = huntMarch(have, 300, { subtype: "goblins", level: 1, amount: 100 }, 0, fx);
  expect(picked(march)).toEqual({ eliteHunter: 30, recruit: 50 });
  expect(huntPower(march)).toBe(500);
});

test("a large group is never a baby too small", () => {
  const goblins = { subtype: "goblins", level: 4, amount: 5 };
  const bonus = 0.0045;
  const march = huntMarch({ recruit: 9000 }, 9000, goblins, bonus, fx);
  expect(tickleDamage(goblins, march, huntPower(march, bonus, fx), fx)).toBe(5);
  // 2422 × 1.0045 rounds to the needed 2433; one recruit fewer gives 2432 and no damage at all.
  expect(picked(march)).toEqual({ recruit: 2422 });
});

test("one Bug Catcher comes along for the damage that only they can do", () => {
  const catchers = { ...fx, hunterMaxDamage: 5 };
  const have = { eliteAttacker: 300, hunter: 20 };
  const goblins = { subtype: "goblins", level: 1, amount: 100 };
  const march = huntMarch(have, 320, goblins, 0, catchers);
  expect(picked(march)).toEqual({ eliteAttacker: 50, hunter: 1 });
  expect(tickleDamage(goblins, march, huntPower(march), catchers)).toBe(30);
  // The least damage of 10 already covers the 5 that are left, so a higher top is worth nothing
  // here.
  expect(picked(huntMarch(have, 320, { ...goblins, amount: 5 }, 0, catchers)).hunter).toBe(
    undefined,
  );
});

// Hunters carry 160 and recruits 50. Six hunters would bring 960 of the 1000 food, so seven go;
// 100.2 candy weighs 1002, just over what 20 recruits hold.
test.each([
  ["the fewest that empty it", "food", 1000, { hunter: 10, recruit: 100 }, { hunter: 7 }],
  ["candy by its weight", "gold", 100.2, { recruit: 100 }, { recruit: 21 }],
  ["as many as fit", "food", 99999, { hunter: 10, recruit: 100 }, { hunter: 10, recruit: 40 }],
  [
    "one for sparkles, which weigh nothing",
    "gems",
    500,
    { soldier: 5, recruit: 9 },
    { soldier: 1 },
  ],
  ["one for a treasure pile", "toys", 1, { recruit: 9 }, { recruit: 1 }],
  ["nobody when all are out", "food", 1000, {}, {}],
])("gathering sends %s", (_, subtype, amount, have, babies) => {
  expect(picked(gatherMarch(have, 50, { subtype, amount }, fx))).toEqual(babies);
});

test("no room, no babies", () => {
  const have = { recruit: 9 };
  const food = { subtype: "food", amount: 1000 };
  const goblins = { subtype: "goblins", level: 1, amount: 100 };
  expect(picked(gatherMarch(have, 0, food, fx))).toEqual({});
  expect(picked(huntMarch(have, 0, goblins, 0, fx))).toEqual({});
});
