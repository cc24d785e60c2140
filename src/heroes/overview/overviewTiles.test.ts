/*
 * Checks the captions and counts that the overview tiles get for rank, rattles and feeding. Each
 * table changes one example hero and its bag, then compares only caption and alert. Further tests
 * cover a growth elsewhere that blocks this hero, and counts that are switched off.
 */
import { exampleHero } from "@/client/examplePlayer";
import { heroXpLimit } from "@/rules";
import { feedTrack, rankTrack, rattleTrack } from "./overviewTiles";

const on = { badgeRank: true, badgeTier: true, badgeLevel: true };
const off = { badgeRank: false, badgeTier: false, badgeLevel: false };
const hero = { ...exampleHero, level: 7, xp: 2000 };
/**
 * Its growth ended long ago, yet `evolveUntil` is still set, so it goes on blocking others.
 */
const grower = { ...hero, id: 2, template: "bee", evolveUntil: 1 };

type Case = [string, Partial<typeof hero>, Record<string, number>, string, number];

// The alert counts ranks, not stickers: 35 held at a price of 10 give 3, and 25 at 20 give 1. At
// the highest rank even 999 stickers give 0.
test.each<Case>([
  ["stickers for one rank", {}, { shardWayfarer: 25 }, "Stickers: 25/20", 1],
  ["stickers for several", { rank: 1 }, { shardWayfarer: 35 }, "Stickers: 35/10", 3],
  ["the highest rank", { rank: 30 }, { shardWayfarer: 999 }, "Max rank", 0],
])("the rank tile with %s", (_case, changes, items, caption, alert) => {
  const tile = rankTrack({ ...hero, ...changes }, { items, heroes: [] }, on);
  expect(tile).toMatchObject({ caption, alert });
});

// The no-break spaces keep "next Lv 6" together when the caption wraps. At level 7 the third slot
// is already open, so a single rattle is enough for an alert of 1.
test.each<Case>([
  [
    "a rattle to clip on",
    { relics: 2 },
    { heroRelic: 1 },
    "Rattles 2/5\u00a0·\u00a0next\u00a0Lv\u00a06",
    1,
  ],
  ["no rattle", { relics: 2 }, {}, "Rattles 2/5\u00a0·\u00a0next\u00a0Lv\u00a06", 0],
  ["all rattles on", { relics: 5 }, {}, "Ready to tier up!", 1],
  ["a growth, its time over", { relics: 5, evolveUntil: 1 }, {}, "🌱 Growing…", 0],
  ["the last tier", { tier: 10, relics: 5 }, { heroRelic: 99 }, "Max tier", 0],
])("the rattle tile with %s", (_case, changes, items, caption, alert) => {
  const shown = { ...hero, ...changes };
  const tile = rattleTrack(shown, { items, heroes: [shown] }, on);
  expect(tile).toMatchObject({ caption, alert });
});

test("another hero's growth holds back the next one", () => {
  const ready = { ...hero, relics: 5 };
  // The caption still says the hero is ready, but the alert drops to 0, since a tap couldn't start
  // the growth now.
  const tile = rattleTrack(ready, { items: {}, heroes: [ready, grower] }, on);
  expect(tile).toMatchObject({ caption: "Ready to tier up!", alert: 0 });
});

// Cakes of different kinds do add up, 2 and 3 giving 5, unlike rattles. Cakes that the hero can't
// eat, or has no room for, count as 0.
test.each<Case>([
  ["cakes of every land", {}, { heroFeast: 2, heroFeastMud: 3 }, "XP: 2k/2.2k", 5],
  ["another land's cakes", { template: "bee" }, { heroFeastMud: 3 }, "XP: 2k/2.2k", 0],
  ["a full hero", { level: 10, xp: heroXpLimit(1) }, { heroFeast: 2 }, "XP: 3.3k/3.9k", 0],
  ["the highest level", { level: 100, tier: 10, xp: heroXpLimit(10) }, {}, "Max level", 0],
])("the feeding tile with %s", (_case, changes, items, caption, alert) => {
  const tile = feedTrack({ ...hero, ...changes }, { items, heroes: [] }, on, 0);
  expect(tile).toMatchObject({ caption, alert });
});

test("players can switch the counts off", () => {
  // Holds enough of everything to raise an alert, so the zeros can only come from the switches.
  const player = { items: { shardWayfarer: 99, heroRelic: 9, heroFeast: 9 }, heroes: [hero] };
  const tiles = [rankTrack, rattleTrack].map((track) => track(hero, player, off).alert);
  expect([...tiles, feedTrack(hero, player, off, 0).alert]).toEqual([0, 0, 0]);
});
