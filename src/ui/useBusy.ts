import { useState } from "react";

/** Whether an action runs, and the way to run one. */
export function useBusy() {
  const [busy, setBusy] = useState(false);
  const run = async <Result>(action: () => Promise<Result>) => {
    setBusy(true);
    try {
      return await action();
    } finally {
      setBusy(false);
    }
  };
  return [busy, run] as const;
}
