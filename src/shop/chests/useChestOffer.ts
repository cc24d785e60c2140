/*
 * Works out one chest's offer from the player, the game day and the server's clock.
 */
import { serverNow, useGame } from "@/client/game";
import { useNow } from "@/client/live";
import type { ChestKey } from "@/rules";
import { useGameDay } from "../useGameDay";
import { chestOffer, type ChestOffer } from "./chestOffer";

/**
 * Used while there is no player: no chest counts as opened.
 */
const NOTHING = { chestOpens: {} };

/** A chest's next opening, as of this moment. */
export function useChestOffer(chest: ChestKey): ChestOffer {
  const me = useGame((game) => game.me);
  const { today } = useGameDay();
  useNow(30_000);
  return chestOffer(chest, me ?? NOTHING, today, serverNow());
}
