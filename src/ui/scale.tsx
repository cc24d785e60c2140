import { createContext, useContext, type ReactNode } from "react";
import { useWindowDimensions } from "react-native";
import { isShort, narrowScale, scaled } from "./theme";

const ScaleContext = createContext(1);

/** Stands once around the whole app. Pieces hear of the window's width only when it changes their size. */
export function WindowScale({ children }: { children: ReactNode }) {
  useWindowDimensions();
  return <ScaleContext value={narrowScale()}>{children}</ScaleContext>;
}

/** `scaled` for pieces that stay on screen while the window's width changes. */
export function useScaled() {
  useContext(ScaleContext);
  return scaled;
}

/** `isShort` for pieces that stay on screen while the window's height changes, as in a split screen. */
export function useShort() {
  useWindowDimensions();
  return isShort();
}

/** Windows so low, as in a split screen, that a list and a big picture have no room above each other. */
export const useLow = () => useWindowDimensions().height < 500;

/** On the narrowest phones rows have no room for big medals, wide buttons and a picture beside each title. */
export const useTight = () => useWindowDimensions().width < 340;
