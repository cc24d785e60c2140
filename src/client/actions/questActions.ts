/*
 * Claims what the tutorial, the guide, events and the crib have to give, and lets the ruler pick a
 * decree. Calls that change the player's state go through `act`, each with a `grows` test that
 * reads from that state whether the claim has gone through. The crib is not part of that state, so
 * its two calls use `ask` and, in `whenDone`, look at the crib itself.
 */
import { type EventId, TUTORIAL_STEPS } from "@/rules";
import { followDecree } from "../decree";
import type { CribState } from "../records/crib";
import type { PlayerState, WaitingReward } from "../records/player";
import { expectJson } from "../server/api";
import { act, ask } from "../server/calls";
import { look } from "../server/lostAnswers";
import { store } from "../state";

/** Step 0 is the opening story. */
export function claimTutorial(step: number): Promise<boolean> {
  // Steps count from 1 in the table: step 1 reads entry 0. A step beyond its end is tracked as
  // "?".
  const key = step === 0 ? "story" : (TUTORIAL_STEPS[step - 1]?.key ?? "?");
  return act("/tutorial/claim", {
    body: { step },
    tracks: ["tutorial_step_done", { step, key }],
    // Also true once the tutorial is gone altogether, as undefined equals no step.
    grows: ({ tutorial }) => tutorial?.step !== step,
  });
}

export function skipTutorial(): Promise<boolean> {
  // Read before the call, because the tutorial is expected to be gone from the state afterwards.
  const step = store.getState().me?.tutorial?.step ?? 0;
  return act("/tutorial/skip", {
    body: {},
    tracks: ["tutorial_skipped", { step }],
    grows: ({ tutorial }) => !tutorial,
  });
}

/** Ends the job or trip that the tutorial waits for. */
export function tutorialHurry(): Promise<boolean> {
  // All three must be empty, so one trip still under way keeps this false even when both queues
  // are done.
  const grows = ({ buildQueue, trainQueue, marches }: PlayerState) =>
    !buildQueue && !trainQueue && !marches.length;
  return act("/tutorial/hurry", { body: {}, grows });
}

export function claimGuideTask(key: string): Promise<boolean> {
  return act("/guide/claim", {
    body: { key },
    tracks: ["guide_task_done", { key }],
    grows: ({ tips }) => tips?.includes(key) ?? false,
  });
}

/**
 * True as soon as no waiting reward matches, which also holds for one that never waited.
 */
const isCollected =
  (isIt: (waiting: WaitingReward) => boolean) =>
  ({ starsWaiting }: PlayerState) =>
    !starsWaiting.some(isIt);

export function claimStar(event: EventId, star: number): Promise<boolean> {
  return act("/events/claim", {
    body: { event, star },
    tracks: ["quest_star_claimed", { event, star }],
    grows: isCollected((waiting) => waiting.event === event && waiting.star === star),
  });
}

export function claimPrize(event: EventId): Promise<boolean> {
  // A rank tells the prize from the stars that may wait for the same event.
  return act("/events/prize", {
    body: { event },
    tracks: ["quest_prize_claimed", { event }],
    grows: isCollected((waiting) => waiting.event === event && waiting.rank != null),
  });
}

/** Collects all stars that the player's team has reached. Yields how the crib stands then, null after a failure. */
export function collectCribStars(): Promise<CribState | null> {
  // The look at the crib is content when the team has claimed at least as many stars as it has,
  // say 3 of 3. Without a team it is not.
  return ask("POST", "/crib/stars", undefined, expectJson<CribState>, {
    whenDone: () =>
      look<CribState>("/crib", ({ team }) => !!team && team.claimed.length >= team.stars),
  });
}

/** The ruler picks a rule for the whole realm. Yields how the crib stands then. */
export function pickDecree(decree: string): Promise<CribState | null> {
  // Shared by the direct answer and the later look, so the decree takes effect in the app either
  // way. The reply is checked before the decree is followed.
  const take = (crib: CribState) => {
    expectJson(crib);
    followDecree(decree);
    return crib;
  };
  return ask("POST", "/crib/decree", { decree }, take, {
    whenDone: async () => {
      const crib = await look<CribState>("/crib", ({ ruler }) => ruler?.decree === decree);
      return crib && take(crib);
    },
  });
}
