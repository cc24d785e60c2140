import { useEffect, useRef } from "react";
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from "react-native";

type Props = { onPress?: () => void; style?: StyleProp<ViewStyle>; testID?: string };

/** The second half of a quick double tap that opened a window must not close it again. */
const DEAF_MS = 300;

/**
 * Takes the touches beside what stands before it. A press area around a card instead of behind it
 * would also hear taps on the card's disabled buttons.
 */
export function TouchWall({ onPress, style, testID = "backdrop" }: Props) {
  const shownAt = useRef(0);
  useEffect(() => {
    shownAt.current = Date.now();
  }, []);
  const press = () => {
    if (Date.now() - shownAt.current >= DEAF_MS) onPress?.();
  };
  return <Pressable testID={testID} accessible={false} style={[s.wall, style]} onPress={press} />;
}

const s = StyleSheet.create({
  // Android lets gestures through views without a ground
  wall: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0,0,0,0.01)" },
});
