/*
 * Checks the texts and counts that profileLines makes out of a player's state, without drawing
 * anything. Players are built from small troop and trip helpers, and single lines are looked up by
 * label, so most expectations do not depend on the order of the lists.
 */
import { exampleHero, examplePlayer } from "@/client/examplePlayer";
import type { Guest } from "@/client/records/player";
import type { March } from "@/client/records/trips";
import { emptyTroops, researchEffects } from "@/rules";
import { allBabies, boostLines, firstHeroLine, helperLines, isNothing } from "./profileLines";

const troops = (recruit: number) => ({ ...emptyTroops(), recruit });
/**
 * The cast allows a trip with only a kind and troops, the two fields that the tested functions
 * read.
 */
const trip = (kind: string, recruit: number) => ({ kind, troops: troops(recruit) }) as March;
/**
 * match turns a string into a pattern, so labels with brackets or a plus need a regular expression
 * with escapes. The first fitting line wins, and no fit gives undefined.
 */
const value = (lines: [string, string][], label: string | RegExp) =>
  lines.find(([text]) => text.match(label))?.[1];

test("babies on trips count like those at home", () => {
  const marches = [trip("gather", 50)];
  expect(allBabies({ troops: troops(100), marches })).toMatchObject([
    { kind: "recruit", count: 150 },
  ]);
  expect(allBabies({ troops: troops(0), marches: [] })).toEqual([]);
});

test("helpers: who sleeps here, who is away, and where the beds come from", () => {
  // The guests fill 40 + 60 = 100 beds, and 12 Playhouse levels at 1,000 each give 12k. Of the
  // trips only the two that reinforce count, 300 + 200, so the 9 gatherers stay out.
  const me = examplePlayer({
    buildings: { keep: 12 },
    helperRoom: 14_000,
    guests: [{ troops: troops(40) }, { troops: troops(60) }] as Guest[],
    marches: [trip("reinforce", 300), trip("gather", 9), trip("reinforce", 200)],
  });
  const lines = helperLines(me, researchEffects());
  expect(value(lines, "beds used")).toBe("100 / 14k");
  expect(value(lines, /Playhouse Lv 12 \(\+1,000 a level\)/)).toBe("+12k");
  expect(value(lines, "Sleepover Rooms Lv 0")).toBe("+0");
  expect(value(lines, "Your babies helping")).toBe("500 in 2 trips");
  const alone = helperLines({ ...me, marches: [trip("reinforce", 300)] }, researchEffects());
  expect(value(alone, "Your babies helping")).toBe("300 in 1 trip");
  expect(value(helperLines({ ...me, marches: [] }, researchEffects()), "Your babies")).toBe("none");
});

test("boosts follow the lessons, and those that add nothing stand back", () => {
  // One lesson lifts one of the eight tier lines, which leaves seven at zero. With the twelve
  // plain percentages that makes 19; lines with minutes, counts or levels never match.
  const lines = boostLines(1, researchEffects({ t1Strength: 1 }));
  expect(value(lines, "T1 strength")).toBe("+3% · +0%");
  expect(lines.filter(([, text]) => isNothing(text)).length).toBe(19);
  expect(["+0% · +0%", "+0%", "+10%", "0 min"].map(isNothing)).toEqual([true, true, false, false]);
});

test("the first hero tells where it is strong", () => {
  const fx = researchEffects();
  expect(firstHeroLine([], fx)).toBeNull();
  expect(firstHeroLine([exampleHero], fx)).toMatch(
    /^🤴 Little Revura · Lv 5 · \d+% in every biome$/,
  );
  expect(firstHeroLine([{ ...exampleHero, template: "mudfoot" }], fx)).toMatch(/in Mudlands$/);
});
