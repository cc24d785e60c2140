import type { Ref } from "react";
import { Pressable, StyleSheet, type StyleProp, type View, type ViewStyle } from "react-native";
import { wallShown } from "./lateness";
import { useSettling } from "./settle";

type Props = {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<View>;
};

/**
 * Takes the touches beside what stands before it. A press area around a card instead of behind it
 * would also hear taps on the card's disabled buttons.
 */
export const TouchWall = ({ style, testID = "backdrop", ...rest }: Props) => (
  <Pressable testID={testID} accessible={false} style={[s.wall, style]} {...rest} />
);

/** Stands last on the ground of the game and of each window, and takes the touches until all has settled. */
export const SettlingWall = () => useSettling() && <TouchWall ref={wallShown} testID="settling" />;

const s = StyleSheet.create({
  // Android lets gestures through views without a ground
  wall: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0,0,0,0.01)" },
});
