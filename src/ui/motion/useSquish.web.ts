import { useState } from "react";
import type { ViewStyle } from "react-native";

/** By the browser itself, for the reason that `Posed` has. */
export function useSquish(size: number) {
  const [pressed, setPressed] = useState(false);
  const squished = {
    transform: [{ scale: pressed ? size : 1 }],
    transitionProperty: "transform",
    transitionDuration: pressed ? "120ms" : "350ms",
    transitionTimingFunction: pressed ? "ease-out" : "cubic-bezier(0.3, 2.2, 0.5, 1)",
  } as ViewStyle;
  return { squished, squish: () => setPressed(true), release: () => setPressed(false) };
}
