import { BUILDINGS, ownRow, type BuildingType } from "@/rules";
import type { CityWindow } from "../cityWindow";
import type { Point } from "../view/zoom";
import type { CityLayout, Foot } from "./cityLayout";
import type { CityPlan } from "./cityPlan";

/** The middle of what stands on a foot point. */
const middleOf = ({ sprite }: CityLayout, { x, base }: Foot): Point => ({
  x,
  y: base - 0.25 * sprite,
});

const plotPoint = (layout: CityLayout, spot: number) => middleOf(layout, layout.plot(spot));

export function buildingPoint(layout: CityLayout, type: BuildingType): Point {
  const { keepX, keepBase, sprite, wallLeft, wallW, wallH, wallBase } = layout;
  if (type === "keep") return { x: keepX, y: keepBase - 0.3 * sprite };
  if (type === "wall") return { x: wallLeft + wallW / 2, y: wallBase - 0.3 * wallH };
  return middleOf(layout, layout.big(type));
}

/** What the guide can point at: a building, or the first plot that is free ("emptyPlot") or held by a "guardian". */
export function citySpot(layout: CityLayout, plan: CityPlan, what: string): Point | null {
  if (Object.hasOwn(BUILDINGS, what)) return buildingPoint(layout, what as BuildingType);
  const plot = ownRow({ emptyPlot: plan.firstEmpty, guardian: plan.firstGuardian }, what) ?? -1;
  return plot < 0 ? null : plotPoint(layout, plot);
}

/** What a window is about. */
export function windowPoint(layout: CityLayout, open: CityWindow): Point {
  if ("spot" in open) return plotPoint(layout, open.spot);
  return buildingPoint(layout, open.kind === "wallHeroes" ? "wall" : open.type);
}
