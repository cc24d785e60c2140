import { type Properties, track } from "../phone/analytics";
import type { PlayerState } from "../records/player";
import { setMe } from "../snapshot";
import type { Method } from "./api";
import { callForPlayer } from "./callServer";
import { catchUp } from "./catchUp";
import { mayBeDone, showFailure } from "./failures";
import { sendOnce } from "./sameRequest";

type Take<Reply, Result> = (reply: Reply) => Result;

/**
 * Calls the server and hands its answer on; null after a failure, which the player has seen. Who does again what
 * is still on its way gets that one's result: what is to happen once for an answer belongs into `take`.
 */
export function ask<Reply, Result>(
  method: Method,
  path: string,
  body: unknown,
  take: Take<Reply, Result>,
): Promise<Result | null> {
  if (method === "GET") return attempt(method, path, body, take);
  return sendOnce(method, path, body, (onRepeat) =>
    attempt(method, path, body, take, (error) => {
      // who taps again meanwhile is told again why nothing happens
      onRepeat(() => showFailure(error));
      return catchUp();
    }),
  );
}

/** Asks for what nobody can get and pay for twice. A failure ends it at once, and the player's state comes later. */
export function askOnce<Reply, Result>(
  path: string,
  body: unknown,
  take: Take<Reply, Result>,
): Promise<Result | null> {
  const catchUpLater = async () => void catchUp();
  return sendOnce("POST", path, body, () => attempt("POST", path, body, take, catchUpLater));
}

/**
 * Puts a switch where the player wants it. That costs nothing, and each press goes out: off, on and off again must
 * end up off.
 */
export async function turn(path: string, body: unknown): Promise<boolean> {
  return (await attempt("POST", path, body, takeSnapshot(), catchUp)) ?? false;
}

/**
 * Sends words. They cost nothing: after a lost answer their writer need not wait to have them back, unless
 * `arrived` finds them where others read them already.
 */
export async function write<Words>(
  path: string,
  body: unknown,
  take: (reply: Words) => void,
  arrived: () => Words | undefined,
): Promise<Words | null> {
  try {
    const answered = await callForPlayer<Words>("POST", path, body);
    if (!answered) return null;
    take(answered.reply);
    return answered.reply;
  } catch (error) {
    const found = arrived();
    if (!found) showFailure(error);
    return found ?? null;
  }
}

async function attempt<Reply, Result>(
  method: Method,
  path: string,
  body: unknown,
  take: Take<Reply, Result>,
  afterLostAnswer?: (error: unknown) => Promise<void>,
): Promise<Result | null> {
  try {
    const answered = await callForPlayer<Reply>(method, path, body);
    return answered && take(answered.reply);
  } catch (error) {
    showFailure(error);
    if (mayBeDone(error)) await afterLostAnswer?.(error);
    return null;
  }
}

/** For answers that are the player's new snapshot. The event is tracked once the server has agreed. */
export function takeSnapshot(event?: string, properties?: Properties) {
  return (me: PlayerState): true => {
    setMe(me);
    if (event) track(event, properties);
    return true;
  };
}

/** A player's action, answered with the new snapshot. */
export async function act(
  path: string,
  body?: unknown,
  event?: string,
  properties?: Properties,
): Promise<boolean> {
  return (await ask("POST", path, body, takeSnapshot(event, properties))) ?? false;
}
