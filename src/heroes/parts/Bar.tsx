/*
 * Draws a progress bar of fixed height with two additions. A translucent green stretch shows the
 * preview, but only where it goes beyond the present progress. A round dot in the bar's colour is
 * laid over it while progress is small.
 */
import { StyleSheet, View } from "react-native";
import { ProgressBar } from "@/ui/meters";
import { colors } from "@/ui/theme";

const HEIGHT = 16;

type Props = {
  /**
   * A share of the whole: 0.05 gets the dot, while 0 and 0.08 don't.
   */
  progress: number;
  color: string;
  /** How far a choice would bring it. */
  preview?: number;
  striped?: boolean;
};

/** The meter of the hero screen. Little progress shows as a dot. */
export function Bar({ progress, color, preview = 0, striped }: Props) {
  const ahead = { progress: preview, color: "rgba(61,255,90,0.55)" };
  return (
    <View style={s.bar}>
      <ProgressBar
        progress={progress}
        ahead={preview > progress ? ahead : undefined}
        color={color}
        striped={striped}
        height={HEIGHT}
        track="#191419"
      />
      {progress > 0 && progress < 0.08 && (
        <View testID="little" style={[s.dot, { backgroundColor: color }]} />
      )}
    </View>
  );
}

const s = StyleSheet.create({
  bar: { alignSelf: "stretch" },
  dot: {
    position: "absolute",
    width: HEIGHT,
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    borderWidth: 2,
    borderColor: colors.white,
  },
});
