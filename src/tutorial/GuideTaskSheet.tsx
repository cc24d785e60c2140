/*
 * Shows the next guide task with its goal and present, and lets the player be led to it or
 * collect. The task is worked out from the player on each render, so a successful claim that
 * changes the player brings up the following one. The picture's scale comes from the window's
 * height: 750 gives 0.5, 855 would give 1 but is cut to 0.85, and 700 leaves it out because 0.26
 * is not above 0.3.
 */
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useGame } from "@/client/game";
import { haptic } from "@/client/phone/haptics";
import { GUIDE_TASKS, nextGuideTask, taskProgress, type GuideTask } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import type { useBusy } from "@/ui/controls/useBusy";
import { ProgressBar } from "@/ui/meters";
import { RewardTiles } from "@/ui/rewards/RewardTiles";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { openPlace } from "@/ui/ways/places";
import { Sheet } from "@/ui/windows/Sheet";
import { isUnderWay } from "./beats";
import { Art } from "./books/Art";
import { GUIDE_INK, GUIDE_PINK } from "./colors";
import { showTask } from "./store";
import { Rodivaru } from "./words/Rodivaru";

const FACE = 60;

type Props = {
  /** Whether a present is being collected, also once the sheet has been closed and opened again. */
  claim: ReturnType<typeof useBusy>;
  onClose: () => void;
};

/** The guide's next little task; once its present is collected, the one after it. */
export function GuideTaskSheet({ claim, onClose }: Props) {
  const me = useGame((game) => game.me);
  // the card grows with the window, and the picture takes what words, goal and present leave
  const artScale = (useWindowDimensions().height - 645) / 210;
  const task = me && nextGuideTask(me);
  if (!task) return null;
  // A need of 0 marks a task that only has to be read: it is done at once, its button says thank
  // you, and the bar is set to 1 because 0 / 0 would be NaN.
  const [have, need] = taskProgress(task, me);
  const done = have >= need;
  // Done wins over waiting, so the footer shows one of three things: the present's button, the
  // request to come back, or SHOW ME.
  const waits = !done && isUnderWay(task.key, me);
  return (
    <Sheet
      visible
      title={`Task ${GUIDE_TASKS.indexOf(task) + 1} of ${GUIDE_TASKS.length}`}
      icon={<Rodivaru size={FACE} />}
      iconSize={FACE}
      bareIcon
      footer={
        <>
          <View style={s.present}>
            <T bold center size={14} style={s.ink}>
              {done ? "Your present:" : "Do it and you get:"}
            </T>
            <RewardTiles small light reward={task.reward} />
          </View>
          {done && <Collect task={task} tip={need === 0} claim={claim} onClose={onClose} />}
          {waits && (
            <T bold center size={14} style={s.ink}>
              Little hands are busy. Come back soon!
            </T>
          )}
          {!done && !waits && (
            <Button
              variant="info"
              title="SHOW ME"
              testID="task:show"
              onPress={() => {
                // The order matters: the sheet gives way, the place opens, and then the task is
                // marked as the one to point at.
                onClose();
                lead(task);
                showTask(task.key);
              }}
            />
          )}
        </>
      }
      onClose={onClose}
    >
      <T display center size={20} style={s.title}>
        {task.title.toUpperCase()}
      </T>
      {artScale > 0.3 && (
        <View style={s.art}>
          <Art art={task.art} scale={Math.min(0.85, artScale)} />
        </View>
      )}
      <T bold center size={15} style={s.text}>
        {task.text}
      </T>
      {task.goal && (
        <View style={s.goal}>
          <View style={s.line}>
            <T bold size={15} style={s.grow}>
              {`${done ? "✅" : "🎯"} ${task.goal}`}
            </T>
            <T display size={15} style={done && s.done}>
              {`${have}/${need}`}
            </T>
          </View>
          <ProgressBar progress={need === 0 ? 1 : have / need} />
        </View>
      )}
    </Sheet>
  );
}

/** The free Toy Box stands on the shelf that is open first. */
const lead = ({ go }: GuideTask) => openPlace(go, go === "shop" ? { tab: "limited" } : {});

/**
 * The busy state comes from the bubble through claim, so the button still shows a running claim
 * after the sheet was closed and opened.
 */
function Collect({ task, tip, claim, onClose }: Props & { task: GuideTask; tip: boolean }) {
  const [busy, run] = claim;
  const collect = async () => {
    const { claimGuideTask, showToast } = useGame.getState();
    // A refused claim ends here without buzz or toast, and the task stays where it is.
    if (!(await claimGuideTask(task.key))) return;
    haptic("success");
    showToast("🎁 Your present is in your bag!", "info");
    // After the last task there is no next one to show. This compares objects, as indexOf does for
    // the title, so the task must be the very entry of GUIDE_TASKS; a copy would be titled "Task
    // 0".
    if (task === GUIDE_TASKS.at(-1)) onClose();
  };
  return (
    <Button
      variant="go"
      icon="🎁"
      title={tip ? "GOT IT, THANK YOU!" : "COLLECT MY PRESENT"}
      testID="task:present"
      busy={busy}
      onPress={() => run(collect)}
    />
  );
}

/**
 * The picture takes no touches, so a drag that starts on it is left to what lies around it.
 */
const s = StyleSheet.create({
  title: { color: GUIDE_PINK },
  art: { maxHeight: 150, alignItems: "center", pointerEvents: "none" },
  text: { color: GUIDE_INK, lineHeight: 21 },
  ink: { color: GUIDE_INK },
  present: { gap: space.xs },
  goal: { gap: 8, padding: 12, borderRadius: 14, backgroundColor: "rgba(255,255,255,0.7)" },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  grow: { flex: 1 },
  done: { color: colors.greenDark },
});
