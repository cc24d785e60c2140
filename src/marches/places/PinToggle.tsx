import type { ReactNode } from "react";
import { useGame } from "@/client/game";
import { haptic } from "@/client/phone/haptics";
import type { NewPin } from "@/client/records/player";
import { useBusy } from "@/ui/controls/useBusy";

type Props = {
  /** From `pinFor`. */
  pin: NewPin;
  /** Draws the control. */
  children: (pinned: boolean, toggle: () => void) => ReactNode;
};

/** Keeps a place among the player's pins, or lets it go. What stands there may have changed since. */
export function PinToggle({ pin, children }: Props) {
  const kept = useGame(({ me }) => me?.pins.find(({ x, y }) => x === pin.x && y === pin.y));
  const [, run] = useBusy();
  const toggle = () =>
    run(async () => {
      const { addPin, removePin, showToast } = useGame.getState();
      haptic("select");
      if (kept) {
        if (await removePin(kept.at)) showToast("Unpinned", "info");
      } else if (await addPin(pin)) {
        showToast(`📌 Pinned ${pin.label}`, "info");
      }
    });
  return children(Boolean(kept), toggle);
}
