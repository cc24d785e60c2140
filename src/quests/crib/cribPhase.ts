import type { CribState } from "@/client/records/crib";

type Crib = Pick<CribState, "running" | "hold" | "team"> | null;

/** Whether clans still earn stars: the Great Bedtime runs, and nobody has won it. */
export function cribLive(crib: Crib, now: number): boolean {
  return !!crib?.team && !!crib.running && now < crib.running.endsAt && !crib.hold?.winner;
}

/** Whether it is over and stars can still be collected. With the time up and no winner known, it is neither. */
export function cribEnded(crib: Crib, now: number): boolean {
  if (!crib?.team || cribLive(crib, now)) return false;
  return (!!crib.hold?.winner || !crib.running) && now < crib.team.claimUntil;
}

export function cribStarsWaiting(crib: Crib, now: number): number {
  const team = crib?.team;
  return team && now < team.claimUntil ? team.stars - team.claimed.length : 0;
}

/** Whether the quest board has a page for it. */
export const cribShown = (crib: Crib, now: number) => cribLive(crib, now) || cribEnded(crib, now);
