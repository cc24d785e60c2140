import { useGame } from "@/client/game";
import { useBefore } from "@/client/live";
import { useShort } from "@/ui/scale";

/** In a short window the warning of an attack needs the place of what can wait. */
export function useCrowded(): boolean {
  const attacked = useGame(({ me }) => !!me?.incoming.length);
  return useShort() && attacked;
}

/** How many trips the City's corner can name without lying on the news above it. */
export function useNamedTrips(): number {
  const attacks = useGame(({ me }) => me?.incoming.length ?? 0);
  const locked = useBefore(useGame(({ me }) => me?.shieldLockUntil ?? 0));
  const room = useShort() ? 0 : 1;
  if (useCrowded()) return 0;
  return attacks + Number(locked) > room ? 1 : 3;
}
