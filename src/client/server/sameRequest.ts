import type { Method } from "./api";
import { currentSession } from "./sessionNumber";

type Sent = { result: Promise<unknown>; onRepeat: () => void };

/** The requests whose answers are awaited. */
const underWay = new Map<string, Sent>();

/**
 * Whoever closes a dialog on a slow line, opens it again and taps once more gets what the first tap asked for,
 * and pays once. `send` may say what else such a tap does from then on.
 */
export function sendOnce<Result>(
  method: Method,
  path: string,
  body: unknown,
  send: (onRepeat: (react: () => void) => void) => Promise<Result>,
): Promise<Result> {
  const request = JSON.stringify([currentSession(), method, path, body]);
  const first = underWay.get(request);
  if (first) {
    first.onRepeat();
    return first.result as Promise<Result>;
  }

  const result = send((react) => void (sent.onRepeat = react));
  const sent: Sent = { result, onRepeat() {} };
  underWay.set(request, sent);
  const forget = () => void underWay.delete(request);
  result.then(forget, forget);
  return result;
}
