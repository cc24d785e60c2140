import { FIRST_PAUSE_MS, catchUp, longerPause, sleep } from "./catchUp";
import { currentSession } from "./sessionNumber";

let wait: { session: number; over: Promise<void> } | undefined;

/** Ends with the player's next state. All share one wait, so that a dead line is asked once, not by every screen. */
export function waitForServer(): Promise<void> {
  const session = currentSession();
  if (wait?.session !== session) {
    const begun = { session, over: catchUp() };
    wait = begun;
    begun.over.then(() => {
      if (wait === begun) wait = undefined;
    });
  }
  return wait!.over;
}

/**
 * Repeats what a bad line kept away, as soon as the server can be reached, until `load` yields true or the session
 * ends. What fails although the line is good is asked for ever more rarely.
 */
export async function tryAgain(load: () => boolean | Promise<boolean>): Promise<void> {
  const session = currentSession();
  for (let pauseMs = FIRST_PAUSE_MS; ; pauseMs = longerPause(pauseMs)) {
    await waitForServer();
    if (session !== currentSession() || (await load())) return;
    await sleep(pauseMs);
  }
}
