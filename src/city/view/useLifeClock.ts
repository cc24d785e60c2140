import { useCrowdClock } from "@/ui/motion/clock";
import { useAnimate } from "@/ui/motion/motion";
import { useInSight } from "./sight";

/** The clock of what lives at a height of the City. It stands still while nobody can see that. */
export function useLifeClock(y: number) {
  const inSight = useInSight(y);
  return useCrowdClock(useAnimate() && inSight);
}
