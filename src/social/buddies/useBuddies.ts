import { useEffect, useState } from "react";
import { useGame } from "@/client/game";
import type { BuddyView } from "@/client/records/buddies";
import { useAnswer } from "@/client/useAnswer";
import { useBusy } from "@/ui/controls/useBusy";

/** The player's buddies, and the way to deal in them: one deal at a time. */
export function useBuddies() {
  const [failures, setFailures] = useState(0);
  const { reply, error } = useAnswer<BuddyView>("/buddies", failures);
  const [shown, setShown] = useState({ loaded: reply, view: reply });
  const [busy, start] = useBusy();
  // whatever was answered last counts: a load, or a deal
  if (shown.loaded !== reply) setShown({ loaded: reply, view: reply });

  useEffect(() => {
    if (error) useGame.getState().showToast(error.message || "Could not load your buddies");
  }, [error]);

  const run = (deal: () => Promise<BuddyView | null>) =>
    start(async () => {
      const view = await deal();
      if (view) setShown(({ loaded }) => ({ loaded, view }));
      // others may have dealt meanwhile, or the answer got lost
      else setFailures((count) => count + 1);
    });
  return { view: shown.view, busy, run };
}
