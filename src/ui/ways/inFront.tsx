import { useIsFocused } from "expo-router";
import { createContext, useContext, useDeferredValue, useEffect, type ReactNode } from "react";
import { Keyboard } from "react-native";
import { useOpening } from "../fingers";

const InFront = createContext(true);

/**
 * A screen that tells all in it whether it is in front. They hear it a moment after the router's change,
 * which has enough to draw.
 */
export function Front({ children }: { children: ReactNode }) {
  const focused = useIsFocused();
  // screens open over each other as windows do
  useOpening(focused);
  // a keyboard that stays would cover half of the next screen
  useEffect(() => (focused ? () => Keyboard.dismiss() : undefined), [focused]);
  return <InFront value={useDeferredValue(focused)}>{children}</InFront>;
}

/** Whether the screen that holds the caller is in front. */
export const useInFront = () => useContext(InFront);
