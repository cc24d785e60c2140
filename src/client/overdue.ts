import type { PlayerState } from "./records/player";
import { longerPause } from "./server/catchUp";
import { serverNow, store } from "./state";

const PATIENCE_MS = 3000;
const MOST_PATIENCE_MS = 50_000;
/** Timers overflow after some weeks. */
const LONGEST_MS = 24 * 60 * 60 * 1000;

/** When the player's jobs are done, heroes have grown, and babies have come to the end of their way. */
function endsOf(me: PlayerState): number[] {
  const jobs = [me.buildQueue, me.researchQueue, me.trainQueue, me.healQueue];
  const growths = me.heroes.map(({ evolveUntil }) => evolveUntil ?? 0);
  const trips = [...me.marches, ...me.incoming, me.teleport].map((trip) => trip?.phaseEndsAt ?? 0);
  return [
    ...jobs.flatMap((job) => (job ? [job.completesAt] : [])),
    // these may stay in the past for good, such as the arrival of babies who guard a clan mate
    ...[...growths, ...trips].filter((end) => end > serverNow()),
  ];
}

/**
 * Calls `ask` when something should be over and no news of it has come: the channel may be blocked. A server that is
 * late itself is asked ever more rarely.
 */
export function onOverdue(ask: () => void): void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let patienceMs = PATIENCE_MS;
  const askOnce = () => {
    patienceMs = longerPause(patienceMs, MOST_PATIENCE_MS);
    ask();
  };
  store.subscribe(({ me }, before) => {
    if (me === before.me) return;
    clearTimeout(timer);
    const left = me ? Math.min(...endsOf(me)) - serverNow() : Infinity;
    if (left > 0) patienceMs = PATIENCE_MS;
    if (left === Infinity) return;
    timer = setTimeout(askOnce, Math.min(Math.max(0, left) + patienceMs, LONGEST_MS));
  });
}
