import { useEffect, useState } from "react";
import { isHasty, settle } from "../windows/settle";

/** So long a button waits for the second press that means it. */
const ARMED_MS = 3000;

/**
 * For a button that wants a second press: what the player is being asked about, and what each press does.
 * The question lapses by itself, and a double tap does not answer it.
 */
export function useArmed<What = true>() {
  const [armed, setArmed] = useState<What | null>(null);
  useEffect(() => {
    if (armed === null) return;
    const timer = setTimeout(() => setArmed(null), ARMED_MS);
    return () => clearTimeout(timer);
  }, [armed]);

  const press = (what: What, act: () => void) => {
    if (armed !== what) {
      setArmed(what);
      settle();
    } else if (!isHasty()) {
      setArmed(null);
      act();
    }
  };
  return [armed, press] as const;
}
