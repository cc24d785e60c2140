/*
 * Draws the two corner buttons of a window, one to close it and one to go back. Both only report
 * the press; what happens then is up to the caller. They share a style that lifts them out of the
 * layout and above their neighbours.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from "react-native";
import { CoachSpot } from "../coach";
import { Pressy } from "../motion/anim";
import { Mark } from "../text/Glyph";
import { T } from "../text/Text";
import { colors } from "../theme";

type Props = {
  onPress: () => void;
  size?: number;
  /**
   * Laid on last, so it can override the corner's offsets.
   */
  style?: StyleProp<ViewStyle>;
};

/** The red cross in the upper right corner of every window. */
export function CloseMark({ onPress, size = 32, style }: Props) {
  // The coach spot fills the button, so a hint for "close" has the same bounds as the cross.
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel="Close"
      testID="close"
      hitSlop={12}
      style={[s.corner, s.right, style]}
      onPress={onPress}
    >
      <Mark mark="close" size={size} color={colors.red} />
      <CoachSpot id="close" style={StyleSheet.absoluteFill} />
    </Pressy>
  );
}

type BackProps = { onPress: () => void; label?: string; light?: boolean };

/** The way back to what a window showed before, in its upper left corner. */
export function BackMark({ onPress, label = "Back", light }: BackProps) {
  // The sign is drawn in the heading colour unless `light` is set, which leaves the colour to the
  // text itself.
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={label}
      testID="back"
      hitSlop={10}
      style={[s.corner, s.left]}
      onPress={onPress}
    >
      <T display light={light} size={34} style={!light && s.ink}>
        ‹
      </T>
    </Pressy>
  );
}

const s = StyleSheet.create({
  corner: { position: "absolute", zIndex: 2 },
  right: { top: 8, right: 12 },
  left: { top: 4, left: 14 },
  ink: { color: colors.heading },
});
