/*
 * Checks how hero abilities grow, add up over a team and turn into a gathering bonus.
 */
import { researchEffects } from "../lessons/effects";
import { HERO_ABILITIES, heroAbilities, heroTeamEffects, heroTripGather } from "./abilities";
import { HEROES } from "./heroTemplates";

const hero = (template: string, rank = 1, tier = 1) => ({ template, rank, tier });

test("abilities grow with rank and tier", () => {
  // Rank 10 and tier 3 make 10 + 3 × 2 = 16 steps.
  const unicorn = heroAbilities("unicorn", 10, 3).map(({ effect, value }) => [effect, value]);
  expect(unicorn).toEqual([
    ["buildSpeed", 0.005 * 16],
    ["trainSpeed", 0.005 * 16],
    ["heroXp", 0.008 * 16],
  ]);
});

test("every hero has abilities, and the player's effects take them all", () => {
  expect(Object.keys(HERO_ABILITIES)).toEqual(Object.keys(HEROES));
  const team = heroTeamEffects(Object.keys(HEROES).map((key) => hero(key)));
  expect(researchEffects({}, [], team)).toMatchObject(team);
  // All 12 effects must come from at least one hero.
  expect(Object.keys(team)).toHaveLength(12);
});

test("heroes of a team add up", () => {
  expect(heroTeamEffects([])).toEqual({});
  // Two heroes of one step each give 0.004 + 0.004. "toString" exists on every plain object, yet
  // must not count as a hero.
  expect(heroTeamEffects([hero("wayfarer"), hero("wayfarer"), hero("toString")])).toEqual({
    buildSpeed: 0.008,
    gatherSpeed: 0.008,
  });
});

test("only heroes who gather help on a gathering trip", () => {
  const heroes = [hero("wayfarer"), hero("astronaut", 30, 10), hero("dino"), hero("duckling")];
  // The second hero has 30 + 3 × 9 = 57 steps; the last two have no gathering ability.
  expect(heroes.map(heroTripGather)).toEqual([0.08, 20 * (0.005 * 57), 0, 0]);
});
