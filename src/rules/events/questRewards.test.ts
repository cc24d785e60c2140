/*
 * Checks the lookups of star and place rewards, first with the built-in tables and then with
 * replaced ones, and the wording of a reward. The tables in force are shared module state, so
 * every test must leave the defaults behind.
 */
import { taskForDay } from "./gameDay";
import {
  DEFAULT_QUEST_REWARDS,
  questRewards,
  rankReward,
  rewardText,
  setQuestRewards,
  starReward,
} from "./questRewards";

const mudDay = taskForDay("2026-01-02");

afterEach(() => setQuestRewards());

test("the third daily star adds the biome's face", () => {
  expect(starReward(mudDay, 1)).toEqual({ items: { heroFeast: 5, brew50: 1 } });
  expect(starReward(mudDay, 3)).toEqual({
    gems: 100,
    items: { heroFeastBig: 5, speedAny8h: 1, brew500: 1 },
    avatar: "mudfoot",
  });
});

test("places outside every band win nothing", () => {
  // Bands include both ends: 3 still belongs to 2–3 and 30 to 11–30, while 0 and 31 fall outside.
  const items = [0, 1, 3, 30, 31].map((place) => rankReward(place)?.items);
  expect(items).toEqual([
    undefined,
    { heroFeast: 20 },
    { heroFeast: 12 },
    { heroFeast: 2 },
    undefined,
  ]);
});

test("the server's tables replace all others, and lists that it leaves out are empty", () => {
  setQuestRewards({ dailyStars: [{ gems: 1 }] });
  expect(starReward(mudDay, 1)).toEqual({ gems: 1 });
  expect(starReward(mudDay, 2)).toEqual({});
  expect(rankReward(1)).toBeNull();
  setQuestRewards(null);
  expect(questRewards()).toBe(DEFAULT_QUEST_REWARDS);
});

// Zero gems vanish from the text, but an item with count 0 is still listed. `avatar` and `avatars`
// are added up: 1 + 2 gives "3 new avatars".
test.each([
  [{}, ""],
  [{ gems: 0, avatars: ["king"] }, "a new avatar"],
  [
    { gems: 20, items: { heroFeast: 10 }, avatar: "king" },
    "20 💎, 10× Birthday Cake, a new avatar",
  ],
  [
    { items: { heroFeast: 0 }, avatar: "king", avatars: ["jester", "queen"] },
    "0× Birthday Cake, 3 new avatars",
  ],
])("in words: %j", (reward, text) => {
  expect(rewardText(reward, () => "Birthday Cake")).toBe(text);
});
