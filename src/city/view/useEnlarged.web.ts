import { useState } from "react";
import type { ViewStyle } from "react-native";
import { ZOOM, type Point } from "./zoom";

/** By the browser itself, which else draws the whole City anew at each step. */
export function useEnlarged() {
  const [shift, setShift] = useState<Point | null>(null);
  const { x, y } = shift ?? { x: 0, y: 0 };
  const enlarged = {
    transform: [{ translateX: x }, { translateY: y }, { scale: shift ? ZOOM : 1 }],
    transitionProperty: "transform",
    transitionDuration: shift ? "350ms" : "300ms",
    transitionTimingFunction: "cubic-bezier(0.33, 1, 0.67, 1)",
  } as ViewStyle;
  return { enlarged, enlarge: setShift, shrink: () => setShift(null) };
}
