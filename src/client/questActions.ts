/*
 * Turns the player's claims in the tutorial, the guide and the events into calls of `act`, each
 * with a path and a body. All but `tutorialHurry` also pass a name and details of what was done.
 */
import { type EventId, TUTORIAL_STEPS } from "@/rules";
import { act } from "./calls";
import { store } from "./state";

/** Step 0 is the opening story. */
export function claimTutorial(step: number): Promise<boolean> {
  // Steps count from 1 and the list from 0: step 1 reads `TUTORIAL_STEPS[0]`. A step beyond the
  // list gives "?".
  const key = step === 0 ? "story" : (TUTORIAL_STEPS[step - 1]?.key ?? "?");
  return act("/tutorial/claim", { step }, "tutorial_step_done", { step, key });
}

export function skipTutorial(): Promise<boolean> {
  // Taken before the call, while the store still holds the step that is being skipped.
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
