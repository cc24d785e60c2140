/*
 * Pins the arithmetic behind the amount dialog as tables: the highest count, the count it opens
 * with and the note under the slider.
 */
import { amountNote, mostOf, openingCount, type AmountMode } from "./amounts";

// For a use the limit is the stock, whatever the gems. For a purchase 32 gems give 10, yet 1,000
// give just 100, so a cap applies; `gold100` can't be bought at any balance listed.
test.each<[string, AmountMode, number, number, number]>([
  ["food1k", "use", 5, 0, 5],
  ["food1k", "buy", 5, 1000, 100],
  ["food1k", "buy", 0, 32, 10],
  ["gold1k", "buy", 0, 12, 0],
  ["gold100", "buy", 0, 9999, 0],
])("most of %s to %s with %i owned and %i Sparkles: %i", (item, mode, owned, gems, most) => {
  expect(mostOf(item, mode, owned, gems)).toBe(most);
});

// The need is rounded up to whole boxes, then held to `most`. Without a need, or for a speed-up,
// it opens at 1.
test.each([
  { item: "food1k", most: 20, want: 8500, count: 9 },
  { item: "food1k", most: 5, want: 8500, count: 5 },
  { item: "food1k", most: 20, want: 0, count: 1 },
  { item: "food1k", most: 20, want: undefined, count: 1 },
  { item: "speedAny1h", most: 20, want: 8500, count: 1 },
  { item: "food1k", most: 0, want: 8500, count: 0 },
])("a dialog for $want with $most $item opens at $count", ({ item, most, want, count }) => {
  expect(openingCount(item, most, want)).toBe(count);
});

// Resources and speed-ups are multiplied out, shields are counted instead, and `null` makes the
// dialog leave the note away.
test.each([
  ["food1k", 5, "5,000 Snacks"],
  ["brew500", 3, "1,500 Milk"],
  ["speedBuild5m", 3, "15m 00s off building"],
  ["speedAny1h", 2, "2h 00m off any timer"],
  ["speedResearch24h", 1, "1d 0h off research"],
  ["shield8h", 2, "2 × 8-hour shield"],
  ["shield24h", 1, "1 × 24-hour shield"],
  ["shield3d", 1, "1 × 3-day shield"],
  ["teleport", 1, null],
])("%s × %i: %s", (item, count, note) => {
  expect(amountNote(item, count)).toBe(note);
});
