import { useState } from "react";
import { messageOf } from "./messageOf";

export type Call = ReturnType<typeof useCall>;

/** Runs calls whose failures stand on the screen itself. `run` tells whether its call went well. */
export function useCall() {
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState<string | null>(null);

  async function run(call: () => Promise<void>): Promise<boolean> {
    setBusy(true);
    setError(null);
    try {
      await call();
      return true;
    } catch (failure) {
      setError(messageOf(failure));
      return false;
    } finally {
      setBusy(false);
    }
  }

  return { busy, error, setError, run };
}
