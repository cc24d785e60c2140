import type { March } from "@/client/records/trips";
import type { Trip } from "../game";

/** A trip as the apps see it. */
export function shownTrip({ backstage, ...trip }: Trip): March {
  return trip;
}
