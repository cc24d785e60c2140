/** What goes wrong with the next call whose path begins so, or with the next one at all. */
export type Fault = {
  path: string;
  /** Refuses the call with this status, and text. */
  status?: number;
  error?: string;
  /** Answers late; without a `status` it does what was asked first. */
  delayMs?: number;
  /** Answers with a snapshot that is a minute old. */
  stale?: boolean;
  /** Breaks the connection off without an answer. */
  drop?: boolean;
};

export function takeFault(faults: Fault[], path: string): Fault | undefined {
  const index = faults.findIndex((fault) => path.startsWith(fault.path));
  return index < 0 ? undefined : faults.splice(index, 1)[0];
}

const MINUTE_MS = 60_000;

/** An answer whose snapshot seems to come from a minute ago. */
export function staleAnswer(answer: unknown): unknown {
  if (!answer || typeof answer !== "object" || Array.isArray(answer)) return answer;
  const aged = { ...answer } as { serverTime?: number; state?: unknown };
  if (aged.serverTime) aged.serverTime -= MINUTE_MS;
  if (aged.state) aged.state = staleAnswer(aged.state);
  return aged;
}
