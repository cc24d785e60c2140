/*
 * Checks the plain functions behind the speedup sheet: a running job in words and times, the
 * choice and order of the owned items, how many of them fit, and the text for the time cut.
 */
import { examplePlayer } from "@/client/examplePlayer";
import { cutText, mostAtOnce, ownedSpeedups, runningJob } from "./speedupRules";

const times = { startedAt: 1000, completesAt: 5000 };

test("each queue's job in words", () => {
  // Only this hero has evolveUntil set, so the search must pass over the first one. Its start is
  // worked out backwards: 9,000,000 less one hour of 3,600,000 ms.
  const hero = { ...examplePlayer().heroes[0], tier: 2, evolveUntil: 9_000_000 };
  const me = examplePlayer({
    gameSpeed: 2,
    buildQueue: { ...times, building: "mill", little: 0, toLevel: 3 },
    researchQueue: { ...times, research: "lessonOfTomorrow", toLevel: 4 },
    trainQueue: { ...times, troop: "eliteHunter", count: 20 },
    healQueue: { ...times, troops: { recruit: 5, soldier: 2 } as never },
    heroes: [examplePlayer().heroes[0], hero],
  });
  expect(runningJob("build", me)).toMatchObject({ ...times, label: "Cookie Stand → Lv 3" });
  // An id without a row in RESEARCH is shown as it stands.
  expect(runningJob("research", me)?.label).toBe("lessonOfTomorrow → Lv 4");
  expect(runningJob("train", me)?.label).toBe("Promoting 20 Big Kid Bug Catcher");
  expect(runningJob("heal", me)?.label).toBe("Healing 7 babies");
  // the second tier takes two hours, one at double speed
  expect(runningJob("hero", me)).toEqual({
    label: "Little Revura growing to Tier 3",
    startedAt: 5_400_000,
    completesAt: 9_000_000,
  });
  expect(runningJob("hero", examplePlayer())).toBeNull();
});

test("owned speedups: the queue's own first, small before big", () => {
  // Three entries must drop out for the build queue: one with a count of 0, one for training, and
  // food, which is no speedup.
  const items = {
    speedAny5m: 9,
    speedBuild3d: 1,
    speedBuild5m: 2,
    speedBuild1h: 0,
    speedTrain5m: 4,
    speedAny3d: 1,
    food1k: 7,
  };
  const keys = (queue: "build" | "hero") => ownedSpeedups(queue, items).map(({ item }) => item);
  expect(keys("build")).toEqual(["speedBuild5m", "speedBuild3d", "speedAny5m", "speedAny3d"]);
  expect(keys("hero")).toEqual(["speedAny5m", "speedAny3d"]);
});

test("as many at once as fit into the time left", () => {
  const [hours] = ownedSpeedups("build", { speedBuild1h: 5 });
  const minute = 60_000;
  // Of five one-hour items, 150 minutes take 2 and 50 take none. 6000 minutes would take 100 but
  // stop at the 5 owned, and a job one minute overdue rounds down to -1.
  expect([150, 50, 6000, -1].map((left) => mostAtOnce(hours, left * minute))).toEqual([
    2, 0, 5, -1,
  ]);
});

test("the time that a speedup cuts", () => {
  // From 60 minutes on the text counts hours and never days, so 4320 minutes read as 72h.
  expect([5, 60, 480, 1440, 4320].map(cutText)).toEqual(["−5m", "−1h", "−8h", "−24h", "−72h"]);
});
