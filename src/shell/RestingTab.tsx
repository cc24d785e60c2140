import { useContext, useDeferredValue, useEffect, useState, type ReactNode } from "react";
import { Freeze } from "react-freeze";
import { CoachScreen } from "@/ui/coach";
import { Front } from "@/ui/ways/inFront";
import { useTabHidden, useTravel } from "@/ui/ways/travel";
import { GameCovered } from "@/ui/windows/GameWindow";

/** Longer than the cross-fade, and than the windows that close with a scene need to fade. */
const REST_AFTER_MS = 700;

/**
 * A tab's header and scene, which stand still while another tab is in front. The navigator's own
 * freezing does nothing beside a tab animation, and focus would also stop a scene under a window.
 */
export function RestingTab({ name, children }: { name: string; children: ReactNode }) {
  // a scene wakes in small steps, or the curtain over it would stutter
  const hidden = useDeferredValue(useTabHidden(name));
  const covered = useContext(GameCovered);
  // falling asleep takes a moment, in which the curtain could not lift
  const curtained = useTravel(({ to }) => hidden && !!to);
  const [rests, setRests] = useState(false);
  if (rests && !hidden) setRests(false);
  useEffect(() => {
    if (!hidden || curtained) return;
    const wait = setTimeout(() => setRests(true), REST_AFTER_MS);
    return () => clearTimeout(wait);
  }, [hidden, curtained]);
  return (
    // a window that stayed above the other tabs would stand still as well, and could not be closed
    <GameCovered value={covered || hidden}>
      <CoachScreen value={name === "index" ? "/" : `/${name}`}>
        <Freeze freeze={rests}>
          <Front>{children}</Front>
        </Freeze>
      </CoachScreen>
    </GameCovered>
  );
}
