/*
 * Checks how several rewards are added up and which reached stars still have something to collect.
 * The season list is set inside each test that depends on it, because the rules keep it outside
 * the functions under test.
 */
import { setSeasons } from "@/rules";
import { season, utc } from "@/rules/testing";
import { addRewards, waitingStars } from "./starRewards";

test("several rewards add up to one, with the first face", () => {
  const sum = addRewards([
    { gems: 10, items: { brew50: 1 } },
    { gems: 15, items: { brew50: 2, brew200: 1 }, avatar: "ranger" },
    { avatar: "king" },
  ]);
  expect(sum).toEqual({ gems: 25, items: { brew50: 3, brew200: 1 }, avatar: "ranger" });
  // A sum of zero gems leaves the field out, while items stay even when empty.
  expect(addRewards([{ gems: 0 }])).toEqual({ items: {} });
});

describe("stars to collect", () => {
  const progress = { id: "day:2026-11-03", stars: 2, claimed: [1], tier: 1 };

  test("are those that are reached and not yet claimed", () => {
    setSeasons([]);
    const now = utc("2026-11-03 12:00");
    expect(waitingStars(progress, now)).toMatchObject({ stars: [2], reward: { gems: 20 } });
    expect(waitingStars({ ...progress, claimed: [1, 2] }, now)).toBeNull();
    expect(waitingStars({ ...progress, id: "season:gone" }, now)).toBeNull();
    expect(waitingStars(undefined, now)).toBeNull();
  });

  test("count a season's tokens while the event runs, and after it as in its last moment", () => {
    setSeasons([season()]);
    const tokensAt = (day: string, time: string) =>
      waitingStars({ ...progress, id: `day:${day}`, claimed: [] }, utc(time))?.tokens.map(
        ({ tokens }) => tokens,
      );
    expect(tokensAt("2026-11-03", "2026-11-03 11:59")).toEqual([15]);
    // The season is over at 12:00 though this day's event still runs. The event of the day before
    // ended earlier, so its last moment counts and its tokens remain.
    expect(tokensAt("2026-11-03", "2026-11-03 12:00")).toEqual([]);
    expect(tokensAt("2026-11-02", "2026-11-03 12:00")).toEqual([15]);
  });
});
