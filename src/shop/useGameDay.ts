import { useEffect } from "react";
import { serverNow, useGame } from "@/client/game";
import { useBefore, useNow } from "@/client/live";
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

const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 30_000;

/** Asks for the player's state at each opening, and on a new day until it is there. */
export function useFreshCounters() {
  const { today, stale } = useGameDay();
  const playing = useGame(({ me }) => !!me);

  useEffect(() => {
    if (playing) useGame.getState().refreshMe();
  }, [playing]);

  useEffect(() => {
    if (!stale) return;
    let over = false;
    let pauseMs = FIRST_PAUSE_MS;
    let wait: ReturnType<typeof setTimeout>;
    const ask = async () => {
      await useGame.getState().refreshMe();
      if (over) return;
      wait = setTimeout(ask, pauseMs);
      pauseMs = Math.min(2 * pauseMs, LONGEST_PAUSE_MS);
    };
    ask();
    return () => {
      over = true;
      clearTimeout(wait);
    };
  }, [today, stale]);
}
