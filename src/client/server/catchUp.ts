import type { PlayerState } from "../records/player";
import { nextSnapshot, setMe } from "../snapshot";
import { callForPlayer } from "./callServer";
import { isRefused } from "./renewal";
import { currentSession } from "./sessionNumber";

export const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 15_000;

/** The pause after this one, while something keeps failing. */
export const longerPause = (pauseMs: number, longestMs = LONGEST_PAUSE_MS) =>
  Math.min(2 * pauseMs, longestMs);

export const sleep = (ms: number) => new Promise<void>((done) => setTimeout(done, ms));

/** The calls for the player's state, by number: the last one sent, and the last one answered. */
let sent = 0;
let answered = 0;

export async function askForState(call = callForPlayer<PlayerState>("GET", "/me")): Promise<void> {
  const number = ++sent;
  const answer = await call;
  if (answer) setMe(answer.reply);
  answered = Math.max(answered, number);
}

/** One call and, after a failure, a pause: all who wait share it. */
let round: { session: number; over: Promise<void> } | undefined;
let endPause = () => {};

async function askAndPause(session: number, pauseMs: number): Promise<void> {
  // also for who begins to wait while the call is still under way
  const hurried = new Promise<void>((done) => (endPause = done));
  try {
    await askForState();
  } catch (error) {
    // no pause makes the server take a session that it has refused
    if (isRefused(error)) answered = sent;
    else await Promise.race([sleep(pauseMs), hurried, nextSnapshot()]);
  }
  if (round?.session === session) round = undefined;
}

/**
 * Waits until the server has told how the player stands, or the session has ended. Only a call that is sent from now on
 * counts: the answer to an earlier one may be older than what the player has just done. `isEnough` ends it before.
 *
 * A dead line is asked once for all who wait, ever more rarely, and at once when another one begins to.
 */
export async function catchUp(isEnough = () => false): Promise<void> {
  const session = currentSession();
  const next = sent + 1;
  const isOver = () => session !== currentSession() || answered >= next || isEnough();
  endPause();
  for (let pauseMs = FIRST_PAUSE_MS; !isOver(); pauseMs = longerPause(pauseMs)) {
    if (round?.session !== session) round = { session, over: askAndPause(session, pauseMs) };
    await Promise.race([round.over, nextSnapshot()]);
  }
}
