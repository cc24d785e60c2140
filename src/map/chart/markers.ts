/*
 * Gathers what is marked on the chart and finds out what a tap meant. Both halves share the same
 * list: markersOf builds it in drawing order from the pins, the clan and the two fixed places, and
 * tapped searches it before falling back to the bare tile under the finger.
 */
import type { ClanView } from "@/client/records/clans";
import type { Pin } from "@/client/records/player";
import type { Tile } from "@/client/records/world";
import { KIND_ICON } from "@/marches/places/pins";
import { CRIB_X, CRIB_Y } from "@/rules";
import { onArea, tileUnder, toChart, type ChartView, type Plan } from "./plan";

export type Layer = "levels" | "clan" | "pins";

export type Marker = Tile & {
  key: string;
  kind: "pin" | "mate" | "hive" | "crib" | "home";
  label?: string;
  icon?: string;
  avatar?: string;
};

type Known = {
  pins: readonly Pin[];
  clan: ClanView | null;
  meId: number;
  home: Tile;
  hidden: ReadonlySet<Layer>;
};

/** What is marked on the chart, the foremost last. */
export function markersOf({ pins, clan, meId, home, hidden }: Known): Marker[] {
  const markers: Marker[] = [];
  if (!hidden.has("pins")) {
    for (const { x, y, kind, at } of pins) {
      markers.push({ key: `p${at}`, x, y, kind: "pin", icon: KIND_ICON[kind] ?? KIND_ICON.tile });
    }
  }
  if (clan && !hidden.has("clan")) {
    for (const { id, x, y, username, avatar } of clan.memberList ?? []) {
      // The player is left out because the home marker stands for them; members without a place
      // can't be drawn.
      if (id === meId || x == null || y == null) continue;
      markers.push({ key: `m${id}`, x, y, kind: "mate", label: username, avatar });
    }
    const { hiveX, hiveY } = clan;
    if (hiveX != null && hiveY != null) {
      markers.push({ key: "hive", x: hiveX, y: hiveY, kind: "hive" });
    }
  }
  markers.push({ key: "crib", x: CRIB_X, y: CRIB_Y, kind: "crib", label: "Royal Crib" });
  // kind comes after the spread, and home comes last in the list, so it is drawn over the others.
  markers.push({ key: "home", ...home, kind: "home" });
  return markers;
}

/** Diameter of a marker's bubble. */
export const BUBBLE = 44;
/**
 * In screen points, whatever the zoom, as the bubbles keep their size too.
 */
const REACH = 30;

/** Where a tap on the chart leads; null beside the world. */
export function tapped(
  plan: Plan,
  at: { x: number; y: number },
  view: ChartView,
  markers: readonly Marker[],
): Tile | null {
  let nearest = REACH;
  let found: Marker | null = null;
  for (const marker of markers) {
    const foot = onArea(plan, toChart(plan, { x: marker.x + 0.5, y: marker.y + 0.5 }), view);
    // Measured to the bubble and not the foot: its middle is taken as 44 / 2 + 8 = 30 above. A tap
    // right on the foot is 30 away, not less than REACH, so it misses this marker.
    const away = Math.hypot(at.x - foot.x, at.y - (foot.y - BUBBLE / 2 - 8));
    // Shrinks the reach to the best so far; at equal distance the earlier marker stays.
    if (away < nearest) [nearest, found] = [away, marker];
  }
  return found ? { x: found.x, y: found.y } : tileUnder(plan, at, view);
}
