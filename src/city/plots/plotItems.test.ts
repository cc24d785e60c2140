/*
 * Checks which content wins on a plot and in what order plots are drawn, by building a real plan
 * and layout from a partial player. Most expectations compare keys, whose letter tells the kind
 * and whose number tells the plot: "g1" is a guardian on plot 1.
 */
import { type GuardianWin, NOTHING_YET, type PlayerState } from "@/client/records/player";
import { cityLayout } from "../plan/cityLayout";
import { cityPlan } from "../plan/cityPlan";
import { plotItems } from "./plotItems";

/**
 * A win needs no more than its spot here, as plotItems reads nothing else of it.
 */
const win = (spot: number) => ({ spot }) as GuardianWin;
const NONE = { running: null, waiting: [] };

function plots(owner: Partial<PlayerState>, fights = NONE as Parameters<typeof plotItems>[2]) {
  const plan = cityPlan({ ...NOTHING_YET, ...owner });
  return plotItems(cityLayout(400, plan.rows), plan, fights);
}
const keys = (...args: Parameters<typeof plots>) => plots(...args).map(({ key }) => key);

const clear = { buildings: { keep: 1 }, guardians: [0, 1, 2] };

test("the highest row and the middle of each stand furthest back", () => {
  const little = [{ spot: 2, type: "mill" as const, level: 0 }];
  expect(keys({ ...clear, little })).toEqual(["z4", "z3", "z5", "p1", "l2", "p0"]);
});

// The first three keys belong to the sleeping row, which slice(3) drops. With a fight running on
// plot 0 its key is "t0"; once nothing runs there and no win waits for it, the plot is empty and
// becomes "p0".
test("won guardians stay until their fight has its turn", () => {
  const waiting = [win(1), win(2)];
  expect(keys(clear, { running: win(0), waiting }).slice(3)).toEqual(["g1", "g2", "t0"]);
  expect(keys(clear, { running: null, waiting }).slice(3)).toEqual(["g1", "g2", "p0"]);
  const beaten = plots(clear, { running: null, waiting: [win(1)] }).find(({ spot }) => spot === 1);
  expect(beaten).toMatchObject({ kind: "guardian", beaten: true });
});

test("a plot that has been built on shows no fight", () => {
  const little = [{ spot: 0, type: "mill" as const, level: 0 }];
  expect(keys({ ...clear, little }, { running: win(0), waiting: [] })).toContain("l0");
});

test("a sleeping row names its own level, also in a city older than its guardians", () => {
  const guardians = Array.from({ length: 12 }, (_, spot) => spot);
  // A building is looked for before sleep is, so plot 11 can't be among the sleeping ones,
  // whatever the keep's level.
  const little = [{ spot: 11, type: "mill" as const, level: 1 }];
  const asleep = plots({ buildings: { keep: 5 }, guardians, little }).filter(
    ({ kind }) => kind === "asleep",
  );
  expect(asleep.map((item) => "wakesAt" in item && item.wakesAt)).toEqual([8, 8, 8]);
});
