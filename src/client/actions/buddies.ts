/*
 * Collects, drops and adopts buddies through one shared POST, which stores the player's state from
 * the reply and leaves the buddies to the caller.
 */
import type { BuddyView } from "../records/buddies";
import type { PlayerState } from "../records/player";
import { ask } from "../server/calls";
import { look } from "../server/lostAnswers";
import { setMe } from "../snapshot";

type Reply = { buddies: BuddyView; state: PlayerState };

/** Everything done with buddies yields them as they are afterwards; null after a failure. */
function deal(
  path: string,
  body: object,
  isDone: (buddies: BuddyView) => boolean,
): Promise<BuddyView | null> {
  const take = ({ buddies, state }: Reply) => {
    setMe(state);
    return buddies;
  };
  return ask("POST", path, body, take, { whenDone: () => look("/buddies", isDone) });
}

export function collectBuddyCandy(): Promise<BuddyView | null> {
  // An empty candy count is the sign of a finished collection; a view that still shows 3 does not
  // count.
  return deal("/buddies/collect", {}, ({ candy }) => candy === 0);
}

/**
 * Dropping and adopting ask this same question and want opposite answers.
 */
const owns = ({ buddies }: BuddyView, buddyId: number) => buddies.some(({ id }) => id === buddyId);

export function dropBuddy(buddyId: number): Promise<BuddyView | null> {
  return deal("/buddies/drop", { buddyId }, (view) => !owns(view, buddyId));
}

export function adoptBuddy(buddyId: number): Promise<BuddyView | null> {
  return deal("/buddies/adopt", { buddyId }, (view) => owns(view, buddyId));
}
