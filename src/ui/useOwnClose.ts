import { useEffect, useRef } from "react";

/** Closes this very window: an answer that comes late must not close the next one. */
export function useOwnClose(onClose: () => void) {
  const open = useRef(false);
  useEffect(() => {
    open.current = true;
    return () => void (open.current = false);
  }, []);
  return () => {
    if (open.current) onClose();
  };
}
