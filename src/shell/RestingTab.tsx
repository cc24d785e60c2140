import { startTransition, useEffect, useState, type ReactNode } from "react";
import { Freeze } from "react-freeze";
import { useTabHidden } from "@/ui/travel";

/** Longer than the cross-fade, in which the leaving tab is still in sight. */
const REST_AFTER_MS = 300;

/**
 * A tab's header and scene, which stand still while another tab is in front. The navigator's own
 * freezing does nothing beside a tab animation, and focus would also stop a scene under a window.
 */
export function RestingTab({ name, children }: { name: string; children: ReactNode }) {
  const hidden = useTabHidden(name);
  const [rests, setRests] = useState(false);
  useEffect(() => {
    // a scene wakes in small steps, or the curtain over it would stutter
    const turn = () => startTransition(() => setRests(hidden));
    const wait = setTimeout(turn, hidden ? REST_AFTER_MS : 0);
    return () => clearTimeout(wait);
  }, [hidden]);
  return <Freeze freeze={rests}>{children}</Freeze>;
}
