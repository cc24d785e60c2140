import { type Properties, track } from "../phone/analytics";
import type { PlayerState } from "../records/player";
import { setMe } from "../snapshot";
import type { Method } from "./api";
import { callForPlayer } from "./callServer";
import { catchUp } from "./catchUp";
import { mayBeDone, showFailure } from "./failures";
import { type Count, type Traces, findOut, noteDeed, watchGrowth } from "./lostAnswers";
import { sendOnce } from "./sameRequest";
import { currentSession } from "./sessionNumber";

type Take<Reply, Result> = (reply: Reply) => Result;

/** What an action names beside its request: all that is so once it is done. */
export type Deed<Result> = Traces & {
  /** What analytics hears of it. */
  tracks?: [event: string, properties?: Properties];
  /** What there is more of then, and by nothing else: so a success is known although its answer got lost. */
  grows?: Count | Count[];
  /**
   * Yields then what the lost answer would have. Null: it shows that there was no success. Nothing: only the answer
   * had more to show, and the player has been told where it is.
   */
  whenDone?: () => Result | null | void | Promise<Result | null>;
  /** Something waits that has to end soon. What was done all the same comes later, with the player's state. */
  brief?: boolean;
};

/**
 * Calls the server and hands its answer on; null after a failure, which the player has seen. Who does again what
 * is still on its way gets that one's result: what is to happen once for an answer belongs into `take` or `deed`.
 */
export function ask<Reply, Result>(
  method: Method,
  path: string,
  body: unknown,
  take: Take<Reply, Result>,
  deed: Deed<Result> = {},
): Promise<Result | null> {
  if (method === "GET") return attempt(method, path, body, take, giveUp);
  return sendOnce(method, path, body, async (onRepeat) => {
    const { tracks, grows, touches, brief } = deed;
    const isDone = grows && watchGrowth(grows, deed);
    const succeed = <Outcome>(outcome: Outcome) => {
      // at once: another deed may be about to look what has changed
      if (touches && outcome !== null) noteDeed(touches);
      if (tracks && outcome !== null) track(...tracks);
      return outcome;
    };
    const whenDone = async () => succeed(deed.whenDone ? await deed.whenDone() : null);
    const result = await attempt(
      method,
      path,
      body,
      (reply: Reply) => succeed(take(reply)),
      (error) => findOut(error, { isDone, whenDone, onRepeat, brief }),
    );
    return result ?? null;
  });
}

/** A player's action, answered with the new snapshot. It has to name what shows that it was done. */
export async function act(
  path: string,
  {
    method = "POST",
    body,
    ...deed
  }: Deed<true> & { method?: Method; body?: unknown; grows: Count | Count[] },
): Promise<boolean> {
  const whenDone = () => true as const;
  return (await ask(method, path, body, takeSnapshot, { whenDone, ...deed })) ?? false;
}

/** The last press of a switch. */
let press = { session: 0, ended: Promise.resolve<unknown>(null) };

/**
 * Puts a switch where the player wants it. That costs nothing, and each press goes out, one after the other: off, on
 * and off again must end up off.
 */
export async function turn(path: string, body: unknown): Promise<boolean> {
  const session = currentSession();
  const before = press.session === session ? press.ended : Promise.resolve();
  const call = before.then(() =>
    session === currentSession() ? callForPlayer<PlayerState>("POST", path, body) : null,
  );
  press = { session, ended: call.catch(() => {}) };
  try {
    const answered = await call;
    return !!answered && takeSnapshot(answered.reply);
  } catch (error) {
    showFailure(error);
    if (mayBeDone(error)) await catchUp();
    return false;
  }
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

/** `whenLost` says what becomes of a call that may have been carried out although no answer came. */
async function attempt<Reply, Result, Lost>(
  method: Method,
  path: string,
  body: unknown,
  take: Take<Reply, Result>,
  whenLost: (error: unknown) => Lost | Promise<Lost>,
): Promise<Result | Lost | null> {
  try {
    const answered = await callForPlayer<Reply>(method, path, body);
    return answered && take(answered.reply);
  } catch (error) {
    return mayBeDone(error) ? whenLost(error) : giveUp(error);
  }
}

function giveUp(error: unknown): null {
  showFailure(error);
  return null;
}

/** For answers that are the player's new snapshot. */
export function takeSnapshot(me: PlayerState): true {
  setMe(me);
  return true;
}
