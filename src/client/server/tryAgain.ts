import { FIRST_PAUSE_MS, catchUp, longerPause, sleep } from "./catchUp";
import { currentSession } from "./sessionNumber";

/**
 * Repeats what a bad line kept away, as soon as the server can be reached, until `load` yields true or the session
 * ends. What fails although the line is good is asked for ever more rarely.
 */
export async function tryAgain(load: () => boolean | Promise<boolean>): Promise<void> {
  const session = currentSession();
  for (let pauseMs = FIRST_PAUSE_MS; ; pauseMs = longerPause(pauseMs)) {
    await catchUp();
    if (session !== currentSession() || (await load())) return;
    await sleep(pauseMs);
  }
}
