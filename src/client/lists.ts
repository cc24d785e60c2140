import { type WasPushed, duringPushes } from "./pushedRecords";
import { callServer } from "./server/callServer";
import { catchUp } from "./server/catchUp";
import { fail, mayBeDone } from "./server/failures";
import { type GameData, store } from "./state";

/** The lists that screens have opened, with the way to load each again. */
const followed = new Map<string, () => Promise<unknown>>();
/** Those whose last load failed: what they show may be wrong. */
const failed = new Set<string>();

type Load = {
  /** The store as it was when the server was asked. */
  asked: GameData;
  pushed: WasPushed;
};

/**
 * Loads a list, and from now on again after every break of the connection, then without a word
 * about failures. Yields null after a failure.
 */
export async function loadList<Reply, Result>(
  name: string,
  path: string,
  take: (reply: Reply, load: Load) => Result,
): Promise<Result | null> {
  const load = () =>
    duringPushes(async (pushed) => {
      const asked = store.getState();
      const answered = await callServer<Reply>("GET", path);
      return answered && take(answered.reply, { asked, pushed });
    });
  followed.set(name, load);
  failed.delete(name);
  const { token } = store.getState();
  try {
    return await load();
  } catch (error) {
    failed.add(name);
    fail(error, token);
    // bad lines lose single calls and stay up. At the start the first snapshot brings the lists along
    if (mayBeDone(error) && store.getState().me) catchUp().then(reloadFailedLists);
    return null;
  }
}

export function unfollowList(name: string): void {
  followed.delete(name);
}

function reload(names: string[]) {
  for (const name of names) {
    failed.delete(name);
    followed
      .get(name)?.()
      .catch(() => failed.add(name));
  }
}

export const reloadLists = () => reload([...followed.keys()]);
export const reloadFailedLists = () => reload([...failed]);

export function forgetLists(): void {
  followed.clear();
  failed.clear();
}
