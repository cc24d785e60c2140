import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from "react-native";
import { useMeantPress, useOpening, useWalls } from "../fingers";
import { useBackKey } from "./backKey";

type Props = {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * Takes the touches beside what stands before it. A press area around a card instead of behind it
 * would also hear taps on the card's disabled buttons.
 */
export const TouchWall = ({ onPress, style, testID = "backdrop" }: Props) => (
  <Pressable
    testID={testID}
    accessible={false}
    style={[s.wall, style]}
    onPress={useMeantPress({ onPress })}
  />
);

/** Behind what opens over a scene and is no window: a touch beside it closes it, and so does the back key. */
export function SceneWall({ onClose, testID }: { onClose: () => void; testID?: string }) {
  useBackKey(onClose);
  useOpening();
  return <TouchWall testID={testID} onPress={onClose} />;
}

/** Stands last on the ground of the game and of each window, and takes all touches while nothing hears them. */
export const DeafWall = () =>
  useWalls(({ standing }) => standing > 0) && <TouchWall testID="deaf" />;

const s = StyleSheet.create({
  // Android lets gestures through views without a ground
  wall: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0,0,0,0.01)" },
});
