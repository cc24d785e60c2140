/*
 * Decides what stands on each drawn plot and sorts the plots for painting. The plan tells what the
 * player owns, while the running and waiting fights hold back the news that a guardian is gone. A
 * won guardian thus goes from standing, to beaten while it waits, to its fight, and then to an
 * empty plot.
 */
import type { LittleBuilding } from "@/client/records/player";
import { CITY_ROW, guardianRowKeep } from "@/rules";
import type { Fights } from "../fight/useFights";
import type { CityLayout, Foot } from "../plan/cityLayout";
import type { CityPlan } from "../plan/cityPlan";

/** What stands on a plot. */
export type PlotItem = { key: string; spot: number; foot: Foot } & PlotContent;

type PlotContent =
  | { kind: "little"; little: LittleBuilding }
  /** Beaten ones can't be touched: they wait for their fight to be shown. */
  | { kind: "guardian"; beaten: boolean }
  | { kind: "asleep"; wakesAt: number }
  | { kind: "fight" }
  | { kind: "empty" };

/**
 * The letter goes into the React key, so a plot whose content changes kind mounts anew. This
 * matters for a sleeping and a woken guardian, which share one component and would otherwise keep
 * its state.
 */
const KEYS = { little: "l", guardian: "g", asleep: "z", fight: "t", empty: "p" };

type Beaten = Pick<Fights, "running" | "waiting">;

function contentOf(plan: CityPlan, spot: number, { running, waiting }: Beaten): PlotContent {
  // The order of these checks is the rule: a building hides a sleeping row as well as a fight on
  // its plot.
  const little = plan.little(spot);
  if (little) return { kind: "little", little };
  if (spot >= plan.spots) {
    return { kind: "asleep", wakesAt: guardianRowKeep(Math.floor(spot / CITY_ROW)) };
  }
  if (plan.guardian(spot)) return { kind: "guardian", beaten: false };
  if (running?.spot === spot) return { kind: "fight" };
  const beaten = waiting.some((win) => win.spot === spot);
  return beaten ? { kind: "guardian", beaten } : { kind: "empty" };
}

/** All plots, the furthest back first. */
export function plotItems(layout: CityLayout, plan: CityPlan, beaten: Beaten): PlotItem[] {
  return Array.from({ length: plan.drawn }, (_, spot) => {
    const content = contentOf(plan, spot, beaten);
    return { key: `${KEYS[content.kind]}${spot}`, spot, foot: layout.plot(spot), ...content };
  }).sort((a, b) => a.foot.base - b.foot.base);
}
