import { useGame } from "@/client/game";
import { useArmed } from "@/ui/controls/useArmed";
import { useBusy } from "@/ui/controls/useBusy";

/** Hurrying a trip costs Sparkles: the first press of the button asks, the second one pays. */
export function useBoost(marchId: number) {
  const [armed, ask] = useArmed(true);
  const [busy, run] = useBusy();
  const press = () => {
    if (!busy) ask(true, () => run(() => useGame.getState().boostMarch(marchId)));
  };
  return { armed: !!armed, press };
}
