/*
 * Tests the functions behind the wall's screens without rendering anything. The two tables pin
 * down how the list of ids changes: a hero stands on one slot only, gaps close, and a hero who
 * cannot be added gives a text instead of a list. The other tests run example players through the
 * bonuses, the sort orders and the wording.
 */
import { exampleHero, examplePlayer } from "@/client/examplePlayer";
import { castleDefense } from "@/rules";
import {
  bonusText,
  changeSlot,
  defenceText,
  homeText,
  sortHeroes,
  toggleGuard,
  wallCandidates,
} from "./wallHeroes";

const [A, B, C] = [1, 2, 3];

// The columns are the wall before, the slot, the hero and the wall after. In the second row
// writing to slot 1 leaves a hole at 0, which is filtered out; in the third `[A, B]` becomes `[A,
// A]` and then `[A]`.
test.each([
  ["onto an empty wall", [], 0, A, [A]],
  ["onto the second slot of an empty wall", [], 1, A, [A]],
  ["from the first slot to the second", [A, B], 1, A, [A]],
  ["from the second slot to the first", [A, B], 0, B, [B]],
  ["in another's place", [A, B], 1, C, [A, C]],
  ["down, and the other moves up", [A, B], 0, null, [B]],
])("a hero goes %s", (_, wall, slot, hero, next) => {
  expect(changeSlot(wall, slot, hero)).toEqual(next);
});

// Level 5 opens one slot and level 10 two. In the last row B lies beyond the open slot, so taking
// A down leaves an empty list and not `[B]`.
test.each([
  ["no wall", 0, [], A, "Build the Wall to put a hero on it"],
  ["a free slot", 5, [], A, [A]],
  ["one who stands there", 10, [A, B], A, [B]],
  [
    "a full low wall",
    5,
    [A],
    B,
    "The Wall holds 1 now: take a hero down first (another spot at Wall Lv 10)",
  ],
  ["a full wall", 10, [A, B], C, "Take a hero down first"],
  ["one beyond the open slots", 5, [A, B], A, []],
])("a tap with %s", (_, wall, wallHeroes, hero, next) => {
  expect(toggleGuard({ buildings: { wall }, wallHeroes }, hero)).toEqual(next);
});

test("what each hero would add, the best first", () => {
  // Rank and relics are the same for all, so only template and level can make a difference.
  const hero = (id: number, template: string, level: number) => ({
    ...exampleHero,
    ...{ id, template, level, rank: 1, relics: 0 },
  });
  const me = examplePlayer({
    homeBiome: "mud",
    heroes: [hero(A, "wayfarer", 1), hero(B, "mudfoot", 1), hero(C, "ranger", 9)],
  });
  const heroes = wallCandidates(me);
  expect(heroes.map((candidate) => bonusText(candidate, me))).toEqual([
    expect.stringMatching(/^\+\d+% strength & toughness$/),
    expect.stringMatching(/^\+\d+% strength & toughness · \+15% home defense$/),
    "No bonus in the Mudlands",
  ]);
  // B leads through its home bonus, and C comes last despite level 9 because it adds nothing here.
  expect(sortHeroes(heroes, "bonus").map(({ id }) => id)).toEqual([B, A, C]);
  // A and B are both level 1 and keep the order they came in, as JavaScript's sort is stable.
  expect(sortHeroes(heroes, "level").map(({ id }) => id)).toEqual([C, A, B]);
  expect(homeText(me)).toContain("in the 🟫 Mudlands:");
});

test("a land that this app does not know gives no bonus, and no error", () => {
  const ranger = { ...exampleHero, template: "ranger" };
  const me = examplePlayer({ heroes: [ranger], wallHeroes: [ranger.id], buildings: { wall: 5 } });
  // The cast gets a biome past the type checker that the types do not list.
  const far = { ...me, homeBiome: "ice" as never };
  expect(homeText(far)).toContain("in the 🌍 Wilds:");
  expect(bonusText(wallCandidates(far)[0], far)).toBe("No bonus in the Wilds");
  // The same hero does add a home bonus in the example's own biome, so the zeros below come from
  // the unknown land.
  expect(castleDefense(me).home).toBeGreaterThan(0);
  expect(castleDefense(far)).toMatchObject({ heroes: 0, home: 0 });
});

test("the defence line leaves out what adds nothing", () => {
  const none = { total: 5, babies: 12_345, wall: 0, heroes: 0, home: 0, away: 0 };
  expect(defenceText(none)).toBe("12.3k babies at home");
  // 0.126 becomes +13%, as the line rounds to whole percents.
  expect(defenceText({ ...none, babies: 40, wall: 0.24, heroes: 0.126, home: 0.15 })).toBe(
    "40 babies at home · Wall +24% · heroes +13% · home +15%",
  );
});
