import { serverNow, store } from "./state";

const PATIENCE_MS = 3000;
/** Timers overflow after some weeks. */
const LONGEST_MS = 24 * 60 * 60 * 1000;

/** Calls `ask` when a job should be over and no news of it has come: the channel may be blocked. */
export function onOverdueJob(ask: () => void): void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  store.subscribe(({ me }, before) => {
    if (me === before.me) return;
    clearTimeout(timer);
    const jobs = [me?.buildQueue, me?.researchQueue, me?.trainQueue, me?.healQueue];
    const ends = jobs.flatMap((job) => (job ? [job.completesAt] : []));
    if (ends.length === 0) return;
    const left = Math.max(0, Math.min(...ends) - serverNow());
    timer = setTimeout(ask, Math.min(left + PATIENCE_MS, LONGEST_MS));
  });
}
