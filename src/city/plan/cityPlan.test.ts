/*
 * Checks which plots are open, empty or guarded for a given player, and that the guide's points
 * agree with that plan and the layout. Owners are laid over NOTHING_YET, so a case names only what
 * matters to it.
 */
import { NOTHING_YET, type PlayerState } from "@/client/records/player";
import { cityLayout } from "./cityLayout";
import { cityPlan } from "./cityPlan";
import { citySpot } from "./citySpot";

const mill = (spot: number) => ({ spot, type: "mill" as const, level: 1 });
const planOf = (owner: Partial<PlayerState>) => cityPlan({ ...NOTHING_YET, ...owner });

// `guardians` lists the plots whose guardian is gone, not those still held: with 0, 1, 2 and 4
// listed, plots 3 and 5 remain guarded. A mill on plot 6 stretches the plan to 7 spots and thus 3
// rows, though the plots below it are still held.
test.each<[string, Partial<PlayerState>, object]>([
  [
    "a new player",
    { buildings: { keep: 1 } },
    { spots: 3, drawn: 3, rows: 1, firstEmpty: -1, firstGuardian: 0, next: null },
  ],
  [
    "a clear row under a small Playhouse",
    { buildings: { keep: 1 }, guardians: [0, 1, 2], little: [mill(0)] },
    { spots: 3, drawn: 6, rows: 2, firstEmpty: 1, firstGuardian: -1, next: { row: 1, keep: 2 } },
  ],
  [
    "a row that has just opened",
    { buildings: { keep: 2 }, guardians: [0, 1, 2, 4] },
    { spots: 6, drawn: 6, firstEmpty: 0, firstGuardian: 3, guarded: [3, 5] },
  ],
  [
    "a building beyond the open rows",
    { buildings: { keep: 1 }, little: [mill(6)] },
    { spots: 7, rows: 3, firstEmpty: -1, guarded: [0, 1, 2, 3, 4, 5] },
  ],
])("%s", (_, owner, plan) => {
  expect(planOf(owner)).toMatchObject(plan);
});

test("the guide finds what stands in the City, and nothing else", () => {
  const plan = planOf({ buildings: { keep: 2 }, guardians: [0] });
  // The layout must be built with the plan's own row count, or its plots would lie on other lines.
  const layout = cityLayout(400, plan.rows);
  const free = layout.plot(0);
  expect(citySpot(layout, plan, "emptyPlot")).toEqual({ x: free.x, y: free.base - 44 });
  expect(citySpot(layout, plan, "guardian")?.x).toBe(layout.plot(1).x);
  // At a width of 400 a sprite is 176, so the Playhouse's point lies 0.3 * 176 = 52.8 above its
  // foot line, and a plot's 0.25 * 176 = 44.
  expect(citySpot(layout, plan, "keep")).toEqual({ x: 200, y: layout.keepBase - 52.8 });
  expect(citySpot(layout, plan, "wall")?.x).toBe(200);
  const cleared = planOf({ buildings: { keep: 1 }, guardians: [0, 1, 2] });
  // "toString" exists on every plain object, so a lookup that followed inherited names would find
  // it.
  for (const nothing of ["guardian", "toString", ""])
    expect(citySpot(layout, cleared, nothing)).toBeNull();
});
