import { useEffect, useMemo } from "react";
import { followDecree } from "@/client/decree";
import { useGame } from "@/client/game";
import type { CribState } from "@/client/records/crib";
import { withClaimed } from "@/client/records/events";
import type { PlayerState } from "@/client/records/player";
import { useAnswer } from "@/client/useAnswer";
import { CRIB_X, CRIB_Y } from "@/rules";
import { useBusy } from "@/ui/controls/useBusy";

/** Changes with every step of the player's own trips to the crib. */
const stepsThere = ({ me }: { me: PlayerState | null }) =>
  (me?.marches ?? [])
    .filter(({ targetX, targetY }) => targetX === CRIB_X && targetY === CRIB_Y)
    .map(({ id, phase }) => `${id}:${phase}`)
    .join();

/**
 * How the Royal Crib stands. Another turn asks again, and so do the player's own babies when they climb in or
 * out. With each answer the app learns which decree holds.
 */
export function useCribState(asks: boolean, turn?: string | number) {
  const steps = useGame(stepsThere);
  const answer = useAnswer<CribState>(asks ? "/crib" : null, `${turn} ${steps}`);
  const { reply } = answer;
  const crib = useMemo(() => reply && { ...reply, team: withClaimed(reply.team) }, [reply]);
  useEffect(() => {
    if (reply) followDecree(reply.ruler?.decree);
  }, [reply]);
  return { ...answer, reply: crib };
}

/** The Royal Crib as one screen shows it, and the way to do something there. */
export function useCrib(turn?: string | number) {
  const { reply: crib, loading, askAgain, replace } = useCribState(true, turn);
  const [busy, start] = useBusy();

  /** Does one thing at a time. Each yields how the crib stands after it, or null after a failure. */
  const act = (deed: () => Promise<CribState | null>) =>
    start(async () => {
      const next = await deed();
      if (next) replace(next);
      // it may stand otherwise by now
      else askAgain();
      return next !== null;
    });
  return { crib, deeds: { act, busy }, loading, askAgain };
}

export type CribDeeds = ReturnType<typeof useCrib>["deeds"];
