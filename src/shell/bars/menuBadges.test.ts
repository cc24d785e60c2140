/*
 * Checks the menu's counts by calling `menuBadges` directly with example players, without drawing
 * anything.
 */
import { exampleHero, examplePlayer } from "@/client/examplePlayer";
import type { Hero } from "@/client/records/player";
import { menuBadges } from "./menuBadges";

const all = { badgeRank: true, badgeTier: true };

test("what waits behind the menu, and its sum", () => {
  const me = examplePlayer({
    questRewards: 2,
    items: {},
    heroes: [],
    clan: { id: 1, version: 1, chests: 1, requests: 2, rank: 4, tag: "NAP", name: "Nap" },
  });
  // The clan's 3 is 1 chest and 2 requests; the total is 2 + 3 + 4 = 9.
  expect(menuBadges(me, all, 4)).toEqual({
    reports: 0,
    quest: 2,
    heroes: 0,
    clan: 3,
    shop: 4,
    total: 9,
  });
  // Without a player only the shop's count is left.
  expect(menuBadges(null, all, 2)).toMatchObject({ clan: 0, total: 2 });
});

const newborn: Hero = { ...exampleHero, level: 1, xp: 0, rank: 1, tier: 1, relics: 0 };

// Each row's settings are laid over `all`, so a row names only the switch it turns off. The pairs
// show that `badgeRank` rules waking and `badgeTier` rules tiers, each without touching the other.
test.each([
  ["a hero to wake", [], { shardRanger: 10 }, { badgeTier: false }, 1],
  ["a hero to wake, switched off", [], { shardRanger: 10 }, { badgeRank: false }, 0],
  ["a tier to grow", [{ ...newborn, relics: 5 }], {}, { badgeRank: false }, 1],
  ["a tier to grow, switched off", [{ ...newborn, relics: 5 }], {}, { badgeTier: false }, 0],
  ["a level at its cap", [{ ...newborn, xp: 1e6 }], {}, {}, 0],
])("%s", (_, heroes, items: Record<string, number>, settings, count) => {
  const me = examplePlayer({ heroes, items });
  expect(menuBadges(me, { ...all, ...settings }, 0).heroes).toBe(count);
});
