import { type EventId, TUTORIAL_STEPS } from "@/rules";
import { followDecree } from "../decree";
import type { CribState } from "../records/crib";
import { act, ask } from "../server/calls";
import { store } from "../state";

/** Step 0 is the opening story. */
export function claimTutorial(step: number): Promise<boolean> {
  const key = step === 0 ? "story" : (TUTORIAL_STEPS[step - 1]?.key ?? "?");
  return act("/tutorial/claim", { step }, "tutorial_step_done", { step, key });
}

export function skipTutorial(): Promise<boolean> {
  const step = store.getState().me?.tutorial?.step ?? 0;
  return act("/tutorial/skip", {}, "tutorial_skipped", { step });
}

/** Ends the job or trip that the tutorial waits for. */
export function tutorialHurry(): Promise<boolean> {
  return act("/tutorial/hurry", {});
}

export function claimGuideTask(key: string): Promise<boolean> {
  return act("/guide/claim", { key }, "guide_task_done", { key });
}

export function claimStar(event: EventId, star: number): Promise<boolean> {
  return act("/events/claim", { event, star }, "quest_star_claimed", { event, star });
}

export function claimPrize(event: EventId): Promise<boolean> {
  return act("/events/prize", { event }, "quest_prize_claimed", { event });
}

/** Collects all stars that the player's team has reached. Yields how the crib stands then, null after a failure. */
export function collectCribStars(): Promise<CribState | null> {
  return ask("POST", "/crib/stars", undefined, (crib: CribState) => crib);
}

/** The ruler picks a rule for the whole realm. Yields how the crib stands then. */
export function pickDecree(decree: string): Promise<CribState | null> {
  return ask("POST", "/crib/decree", { decree }, (crib: CribState) => {
    followDecree(decree);
    return crib;
  });
}
