/*
 * Checks which prize bands each kind of event shows, which band counts as collected, and how a
 * season's avatars are spread over places and stars. Seasons are injected through `setSeasons`,
 * and events are blank views built from their id with a few fields overridden.
 */
import { eventInfo, setSeasons } from "@/rules";
import { season } from "@/rules/testing";
import { blankView } from "../eventView";
import { prizeBands } from "./prizeBands";
import { seasonFaces } from "./seasonFaces";

const view = (id: string, changes = {}) => ({ ...blankView(eventInfo(id)!), ...changes });
const labels = (id: string) => prizeBands(view(id)).map(({ label }) => label);

test("every ladder has its own bands, without those that win nothing", () => {
  setSeasons([
    season({
      prizes: [
        { from: 1, to: 5, reward: {} },
        { from: 11, to: 11, reward: {} },
      ],
    }),
  ]);
  // A day has one band more than an hour, #11-30, which is also the only one here past the tenth
  // place and so gets the ribbon.
  expect(labels("day:2026-05-10")).toEqual(["🥇 #1", "🥈 #2", "🥉 #3", "🏅 #4-10", "🎀 #11-30"]);
  expect(labels("hour:5")).toEqual(["🥇 #1", "🥈 #2", "🥉 #3", "🏅 #4-10"]);
  expect(labels("loop:spooky:0")).toEqual(["🥇 #1-3"]);
  expect(labels("loop:spooky:1")).toEqual([]);
  expect(labels("season:spooky")).toEqual(["🥇 #1-5", "🎀 #11"]);
  // No season has this id, so there are no bands. The view is borrowed from an hour and only its
  // id and kind are replaced.
  expect(prizeBands({ ...view("hour:5"), id: "season:gone", kind: "season" })).toEqual([]);
});

test("the band whose prize the player has collected is marked", () => {
  const collected = (changes: object) =>
    prizeBands(view("day:2026-05-10", changes)).flatMap((band) =>
      band.collected ? band.rank : [],
    );
  // Rank 7 lies in the band that starts at 4, so that band alone is marked. The rank without the
  // claim marks nothing.
  expect(collected({ rank: 7, prizeClaimed: true })).toEqual([4]);
  expect(collected({ rank: 7 })).toEqual([]);
});

test("each avatar of a season stands at the last place that wins it", () => {
  const prize = (from: number, to: number, ...avatars: string[]) => ({
    from,
    to,
    reward: { avatars },
  });
  const star = { points: 1, reward: { avatar: "king" } };
  const prizes = [
    prize(1, 1, "a", "b", "c"),
    prize(2, 3, "b", "c"),
    prize(4, 10, "c"),
    prize(11, 20),
  ];
  // The first band also lists "b" and "c", but both are won further down, which leaves it only
  // "a". The band 11-20 gives no avatar and drops out.
  expect(seasonFaces(season({ prizes, stars: [star] }))).toEqual({
    best: [{ avatar: "a", label: "#1" }],
    others: [
      { avatar: "b", label: "#2-3" },
      { avatar: "c", label: "#4-10" },
      { avatar: "king", label: "Star 1" },
    ],
  });
  // An avatar from a star is not enough: with none won by place the result is null.
  expect(seasonFaces(season({ stars: [star] }))).toBeNull();
});
