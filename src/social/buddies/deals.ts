import { useGame } from "@/client/game";
import { haptic } from "@/client/phone/haptics";
import type { BuddyCard, BuddyView } from "@/client/records/buddies";

/** Something done with buddies, and what to say once it is done. Yields the buddies as they are then. */
async function deal(done: Promise<BuddyView | null>, news: string): Promise<BuddyView | null> {
  const view = await done;
  if (!view) return null;
  useGame.getState().showToast(news, "info");
  haptic("success");
  return view;
}

export const adopt = ({ id, name }: BuddyCard) =>
  deal(useGame.getState().adoptBuddy(id), `${name} is your buddy now!`);

export const letGo = ({ id, name }: BuddyCard) =>
  deal(useGame.getState().dropBuddy(id), `You let ${name} go`);

export const collect = () => deal(useGame.getState().collectBuddyCandy(), "Buddy candy collected!");
