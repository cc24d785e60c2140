/*
 * Puts together the story book, the lesson books and the guide's layer for the root window, and
 * looks after the state they share. The seen lesson is read from storage once on mount and written
 * when a book is finished. Step 0 is the story, which is claimed from the server; a lesson's book
 * is merely noted as seen.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { tokenStorage } from "@/client/phone/storage";
import { LORE_PAGES, nextGuideTask, taskProgress, tutorialStep } from "@/rules";
import { setCoachLayer } from "@/ui/coach";
import { useBusy } from "@/ui/controls/useBusy";
import { PictureBook } from "./books/PictureBook";
import { CoachLayer } from "./CoachLayer";
import { stopShowing, useTutorial } from "./store";

setCoachLayer(CoachLayer);

const SEEN = "tutorial-lesson-seen";

/** The guide's books, and the guide on the screens themselves. */
export function TutorialRoot() {
  useSeenLesson();
  useEndOfTask();
  return (
    <>
      <StoryBook />
      <LessonBook />
      <View style={s.layer}>
        <CoachLayer host="root" />
      </View>
    </>
  );
}

function useSeenLesson() {
  useEffect(() => {
    // Nothing kept, or something that is no number, becomes 0, and so does a failed read. Were
    // seen to stay null, no lesson would ever open.
    tokenStorage.get(SEEN).then(
      (kept) => useTutorial.setState({ seen: Number(kept) || 0 }),
      () => useTutorial.setState({ seen: 0 }),
    );
  }, []);
}

/** A task that is done, or no longer the next one, is not pointed at any more. */
function useEndOfTask() {
  const pointing = useTutorial((tutorial) => tutorial.pointing);
  const over = useGame(({ me }) => {
    const task = me && nextGuideTask(me);
    // With nothing pointed at this is true as well, which is why the effect also asks for
    // pointing.
    if (!task || task.key !== pointing) return true;
    const [have, need] = taskProgress(task, me);
    return have >= need;
  });
  useEffect(() => {
    if (pointing && over) stopShowing();
  }, [pointing, over]);
}

function StoryBook() {
  const step = useGame(({ me }) => me?.tutorial?.step);
  const [busy, run] = useBusy();
  return (
    <PictureBook
      visible={step === 0}
      pages={LORE_PAGES}
      finish="LET'S PLAY!"
      busy={busy}
      onFinish={() => run(() => useGame.getState().claimTutorial(0))}
    />
  );
}

function LessonBook() {
  const number = useGame(({ me }) => me?.tutorial?.step ?? 0);
  const { seen, claiming, cheer } = useTutorial();
  const step = tutorialStep({ step: number });
  if (!step) return null;
  const finish = () => {
    // The store is set first, so the book closes at once. A failed write costs no more than seeing
    // the lesson again after a restart.
    useTutorial.setState({ seen: number });
    tokenStorage.set(SEEN, String(number)).catch(() => {});
  };
  // The book waits for storage (seen is null until then), for a running claim and for the cheer.
  // The key gives each lesson a fresh book, so it does not keep the page of the one before.
  return (
    <PictureBook
      key={number}
      visible={seen !== null && seen < number && !claiming && cheer === null}
      pages={step.lesson}
      finish="GOT IT, LET'S GO!"
      onFinish={finish}
    />
  );
}

const s = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" } });
