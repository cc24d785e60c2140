import { useEffect, useState, type ReactNode } from "react";
import { Keyboard, StyleSheet, View } from "react-native";

/**
 * Fills the screen above the keyboard. The library's own view for this takes the phone's bars for a rest
 * of the keyboard, and keeps their height free when it has gone.
 */
export function KeyboardRoom({ children }: { children: ReactNode }) {
  const [height, setHeight] = useState(0);
  const [keyboardTop, setKeyboardTop] = useState(Infinity);
  useEffect(() => {
    const events = [
      Keyboard.addListener("keyboardDidShow", (event) =>
        setKeyboardTop(event.endCoordinates.screenY),
      ),
      Keyboard.addListener("keyboardDidHide", () => setKeyboardTop(Infinity)),
    ];
    return () => events.forEach((event) => event.remove());
  }, []);
  return (
    <View
      testID="keyboard-room"
      style={[s.fill, { paddingBottom: Math.max(0, height - keyboardTop) }]}
      onLayout={(event) => setHeight(event.nativeEvent.layout.height)}
    >
      {children}
    </View>
  );
}

const s = StyleSheet.create({ fill: { flex: 1 } });
