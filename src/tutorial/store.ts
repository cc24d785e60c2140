import { create } from "zustand";
import { useGame } from "@/client/game";

type Tutorial = {
  /** The step whose lesson book the player has finished last; null until the phone has told. */
  seen: number | null;
  /** A step's present is being collected: the next step's book waits for the cheer. */
  claiming: boolean;
  /** What the guide cheers after a step's present. */
  cheer: string | null;
  farewell: boolean;
  /** The guide keeps quiet while something else wants all eyes. */
  hold: boolean;
  /** The guide task that the player wants to be shown. */
  pointing: string | null;
  /** How often players have asked for that. */
  asked: number;
};

/** What ends with the session. The lesson mark belongs to the phone. */
const QUIET = { claiming: false, cheer: null, farewell: false, pointing: null };

export const useTutorial = create<Tutorial>(() => ({
  seen: null,
  hold: false,
  asked: 0,
  ...QUIET,
}));

useGame.subscribe(({ token }, before) => {
  if (before.token && !token) useTutorial.setState(QUIET);
});

/** Whether a book of the guide is open, or opens next. Whoever closes it has read it. */
export function useReading(): boolean {
  const step = useGame(({ me }) => me?.tutorial?.step);
  const seen = useTutorial((tutorial) => tutorial.seen);
  return step !== undefined && (step === 0 || seen === null || seen < step);
}

/** Silences the guide, for a fight and its popup. */
export const holdTutorial = (hold: boolean) => useTutorial.setState({ hold });

/** Points the guide at a task, until it is done. */
export const showTask = (pointing: string) =>
  useTutorial.setState(({ asked }) => ({ pointing, asked: asked + 1 }));

export const stopShowing = () => useTutorial.setState({ pointing: null });

/** Opens a step's lesson book once more. */
export const reopenLesson = (step: number) => useTutorial.setState({ seen: step - 1 });
