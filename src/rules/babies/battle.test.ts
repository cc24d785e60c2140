/*
 * Pins down the pillow fight with exact numbers: first whole fights through `simulateBattle`, then
 * the worth of single squads, then the strengths shown for an army and a Playhouse. The fights use
 * squads without bonuses, so a change to the troop table shifts these results as well.
 */
import { armyStrength, attackStrength, castleDefense, simulateBattle, troopSquads } from "./battle";

const fight = (attackers: object, defenders: object) =>
  simulateBattle(troopSquads(attackers, "assault"), troopSquads(defenders, "guard"));

// The recruits are gone after round one, yet four attackers are lost: both sides hit before either
// is hurt.
test("Pillow Fighters topple Crawlers in one round", () => {
  expect(fight({ attacker: 100 }, { recruit: 100 })).toEqual({
    winner: "attacker",
    rounds: 1,
    attackerLosses: { attacker: 4 },
    defenderLosses: { recruit: 100 },
    attackerSurvivors: { attacker: 96 },
    defenderSurvivors: { recruit: 0 },
  });
});

// Equal sides shrink alike, so 39 of 200 still stand on both when the rounds run out.
test("a fight that ends even after ten rounds is the defender's", () => {
  const even = fight({ soldier: 200 }, { soldier: 200 });
  expect(even).toMatchObject({ winner: "defender", rounds: 10 });
  expect(even.attackerSurvivors).toEqual({ soldier: 39 });
  expect(even.defenderLosses).toEqual({ soldier: 161 });
});

// An empty side counts as gone. The attacker wins only if he has somebody left himself, so two
// empty sides go to the defender.
test("without babies on a side there is no round", () => {
  expect(fight({ soldier: 1 }, {})).toMatchObject({ winner: "attacker", rounds: 0 });
  expect(fight({}, {})).toMatchObject({ winner: "defender", rounds: 0 });
});

test("what a baby is worth in the role it plays best", () => {
  const opts = {
    wallMultiplier: 2,
    heroBonus: 0.5,
    attackBonus: 0.1,
    defenseBonus: 0.2,
    hpBonus: 0.3,
    tier: { 3: { attack: 0.1, toughness: 0.1, ability: 1 } },
  };
  // Hunters at 0 yield no squad. For the defender, specialty 1.5 doubled by ability 1 gives the 3,
  // the hero gives 1.5, and attack 0.1 + 0.1 adds up to 1.2.
  const [guard] = troopSquads({ defender: 7, hunter: 0 }, "guard", opts);
  expect(guard).toMatchObject({ key: "defender", count: 7 });
  expect(guard.attack).toBeCloseTo(24 * 3 * 1.5 * 1.2, 8);
  expect(guard.defense).toBeCloseTo(40 * 3 * 1.5 * 2 * 1.3, 8);
  expect(guard.hp).toBeCloseTo(175 * 1.25 * 1.4, 8);

  // Away from home the specialty, the wall and the extra hp fall away; hero and tier toughness
  // stay.
  const [away] = troopSquads({ defender: 7 }, "assault", opts);
  expect(away.defense).toBeCloseTo(40 * 1.5 * 1.3, 8);
  expect(away.hp).toBeCloseTo(175 * 1.4, 8);
});

test("an army's strength is its power, raised by what it is best at", () => {
  expect(attackStrength({ attacker: 100 })).toBe(900);
  expect(attackStrength({ recruit: 100 })).toBe(100);
  // A key that the troop table doesn't know adds nothing, whatever its count.
  expect(armyStrength([{ key: "duck", count: 9, attack: 9, defense: 9, hp: 9 }], "attack")).toBe(0);
});

const at = (id: number, template: string, marchId: number | null = null) => ({
  id,
  template,
  marchId,
  level: 1,
  rank: 1,
  tier: 1,
});
const home = {
  buildings: {},
  heroes: [at(1, "ranger"), at(2, "mudfoot"), at(3, "bee", 12)],
  homeBiome: "grass" as const,
  troops: { defender: 100 },
};

// Cases are merged over `home`. Its 100 defenders are worth 900 with no wall, and a wall of level
// 10 makes that 1440, a factor of 1.6. Hero 99 isn't owned but still fills the single place of a
// level 1 wall, so hero 1 doesn't count.
test.each([
  ["no wall", {}, { total: 900, babies: 100, wall: 0, heroes: 0, home: 0, away: 0 }],
  ["a hero but no wall", { wallHeroes: [1] }, { total: 900, heroes: 0 }],
  ["a wall", { buildings: { wall: 10 } }, { total: 1440 }],
  [
    "a hero at home and one on a trip",
    { buildings: { wall: 10 }, wallHeroes: [3, 1, 2] },
    { heroes: 0.25, home: 0.15, away: 1 },
  ],
  [
    "an unknown hero in the only place",
    { buildings: { wall: 1 }, wallHeroes: [99, 1] },
    { heroes: 0, away: 0 },
  ],
  ["lessons of its biome", { research: { grassDefense: 20, t3Toughness: 10 } }, { total: 1350 }],
])("a Playhouse with %s", (_case, me, defence) => {
  expect(castleDefense({ ...home, ...me })).toMatchObject(defence);
});
