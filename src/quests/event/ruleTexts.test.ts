/*
 * Pins the wording and numbers of the event rules, of the season and loop quest steps, and the
 * order of the season schedule. The texts are built from the test season and from rule tables, so
 * a change in either can break an expectation here.
 */
import type { EventView } from "@/client/records/events";
import { eventInfo, setSeasons } from "@/rules";
import { DAY, season } from "@/rules/testing";
import { blankView } from "../eventView";
import { eventRules, loopSteps, seasonSchedule, seasonSteps } from "./ruleTexts";

/**
 * A tier left out is passed on as undefined, leaving the choice to the rules.
 */
const view = (id: string, tier?: number): EventView => blankView({ ...eventInfo(id)!, tier });
const prized = (tokens: number) => ({ from: 1, to: 3, reward: {}, tokens });

test("the biome quest names its biome, the tier and its Playhouse levels", () => {
  const { about, scoring, prizes } = eventRules(view("day:2026-05-12", 2));
  expect(about).toMatch(/in the Swamp! Only monsters and tiles standing in the swamp count/);
  // The order follows the scoring rows: monster damage, monster defeated, giant damage, giant
  // defeated, resource gathered.
  expect(scoring.map(({ points }) => points)).toEqual([30, 1000, 3000, 50_000, 1]);
  expect(prizes).toMatch(/the top 30 win a prize .* Tier 2 \(Playhouse Lv 10-17\)/);
  // This tier spans a single level, so the text shows "25" and not a range.
  expect(eventRules(view("hour:5", 4)).prizes).toMatch(/the top 10 .* Tier 4 \(Playhouse Lv 25\)/);
});

test("an hour of a kind that this app does not know has no rules, and no error", () => {
  expect(eventRules({ ...view("hour:5"), kind: "juggling" })).toMatchObject({ scoring: [] });
});

test("a season's steps tell where its tokens come from", () => {
  expect(seasonSteps(season()).map(({ text }) => text)).toEqual([
    "Season quests: 🍬 Grab it, 🧸 Babysit (stars and highscore)\nDaily quest stars: ⭐1 +5 · ⭐2 +10 · ⭐3 +20\nDaily highscore: +20 to +50 by place",
    "Collect boo to reach 3 stars. Every star gives a reward.",
    expect.stringMatching(/^All 3 stars put you on the highscore/),
  ]);
  // With every source of tokens removed, the first step falls back to a general title and text.
  const bare = season({ loop: [], tokens: {}, rankTokens: {}, token: undefined });
  const points = { icon: "⭐", title: "GET POINTS", text: "Reach stars in quests" };
  expect(seasonSteps(bare)[0]).toEqual(points);
});

test("a season quest's steps list its tokens, those by place only if there are any", () => {
  const [quest] = season().loop;
  const stars = [500, 1500, 3000].map((tokens) => ({ points: 1, reward: {}, tokens }));
  // Replaces the registered season on each call, so that the quest looked up by id carries the
  // prizes under test.
  const tokensOf = (prizes: (typeof quest)["prizes"]) => {
    setSeasons([season({ loop: [{ ...quest, stars, prizes }] })]);
    return loopSteps(view("loop:spooky:0"))[1].text;
  };
  // A band that gives 0 tokens adds no highscore line at all.
  expect(tokensOf([prized(0)])).toBe("Stars: ⭐1 +500 · ⭐2 +1.5k · ⭐3 +3k");
  // The zero is left out of the range as well, so the lowest amount is 40 and not 0. The highest,
  // 1250, is shortened to 1.3k.
  expect(tokensOf([prized(1250), prized(40), prized(0)])).toMatch(
    /\nHighscore: \+40 to \+1\.3k by place$/,
  );
});

test("the schedule begins with today's quest, and looks a week ahead in its own season", () => {
  const spooky = season();
  setSeasons([season({ id: "other" }), spooky]);
  // Two days in, slot 2 is running and seven more follow, which makes eight rows. The other season
  // is registered first to show that its quests are kept out.
  const ids = seasonSchedule(spooky, spooky.startsAt + 2 * DAY).map(({ id }) => id);
  expect(ids).toEqual([2, 3, 4, 5, 6, 7, 8, 9].map((slot) => `loop:spooky:${slot}`));
});
