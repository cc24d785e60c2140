import type { PlayerState } from "./records/player";
import { showToast } from "./screenRequests";
import { callForPlayer } from "./server/callServer";
import { catchUp } from "./server/catchUp";
import { reportFault, tellFailure } from "./server/failures";
import { currentSession } from "./server/sessionNumber";
import { serverNow, store } from "./state";

/** Counts something that the player has, or tells whether something is so. */
export type Count = (me: PlayerState) => number | boolean;

/** How the player stood after the last deed with each item. */
const afterDeeds = new Map<string, PlayerState | null>();

/** What a deed with this item has changed is no proof for others that are still under way. */
export function noteDeed(item: string): void {
  afterDeeds.set(item, store.getState().me);
}

/**
 * For what may be done although its answer got lost: call it before asking the server. What it yields tells, once
 * the action has ended, whether there is now more of all that is counted. `item` is what other deeds may change too.
 */
export function watchGrowth(count: Count | Count[], item = ""): () => boolean {
  const { me: start } = store.getState();
  return () => {
    const { me } = store.getState();
    const other = afterDeeds.get(item);
    const before = other && start && other.serverTime >= start.serverTime ? other : start;
    if (!me || me.id !== before?.id) return false;
    return [count].flat().every((each) => Number(each(me)) > Number(each(before)));
  };
}

/** Items and Sparkles may come from anywhere, but they only go where players spend them. */
export const spent = (item: string) => (me: PlayerState) => -(me.items?.[item] ?? 0);
export const paid = ({ resources }: PlayerState) => -resources.gems;

/** Shorter breaks of the line go by unseen. */
const HICCUP_MS = 1500;

/**
 * After a lost answer: waits until the player's state is known, and yields the `outcome` that it shows. The player
 * hears of the failure only if that takes long, and then also of the outcome, or if it was one.
 */
export async function findOut<Outcome>(
  error: unknown,
  outcome: () => Outcome | null | Promise<Outcome | null>,
  onRepeat: (react: () => void) => void,
): Promise<Outcome | null> {
  const asking = currentSession();
  const isOver = () => asking !== currentSession();
  const lostAt = serverNow();
  let told = false;
  const tell = () => {
    told = true;
    if (!isOver()) tellFailure(error);
  };
  reportFault(error);
  // who taps again meanwhile is told why nothing happens
  onRepeat(tell);
  const slow = setTimeout(tell, HICCUP_MS);
  await catchUp();
  // what was on its way already may be older than the deed
  if ((store.getState().me?.serverTime ?? lostAt) < lostAt) await catchUp();
  clearTimeout(slow);
  const found = isOver() ? null : await outcome();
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
  const answered = await callForPlayer<View | null>("GET", path).catch(() => null);
  return answered?.reply && isDone(answered.reply) ? answered.reply : null;
}

/** For a chest whose answer, with all that was in it, got lost. */
export const findInBag = () => showToast("It's in your bag", "info");
