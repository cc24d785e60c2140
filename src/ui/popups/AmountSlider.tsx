/*
 * Shows a count as a draggable thumb on a rail between two step buttons. It holds no state: drags
 * and steps both go out through `onChange`, and the thumb moves once the parent passes the new
 * `value` back. The drag area reports the thumb's left edge, from which the fill and the thumb are
 * drawn.
 */
import { StyleSheet, View } from "react-native";
import { THUMB } from "../controls/slide";
import { SlideArea } from "../controls/SlideArea";
import { Pressy } from "../motion/anim";
import { T } from "../text/Text";
import { colors } from "../theme";

/**
 * `value` is expected within the range; `min` falls back to 1, as a dialog for zero items has no
 * use.
 */
type Props = { value: number; min?: number; max: number; onChange: (value: number) => void };

/** Picks a count by dragging, or one by one. */
export function AmountSlider({ value, min = 1, max, onChange }: Props) {
  // Steps are clamped here, not in the buttons: at 12 of 12, More sends 12 again. The drag area's
  // upper end is raised to at least `min`, so its range is never reversed. The fill is half a
  // thumb wider than `left`, which ends it under the thumb's centre.
  return (
    <View style={styles.row}>
      <StepButton sign="−" onPress={() => onChange(Math.max(min, value - 1))} />
      <SlideArea
        value={value}
        min={min}
        max={Math.max(min, max)}
        onChange={onChange}
        style={styles.track}
      >
        {(left) => (
          <>
            <View style={styles.rail} />
            <View style={[styles.rail, styles.fill, { width: left + THUMB / 2 }]} />
            <View style={[styles.thumb, { left }]}>
              <T display size={20} style={styles.chevron}>
                ›
              </T>
            </View>
          </>
        )}
      </SlideArea>
      <StepButton sign="+" onPress={() => onChange(Math.min(max, value + 1))} />
    </View>
  );
}

/**
 * Knows nothing of the value or its limits, so the caller's `onPress` has to clamp. The minus is
 * the typographic sign, not a hyphen, and the type rejects the latter.
 */
export function StepButton({ sign, onPress }: { sign: "−" | "+"; onPress: () => void }) {
  // Also picks the spoken label, by which the dialog's tests find the button.
  const more = sign === "+";
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={more ? "More" : "Fewer"}
      style={styles.step}
      hitSlop={4}
      onPress={onPress}
    >
      <T display size={24} style={more ? styles.plus : styles.minus}>
        {sign}
      </T>
    </Pressy>
  );
}

/**
 * The rail and the thumb ignore touches, so that a drag starting on them reaches the slide area
 * around them. `fill` is laid over `rail` and overrides its colours, while the width comes from
 * the render.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  step: {
    width: 40,
    height: 36,
    borderRadius: 10,
    borderWidth: 2.5,
    borderBottomWidth: 5,
    borderColor: "#8b95a8",
    backgroundColor: "#f4f6fa",
    alignItems: "center",
    justifyContent: "center",
  },
  plus: { color: colors.greenDark },
  // both signs sit low in their line
  minus: { color: colors.redDark, top: -2 },
  track: { flex: 1, height: THUMB, justifyContent: "center" },
  rail: {
    position: "absolute",
    left: 0,
    width: "100%",
    height: 22,
    borderRadius: 11,
    borderWidth: 2,
    borderColor: "#b9d4e8",
    backgroundColor: "#e3f1fb",
    pointerEvents: "none",
  },
  fill: { borderColor: "#9cc9e8", backgroundColor: "#bfe6ff" },
  thumb: {
    position: "absolute",
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    borderWidth: 2.5,
    borderColor: "#5b6478",
    backgroundColor: colors.white,
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "none",
  },
  chevron: { color: colors.heading, top: -2 },
});
