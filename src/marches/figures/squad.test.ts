/*
 * Pins down which babies and heroes stand for a trip.
 */
import { marchHeroes, squadOf } from "./squad";

// Missing kinds are filled up with the most numerous one, and equal numbers keep the order of
// `TROOP_TYPES`.
test.each([
  [{}, []],
  [{ hunter: 3 }, ["hunter", "hunter", "hunter"]],
  [{ soldier: 2, hunter: 2 }, ["soldier", "hunter", "soldier"]],
  [{ recruit: 1, soldier: 9, hunter: 5, attacker: 5 }, ["soldier", "hunter", "attacker"]],
])("%j are shown as %j", (troops, squad) => {
  expect(squadOf(troops)).toEqual(squad);
});

test("a trip's heroes are known by name or emoji, in the trip's order", () => {
  const heroes = [
    { name: "Somebody new", emoji: "🦀" },
    { name: "Renamed", emoji: "🦄" },
    { name: "Captain Bubbles", emoji: "?" },
  ];
  // The first hero matches neither way and is dropped.
  expect(marchHeroes({ heroes })).toEqual(["unicorn", "pirate"]);
  expect(marchHeroes({})).toEqual([]);
});
