import { type WasPushed, duringPushes } from "./pushedRecords";
import { callForPlayer } from "./server/callServer";
import { fail, mayBeDone } from "./server/failures";
import { tryAgain } from "./server/tryAgain";
import { type GameData, store } from "./state";

/** The lists that screens have opened, with the way to load each again. */
const followed = new Map<string, () => Promise<unknown>>();
/** Those whose last load got lost: what they show may be wrong. */
const lost = new Set<string>();

let questions = 0;
/** By path, the latest question that has been answered. */
const answered = new Map<string, number>();

/**
 * Answers may come in any order. Call it before asking the server: what it yields tells, once the answer is there,
 * whether no later question to this path has been answered before.
 */
export function watchOrder(path: string): () => boolean {
  const question = ++questions;
  return () => {
    if (question < (answered.get(path) ?? 0)) return false;
    answered.set(path, question);
    return true;
  };
}

type Load = {
  /** The store as it was when the server was asked. */
  asked: GameData;
  pushed: WasPushed;
};

/**
 * Loads a list, and from now on again after every break of the connection, then without a word
 * about failures. Yields null after a failure, and when a later load has been answered before.
 */
export async function loadList<Reply, Result>(
  name: string,
  path: string,
  take: (reply: Reply, load: Load) => Result,
): Promise<Result | null> {
  const load = () =>
    duringPushes(async (pushed) => {
      const asked = store.getState();
      const isNewest = watchOrder(path);
      const answer = await callForPlayer<Reply>("GET", path);
      return answer && isNewest() ? take(answer.reply, { asked, pushed }) : null;
    });
  followed.set(name, load);
  lost.delete(name);
  const { token } = store.getState();
  try {
    return await load();
  } catch (error) {
    fail(error, token);
    if (mayBeDone(error)) {
      lost.add(name);
      tryAgain(reloadLost);
    }
    return null;
  }
}

export function unfollowList(name: string): void {
  followed.delete(name);
}

/** Yields whether nothing got lost. */
async function reload(names: string[]): Promise<boolean> {
  const loads = names.map(async (name) => {
    lost.delete(name);
    try {
      await followed.get(name)?.();
    } catch (error) {
      if (mayBeDone(error)) lost.add(name);
    }
  });
  await Promise.all(loads);
  return lost.size === 0;
}

const reloadLost = () => reload([...lost]);

export async function reloadLists(): Promise<void> {
  if (!(await reload([...followed.keys()]))) tryAgain(reloadLost);
}

export function forgetLists(): void {
  followed.clear();
  lost.clear();
}
