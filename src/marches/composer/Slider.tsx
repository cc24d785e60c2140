import { useRef, useState } from "react";
import { StyleSheet, View, type GestureResponderEvent, type ViewStyle } from "react-native";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";

type Props = {
  value: number;
  /** The most that can be picked now. */
  max: number;
  /** All that there is: the track's whole width. */
  cap: number;
  onChange: (value: number) => void;
};

/** Picks a part of what there is. Unlike the kit's slider its track also shows what does not fit. */
export function Slider({ value, max, cap, onChange }: Props) {
  const [width, setWidth] = useState(1);
  const grip = useRef(0);
  const share = cap > 0 ? Math.min(1, value / cap) : 0;

  const pick = (x: number) =>
    onChange(Math.min(max, Math.max(0, Math.round((x / Math.max(1, width)) * cap))));
  const grab = ({ nativeEvent: { locationX, pageX } }: GestureResponderEvent) => {
    grip.current = locationX - pageX;
    pick(locationX);
    // Android's lists leave the finger alone only for this
    return true;
  };
  return (
    <View
      accessible
      role="slider"
      aria-valuemin={0}
      aria-valuemax={cap}
      aria-valuenow={value}
      style={[s.track, holdsTouches]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={grab}
      onResponderMove={({ nativeEvent }) => pick(nativeEvent.pageX + grip.current)}
    >
      <View style={[s.fill, { width: `${100 * share}%` }]} />
      <View style={s.lane}>
        <View style={[s.thumb, { left: `${100 * share}%` }]}>
          <T display size={18} style={s.chevron}>
            ›
          </T>
        </View>
      </View>
    </View>
  );
}

/** In the browser, a slanting drag would scroll the list. */
const holdsTouches = { touchAction: "none" } as ViewStyle;

const THUMB = 26;

const s = StyleSheet.create({
  track: {
    flex: 1,
    height: 30,
    justifyContent: "center",
    borderRadius: 15,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: colors.woodDark,
    overflow: "hidden",
  },
  fill: {
    position: "absolute",
    left: 0,
    top: 0,
    bottom: 0,
    backgroundColor: colors.green,
    pointerEvents: "none",
  },
  // the thumb's middle stays half its width away from both ends
  lane: { marginHorizontal: THUMB / 2, height: THUMB, pointerEvents: "none" },
  thumb: {
    position: "absolute",
    width: THUMB,
    height: THUMB,
    marginLeft: -THUMB / 2,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: THUMB / 2,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: colors.white,
  },
  chevron: { top: -2 },
});
