import { StyleSheet, type StyleProp, type ViewStyle } from "react-native";
import { Pressy } from "./anim";
import { CoachSpot } from "./coach";
import { Mark } from "./Glyph";
import { colors } from "./theme";

type Props = {
  onPress: () => void;
  size?: number;
  /** The guide may point at it; only in windows that the guide knows. */
  coach?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The red cross in the upper right corner of every window. */
export function CloseMark({ onPress, size = 32, coach, style }: Props) {
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel="Close"
      testID="close"
      hitSlop={12}
      style={[s.corner, style]}
      onPress={onPress}
    >
      <Mark mark="close" size={size} color={colors.red} />
      {coach && <CoachSpot id="close" style={StyleSheet.absoluteFill} />}
    </Pressy>
  );
}

const s = StyleSheet.create({ corner: { position: "absolute", top: 8, right: 12, zIndex: 2 } });
