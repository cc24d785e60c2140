import { answer, fail } from "./calls";
import { type WasPushed, duringPushes } from "./pushes";
import { type GameData, store } from "./state";

/** The lists that screens have opened, with the way to load each again. */
const followed = new Map<string, () => Promise<unknown>>();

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
      const answered = await answer<Reply>("GET", path);
      return answered && take(answered.reply, { asked, pushed });
    });
  followed.set(name, load);
  const { token } = store.getState();
  try {
    return await load();
  } catch (error) {
    fail(error, token);
    return null;
  }
}

export function unfollowList(name: string): void {
  followed.delete(name);
}

export function reloadLists(): void {
  for (const load of followed.values()) load().catch(() => {});
}

export function forgetLists(): void {
  followed.clear();
}
