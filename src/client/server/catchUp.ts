import type { PlayerState } from "../records/player";
import { nextSnapshot, setMe } from "../snapshot";
import { callForPlayer } from "./callServer";
import { isRefused } from "./renewal";
import { currentSession } from "./sessionNumber";

export const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 15_000;

/** The pause after this one, while something keeps failing. */
export const longerPause = (pauseMs: number) => Math.min(2 * pauseMs, LONGEST_PAUSE_MS);

export async function askForState(): Promise<void> {
  const answered = await callForPlayer<PlayerState>("GET", "/me");
  if (answered) setMe(answered.reply);
}

/**
 * After a lost answer: waits until the player's state is known, so that nobody pays again for what is done
 * already. Whatever brings the next snapshot ends it, a new connection too.
 */
export async function catchUp(): Promise<void> {
  const asking = currentSession();
  let over = false;
  const end = () => void (over = true);
  const news = nextSnapshot().then(end);
  let pauseMs = FIRST_PAUSE_MS;
  while (!over && asking === currentSession()) {
    const asked = askForState().then(end, (error) => (isRefused(error) ? end() : sleep(pauseMs)));
    await Promise.race([news, asked]);
    pauseMs = longerPause(pauseMs);
  }
}

export const sleep = (ms: number) => new Promise<void>((done) => setTimeout(done, ms));
