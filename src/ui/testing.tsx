import { fireEvent, render } from "@testing-library/react-native";
import { NavigationContext } from "expo-router/react-navigation";
import type { ContextType, ReactElement, ReactNode } from "react";
import type { GestureResponderEvent } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import type { ReactTestInstance } from "react-test-renderer";
import { noteTouch } from "./fingers";
import { Front } from "./ways/inFront";

const metrics = {
  frame: { x: 0, y: 0, width: 360, height: 740 },
  insets: { top: 24, right: 0, bottom: 48, left: 0 },
};

type Navigation = ContextType<typeof NavigationContext>;

/** A screen as the router shows it, on a phone with bars. */
export function TestScreen({
  focused = true,
  children,
}: {
  focused?: boolean;
  children?: ReactNode;
}) {
  const navigation = { isFocused: () => focused, addListener: () => () => {} };
  return (
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContext value={navigation as unknown as Navigation}>
        <Front>{children}</Front>
      </NavigationContext>
    </SafeAreaProvider>
  );
}

export const renderOnScreen = (element: ReactElement) => render(element, { wrapper: TestScreen });

/** A finger on the glass, which also presses what lies there, if that is named. Other presses come from keys. */
export function tap(pageX: number, pageY: number, control?: ReactTestInstance) {
  const nativeEvent = { pageX, pageY, changedTouches: [{ pageX, pageY }] };
  noteTouch({ nativeEvent } as unknown as GestureResponderEvent);
  if (control) fireEvent.press(control, { nativeEvent });
}
