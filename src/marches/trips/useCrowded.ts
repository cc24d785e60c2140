import { useGame } from "@/client/game";
import { useBefore } from "@/client/live";
import { useLow, useShort } from "@/ui/scale";

/** Low windows have no place for what can wait, and short ones none beside the warning of an attack. */
export function useCrowded(): boolean {
  const attacked = useGame(({ me }) => !!me?.incoming.length);
  const short = useShort();
  return useLow() || (short && attacked);
}

/** How many trips the City's corner can name without lying on the news above it. */
export function useNamedTrips(): number {
  const attacks = useGame(({ me }) => me?.incoming.length ?? 0);
  const locked = useBefore(useGame(({ me }) => me?.shieldLockUntil ?? 0));
  const room = useShort() ? 0 : 1;
  if (useCrowded()) return 0;
  return attacks + Number(locked) > room ? 1 : 3;
}
