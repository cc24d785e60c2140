import { useState, type ReactNode } from "react";
import { View, type StyleProp, type ViewStyle } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import { slideLength, slideValue } from "./slide";

type Props = {
  value: number;
  min?: number;
  max: number;
  onChange: (value: number) => void;
  /** Leaves upright movements to the list around it: it hears taps, and drags that begin sideways. */
  inList?: boolean;
  style: StyleProp<ViewStyle>;
  /** Draws the slider; `left` is where its thumb begins. */
  children: (left: number) => ReactNode;
};

/** Movement before a touch counts as a drag, or as scrolling. */
const SLACK = 8;

/** The library gives up on a tap that takes half a second, as a careful finger does. */
const SLOW_TAP_MS = 3000;

/** What every slider does: picks the whole number under the finger. */
export function SlideArea({ value, min = 0, max, onChange, inList, style, children }: Props) {
  const [width, setWidth] = useState(0);
  // where there is no choice, one of one is all and none of none is nothing
  const fraction = max > min ? (value - min) / (max - min) : Math.min(1, max);

  const pick = ({ x }: { x: number }) => {
    const next = slideValue(x, width, min, max);
    if (next !== value) onChange(next);
  };
  const pan = Gesture.Pan().runOnJS(true).onUpdate(pick);
  const gesture = inList
    ? Gesture.Race(
        pan.activeOffsetX([-SLACK, SLACK]).failOffsetY([-SLACK, SLACK]),
        Gesture.Tap().maxDistance(SLACK).maxDuration(SLOW_TAP_MS).runOnJS(true).onEnd(pick),
      )
    : // a still touch counts too, and Android's pan starts only with the first movement
      pan.minDistance(0).onBegin(pick);

  return (
    <GestureDetector gesture={gesture} touchAction={inList ? "pan-y" : "none"}>
      <View
        collapsable={false}
        style={style}
        role="slider"
        aria-valuemin={min}
        aria-valuemax={max}
        aria-valuenow={value}
        onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
      >
        {children(fraction * slideLength(width))}
      </View>
    </GestureDetector>
  );
}
