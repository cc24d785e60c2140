/*
 * Draws a track, its coloured fill and a round thumb inside `SlideArea`, which handles the touches
 * and works out where the thumb stands. No value is kept here: the thumb moves once the owner
 * passes the new one back.
 */
import { StyleSheet, View } from "react-native";
import { T } from "../text/Text";
import { colors } from "../theme";
import { THUMB } from "./slide";
import { SlideArea } from "./SlideArea";

type Props = { value: number; max: number; onChange: (value: number) => void; color?: string };

/** Picks a whole number from 0 to `max`, in a row of a list. */
export function Slider({ color = colors.purple, ...range }: Props) {
  // `left` is the thumb's left edge, so half a thumb more ends the fill behind its centre. With
  // 234 points of width, `max` 10 and `value` 5, `left` is 100 and the fill is 117 wide.
  return (
    <SlideArea inList {...range} style={styles.area}>
      {(left) => (
        <>
          <View style={styles.track}>
            <View style={[styles.fill, { width: left + THUMB / 2, backgroundColor: color }]} />
          </View>
          <View style={[styles.thumb, { left }]}>
            <T display size={26} style={[styles.chevron, { color }]}>
              ›
            </T>
          </View>
        </>
      )}
    </SlideArea>
  );
}

/**
 * The thumb's `top` of 3 centres its 34 points in the area's 40.
 */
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
