import type { CribState } from "@/client/records/crib";
import { useAnswer } from "@/client/useAnswer";
import { useBusy } from "@/ui/controls/useBusy";

/** The Royal Crib as one screen shows it, and the way to do something there. */
export function useCrib(turn?: string | number) {
  const { reply: crib, loading, askAgain, replace } = useAnswer<CribState>("/crib", turn);
  const [busy, start] = useBusy();

  /** Does one thing at a time. Each yields how the crib stands after it, or null after a failure. */
  const act = (deed: () => Promise<CribState | null>) =>
    start(async () => {
      const next = await deed();
      if (next) replace(next);
      // it may be done, and only the answer lost
      else askAgain();
      return next !== null;
    });
  return { crib, deeds: { act, busy }, loading, askAgain };
}

export type CribDeeds = ReturnType<typeof useCrib>["deeds"];
