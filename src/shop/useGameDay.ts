import { useEffect } from "react";
import { serverNow, useGame } from "@/client/game";
import { useBefore, useNow } from "@/client/live";
import { tryAgain } from "@/client/server/tryAgain";
import { dayEndsAt, dayKey } from "@/rules";

/**
 * The game day, from its first moment on. While `stale`, the player's counters are still yesterday's: the
 * server would ask another price, or give something else.
 */
export function useGameDay(): { today: string; stale: boolean } {
  // a day may also turn while the app is in the background
  useNow(60_000);
  const now = serverNow();
  useBefore(dayEndsAt(now));
  const today = dayKey(now);
  const counted = useGame(({ me }) => me && dayKey(me.serverTime));
  return { today, stale: counted !== null && counted !== today };
}

function countersAreFresh(): boolean {
  const { me } = useGame.getState();
  return !me || dayKey(me.serverTime) === dayKey(serverNow());
}

/** Asks for the player's state at each opening, and on a new day until it is there. */
export function useFreshCounters() {
  const { stale } = useGameDay();
  const playing = useGame(({ me }) => !!me);

  useEffect(() => {
    if (playing) useGame.getState().refreshMe();
  }, [playing]);

  useEffect(() => {
    if (stale) tryAgain(countersAreFresh);
  }, [stale]);
}
