/*
 * Checks which guide task comes next for various players, and the pair of numbers that
 * `taskProgress` gives for a task. Both tables describe a player as changes laid over the defaults
 * of `player`, so a row names just what sets its case apart.
 */
import {
  GUIDE_TASKS,
  legacyGuideTask,
  nextGuideTask,
  taskProgress,
  type GuideState,
} from "./guide";

/**
 * The defaults are a guest who has finished the tutorial and collected nothing. `changes` is
 * spread last, so `{ tips: undefined }` really takes the empty list away.
 */
function player(changes: Partial<GuideState> = {}): GuideState {
  return {
    tips: [],
    marks: ["train", "hunt"],
    buildings: { keep: 1, barracks: 1 },
    username: "Baby123",
    avatar: "wayfarer",
    pins: [],
    troops: { recruit: 200 },
    marches: [],
    heroes: [{}],
    account: { guest: true },
    clan: null,
    ...changes,
  };
}

/**
 * No training, no hunt and no barracks: the three `ifMissed` lessons are all still unfinished
 * here.
 */
const newcomer = { marks: [], buildings: { keep: 1 } };

test.each([
  ["in the tutorial", { tutorial: { step: 3, marks: [] } }, undefined],
  ["from before the tasks", { tips: undefined }, undefined],
  ["after the tutorial", {}, "grow2"],
  ["who skipped the tutorial", newcomer, "camp"],
  ["who skipped it and went on", { ...newcomer, tips: ["camp"] }, "firstBabies"],
  ["past the missed lessons", { ...newcomer, tips: ["grow2"] }, "blockMine"],
  ["who did only the last task", { ...newcomer, tips: ["sayHi"] }, "grow2"],
  ["with all tasks done", { tips: GUIDE_TASKS.map(({ key }) => key) }, undefined],
])("the next task of a player %s", (_, changes, key) => {
  expect(nextGuideTask(player(changes))?.key).toBe(key);
});

test("without the lessons of the tutorial, growing comes first", () => {
  expect(legacyGuideTask(player(newcomer))?.key).toBe("grow2");
});

test.each<[string, Partial<GuideState>, [number, number]]>([
  ["dailyQuest", {}, [0, 0]],
  ["grow3", { buildings: { keep: 5 } }, [3, 3]],
  ["blockMine", {}, [0, 1]],
  ["myName", {}, [0, 1]],
  ["myName", { username: "Gurgle" }, [1, 1]],
  ["myFace", {}, [0, 1]],
  ["pin", { pins: [{}, {}] }, [1, 1]],
  ["babies300", { marches: [{ troops: { hunter: 60 } }] }, [260, 300]],
  ["babies300", { marches: [{ troops: { hunter: 160 } }] }, [300, 300]],
  ["giant", {}, [1, 2]],
  ["saveLord", { account: { guest: false } }, [1, 1]],
  ["joinClan", { clan: { id: 1 } }, [1, 1]],
])("progress of %s with %j", (key, changes, progress) => {
  const task = GUIDE_TASKS.find((one) => one.key === key);
  // A mistyped key leaves `task` undefined, which fails the comparison instead of passing quietly.
  expect(task && taskProgress(task, player(changes))).toEqual(progress);
});
