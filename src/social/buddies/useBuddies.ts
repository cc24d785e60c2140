import { useEffect } from "react";
import { useGame } from "@/client/game";
import type { BuddyView } from "@/client/records/buddies";
import { useAnswer } from "@/client/useAnswer";
import { useBusy } from "@/ui/controls/useBusy";
import { useInFront } from "@/ui/ways/inFront";

/** What the server may leave out for who has none yet. */
const NOBODY = { buddies: [], log: [], help: {} };

/** The player's buddies, and the way to deal in them: one deal at a time. */
export function useBuddies() {
  // asked again on the way back from a player's card, where the player may have adopted them
  const path = useInFront() ? "/buddies" : null;
  const { reply, error, askAgain, replace } = useAnswer<BuddyView>(path);
  const [busy, start] = useBusy();

  useEffect(() => {
    if (error) useGame.getState().showToast(error.message || "Could not load your buddies");
  }, [error]);

  const run = (deal: () => Promise<BuddyView | null>) =>
    start(async () => {
      const next = await deal();
      if (next) replace(next);
      // others may have dealt meanwhile
      else askAgain();
    });
  return { view: reply && { ...NOBODY, ...reply }, busy, run };
}
