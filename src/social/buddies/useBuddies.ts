import { useEffect, useState } from "react";
import { useGame } from "@/client/game";
import type { BuddyView } from "@/client/records/buddies";
import { useAnswer } from "@/client/useAnswer";
import { useBusy } from "@/ui/useBusy";

/** The player's buddies, and the way to deal in them: one deal at a time. */
export function useBuddies() {
  const [failures, setFailures] = useState(0);
  const { reply, error } = useAnswer<BuddyView>("/buddies", failures);
  const [dealt, setDealt] = useState<{ since: BuddyView | null; view: BuddyView } | null>(null);
  const [busy, start] = useBusy();

  useEffect(() => {
    if (error) useGame.getState().showToast(error.message || "Could not load your buddies");
  }, [error]);

  const run = (deal: () => Promise<BuddyView | null>) =>
    start(async () => {
      const view = await deal();
      if (view) setDealt({ since: reply, view });
      // others may have dealt meanwhile, or the answer got lost
      else setFailures((count) => count + 1);
    });
  // what a deal has answered holds until the server is asked again
  return { view: dealt?.since === reply ? dealt.view : reply, busy, run };
}
