import { type Properties, track } from "../phone/analytics";
import { reportError } from "../phone/crashReports";
import type { PlayerState } from "../records/player";
import { showToast } from "../screenRequests";
import { setMe } from "../snapshot";
import { store } from "../state";
import { ApiError, type Method, api } from "./api";
import { sendOnce } from "./sameRequest";
import { currentSession, isEnding } from "./sessionNumber";

// The ways to call the server for who is signed in: `callServer` leaves failures to its caller, `ask` and
// `write` show them to the player, and `act` is for what a player does.

/** The reply stands in a record, since it may itself be null. */
type Answer<Reply> = { reply: Reply };

/**
 * Every call that is made for a session goes through here. Once that session has ended, neither
 * answer nor failure matters: the result is null.
 */
export async function callServer<Reply>(
  method: Method,
  path: string,
  body?: unknown,
  token = store.getState().token,
): Promise<Answer<Reply> | null> {
  const asking = currentSession();
  try {
    const reply = await api<Reply>(method, path, token, body);
    return asking === currentSession() ? { reply } : null;
  } catch (error) {
    if (asking !== currentSession()) return null;
    // a player who is gone, deleted on another phone, has no session either
    const gone = path === "/me" && error instanceof ApiError && error.status === 404;
    throw gone ? new ApiError(error.message, 401) : error;
  }
}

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
  return sendOnce(method, path, body, () =>
    attempt(method, path, body, take, async (error, token) => {
      if (mayBeDone(error)) await catchUp(token);
    }),
  );
}

/** Asks for what nobody can get and pay for twice. A failure ends it at once, and the player's state comes later. */
export function askOnce<Reply, Result>(
  path: string,
  body: unknown,
  take: Take<Reply, Result>,
): Promise<Result | null> {
  return sendOnce("POST", path, body, () =>
    attempt("POST", path, body, take, async (error, token) => {
      if (mayBeDone(error)) void catchUp(token);
    }),
  );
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
  const { token } = store.getState();
  try {
    const answered = await callServer<Words>("POST", path, body);
    if (!answered) return null;
    take(answered.reply);
    return answered.reply;
  } catch (error) {
    const found = arrived();
    if (!found) fail(error, token);
    return found ?? null;
  }
}

async function attempt<Reply, Result>(
  method: Method,
  path: string,
  body: unknown,
  take: Take<Reply, Result>,
  settle?: (error: unknown, token: string | null) => Promise<void>,
): Promise<Result | null> {
  const { token } = store.getState();
  try {
    const answered = await callServer<Reply>(method, path, body);
    return answered && take(answered.reply);
  } catch (error) {
    fail(error, token);
    await settle?.(error, token);
    return null;
  }
}

/** The server may have done what was asked, and only its answer got lost. */
const mayBeDone = (error: unknown) =>
  !(error instanceof ApiError) || error.status === 0 || error.status >= 500;

/** Waits for the player's state, so that nobody pays again for what is done already. */
async function catchUp(token: string | null): Promise<void> {
  const asking = currentSession();
  for (let pauseMs = 1000; asking === currentSession(); pauseMs = Math.min(2 * pauseMs, 15_000)) {
    try {
      const answered = await callServer<PlayerState>("GET", "/me", undefined, token);
      if (answered) setMe(answered.reply);
      return;
    } catch (error) {
      if (renewIfRefused(error, token)) return;
      await new Promise((resolve) => setTimeout(resolve, pauseMs));
    }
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

let signInAgain = () => {};

/** Says how a session is renewed whose token the server no longer takes. */
export function onRefusedToken(renew: () => void): void {
  signInAgain = renew;
}

/** Signs in again where the server refused the token; `token` is the one that the call was made with. */
export function renewIfRefused(error: unknown, token: string | null): boolean {
  const refused = error instanceof ApiError && error.status === 401;
  if (refused && token && token === store.getState().token && !isEnding()) signInAgain();
  return refused;
}

/** The end of every failed call of a player's. */
export function fail(error: unknown, token: string | null): void {
  if (renewIfRefused(error, token)) return;
  const status = error instanceof ApiError ? error.status : null;
  if (status === null || status >= 500) reportError(error);
  showToast(error instanceof Error ? error.message : "Something went wrong");
}
