/*
 * Draws an on/off switch that holds no state: `value` alone decides its colours, its word, and the
 * side and mark of its knob. A press gives a haptic tick and hands the opposite value to
 * `onChange`. The look changes only when the owner renders it with the new `value`, so an owner
 * that ignores the call leaves it as it was.
 */
import { StyleSheet, View } from "react-native";
import { haptic } from "@/client/phone/haptics";
import { Pressy } from "../motion/anim";
import { Mark } from "../text/Glyph";
import { T } from "../text/Text";
import { colors } from "../theme";

type Props = {
  value: boolean;
  /**
   * Receives the wanted value, not a notice that the switch has changed.
   */
  onChange: (value: boolean) => void;
  disabled?: boolean;
  /** What it switches, for screen readers. */
  label?: string;
};

export function Toggle({ value, onChange, disabled = false, label }: Props) {
  return (
    <Pressy
      role="switch"
      aria-label={label}
      aria-checked={value}
      aria-disabled={disabled}
      disabled={disabled}
      // else the pill's rim would shine through the faded knob
      needsOffscreenAlphaCompositing={disabled}
      style={[styles.pill, value ? styles.pillOn : styles.pillOff, disabled && styles.disabled]}
      onPress={() => {
        // The tick answers the press itself, before the owner has decided whether to accept the
        // change.
        haptic("select");
        onChange(!value);
      }}
    >
      <T display size={16} style={value ? styles.labelOn : styles.labelOff}>
        {value ? "ON" : "OFF"}
      </T>
      <View style={[styles.knob, value ? styles.knobOn : styles.knobOff]}>
        <Mark mark={value ? "check" : "close"} size={20} color={value ? colors.white : "#b8c0cf"} />
      </View>
    </Pressy>
  );
}

/**
 * The word stands on the side that the knob leaves free: the 40-point knob covers the right end
 * when on and the left end when off, leaving 56 of the pill's 96 points.
 */
const styles = StyleSheet.create({
  pill: {
    width: 96,
    height: 40,
    borderRadius: 20,
    borderWidth: 2.5,
    borderColor: colors.outline,
    justifyContent: "center",
  },
  pillOn: { backgroundColor: "#3fd08a" },
  pillOff: { backgroundColor: "#d5dbe6" },
  disabled: { opacity: 0.45 },
  labelOn: { color: "#1d7a3a", alignSelf: "flex-start", marginLeft: 14 },
  labelOff: { color: colors.slate, alignSelf: "flex-end", marginRight: 12 },
  // offsets count from inside the pill's border: this puts the knob's rim over the pill's own
  knob: {
    position: "absolute",
    top: -2.5,
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 2.5,
    borderColor: colors.outline,
    alignItems: "center",
    justifyContent: "center",
  },
  knobOn: { right: -2.5, backgroundColor: "#22b06a" },
  knobOff: { left: -2.5, backgroundColor: "#f4f6fa" },
});
