import type { BuddyView } from "../records/buddies";
import type { PlayerState } from "../records/player";
import { ask } from "../server/calls";
import { setMe } from "../snapshot";

type Reply = { buddies: BuddyView; state: PlayerState };

/** Everything done with buddies yields them as they are afterwards; null after a failure. */
function deal(path: string, body: object): Promise<BuddyView | null> {
  return ask("POST", path, body, ({ buddies, state }: Reply) => {
    setMe(state);
    return buddies;
  });
}

export function collectBuddyCandy(): Promise<BuddyView | null> {
  return deal("/buddies/collect", {});
}

export function dropBuddy(buddyId: number): Promise<BuddyView | null> {
  return deal("/buddies/drop", { buddyId });
}

export function adoptBuddy(buddyId: number): Promise<BuddyView | null> {
  return deal("/buddies/adopt", { buddyId });
}
