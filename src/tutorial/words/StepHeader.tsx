import { StyleSheet, View } from "react-native";
import { TUTORIAL_STEPS, tutorialStep } from "@/rules";
import { useLow } from "@/ui/scale";
import { oneLineSize } from "@/ui/text/oneLine";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { GUIDE_MUTED, GUIDE_PINK } from "../colors";

/** Which lesson this is, and how many there are. Low windows have no room for the dots below a long title. */
export function StepHeader({ number }: { number: number }) {
  const low = useLow();
  const title = tutorialStep({ step: number })?.title.toUpperCase();
  const label = `STEP ${number} OF ${TUTORIAL_STEPS.length}`;
  return (
    <View style={s.row}>
      <SmallPrint text={title ? `${label} · ${title}` : label} />
      {!low && (
        <View style={s.dots}>
          {TUTORIAL_STEPS.map(({ key }, i) => (
            <View
              key={key}
              style={[s.dot, i < number - 1 && s.done, i === number - 1 && s.current]}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/** As wide as a bubble leaves it on a small phone. */
const LINE = 224;

/** The line above the guide's words. */
export function SmallPrint({ text }: { text: string }) {
  return (
    <T bold size={oneLineSize(text, LINE, 11)} numberOfLines={1} style={s.label}>
      {text}
    </T>
  );
}

const s = StyleSheet.create({
  // the dots go below a long title
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: 8,
    rowGap: 4,
  },
  label: { flexShrink: 1, color: GUIDE_MUTED },
  dots: { flexDirection: "row", gap: 3 },
  dot: { width: 7, height: 7, borderRadius: 3.5, backgroundColor: "#e2d6f5" },
  done: { backgroundColor: colors.green },
  current: { width: 14, backgroundColor: GUIDE_PINK },
});
