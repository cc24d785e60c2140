import { RESEARCH, requirementsOf } from "@/rules";

export type ChartNode = {
  key: string;
  /** The lessons of the same branch that it builds on. */
  parents: string[];
  row: number;
  /** Halves are possible in a tree. */
  col: number;
};
export type BranchChart = { nodes: ChartNode[]; cols: number; rows: number };

const GRID_COLS = 3;

/** Where each lesson of a branch stands in its chart. */
export function layoutBranch(category: string): BranchChart {
  const lessons = Object.keys(RESEARCH).filter((key) => RESEARCH[key].category === category);
  const parentsOf = (key: string) =>
    requirementsOf(RESEARCH[key])
      .map(({ research }) => research)
      .filter((parent) => lessons.includes(parent));

  const nodes = lessons.flatMap((key) => {
    const { grid } = RESEARCH[key];
    return grid ? [{ key, parents: parentsOf(key), row: grid[0], col: grid[1] }] : [];
  });
  if (nodes.length === lessons.length) return { nodes, cols: GRID_COLS, rows: rowsOf(nodes) };
  return treeOf(lessons, parentsOf);
}

/** For branches without places of their own: every lesson stands over the middle of those that it leads to. */
function treeOf(lessons: string[], parentsOf: (key: string) => string[]): BranchChart {
  const nodes: ChartNode[] = [];
  let leaves = 0;
  const place = (key: string, row: number): number => {
    const cols = lessons
      .filter((child) => parentsOf(child)[0] === key)
      .map((child) => place(child, row + 1));
    const col = cols.length ? (cols[0] + cols[cols.length - 1]) / 2 : leaves++;
    nodes.push({ key, parents: parentsOf(key), row, col });
    return col;
  };
  for (const key of lessons) if (!parentsOf(key).length) place(key, 0);
  return { nodes, cols: Math.max(1, leaves), rows: rowsOf(nodes) };
}

const rowsOf = (nodes: ChartNode[]) => Math.max(0, ...nodes.map(({ row }) => row + 1));

const SIDE = 8;
const FIRST_ROW = 34;
const ROW = 150;

export type ChartPlan = ReturnType<typeof chartPlan>;

/** The chart's measures in a panel of a width. */
export function chartPlan({ cols, rows }: BranchChart, panelWidth: number) {
  const width = Math.max(0, panelWidth - 2 * SIDE);
  const column = width / Math.max(cols, 2);
  return {
    width,
    height: ROW * rows + 24,
    column,
    medal: Math.min(78, 0.78 * column),
    x: (col: number) => (cols === 1 ? width / 2 : column * (col + 0.5)),
    y: (row: number) => FIRST_ROW + ROW * row,
  };
}

export type Bar = { left: number; top: number; width: number; height: number };

const THICK = 5;
/** How far above a lesson its connectors turn towards it. */
const ELBOW = 30;

const across = (x1: number, x2: number, middle: number): Bar => ({
  left: Math.min(x1, x2) - THICK / 2,
  top: middle - THICK / 2,
  width: Math.abs(x1 - x2) + THICK,
  height: THICK,
});
const down = (x: number, top: number, bottom: number): Bar => ({
  left: x - THICK / 2,
  top,
  width: THICK,
  height: bottom - top,
});

/** The lines from each lesson to those that need it: `met` where it is learned well enough for them. */
export function connectors(
  { nodes }: BranchChart,
  { x, y, medal }: ChartPlan,
  levels: Readonly<Record<string, number>>,
): { met: Bar[]; unmet: Bar[] } {
  const lines = { met: [] as Bar[], unmet: [] as Bar[] };
  const byKey = new Map(nodes.map((node) => [node.key, node]));
  for (const { key, parents, row, col } of nodes) {
    for (const from of parents) {
      const parent = byKey.get(from)!;
      const need = requirementsOf(RESEARCH[key]).find(({ research }) => research === from)!.level;
      const [x1, x2] = [x(parent.col), x(col)];
      const turn = y(row) - ELBOW;
      const bars =
        parent.row === row
          ? [across(x1, x2, y(row) + medal / 2 - 7)]
          : x1 === x2
            ? [down(x1, y(parent.row) + medal / 2, y(row))]
            : [
                down(x1, y(parent.row) + medal / 2, turn),
                across(x1, x2, turn),
                down(x2, turn, y(row)),
              ];
      lines[(levels[from] ?? 0) >= need ? "met" : "unmet"].push(...bars);
    }
  }
  return lines;
}
