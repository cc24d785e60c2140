import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from "react-native";

type Props = { onPress?: () => void; style?: StyleProp<ViewStyle>; testID?: string };

/**
 * Takes the touches beside what stands before it. A press area around a card instead of behind it
 * would also hear taps on the card's disabled buttons.
 */
export function TouchWall({ onPress, style, testID = "backdrop" }: Props) {
  return <Pressable testID={testID} accessible={false} style={[s.wall, style]} onPress={onPress} />;
}

const s = StyleSheet.create({
  // Android lets gestures through views without a ground
  wall: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0,0,0,0.01)" },
});
