/*
 * Checks the masking of bad words in a text and the stricter test for names, then runs the masking
 * over the rules' own data to catch false hits.
 */
import * as rules from "../index";
import { cleanText, isBadName } from "./textCleaner";

test.each([
  ["need 455 babies, 2 0f them at 4:55!", "need 455 babies, 2 0f them at 4:55!"],
  ["you FUCKER 🍼…  ok", "you ★★★★★★ 🍼…  ok"],
  ["Fück, phuck", "★★★★, phuck"],
  ["f\u0075\u0308ck it", "★★★★★ it"],
  ["fuuuuck and fuuck", "★★★★★★ and ★★★★★"],
  ["bull$h1t", "★★★★★★"],
  // whole words: stretched letters count, doubled ones and longer words do not
  ["sh1t shiiit shiit shiitake", "★★★★ ★★★★★★ shiit shiitake"],
  ["shit! shit, therapist", "shit! ★★★★, therapist"],
  ["Ein Wichser in Köln", "Ein ★★★★★★ in Köln"],
])("%s", (text, clean) => {
  expect(cleanText(text)).toBe(clean);
});

test("names hide nothing behind separators", () => {
  const names = ["Sir_Fu-ck", "f u c k", "Big_Sh1t", "Rabbit_Chef", "Push_it_Yoyo", "Mittens"];
  // "Push_it" joined holds a bad word, yet passes: that word is matched against whole pieces, not
  // as a stem.
  expect(names.filter(isBadName)).toEqual(["Sir_Fu-ck", "f u c k", "Big_Sh1t"]);
});

test("the game's own words are clean", () => {
  const words = JSON.stringify(rules);
  // Without a least length, an almost empty string would pass the next check unnoticed.
  expect(words.length).toBeGreaterThan(50_000);
  expect(cleanText(words)).toBe(words);
});
