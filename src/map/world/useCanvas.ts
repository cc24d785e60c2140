/*
 * Opens the canvas library in an effect and returns null until that succeeds. A failure raises
 * `tries` after a pause, which runs the effect again.
 */
import { useEffect, useState } from "react";
import { reportError } from "@/client/phone/crashReports";
import { openCanvas } from "../canvas/open";

type Opened = Awaited<ReturnType<typeof openCanvas>>;

const RETRY_MS = 3000;

/** The drawing library, once it is there. A bad line only delays it. */
export function useCanvas(): Opened | null {
  const [opened, setOpened] = useState<Opened | null>(null);
  const [tries, setTries] = useState(0);
  useEffect(() => {
    // Cleanup turns this off, so that a late answer neither sets state nor starts a timer that
    // nobody clears.
    let current = true;
    let retry: ReturnType<typeof setTimeout>;
    openCanvas().then(
      (canvas) => current && setOpened(canvas),
      (error) => {
        if (tries === 0) reportError(error);
        if (current) retry = setTimeout(() => setTries((count) => count + 1), RETRY_MS);
      },
    );
    return () => {
      current = false;
      clearTimeout(retry);
    };
  }, [tries]);
  return opened;
}
