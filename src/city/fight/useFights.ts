import { useEffect, useState } from "react";
import type { GuardianWin } from "@/client/records/player";
import { holdTutorial } from "@/tutorial/store";
import { TOTAL_MS } from "./fightMotion";

/** Won fights are watched one after the other: the next one may be won long before the last has been seen. */
export type Fights = {
  running: GuardianWin | null;
  waiting: GuardianWin[];
  /** The one that has been seen, and whose prizes are on show. */
  over: GuardianWin | null;
};

const NONE: Fights = { running: null, waiting: [], over: null };

function startNext(fights: Fights): Fights {
  if (fights.running || fights.over) return fights;
  const [running = null, ...waiting] = fights.waiting;
  return { ...fights, running, waiting };
}

export function useFights(focused: boolean) {
  const [fights, setFights] = useState(NONE);
  const { running } = fights;
  useEffect(() => {
    if (!running) return;
    // also when there is nothing to see: another phone of the player may have built on the plot by now
    const end = () => setFights((now) => ({ ...now, running: null, over: running }));
    const timer = setTimeout(end, TOTAL_MS);
    return () => clearTimeout(timer);
  }, [running]);

  // the guide keeps quiet from the first fight to the last popup, but helps who leaves the City meanwhile
  const busy = focused && (!!running || !!fights.over);
  useEffect(() => {
    holdTutorial(busy);
    return () => holdTutorial(false);
  }, [busy]);

  return {
    fights,
    addWin: (win: GuardianWin) =>
      setFights((now) => startNext({ ...now, waiting: [...now.waiting, win] })),
    closePrizes: () => setFights((now) => startNext({ ...now, over: null })),
  };
}
