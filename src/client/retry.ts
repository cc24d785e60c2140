import { fail } from "./server/failures";
import { isRefused } from "./server/renewal";

const FIRST_MS = 2000;
const LONGEST_MS = 15_000;

/** Repeats a load that failed, with growing pauses. Of failures in a row the player sees one. */
export function newRetry(again: () => void) {
  let failures = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;
  return {
    /** A pending repetition stays: it may be for another part of the load. */
    succeeded() {
      failures = 0;
    },
    failed(error: unknown, token: string | null) {
      if (failures === 0 || isRefused(error)) fail(error, token);
      clearTimeout(timer);
      timer = setTimeout(again, Math.min(FIRST_MS * 2 ** failures, LONGEST_MS));
      failures++;
    },
    forget() {
      failures = 0;
      clearTimeout(timer);
    },
  };
}
