/*
 * Lays out the guide's face beside a column of heading, typed words and a link. With a task, the
 * heading names it and the link ends the showing through the store; without one, the heading
 * counts the step and the link offers to skip.
 */
import { StyleSheet, View } from "react-native";
import { colors, shadows } from "@/ui/theme";
import { GUIDE_INK } from "../colors";
import type { Saying } from "../decideGuide";
import { stopShowing } from "../store";
import { Rodivaru } from "./Rodivaru";
import { SkipLink, SmallLink } from "./SkipLink";
import { SmallPrint, StepHeader } from "./StepHeader";
import { Typewriter } from "./Typewriter";

/** The guide speaks, and can be told to stop. */
export function SpeechBubble({ say, size, number, task }: Saying & { size: number }) {
  // Typewriter keeps the characters of its first text, so only the key makes it start on new
  // words.
  return (
    <View style={s.bubble}>
      <Rodivaru size={58} wiggle />
      <View style={s.column}>
        {task ? (
          <SmallPrint text={`RODIVARU'S TASK · ${task.toUpperCase()}`} />
        ) : (
          <StepHeader number={number} />
        )}
        <Typewriter key={say} text={say} size={size} style={s.ink} />
        {task ? <SmallLink title="Stop showing me" onPress={stopShowing} /> : <SkipLink />}
      </View>
    </View>
  );
}

/**
 * On a layer 800 wide the row takes 776; the bubble stops at 460 and stands in its middle, and
 * `box-none` lets touches beside it through.
 */
const s = StyleSheet.create({
  bubble: {
    width: "100%",
    maxWidth: 460,
    flexDirection: "row",
    gap: 10,
    padding: 12,
    borderRadius: 20,
    borderWidth: 3,
    borderColor: colors.outline,
    backgroundColor: colors.white,
    ...shadows.float,
  },
  column: { flex: 1, gap: 6 },
  ink: { color: GUIDE_INK },
  row: {
    position: "absolute",
    left: 12,
    right: 12,
    alignItems: "center",
    pointerEvents: "box-none",
  },
});

/** Where bubbles stand on a layer: `style={[bubbleRow, { top }]}`. */
export const bubbleRow = s.row;
