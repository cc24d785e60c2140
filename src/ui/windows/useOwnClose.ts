import { useEffect, useRef } from "react";

/** Closes this very window: an answer that comes late must not close the next one. */
export function useOwnClose<Result extends unknown[]>(onClose: (...result: Result) => void) {
  const open = useRef(false);
  useEffect(() => {
    open.current = true;
    return () => void (open.current = false);
  }, []);
  return (...result: Result) => {
    if (open.current) onClose(...result);
  };
}
