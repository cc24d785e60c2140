import { useState } from "react";
import type { ViewStyle } from "react-native";

/** By the browser itself, for the reason that `Posed` has. */
export function useSquish(size: number) {
  const [pressed, setPressed] = useState(false);
  const squished = {
    // at rest it has none: each that a page has costs a little in every frame
    transform: pressed ? [{ scale: size }] : undefined,
    transitionProperty: "transform",
    transitionDuration: pressed ? "120ms" : "350ms",
    transitionTimingFunction: pressed ? "ease-out" : "cubic-bezier(0.3, 2.2, 0.5, 1)",
  } as ViewStyle;
  return { squished, squish: () => setPressed(true), release: () => setPressed(false) };
}
