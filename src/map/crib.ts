import type { CribHold, CribRuler, CribState } from "@/client/records/crib";
import type { Tile, WorldObject } from "@/client/records/world";
import {
  BEDTIME_PHASES,
  bedtimeAt,
  bedtimePhase,
  CRIB_X,
  CRIB_Y,
  HOLD_PHASE,
  nextBedtime,
} from "@/rules";
import { formatTimeLeft } from "@/ui/text/format";

/** What the map needs to know of the Royal Crib; null before the server has told. */
export type CribNews = Pick<CribState, "hold" | "ruler"> | null;

const MINUTE = 60_000;

export const isCribTile = ({ x, y }: Tile) => x === CRIB_X && y === CRIB_Y;

/** How things stand at the crib, in a few capital words. */
export function cribStatus(crib: CribNews, now: number): string {
  const { hold, ruler } = crib ?? {};
  if (hold?.winner) return `[${hold.winner.clanTag}] WON THE CRIB`;
  const bedtime = bedtimeAt(now);
  if (bedtime) {
    if (hold?.holder) return `[${hold.holder.clanTag}] IN THE CRIB`;
    return BEDTIME_PHASES[bedtimePhase(bedtime, now).phase].name.toUpperCase();
  }
  if (ruler) return `RULER: ${ruler.username}`;
  const next = nextBedtime(now);
  if (!next) return "SLEEPING";
  // written anew once a minute: seconds would stand still
  const left = formatTimeLeft(60 * Math.ceil((next.startsAt - now) / MINUTE), true);
  return `NEXT BEDTIME IN ${left.replace(" 00s", "").toUpperCase()}`;
}

/** The server knows the crib by a number of its own, which only a bedtime tells. */
const UNKNOWN = -1;

/** The crib as a thing of the world: awake at level 2, and won with an amount of 1. */
export function cribObject(crib: CribNews, now: number): WorldObject {
  return {
    id: UNKNOWN,
    x: CRIB_X,
    y: CRIB_Y,
    kind: "crib",
    subtype: "",
    level: bedtimeAt(now) ? 2 : 1,
    amount: crib?.ruler || crib?.hold?.winner ? 1 : 0,
    ownerName: cribStatus(crib, now),
  };
}

/** Whether clans can climb into the crib right now. */
export function isCribOpen(hold: CribHold | null | undefined, now: number): boolean {
  const bedtime = bedtimeAt(now);
  if (!bedtime || !hold || hold.winner || hold.objectId == null) return false;
  return bedtimePhase(bedtime, now).phase === HOLD_PHASE;
}

/** What the crib's card is about. */
export const cribTarget = (crib: CribNews, now: number): WorldObject => ({
  ...cribObject(crib, now),
  id: crib?.hold?.objectId ?? UNKNOWN,
  amount: 0,
  level: 1,
});

/** Names a ruler's decree, so that each is announced once on this phone. Empty before there is one. */
export const revealKey = (ruler: CribRuler | null | undefined) =>
  ruler?.decree ? `${ruler.eventId}:${ruler.decree}` : "";
