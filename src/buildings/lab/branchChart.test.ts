/*
 * Checks the chart's geometry from the layout of lessons in rows and columns to the pixel bars
 * between them. It covers branches with fixed places, a made-up branch that has to be laid out as
 * a tree, and the split into met and unmet lines.
 */
import { RESEARCH, VISIBLE_RESEARCH_CATEGORIES } from "@/rules";
import { chartPlan, connectors, layoutBranch } from "./branchChart";

test("every branch that players see stands in three columns, each lesson on a place of its own", () => {
  for (const { key } of VISIBLE_RESEARCH_CATEGORIES) {
    const { nodes, cols, rows } = layoutBranch(key);
    const lessons = Object.values(RESEARCH).filter(({ category }) => category === key);
    // Two lessons on one place would merge in the set and make it smaller than the list.
    expect(new Set(nodes.map(({ row, col }) => `${row} ${col}`)).size).toBe(lessons.length);
    expect(cols).toBe(3);
    expect(rows).toBe(Math.max(...nodes.map(({ row }) => row)) + 1);
  }
});

/**
 * Has no `grid`, which is what sends the branch to the tree layout.
 */
const hat = { category: "hats", name: "Hat", emoji: "🎩", perLevel: "+1 hat", maxLevel: 5 };

describe("a branch without places of its own", () => {
  // The same object that the layout reads, not a copy, so the added lessons must be deleted after
  // the test.
  const lessons = RESEARCH as Record<string, unknown>;
  const add = (id: string, ...parents: string[]) => {
    const requires = parents.map((research) => ({ research, level: 1 }));
    lessons[id] = { ...hat, university: [1, 0], baseCost: {}, requires };
  };
  afterEach(() => {
    for (const id of Object.keys(lessons)) if (id.startsWith("hat")) delete lessons[id];
  });

  test("grows as a tree, each lesson over the middle of what it leads to", () => {
    add("hatA");
    add("hatB", "hatA");
    add("hatC", "hatA");
    // With two parents hatD stands below the first, hatA, but keeps both as parents for its lines.
    add("hatD", "hatA", "hatC");
    // Its parent lies in another branch and is dropped, so hatE becomes a root.
    add("hatE", "marchCap1");
    add("hatF", "hatC");
    // Leaves take columns 0, 1, 2 and 3 as they are reached, and hatA lands at (0 + 2) / 2 = 1.
    // Children come before their parents in the list, as a node is added after its subtree.
    expect(layoutBranch("hats")).toEqual({
      nodes: [
        { key: "hatB", parents: ["hatA"], row: 1, col: 0 },
        { key: "hatF", parents: ["hatC"], row: 2, col: 1 },
        { key: "hatC", parents: ["hatA"], row: 1, col: 1 },
        { key: "hatD", parents: ["hatA", "hatC"], row: 1, col: 2 },
        { key: "hatA", parents: [], row: 0, col: 1 },
        { key: "hatE", parents: [], row: 0, col: 3 },
      ],
      cols: 4,
      rows: 3,
    });
  });
});

test("the heroes' two lessons stand in the middle, one below the other", () => {
  const chart = layoutBranch("heroes");
  expect(chart).toMatchObject({ cols: 1, rows: 2 });
  // The panel loses 8 on each side, which leaves 300. A single column is centred at 150, and the
  // medal stops at its limit of 78.
  const plan = chartPlan(chart, 316);
  expect([plan.width, plan.x(0), plan.medal]).toEqual([300, 150, 78]);
  const lines = connectors(chart, plan, { heroTraining: 2 });
  // From the medal's lower edge at 34 + 39 = 73 to the next row at 184, so 111 high; half of the
  // thickness of 5 puts the left edge at 147.5.
  expect(lines.met).toEqual([{ left: 147.5, top: 73, width: 5, height: 111 }]);
  expect(lines.unmet).toEqual([]);
});

test("lines lead from a lesson to those that need it, green once it is learned well enough", () => {
  const chart = layoutBranch("army");
  const plan = chartPlan(chart, 316);
  // Fifteen rows of 150 and 24 more make 2274.
  expect([plan.column, plan.medal, plan.height]).toEqual([100, 78, 2274]);

  const before = connectors(chart, plan, { marchCap1: 4 });
  expect(before.met).toEqual([]);
  // Level 5 is just enough where 4 was not. The bent lines turn at 184 - 30 = 154.
  const after = connectors(chart, plan, { marchCap1: 5 });
  expect(after.met).toEqual([
    // to the left: down, across and down again
    { left: 147.5, top: 73, width: 5, height: 81 },
    { left: 47.5, top: 151.5, width: 105, height: 5 },
    { left: 47.5, top: 154, width: 5, height: 30 },
    { left: 147.5, top: 73, width: 5, height: 111 },
    { left: 147.5, top: 73, width: 5, height: 81 },
    { left: 147.5, top: 151.5, width: 105, height: 5 },
    { left: 247.5, top: 154, width: 5, height: 30 },
  ]);
  // beside each other: through the middle of both rings
  const beside = connectors(chart, plan, { marchCap2: 1 }).met[0];
  expect(beside).toEqual({ left: 47.5, top: 363.5, width: 105, height: 5 });
});
