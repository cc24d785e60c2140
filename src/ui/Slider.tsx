/*
 * A slider whose value belongs to its owner. A touch or drag is turned into a number and reported
 * through `onChange`, and the thumb moves only when the owner passes the new value back. The
 * measured width serves both directions: from value to thumb position and from touch to value.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import { slideLength, slideValue, THUMB } from "./slide";
import { T } from "./Text";
import { colors } from "./theme";

type Props = { value: number; max: number; onChange: (value: number) => void; color?: string };

/** Picks a whole number from 0 to `max`. */
export function Slider({ value, max, onChange, color = colors.purple }: Props) {
  const [width, setWidth] = useState(0);
  // The guard avoids a division by zero. A value of 5 out of 20 puts the thumb a quarter along its
  // way, and the fill ends half a thumb further, under the thumb's centre.
  const left = max > 0 ? (value / max) * slideLength(width) : 0;

  function pick(x: number) {
    // With nothing to choose from, touches are ignored.
    if (max <= 0) return;
    const next = slideValue(x, width, 0, max);
    // A drag sends many updates within one whole number, and only a change is passed on.
    if (next !== value) onChange(next);
  }

  // a still touch counts too, and Android's pan starts only with the first movement
  const pan = Gesture.Pan()
    .minDistance(0)
    .runOnJS(true)
    .onBegin((touch) => pick(touch.x))
    .onUpdate((touch) => pick(touch.x));

  return (
    <GestureDetector gesture={pan}>
      <View
        collapsable={false}
        style={styles.area}
        role="slider"
        aria-valuemin={0}
        aria-valuemax={max}
        aria-valuenow={value}
        onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
      >
        <View style={styles.track}>
          <View style={[styles.fill, { width: left + THUMB / 2, backgroundColor: color }]} />
        </View>
        <View style={[styles.thumb, { left }]}>
          <T display size={26} style={[styles.chevron, { color }]}>
            ›
          </T>
        </View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  area: { height: 40, justifyContent: "center" },
  track: {
    height: 14,
    borderRadius: 7,
    borderWidth: 2,
    borderColor: "#0b0a10",
    backgroundColor: "#24232c",
    overflow: "hidden",
  },
  fill: { height: "100%" },
  thumb: {
    position: "absolute",
    top: 3,
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: "#f4f2fb",
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "none",
  },
  // the sign sits low in its line
  chevron: { top: -3 },
});
