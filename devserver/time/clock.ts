/** The server's one clock. It begins at any moment, runs with real time, can be moved on, and never runs back. */
export type Clock = {
  /** How far the clock is ahead of real time, in milliseconds. */
  aheadMs: number;
  /** While something overdue is being done: the moment at which it was due. */
  momentMs: number | null;
};

/** The real clock, which may be set back while the server runs, is read only once. */
const monotonicMs = () => Math.floor(performance.timeOrigin + performance.now());

export const newClock = (at: number): Clock => ({ aheadMs: at - monotonicMs(), momentMs: null });

/** A quarter past an hour, hours from the turn of the game day and days from the next Great Bedtime. */
export const QUIET_MOMENT = Date.UTC(2026, 11, 20, 10, 15);

/** The present, also while something overdue is being done. */
export const presentMs = (clock: Clock) => monotonicMs() + clock.aheadMs;

export const clockMs = (clock: Clock) => clock.momentMs ?? presentMs(clock);

/** Runs work as if it were done at an earlier moment, so that what follows from it starts there. */
export function atMoment(clock: Clock, moment: number, work: () => void) {
  clock.momentMs = moment;
  try {
    work();
  } finally {
    clock.momentMs = null;
  }
}
