import type { PlayerState } from "../records/player";
import { showToast } from "../screenRequests";
import { store } from "../state";
import { callForPlayer } from "./callServer";
import { catchUp } from "./catchUp";
import { reportFault, tellFailure } from "./failures";
import { currentSession } from "./sessionNumber";

/**
 * Counts something that the player has, or tells whether something is so. `start` is how the player stood before the
 * deed; that state is counted, too, beside itself.
 */
export type Count = (me: PlayerState, start: PlayerState) => number | boolean;

export type Traces = {
  /** What other deeds may change as well while this one is under way: an item, babies of a kind. */
  touches?: string;
  /** It may be over, and have left nothing to count, by the time that the player's state is known. */
  fleeting?: boolean;
};

/** How the player stood after the last deed that touched something; the oldest are forgotten. */
const afterDeeds = new Map<string, PlayerState | null>();
const KEPT_DEEDS = 30;

/** What this deed has changed is no proof for others that are still under way. */
export function noteDeed(touched: string): void {
  afterDeeds.delete(touched);
  afterDeeds.set(touched, store.getState().me);
  if (afterDeeds.size > KEPT_DEEDS) afterDeeds.delete([...afterDeeds.keys()][0]);
}

/**
 * For what may be done although its answer got lost: call it before asking the server. What it yields tells whether
 * there is now more of all that is counted; undefined where nobody can tell.
 */
export function watchGrowth(
  grows: Count | Count[],
  { touches = "", fleeting = false }: Traces = {},
): () => boolean | undefined {
  const { me: start } = store.getState();
  const hasGrown = (before: PlayerState | null | undefined) => {
    const { me } = store.getState();
    if (!me || me.id !== before?.id) return false;
    const gains = [grows]
      .flat()
      .map((count) => Number(count(me, before)) - Number(count(before, before)));
    if (gains.every((gain) => gain > 0)) return true;
    // where there is less than before, something else has changed it, too
    return fleeting || !gains.includes(0) ? undefined : false;
  };
  return () => {
    const other = afterDeeds.get(touches);
    if (!other || !start || other.serverTime < start.serverTime) return hasGrown(start);
    // it may also have been done before the other deed
    return hasGrown(other) || (hasGrown(start) === false ? false : undefined);
  };
}

/** Items and Sparkles may come from anywhere, but they only go where players spend them. */
export const spent = (item: string) => (me: PlayerState) => -(me.items[item] ?? 0);
export const paid = ({ resources }: PlayerState) => -resources.gems;

/** For a chest whose answer, with all that was in it, got lost. */
export const findInBag = () => showToast("It's in your bag", "info");

const lookFirst = () => showToast("That may have worked. Have a look before you try again", "info");

/** Shorter breaks of the line go by unseen. */
const HICCUP_MS = 1500;

type Search<Outcome> = {
  isDone?: () => boolean | undefined;
  whenDone: () => Promise<Outcome | null | void>;
  onRepeat: (react: () => void) => void;
  /** Once the player hears of the failure, the search is over. */
  brief?: boolean;
};

/**
 * After a lost answer: waits until the player's state shows that something `isDone`, or is known without showing it,
 * and yields what there is `whenDone`. The player hears of the failure only if that takes long, and then also of the
 * outcome, or if it was one.
 */
export async function findOut<Outcome>(
  error: unknown,
  { isDone, whenDone, onRepeat, brief }: Search<Outcome>,
): Promise<Outcome | null | void> {
  const asking = currentSession();
  const isOver = () => asking !== currentSession();
  let told = false;
  let giveUp = () => {};
  const givenUp = new Promise<void>((done) => (giveUp = done));
  const tell = () => {
    told = true;
    if (!isOver()) tellFailure(error);
    if (brief) giveUp();
  };
  reportFault(error);
  // who taps again meanwhile is told why nothing happens
  onRepeat(tell);
  const slow = setTimeout(tell, HICCUP_MS);
  await Promise.race([catchUp(() => !!isDone?.()), givenUp]);
  clearTimeout(slow);
  if (brief && told) return null;

  const unclear = () => (isOver() ? null : lookFirst());
  const done = isDone ? isDone() : true;
  if (done === undefined) return unclear();
  const found = done && !isOver() ? await whenDone().catch(unclear) : null;
  if (isOver()) return null;
  if (found === null) {
    if (told) showToast("The server is back. Please try that again", "info");
    else tell();
  } else if (found && told) showToast("It worked all the same", "info");
  return found;
}

/** What the server says under a path, if that shows that something is done; else null. */
export async function look<View>(
  path: string,
  isDone: (view: View) => boolean,
): Promise<View | null> {
  const answered = await callForPlayer<View | null>("GET", path);
  return answered?.reply && isDone(answered.reply) ? answered.reply : null;
}
