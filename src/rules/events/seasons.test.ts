/*
 * Checks the store of seasons, the tokens they grant at an instant, and the installing of season
 * art. Art reaches into the shared avatar catalog, the reward tables and the balance, so each new
 * art must first undo the last one.
 */
import { balance } from "../balance";
import { AVATARS, type AvatarDef } from "../players/avatars";
import { season } from "../testing";
import { DEFAULT_QUEST_REWARDS, questRewards } from "./questRewards";
import { seasonArt, setSeasonArt } from "./seasonArt";
import * as seasons from "./seasons";

const spooky = season();
const during = spooky.startsAt;

test("a newer copy of a season keeps its place", () => {
  seasons.setSeasons([season({ id: "gone" })]);
  seasons.setSeasons([spooky, season({ id: "b" })]);
  const newer = season({ title: "Newer" });
  // Setting an existing key of a Map keeps its position, so "spooky" still comes before "b".
  seasons.addSeason(newer);
  expect(seasons.allSeasons().map(({ id }) => id)).toEqual(["spooky", "b"]);
  expect(seasons.seasonDef("spooky")).toBe(newer);
  expect(seasons.seasonDef("season:spooky")).toBe(newer);
  expect(seasons.seasonDef("gone")).toBeNull();
});

test("season art adds faces and tables, and takes back those of the last art", () => {
  // A copy is needed, because `setSeasonArt` changes `AVATARS` itself.
  const catalog = { ...AVATARS };
  const face: AvatarDef = { name: "Face", free: false, rarity: "epic", image: "face.png" };
  const art = {
    avatars: { x: face, wizard: face },
    icons: {},
    rewards: {},
    balance: { milk: { cap: 5 } },
  };
  setSeasonArt(art);
  // "wizard" is already in the catalog, so the art's face for it is ignored and only "x" is added.
  expect(AVATARS).toEqual({ ...catalog, x: face });
  expect([seasonArt(), questRewards()]).toEqual([art, {}]);
  expect(balance().milk.cap).toBe(5);

  // The balance is left out here, which brings back the default cap instead of keeping 5.
  setSeasonArt({ avatars: { y: face }, icons: {}, rewards: null });
  expect(AVATARS).toEqual({ ...catalog, y: face });
  expect(questRewards()).toBe(DEFAULT_QUEST_REWARDS);
  expect(balance().milk.cap).toBe(1000);

  // Empty art also clears the shared state for later tests.
  setSeasonArt({});
  expect(AVATARS).toEqual(catalog);
  expect(seasonArt()).toEqual({ avatars: {}, icons: {} });
});

test("events add season tokens while a season runs", () => {
  seasons.setSeasons([spooky]);
  expect(seasons.seasonTokensAt("daily", 2, during)).toEqual([{ season: spooky, tokens: 10 }]);
  expect(seasons.seasonTokensAt("daily", 4, during)).toEqual([]);
  expect(seasons.seasonTokensAt("hourly", 2, during)).toEqual([]);
  // The end instant no longer belongs to the season, while the start does.
  expect(seasons.seasonTokensAt("daily", 2, spooky.endsAt)).toEqual([]);
  expect(seasons.seasonRankTokensAt("daily", 5, during)).toEqual([{ season: spooky, tokens: 20 }]);
  expect(seasons.seasonRankTokensAt("daily", 11, during)).toEqual([]);
  expect(seasons.seasonRankTokenPlaces("daily", during)).toBe(10);
  expect(seasons.seasonRankTokenPlaces("daily", spooky.endsAt)).toBe(0);
  expect([during - 1, during, spooky.endsAt].map(seasons.seasonRunningAt)).toEqual([
    false,
    true,
    false,
  ]);
  // Stars 1 and 3 add 5 + 20; star 9 has no entry and counts as 0.
  expect(seasons.seasonTokensFor(spooky, "daily", [1, 3, 9])).toBe(25);
  expect(seasons.seasonTokensFor(spooky, "hourly", [1])).toBe(0);
});
