/*
 * Shows the guide's face as a button with a short label, and opens the lesson or the task behind
 * it. GuideBubble picks between two memoized variants that work out badge, words and press, and
 * both hand them to Bubble for drawing. A lesson press reopens its book through the tutorial
 * store, while a task press opens a sheet that TaskBubble keeps in its own state.
 */
import { memo, useState, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { haptic } from "@/client/phone/haptics";
import { GUIDE, TUTORIAL_STEPS, nextGuideTask, taskProgress, tutorialStep } from "@/rules";
import { useBusy } from "@/ui/controls/useBusy";
import { Bob, Pressy } from "@/ui/motion/anim";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, shadows } from "@/ui/theme";
import { GUIDE_INK, GUIDE_PINK } from "./colors";
import { GuideTaskSheet } from "./GuideTaskSheet";
import { reopenLesson } from "./store";
import { useCoachTarget } from "./useGuide";
import { Rodivaru } from "./words/Rodivaru";

type Props = {
  /** The guide's face alone: what lies beside it matters more than the words. */
  folded?: boolean;
};

/** The guide's button in City and Map: the running lesson, later the next little task. */
export function GuideBubble({ folded }: Props) {
  // Any tutorial object counts as teaching, even at step 0. The selector yields a boolean, so
  // other changes to the player do not render this again.
  const teaching = useGame(({ me }) => !!me?.tutorial);
  const target = useCoachTarget();
  // on small phones the bubble would lie over what the guide points at
  if (target) return null;
  return teaching ? <LessonBubble folded={folded} /> : <TaskBubble folded={folded} />;
}

const LessonBubble = memo(function LessonBubble({ folded }: Props) {
  const number = useGame(({ me }) => me?.tutorial?.step ?? 0);
  const step = tutorialStep({ step: number });
  if (!step) return null;
  return (
    <Bubble
      folded={folded}
      badge="?"
      head={`STEP ${number} OF ${TUTORIAL_STEPS.length}`}
      title={step.title}
      name={step.title}
      onPress={() => reopenLesson(number)}
    />
  );
});

// memorized: the guide thinks anew at every change on screen
const TaskBubble = memo(function TaskBubble({ folded }: Props) {
  const me = useGame((game) => game.me);
  // The flag belongs to no particular task: when a present is collected and the next task moves
  // up, the open sheet goes on with that one.
  const [open, setOpen] = useState(false);
  // Held here and not in the sheet, which unmounts on closing. A sheet opened again would
  // otherwise start out idle while a claim is still running.
  const claim = useBusy();
  const task = me && nextGuideTask(me);
  if (!task) return null;
  // With 3 of 10 the title ends in "3/10", tied to its last word by a non-breaking space. A task
  // that needs 0 is ready at once, as 0 >= 0.
  const [have, need] = taskProgress(task, me);
  const ready = have >= need;
  return (
    <>
      <Bubble
        folded={folded}
        badge={ready ? "🎁" : "!"}
        ready={ready}
        head={ready ? "PRESENT READY!" : "TASK"}
        title={ready ? task.title : `${task.title}\u00a0${have}/${need}`}
        name={task.title}
        onPress={() => setOpen(true)}
      />
      {open && <GuideTaskSheet claim={claim} onClose={() => setOpen(false)} />}
    </>
  );
});

type BubbleProps = Props & {
  badge: string;
  ready?: boolean;
  head: string;
  title: string;
  /** For screen readers. */
  name: string;
  onPress: () => void;
};

/**
 * The accessibility label uses name and not title, so a screen reader hears the plain task without
 * its count, also when the bubble is folded.
 */
function Bubble({ folded, badge, ready = false, head, title, name, onPress }: BubbleProps) {
  const press = () => {
    haptic("select");
    onPress();
  };
  // Built once and used in both branches below; a ready present merely wraps it in a bobbing
  // motion.
  const face = (
    <View>
      <Rodivaru size={54} wiggle={ready} />
      <Badge ready={ready}>
        {ready ? (
          <Glyph icon={badge} size={14} />
        ) : (
          <T display light size={13}>
            {badge}
          </T>
        )}
      </Badge>
    </View>
  );
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={`${GUIDE.name}: ${name}`}
      testID="guide"
      style={s.bubble}
      onPress={press}
    >
      {/* first, so that the face lies on its edge */}
      {!folded && (
        <View style={s.label}>
          <T display size={12} numberOfLines={1} style={ready ? s.ready : s.pink}>
            {head}
          </T>
          <T bold size={12} numberOfLines={2} style={s.ink}>
            {title}
          </T>
        </View>
      )}
      {ready ? (
        <Bob amount={5} duration={700} squash={false}>
          {face}
        </Bob>
      ) : (
        face
      )}
    </Pressy>
  );
}

function Badge({ ready, children }: { ready: boolean; children: ReactNode }) {
  return <View style={[s.badge, ready && s.badgeReady]}>{children}</View>;
}

/**
 * The row is reversed: the label is rendered first, yet stands to the right of the face. Its
 * negative margin tucks it 10 under the face, and the wider left padding keeps the words clear of
 * it.
 */
const s = StyleSheet.create({
  bubble: {
    flexDirection: "row-reverse",
    alignItems: "center",
    justifyContent: "flex-end",
    maxWidth: 190,
  },
  badge: {
    position: "absolute",
    top: -4,
    right: -4,
    minWidth: 22,
    height: 22,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 11,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: GUIDE_PINK,
  },
  badgeReady: { backgroundColor: colors.green },
  label: {
    flexShrink: 1,
    marginLeft: -10,
    paddingVertical: 4,
    paddingLeft: 16,
    paddingRight: 10,
    borderRadius: 12,
    backgroundColor: "#fffaf5",
    ...shadows.small,
  },
  pink: { color: GUIDE_PINK },
  ready: { color: colors.greenDark },
  ink: { color: GUIDE_INK },
});
