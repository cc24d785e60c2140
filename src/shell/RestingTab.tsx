import { startTransition, useContext, useEffect, useState, type ReactNode } from "react";
import { Freeze } from "react-freeze";
import { CoachScreen } from "@/ui/coach";
import { useTabHidden, useTravel } from "@/ui/ways/travel";
import { GameCovered } from "@/ui/windows/GameWindow";

/** Longer than the cross-fade, and than the windows that close with a scene need to fade. */
const REST_AFTER_MS = 700;

/**
 * A tab's header and scene, which stand still while another tab is in front. The navigator's own
 * freezing does nothing beside a tab animation, and focus would also stop a scene under a window.
 */
export function RestingTab({ name, children }: { name: string; children: ReactNode }) {
  const hidden = useTabHidden(name);
  const covered = useContext(GameCovered);
  const curtained = useTravel(({ to }) => hidden && !!to);
  const [rests, setRests] = useState(false);
  useEffect(() => {
    // falling asleep takes a moment, in which the curtain could not lift
    if (curtained) return;
    // A scene wakes in small steps, or the curtain over it would stutter. But it falls asleep at once: React
    // never finishes a transition that hides what is on screen.
    const turn = () => (hidden ? setRests(true) : startTransition(() => setRests(false)));
    const wait = setTimeout(turn, hidden ? REST_AFTER_MS : 0);
    return () => clearTimeout(wait);
  }, [hidden, curtained]);
  return (
    // a window that stayed above the other tabs would stand still as well, and could not be closed
    <GameCovered value={covered || hidden}>
      <CoachScreen value={name === "index" ? "/" : `/${name}`}>
        <Freeze freeze={rests}>{children}</Freeze>
      </CoachScreen>
    </GameCovered>
  );
}
