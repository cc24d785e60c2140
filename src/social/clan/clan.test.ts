/*
 * Checks the rules behind the clan pages as plain functions, without rendering: tags, names, rank
 * changes, grouping and the wording of rewards. The cases run on the real rule tables, so new
 * names, emojis or limits there need new expectations here.
 */
import type { ClanMember } from "@/client/records/clans";
import { cleanTag, isNamed } from "./formRules";
import { membersByRank, rankChanges } from "./memberRules";
import { rewardTexts } from "./RewardChips";

// The order of steps shows here: ß turns into SS before the cut, so "zzß" fills all four places,
// while "HELLOWORLD" loses everything after HELL.
test.each([
  ["ab-1", "AB1"],
  ["hello world", "HELL"],
  ["zzß", "ZZSS"],
])("the tag %j becomes %s", (typed, tag) => expect(cleanTag(typed)).toBe(tag));

// " ab " has four characters but two after trimming, which is too short.
test.each([
  [" ab ", "ZZ", false],
  [" abc", "ZZ", true],
  ["abc", "Z", false],
])("a clan named %j with the tag %s can be founded: %s", (name, tag, ready) =>
  expect(isNamed({ name, tag })).toBe(ready),
);

test.each([
  [4, 3, ["Demote to 🍼 Newbie", "Demote to 🧸 Member", "👑 Hand the clan over (make Leader)"]],
  [3, 1, ["Promote to 🧸 Member"]],
  [3, 2, ["Demote to 🍼 Newbie"]],
  [3, 3, []],
  [2, 1, []],
])("what rank %d can make of rank %d", (mine, theirs, titles) =>
  expect(rankChanges(mine, theirs).map(({ title }) => title)).toEqual(titles),
);

test("the highest ranks stand first, and in each the strongest; equals keep their order", () => {
  const member = (id: number, rank: number, power: number) => ({ id, rank, power }) as ClanMember;
  // Members 1 and 4 tie with a power of 5 and stay in the order given. Member 5 has a rank outside
  // CLAN_RANKS and so lands in no group.
  const groups = membersByRank([
    member(1, 1, 5),
    member(2, 4, 1),
    member(3, 1, 9),
    member(4, 1, 5),
    member(5, 7, 1),
  ]);
  expect(groups.map(({ name, members }) => [name, members.map(({ id }) => id)])).toEqual([
    ["Leader", [2]],
    ["Newbie", [3, 1, 4]],
  ]);
});

test("a chest tells what was in it, also what this app doesn't know", () => {
  const reward = { items: { brew50: 5, moonDust: 2 }, resources: { food: 1250, ore: 0 }, gems: 25 };
  expect(rewardTexts(reward)).toEqual([
    "🍼 50 Milk Carton ×5",
    "⏩ moonDust ×2",
    "🍖 1.2k",
    "💎 25",
  ]);
  expect(rewardTexts({})).toEqual([]);
});
