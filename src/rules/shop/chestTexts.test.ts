/*
 * Compares the built chest lines with full expected strings, so a change to a roll table, a price
 * or a wording shows up here. Later tests put override lines in place and check which key each
 * lookup reads and when it falls back to the built text.
 */
import { setBalance } from "../balance";
import * as texts from "./chestTexts";

// Overrides and balance outlive a test, so both are reset after each one.
afterEach(() => {
  texts.setChestTexts();
  setBalance();
});

test("contents grow with the price", () => {
  expect(texts.chestContents("birthdayBox", 0)).toEqual([
    "💎 3–230 sparkles",
    "⏩ 2 speedups (1 h – 24 h)",
    "📦 2 boxes of treats",
    "🎂 1 Birthday Cake, maybe Party Cakes",
  ]);
  // The fourth opening has a power of 10, which turns 3–230 into 30–2,300.
  expect(texts.chestContents("birthdayBox", 3)[0]).toBe("💎 30–2,300 sparkles");
  expect(texts.chestContents("royalChest", 0)[3]).toBe(
    "🎂 10 Birthday + 5 Party Cakes, maybe Mega Cakes and Lucky Rattles",
  );
  expect(texts.chestContents("heroGems", 2)).toEqual([
    "⚪ 100–167 Common Hero Coins",
    "🟢 or 50–83 Uncommon Hero Coins",
    "🔵 or 20–33 Rare Hero Coins",
  ]);
  // This price gives a power of 10.125, so the sparkles show up to three decimals: 3 × 10.125 =
  // 30.375.
  setBalance({ shop: { chestPrices: { birthdayBox: [1012.5] } } });
  expect(texts.chestContents("birthdayBox", 0)[0]).toBe("💎 30.375–2,328.75 sparkles");
});

test("odds of every roll", () => {
  expect(texts.chestOdds("toyBox")).toEqual([
    "💎 Sparkles: 5–20 70% · 20–60 25% · 100–300 5%",
    "⏩ Speedup: 5 Min General Sugar Rush 55% · 1 Hour General Sugar Rush 30% · 8 Hour Building Sugar Rush 12% · 8 Hour General Sugar Rush 3%",
    "📦 Treat box: small 85%, bigger 15%; snacks 45% · blocks 35% · candy 20%",
  ]);
  expect(texts.chestOdds("royalChest", 0)[2]).toBe(
    "📦 Each of 15 treat boxes: medium 30%, big 70%; snacks 45% · blocks 35% · candy 20%",
  );
  // 99.5% rounds to 100%, while a share below 1% keeps its decimal.
  expect(texts.treatOdds(0.995)).toMatch(/^small 100%, bigger 0.5%; /);
  expect(texts.keyChestOdds("research", "small")).toEqual([
    "⏩ Each of 3 research speedups: 5 Min Research Sugar Rush 60% · 1 Hour Research Sugar Rush 35% · 8 Hour Research Sugar Rush 5% · 24 Hour Research Sugar Rush 0%",
  ]);
});

test("key chests", () => {
  expect(texts.keyChestContents("monsters", "big")).toEqual([
    "🎟️ 900–1,200 season event tokens (while a season runs)",
    "🍼 heaps of milk bottles",
    "🎂 heaps of hero cakes",
  ]);
});

test("a swap chest's boxes follow the treat that it costs that day", () => {
  // Without a day the chest shows its own line; with one, the first line names the two treats that
  // are not paid that day.
  const first = (day?: string) => texts.shownChestContents("swapGold", 0, day)[0];
  expect([undefined, "1970-01-01", "1970-01-02", "1970-01-03"].map(first)).toEqual([
    "📦 snack and block boxes",
    "📦 snack and block boxes",
    "📦 candy and snack boxes",
    "📦 candy and block boxes",
  ]);
  // The surprise line stays the chest's own, whatever the day.
  expect(texts.chestContents("swapGold", 0, "1970-01-02")[1]).toBe("❓ 2–3 surprise items");
});

test("the server's lines take the place of the built ones", () => {
  texts.setChestTexts({
    "birthdayBox:2": ["third"],
    "birthdayBox:2:odds": ["third odds"],
    "troops:big": [],
  });
  expect(texts.shownChestContents("birthdayBox", 2)).toEqual(["third"]);
  expect(texts.shownChestContents("birthdayBox", 3)).toEqual(texts.chestContents("birthdayBox", 3));
  // Opening 1 has no override and is built; openings 2 and 3 both read the key of the third.
  expect([1, 2, 3].map((n) => texts.shownChestOdds("birthdayBox", n)[0])).toEqual([
    texts.chestOdds("birthdayBox", 1)[0],
    "third odds",
    "third odds",
  ]);
  // An empty list is an override too and hides the built lines, but the odds of the same chest
  // have a key of their own and are still built.
  expect(texts.shownKeyChestContents("troops", "big")).toEqual([]);
  expect(texts.shownKeyChestOdds("troops", "big")).toEqual(texts.keyChestOdds("troops", "big"));
  // A new set replaces the earlier one as a whole, so the birthday box goes back to its built
  // lines.
  texts.setChestTexts({ "toyBox:0": ["toys"] });
  expect(texts.shownChestContents("birthdayBox", 2)).toEqual(texts.chestContents("birthdayBox", 2));
});

test("all built texts have the keys of the server's", () => {
  const all = texts.allChestTexts();
  // Contents and odds come in pairs, so these are 28 openings and sizes.
  expect(Object.keys(all)).toHaveLength(56);
  // Gives each key its own name as text, so that a shown line tells which key was read.
  texts.setChestTexts(Object.fromEntries(Object.keys(all).map((key) => [key, [key]])));
  expect(texts.shownChestOdds("heroGems", 2)).toEqual(["heroGems:2:odds"]);
  expect(texts.shownKeyChestOdds("monsters", "big")).toEqual(["monsters:big:odds"]);
});
