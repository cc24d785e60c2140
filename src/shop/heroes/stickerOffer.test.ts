/*
 * Checks the price and shortfall of a sticker offer, and the note that goes with new stickers.
 */
import { exampleHero } from "@/client/examplePlayer";
import { stickerNote, stickerOffer } from "./stickerOffer";

// Columns are buys made today, coins held and the offer expected; 30 coins against a price of 100
// leave 70 missing.
test.each([
  [0, 100, { price: 100, stickers: 20, missing: 0 }],
  [0, 30, { price: 100, stickers: 20, missing: 70 }],
  [7, 1000, { price: 1000, stickers: 500, missing: 0 }],
])("after %i buys and with %i coins", (bought, coins, offer) => {
  const me = { items: { heroCoinCommon: coins }, heroShop: { wayfarer: bought } };
  expect(stickerOffer("wayfarer", me)).toMatchObject(offer);
});

test("new stickers wake a hero up, or are simply loved", () => {
  // Passing other heroes replaces the default roster, which must not hold mudfoot.
  const note = (stickers: number, heroes = [exampleHero]) =>
    stickerNote("mudfoot", { heroes, items: { shardMudfoot: stickers } });
  expect(note(7)).toMatch(/^7\/10 to wake /);
  expect(note(10)).toMatch(/^Enough to wake /);
  expect(note(10, [{ ...exampleHero, template: "mudfoot" }])).toMatch(/ loves them$/);
});
