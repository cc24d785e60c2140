/*
 * Checks the tag on the card and the title of the button together, for one offer per row, with a
 * fixed day and time.
 */
import type { PlayerState } from "@/client/records/player";
import type { ChestKey } from "@/rules";
import { chestOffer, leftTag, openTitle } from "./chestOffer";

/**
 * Only the distance to `freeChestAt` matters, so any number would do.
 */
const NOW = 1_000_000;
/** On this day the biggest swap takes candy. */
const DAY = "2026-12-17";

type Opener = Pick<PlayerState, "chestOpens" | "freeChestAt">;

// Waiting times round up to whole minutes: 90,000 ms are 1.5 minutes and show as "2m 00s".
test.each<[string, ChestKey, Partial<Opener>, string, string]>([
  ["ready", "toyBox", {}, "READY", "Open · FREE"],
  ["not ready", "toyBox", { freeChestAt: NOW + 90_000 }, "⏳ 2m 00s", "Free again in 2m 00s"],
  [
    "at its last price",
    "birthdayBox",
    { chestOpens: { birthdayBox: 5 } },
    "NO LIMIT",
    "Open · 1,000 sparkles",
  ],
  ["a swap", "swapOre", {}, "1/1", "Open · 1M candy (1 left)"],
  [
    "a swap that is done",
    "swapOre",
    { chestOpens: { swapOre: 1 } },
    "0/1",
    "Empty until the daily reset",
  ],
  ["once a day", "heroCoins", {}, "1/1", "Open · FREE (1 left)"],
])("%s", (_, chest, me, tag, title) => {
  // The empty `chestOpens` comes first so that a row can replace it.
  const offer = chestOffer(chest, { chestOpens: {}, ...me }, DAY, NOW);
  expect([leftTag(chest, offer), openTitle(chest, offer, false)]).toEqual([tag, title]);
  // Titles that do not begin with "Open ·" stay as they are, because `replace` then finds nothing.
  expect(openTitle(chest, offer, true)).toBe(title.replace("Open ·", "Open another ·"));
});
