import { useGame } from "@/client/game";
import { useBefore } from "@/client/live";

/** True while nobody can start a pillow fight with the player's Playhouse. */
export const useShielded = () => useBefore(useGame(({ me }) => me?.shieldUntil ?? 0));
