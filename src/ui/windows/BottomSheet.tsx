/*
 * Draws a panel at the lower edge of a game window, above a dimmed scene. One run from 0 to 1
 * drives both the dimming and the rise. A tap beside the panel reaches the wall behind it and asks
 * the owner to close.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { Easing, useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useRun } from "../motion/motion";
import { colors, shadows } from "../theme";
import { GameWindow } from "./GameWindow";
import { useKeyboardUp } from "./KeyboardRoom";
import { TouchWall } from "./TouchWall";

type Props = {
  onClose: () => void;
  /** Stands on the sheet's upper edge, which it overlaps a little. */
  picture?: ReactNode;
  /**
   * Needed along with `picture`: it sets the picture's box and how far down the sheet starts. At
   * 120 the sheet begins 94 below the column's top, so the two share 26.
   */
  pictureHeight?: number;
  children: ReactNode;
};

const OVERLAP = 26;
const arrive = Easing.out(Easing.cubic);

/** Slides up from the screen's lower edge over a scene that stays in sight. */
export function BottomSheet({ onClose, picture, pictureHeight = 0, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  // The lower inset is left out of the padding while the keyboard is up.
  const typing = useKeyboardUp();
  const t = useRun(260, arrive);
  const dimmed = useAnimatedStyle(() => ({ opacity: t.value }));
  // Opaque at half of the run, when the sheet still stands 40 too low.
  const risen = useAnimatedStyle(() => ({
    opacity: Math.min(1, 2 * t.value),
    transform: [{ translateY: 80 * (1 - t.value) }],
  }));
  // The window's own fade is off because the sheet brings its entrance. The picture comes after
  // the sheet so that it is drawn over its edge.
  return (
    <GameWindow fade={false} onClose={onClose}>
      <Animated.View style={[s.dim, dimmed]} />
      <TouchWall onPress={onClose} />
      <View style={s.place}>
        <Animated.View style={[s.column, risen]}>
          <View
            style={[
              s.sheet,
              picture ? { marginTop: pictureHeight - OVERLAP } : null,
              { paddingBottom: typing ? 0 : bottom },
            ]}
          >
            {children}
          </View>
          {picture && <View style={[s.picture, { height: pictureHeight }]}>{picture}</View>}
        </Animated.View>
      </View>
    </GameWindow>
  );
}

/**
 * With `box-none` the place and the column let touches through to the wall. The sheet may shrink,
 * so tall content stays within the column's 96%.
 */
const s = StyleSheet.create({
  dim: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(8,12,20,0.5)" },
  place: {
    flex: 1,
    alignItems: "center",
    justifyContent: "flex-end",
    pointerEvents: "box-none",
  },
  column: { width: "100%", maxWidth: 480, maxHeight: "96%", pointerEvents: "box-none" },
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: 22,
    borderTopRightRadius: 22,
    borderWidth: 3,
    borderBottomWidth: 0,
    borderColor: colors.outline,
    backgroundColor: "#fff8ec",
    overflow: "hidden",
    ...shadows.float,
  },
  picture: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    alignItems: "center",
    justifyContent: "flex-end",
    pointerEvents: "none",
  },
});
