/*
 * Checks how an event turns into star targets, rewards, prizes and season tokens. Daily and hourly
 * events draw on the common reward tables, while seasons and their quests carry their own.
 * Seasons, balance and reward tables are shared module state: seasons are installed anew before
 * each test, the other two are reset after it.
 */
import { setBalance } from "../balance";
import { season } from "../testing";
import { setQuestRewards } from "./questRewards";
import * as scoring from "./scoring";
import { setSeasons } from "./seasons";

const spooky = season();
const grassDay = { id: "day:2026-01-01", kind: "daily" };
const mudDay = { id: "day:2026-01-02", kind: "daily" };
/**
 * Without a `level`, targets that follow power use the first Playhouse level of the tier.
 */
const hourly = (kind: string, tier = 1) => ({ id: "hour:1", kind, tier });
const loop = (slot: number, tier = 1) => ({ id: `loop:spooky:${slot}`, kind: "loop", tier });
/**
 * The tier is set to 3 on purpose: season events must ignore it and count as tier 1.
 */
const seasonal = { id: "season:spooky", kind: "season", tier: 3 };

beforeEach(() => setSeasons([spooky]));
afterEach(() => {
  setBalance();
  setQuestRewards();
});

test("tiers by Playhouse level", () => {
  // Just the lower end of each tier is compared, so level 30 stays in tier 4 although its row ends
  // at 25. Level 0 matches no row and falls back to 1.
  expect([0, 9, 10, 24, 25, 30].map(scoring.eventTierFor)).toEqual([1, 1, 2, 3, 4, 4]);
  // A missing tier counts as 1; 0 and 7 are clamped into 1 to 4.
  expect([undefined, null, 0, 7].map((tier) => scoring.eventTier({ ...mudDay, tier }))).toEqual([
    1, 1, 1, 4,
  ]);
  expect(scoring.eventTier(seasonal)).toBe(1);
});

// Training at tier 4 shows the plain path: 1000 × 3 = 3000. Building has a power share, so its
// first target is 100 and not 500 × 0.15 = 75, and a given level takes the place of the tier's
// first level. Unknown kinds, seasons and quests have no targets.
test.each([
  [mudDay, [750, 3000, 7500]],
  [{ ...mudDay, tier: 2 }, [3000, 12000, 30000]],
  [hourly("training", 4), [3000, 15000, 45000]],
  [hourly("building"), [100, 300, 600]],
  [{ ...hourly("building"), level: 25 }, [1000000, 3000000, 6000000]],
  [hourly("building", 2), [3200, 9600, 19200]],
  [hourly("power"), [150, 500, 1000]],
  [hourly("juggling"), []],
  [seasonal, [10, 20, 30]],
  [{ id: "season:gone", kind: "season" }, []],
  [loop(0, 3), [800, 1600]],
  [loop(1, 3), [200]],
  [loop(99), []],
])("star targets of %j", (event, targets) => {
  expect(scoring.eventStarPoints(event)).toEqual(targets);
  expect(scoring.eventFullStars(event)).toBe(targets.length);
});

test("quests that count power measure it by the Playhouse, unless the balance has no shares", () => {
  const quest = { ...spooky.loop[0], scoring: "build" as const };
  setSeasons([season({ loop: [quest] })]);
  expect(scoring.eventStarPoints(loop(0))).toEqual([150, 500, 1200]);
  setBalance({ power: { questStars: { hour: {} } as never } });
  expect(scoring.eventStarPoints(loop(0))).toEqual([100, 200]);
  // Without shares, the kind's own targets count again: 500 × 0.15 = 75, 2500 × 0.15 = 375 and
  // 8000 × 0.15 = 1200.
  expect(scoring.eventStarPoints(hourly("building"))).toEqual([75, 375, 1200]);
});

test("stars that the points reach", () => {
  // A target counts as reached when the points equal it.
  expect([749, 750, 7500].map((p) => scoring.eventStars(mudDay, p))).toEqual([0, 1, 3]);
});

test("a daily star: tier first, then coins, then keys if a season ran when its day began", () => {
  // Tier 2 multiplies rewards by 1.5 and rounds up: 100 gems become 150, and 5 heroFeastBig become
  // 7.5, then 8. The coins join afterwards and keep their table values, 100 and 80.
  const event = { ...grassDay, tier: 2 };
  const reward = {
    gems: 150,
    items: {
      heroFeastBig: 8,
      speedAny8h: 2,
      brew500: 2,
      heroCoinCommon: 100,
      heroCoinUncommon: 80,
    },
    avatar: "ranger",
  };
  expect(scoring.eventStarReward(event, 3)).toEqual(reward);

  // Months count from 0, so this is 21:00 UTC on 31 December, the instant at which the game day
  // 2026-01-01 begins.
  const dayBegan = Date.UTC(2025, 11, 31, 21);
  setSeasons([season({ startsAt: dayBegan + 1, endsAt: dayBegan + 9e9 })]);
  expect(scoring.eventStarReward(event, 3)).toEqual(reward);
  // A season of one millisecond is enough, because just the day's first instant is checked.
  setSeasons([season({ startsAt: dayBegan, endsAt: dayBegan + 1 })]);
  expect(scoring.eventStarReward(event, 3)).toEqual({
    ...reward,
    items: { ...reward.items, eventKey: 11 },
  });
});

// At tier 2 the monsters' small loot is brew50, the same item as the row's extra: 5 + 1 = 6, times
// 1.5 is 9. Scaling them apart would give 8 + 2 = 10.
test("hourly stars hold the kind's own loot, or the server's", () => {
  expect(scoring.eventStarReward(hourly("training"), 1)).toEqual({
    gems: 5,
    items: { brew50: 1, speedTrain5m: 5 },
  });
  // equal items are added up before the tier rounds them up
  expect(scoring.eventStarReward(hourly("monsters", 2), 1)).toEqual({
    gems: 8,
    items: { brew50: 9 },
  });
  setQuestRewards({
    hourlyStars: [{ small: 1, big: 2 }],
    hourlyLoot: { training: ["food1k", "food5k", "food10k"] },
  });
  expect(scoring.eventStarReward(hourly("training"), 1)).toEqual({
    items: { food1k: 1, food10k: 2 },
  });
});

test("stars of seasons and their quests", () => {
  expect(scoring.eventStarReward(seasonal, 3)).toEqual({ items: { brew50: 1, heroCoinRare: 100 } });
  expect(scoring.eventStarReward(seasonal, 2)).toEqual({ gems: 2 });
  expect(scoring.eventStarReward(loop(0, 2), 1)).toEqual({ gems: 8, items: { eventKey: 3 } });
  // Star 4 has no reward of its own in this quest, but the key count stays at the last entry of
  // its list for higher stars.
  expect(scoring.eventStarReward(loop(0), 4)).toEqual({ items: { eventKey: 11 } });
});

test("one season gives no hero coins", () => {
  setSeasons([season({ id: "halloween-2026" })]);
  const event = { id: "season:halloween-2026", kind: "season" };
  expect(scoring.eventStarReward(event, 3)).toEqual({ items: { brew50: 1 } });
  expect(scoring.eventRankReward(event, 1)).toEqual({ gems: 500 });
});

// The tier scales the items, then the winner's face is still there: 70 coins × 2 = 140 at tier 3.
// Season place 6 lies in the hero coin band 4–10 but yields null, since coins are added only to an
// existing prize.
test.each([
  [mudDay, 0, null],
  [mudDay, 1, { items: { heroFeast: 20 }, avatar: "skeletonKing" }],
  [{ ...mudDay, tier: 4 }, 30, { items: { heroFeast: 6 } }],
  [mudDay, 31, null],
  [
    hourly("monsters", 3),
    1,
    {
      items: { speedAny24h: 6, food500k: 4, heroCoinCommon: 140, heroCoinUncommon: 116 },
      avatar: "grumpyViking",
    },
  ],
  [hourly("monsters"), 10, { items: { speedAny1h: 6, food5k: 2 } }],
  [hourly("monsters"), 11, null],
  [seasonal, 1, { gems: 500, items: { heroCoinRare: 1000 } }],
  [seasonal, 6, null],
  [loop(0, 2), 3, { items: { brew200: 2 } }],
  [loop(99), 1, null],
])("the prize of %j, place %d", (event, place, reward) => {
  expect(scoring.eventRankReward(event, place)).toEqual(reward);
});

test("prized places", () => {
  const events = [mudDay, hourly("power"), seasonal, loop(0), loop(1), loop(99)];
  expect(events.map(scoring.eventPrizePlaces)).toEqual([30, 10, 5, 3, 0, 0]);
});

test("season tokens of stars and places", () => {
  const t = spooky.startsAt;
  const star = (event: scoring.ScoredEvent, n: number) =>
    scoring.eventStarTokens(event, n, t).map(({ tokens }) => tokens);
  const place = (event: scoring.ScoredEvent, n: number) =>
    scoring.eventRankTokens(event, n, t).map(({ tokens }) => tokens);
  expect([star(mudDay, 3), star(hourly("power"), 3), star(seasonal, 3)]).toEqual([[20], [], []]);
  expect([star(loop(0), 1), star(loop(0), 2), star(loop(99), 1)]).toEqual([[3], [], []]);
  expect([place(mudDay, 1), place(loop(0), 3), place(loop(0), 4)]).toEqual([[50], [9], []]);
  // Season quests use their own prize places here, and season events add no tokens to themselves.
  const places = [mudDay, hourly("power"), seasonal, loop(0)];
  expect(places.map((event) => scoring.eventRankTokenPlaces(event, t))).toEqual([10, 0, 0, 3]);
});
