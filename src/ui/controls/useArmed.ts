import { useEffect, useState } from "react";

/** So long a button waits for the second press that means it. */
const ARMED_MS = 3000;

/** What the player is being asked about by a button that wants a second press; the question lapses by itself. */
export function useArmed<What = true>() {
  const [armed, setArmed] = useState<What | null>(null);
  useEffect(() => {
    if (armed === null) return;
    const timer = setTimeout(() => setArmed(null), ARMED_MS);
    return () => clearTimeout(timer);
  }, [armed]);
  return [armed, setArmed] as const;
}
