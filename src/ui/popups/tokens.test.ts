/*
 * Pins down the names, sizes, labels and looks that items get, one table row per kind of item.
 * Both tables also include an item that isn't in the rules, since such keys must still give
 * something to show.
 */
import { medalLabel, medalLook, tokenName, tokenTier } from "./tokens";

// 5,000 is the first middle size and 100,000 the first big one, while cartons go by their place in
// the list. The toString row makes sure that a property every object inherits isn't taken for an
// item.
test.each([
  ["food1k", "1,000 Snacks box", 0],
  ["gold100", "100 Candy box", 0],
  ["ore5k", "5,000 Blocks box", 1],
  ["food100k", "100,000 Snacks box", 2],
  ["gold1m", "1,000,000 Candy box", 2],
  ["brew50", "50 Milk carton", 0],
  ["brew500", "500 Milk carton", 2],
  ["teleport", "Magic Balloon", 0],
  ["toString", "toString", 0],
])("%s is called %s, of size %i", (item, name, tier) => {
  expect([tokenName(item), tokenTier(item)]).toEqual([name, tier]);
});

// A length of 24 hours stays in hours and 3 days are written as days, because the switch comes at
// 48 hours. Coins, stickers and plain emoji items have no amount and so no label.
test.each([
  ["food5k", "5k", { kind: "icon", icon: "food", face: ["#8ee6a8", "#2fa866"] }],
  ["ore1m", "1M", { kind: "icon", icon: "ore", face: ["#9fdcff", "#3b95d6"] }],
  ["brew200", "200", { kind: "icon", icon: "brew", face: ["#8ee6a8", "#2fa866"] }],
  ["speedTrain8h", "8h", { kind: "icon", icon: "sword", face: "train" }],
  ["speedAny24h", "24h", { kind: "icon", icon: "timers", face: "any" }],
  ["speedBuild3d", "3d", { kind: "icon", icon: "build", face: "build" }],
  ["speedHeal5m", "5m", { kind: "icon", icon: "timers", face: "heal" }],
  ["shield24h", "24h", { kind: "icon", icon: "shield", face: "shield" }],
  ["shield7d", "7d", { kind: "icon", icon: "shield", face: "shield" }],
  ["teleport", undefined, { kind: "icon", icon: "teleport", face: "teleport" }],
  ["heroCoinRare", undefined, { kind: "coin", rarity: "rare" }],
  ["shardBee", undefined, { kind: "sticker", hero: "bee" }],
  ["heroRelicMud", undefined, { kind: "icon", icon: "rattle", face: "hero" }],
  ["heroFeast", undefined, { kind: "emoji", emoji: "🎂" }],
  ["itemOfTomorrow", undefined, { kind: "emoji", emoji: "🎁" }],
])("the medal of %s reads %s", (item, label, look) => {
  expect(medalLabel(item)).toBe(label);
  expect(medalLook(item)).toEqual(look);
});
