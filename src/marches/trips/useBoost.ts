import { useState } from "react";
import { useGame } from "@/client/game";
import { useBusy } from "@/ui/controls/useBusy";

/** Hurrying a trip costs Sparkles: the first press of the button asks, the second one pays. */
export function useBoost(marchId: number) {
  const [armed, setArmed] = useState(false);
  const [busy, run] = useBusy();
  const press = () => {
    if (busy) return;
    setArmed(!armed);
    if (armed) run(() => useGame.getState().boostMarch(marchId));
  };
  return { armed, press };
}
