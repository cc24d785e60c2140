/*
 * Turns the player's records into a plan of plots: how many are open, how many are drawn, and what
 * holds each. The City's drawing and the guide can then ask by plot number.
 */
import type { PlayerState } from "@/client/records/player";
import { CITY_ROW, cityPlotMap } from "@/rules";

type Owner = Pick<PlayerState, "guardians" | "city" | "little" | "buildings">;

export type CityPlan = ReturnType<typeof cityPlan>;

/** What stands on the player's plots, and whether a row of guardians sleeps above them. */
export function cityPlan({ guardians, city, little, buildings }: Owner) {
  const { spots, next, at, free } = cityPlotMap(guardians, city, little, buildings.keep ?? 0);
  // A plot is guarded unless it is built on or listed in `guardians`, which names the cleared
  // ones. It also answers for the sleeping row, while `guarded` stops at the open spots.
  const guardian = (spot: number) => !at.has(spot) && !guardians.includes(spot);
  const guarded = Array.from({ length: spots }, (_, spot) => spot).filter(guardian);
  const drawn = next ? spots + CITY_ROW : spots;
  return {
    spots,
    next,
    drawn,
    rows: Math.ceil(drawn / CITY_ROW),
    little: (spot: number) => at.get(spot)?.little,
    guardian,
    guarded,
    firstEmpty: free[0] ?? -1,
    firstGuardian: guarded[0] ?? -1,
  };
}
