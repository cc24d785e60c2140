import type { Ref } from "react";
import { Pressable, StyleSheet, type StyleProp, type View, type ViewStyle } from "react-native";
import { wallShown } from "./lateness";
import { NEAR, useWalls } from "./settle";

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
export function SettlingWall() {
  const { walls } = useWalls();
  const over = walls.find(({ finger }) => !finger);
  return (over ? [over] : walls).map(({ finger }, i) => (
    <TouchWall
      key={i}
      ref={wallShown}
      testID="settling"
      style={finger && [s.near, { left: finger.x - NEAR, top: finger.y - NEAR }]}
    />
  ));
}

const s = StyleSheet.create({
  // Android lets gestures through views without a ground
  wall: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0,0,0,0.01)" },
  near: { width: 2 * NEAR, height: 2 * NEAR, borderRadius: NEAR },
});
