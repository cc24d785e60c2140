import { useGame } from "@/client/game";
import { useShort } from "@/ui/scale";

/** In a short window the warning of an attack needs the place of what can wait. */
export function useCrowded(): boolean {
  const attacked = useGame(({ me }) => !!me?.incoming.length);
  return useShort() && attacked;
}
