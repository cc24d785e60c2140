import type { Method } from "./api";
import { currentSession } from "./sessionNumber";

type Sent = { request: string; result: Promise<unknown>; onRepeat: () => void };

/** What went to each path last, for as long as its answer is awaited. */
const underWay = new Map<string, Sent>();

/**
 * Whoever closes a dialog on a slow line, opens it again and taps once more gets what the first tap asked for,
 * and pays once. Only the last request to a path counts: a switch turned off, on and off must end up off.
 * `send` may say what else such a tap does from then on.
 */
export function sendOnce<Result>(
  method: Method,
  path: string,
  body: unknown,
  send: (onRepeat: (react: () => void) => void) => Promise<Result>,
): Promise<Result> {
  const request = JSON.stringify([currentSession(), method, body]);
  const last = underWay.get(path);
  if (last?.request === request) {
    last.onRepeat();
    return last.result as Promise<Result>;
  }

  const result = send((react) => void (sent.onRepeat = react));
  const sent: Sent = { request, result, onRepeat() {} };
  underWay.set(path, sent);
  const forget = () => {
    if (underWay.get(path) === sent) underWay.delete(path);
  };
  result.then(forget, forget);
  return result;
}
