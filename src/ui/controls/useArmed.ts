import { useEffect, useState } from "react";

/** So long a button waits for the second press that means it. */
const ARMED_MS = 3000;

/**
 * For a button that wants a second press: what the player is being asked about, and what each press does.
 * A double tap does not answer the question, which lapses by itself unless it is `patient`.
 */
export function useArmed<What = true>(patient = false) {
  const [armed, setArmed] = useState<What | null>(null);
  useEffect(() => {
    if (armed === null || patient) return;
    const timer = setTimeout(() => setArmed(null), ARMED_MS);
    return () => clearTimeout(timer);
  }, [armed, patient]);

  const press = (what: What, act: () => void) => {
    const meant = armed === what;
    setArmed(meant ? null : what);
    if (meant) act();
  };
  return [armed, press] as const;
}
