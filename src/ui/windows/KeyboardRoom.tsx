import { createContext, useContext, useEffect, useState, type ReactNode } from "react";
import { Keyboard, StyleSheet, View } from "react-native";

const KeyboardUp = createContext(false);

/** While the keyboard is up, low screens have no room for decoration. */
export const useKeyboardUp = () => useContext(KeyboardUp);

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
  const covered = Math.max(0, height - keyboardTop);
  return (
    <View
      testID="keyboard-room"
      // on Android a child with a z-index would else rise above what is drawn after this view
      collapsable={false}
      style={[s.fill, { paddingBottom: covered }]}
      onLayout={(event) => setHeight(event.nativeEvent.layout.height)}
    >
      <KeyboardUp value={covered > 0}>{children}</KeyboardUp>
    </View>
  );
}

const s = StyleSheet.create({ fill: { flex: 1 } });
