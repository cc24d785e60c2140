import { useState, type ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

type Props = {
  /** On the lower edge of its room, above the phone's lower bar, and not in the middle. */
  grounded?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * What is seen whole or not at all, such as a celebration: where the room between the phone's bars is too low for it,
 * all of it becomes smaller.
 */
export function Fitted({ grounded, style, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const [room, setRoom] = useState(Infinity);
  const [height, setHeight] = useState(0);
  const bars = grounded ? top : 2 * Math.max(top, bottom);
  const scale = Math.min(1, (room - bars) / height);
  return (
    <View
      style={[s.room, grounded && s.ground]}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
    >
      <View
        style={[s.content, grounded && s.grounded, style, { transform: [{ scale }] }]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        {children}
      </View>
    </View>
  );
}

const s = StyleSheet.create({
  room: { flex: 1, alignSelf: "stretch", justifyContent: "center", pointerEvents: "box-none" },
  ground: { justifyContent: "flex-end" },
  content: { pointerEvents: "box-none" },
  grounded: { transformOrigin: "bottom" },
});
