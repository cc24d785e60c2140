import { useEffect } from "react";
import { useGame } from "@/client/game";
import type { BuddyView } from "@/client/records/buddies";
import { useAnswer } from "@/client/useAnswer";
import { useBusy } from "@/ui/controls/useBusy";
import { useInFront } from "@/ui/ways/inFront";

/** The player's buddies, and the way to deal in them: one deal at a time. */
export function useBuddies() {
  // asked again on the way back from a player's card, where the player may have adopted them
  const path = useInFront() ? "/buddies" : null;
  const { reply: view, error, askAgain, replace } = useAnswer<BuddyView>(path);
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
  return { view, busy, run };
}
