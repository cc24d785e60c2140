/*
 * Checks which phrase wins when a bundle holds several kinds of goods: treats, speedups, shields,
 * the first item's name, Sparkles, and last an empty text.
 */
import { offerHeadline } from "./offerHeadline";

// 1 × 100k, 1 × 10k and 5 × 10k of one treat add up to 150k.
test.each([
  [{ ore100k: 2, food100k: 2, speedBuild8h: 5 }, 1000, "200k Blocks"],
  [{ food100k: 1, ore10k: 1, food10k: 5 }, 0, "150k Snacks"],
  [{ speedResearch8h: 6, speedResearch1h: 2 }, 0, "50 hrs Research speedups"],
  [{ shield3d: 2, shield24h: 1 }, 200, "7 days of Shields"],
  [{ heroRelic: 5 }, 0, "5 Lucky Rattle"],
  [{}, 500, "500 Sparkles"],
  [{}, 0, ""],
])("%j with %i Sparkles: %s", (items, gems, headline) => {
  expect(offerHeadline(items, gems)).toBe(headline);
});
