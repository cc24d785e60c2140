import { useRef, useState } from "react";

/**
 * Whether a control's own request is out, and the way to send one. Until its answer is there the control
 * does nothing: a second tap would pay twice, or show an error after a success.
 */
export function useBusy() {
  const [busy, setBusy] = useState(false);
  const sent = useRef(false);
  const run = async <Result>(action: () => Promise<Result>): Promise<Result | undefined> => {
    if (sent.current) return undefined;
    sent.current = true;
    setBusy(true);
    try {
      return await action();
    } finally {
      sent.current = false;
      setBusy(false);
    }
  };
  return [busy, run] as const;
}
