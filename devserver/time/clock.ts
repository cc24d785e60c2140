/** The server's one clock. It runs with real time, can be moved on, and never runs back. */
export type Clock = {
  /** How far the clock was moved on, in milliseconds. */
  aheadMs: number;
  /** While something overdue is being done: the moment at which it was due. */
  momentMs: number | null;
};

export const newClock = (): Clock => ({ aheadMs: 0, momentMs: null });

/** The real clock, which may be set back while the server runs, is read only once. */
const monotonicMs = () => Math.floor(performance.timeOrigin + performance.now());

export const clockMs = (clock: Clock) => clock.momentMs ?? monotonicMs() + clock.aheadMs;

/** Runs work as if it were done at an earlier moment, so that what follows from it starts there. */
export function atMoment(clock: Clock, moment: number, work: () => void) {
  clock.momentMs = moment;
  try {
    work();
  } finally {
    clock.momentMs = null;
  }
}
