import { useEffect } from "react";
import { useCrowdClock } from "@/ui/motion/clock";
import { useAnimate } from "@/ui/motion/motion";
import { inSight, useSight } from "./sight";

/** The clock of what lives at a height of the City. It stands still while nobody can see that. */
export const useLifeClock = (y: number) => useSightClock(y, useAnimate());

/** The same for what has reasons of its own to rest. Nothing is drawn anew when it comes into sight. */
export function useSightClock(y: number, awake: boolean) {
  const [clock, turn] = useCrowdClock();
  useEffect(() => {
    let on = false;
    const look = () => {
      const seen = awake && inSight(y);
      if (seen !== on) turn(seen);
      on = seen;
    };
    look();
    const leave = useSight.subscribe(look);
    return () => {
      leave();
      if (on) turn(false);
    };
  }, [turn, y, awake]);
  return clock;
}
