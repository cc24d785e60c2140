/*
 * Recognises sideways swipes and reports them as next or previous, while the content follows the
 * finger at a reduced rate. The lean lives in a shared value that the gesture's callbacks write,
 * so dragging needs no React render.
 */
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

/**
 * In points; a drag must go beyond it, whatever its speed.
 */
const DISTANCE = 50;
/**
 * In points per second; a faster flick counts even over a short distance.
 */
const VELOCITY = 500;
/** Movement before the touch counts as a swipe, or as scrolling. */
const SLACK = 15;

type Props = {
  onNext: () => void;
  onPrev: () => void;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Turns pages by a swipe; what lies in it leans after the finger and springs back. */
export function Swipe({ onNext, onPrev, children, style }: Props) {
  const dx = useSharedValue(0);
  const leaning = useAnimatedStyle(() => ({ transform: [{ translateX: dx.value }] }));
  const pan = Gesture.Pan()
    .withTestId("swipe")
    .activeOffsetX([-SLACK, SLACK])
    .failOffsetY([-SLACK, SLACK])
    .onUpdate(({ translationX }) => dx.set(0.4 * translationX))
    .onEnd(({ translationX, velocityX }, finished) => {
      // A cancelled gesture ends here without a turn; `onFinalize` still brings the content back.
      if (!finished) return;
      // Left is tested first and wins if distance and speed disagree: 80 points to the right
      // released at -600 calls `onNext`.
      if (translationX < -DISTANCE || velocityX < -VELOCITY) scheduleOnRN(onNext);
      else if (translationX > DISTANCE || velocityX > VELOCITY) scheduleOnRN(onPrev);
    })
    .onFinalize(() => dx.set(withTiming(0, { duration: 180 })));

  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <Animated.View style={[style, leaning]}>{children}</Animated.View>
    </GestureDetector>
  );
}
