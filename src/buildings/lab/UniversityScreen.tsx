/*
 * Switches the lab between the list of branches and the chart of one branch, with a lesson's sheet
 * laid over either. Branch and lesson are local state, set by presses or by the route's parameter,
 * so closing the sheet leaves the branch open.
 */
import { useLocalSearchParams } from "expo-router";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { useGame } from "@/client/game";
import { ownRow, RESEARCH, RESEARCH_CATEGORIES } from "@/rules";
import { CoachScrollView } from "@/ui/coach";
import { GamePopup } from "@/ui/popups/GamePopup";
import { goBack } from "@/ui/ways/goTo";
import { BranchList } from "./BranchList";
import { ResearchSheet } from "./ResearchSheet";
import { SkillTree } from "./SkillTree";

/** The lesson that the route asks for, if there is such a lesson. */
function useAskedLesson(): string | undefined {
  const { lesson } = useLocalSearchParams<{ lesson?: string | string[] }>();
  const id = Array.isArray(lesson) ? lesson[0] : lesson;
  return id !== undefined && ownRow(RESEARCH, id) ? id : undefined;
}

/** The Research Lab: the branches of learning, and the lessons of the open one. */
export function UniversityScreen() {
  const me = useGame((game) => game.me);
  const asked = useAskedLesson();
  const [shown, setShown] = useState<string>();
  const [branch, setBranch] = useState<string | null>(null);
  const [lesson, setLesson] = useState<string | null>(null);
  // Sets state during render, so React starts over before drawing the children. `shown` ends the
  // loop and makes each asked lesson open once: closing it does not bring it back, but a different
  // one opens anew.
  if (asked !== shown) {
    setShown(asked);
    if (asked) {
      setBranch(RESEARCH[asked].category);
      setLesson(asked);
    }
  }
  // Comes after all hooks, which must run in the same order on every render.
  if (!me) return null;

  const title = RESEARCH_CATEGORIES.find(({ key }) => key === branch)?.name;
  return (
    <GamePopup
      screen
      tall
      title={title ?? "Research Lab"}
      onClose={goBack}
      onBack={branch ? () => setBranch(null) : undefined}
      overlay={lesson && <ResearchSheet skill={lesson} onClose={() => setLesson(null)} />}
    >
      <CoachScrollView key={branch} style={s.ground}>
        {branch ? (
          <SkillTree branch={branch} me={me} first={asked} onLesson={setLesson} />
        ) : (
          <BranchList me={me} onBranch={setBranch} />
        )}
      </CoachScrollView>
    </GamePopup>
  );
}

const s = StyleSheet.create({ ground: { flex: 1, backgroundColor: "#27324c" } });
