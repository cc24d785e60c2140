import { StyleSheet, View } from "react-native";
import { Pressy } from "@/ui/motion/anim";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import type { Box } from "../stage/places";

const EDGE = 6;
/** As wide as a bubble may become. */
const ROOM = 100;

/** The right edge of the bubble over a building: near the picture's own, and inside the City. */
function bubbleRight({ left, width }: Pick<Box, "left" | "width">, cityW: number): number {
  const wanted = left + 0.86 * width;
  return Math.max(EDGE + ROOM, Math.min(cityW - EDGE, wanted));
}

type Props = { picture: Box; cityW: number; timeLeft: string; onPress: () => void };

/** How long the builders still need. */
export function JobBubble({ picture, cityW, timeLeft, onPress }: Props) {
  const place = {
    right: cityW - bubbleRight(picture, cityW),
    top: picture.top + 0.16 * picture.height,
  };
  return (
    <Pressy patient accessible={false} style={[s.place, place]} onPress={onPress}>
      <TimePill timeLeft={timeLeft} />
    </Pressy>
  );
}

export function TimePill({ timeLeft }: { timeLeft: string }) {
  return (
    <View style={s.pill}>
      <Glyph icon="🔨" size={14} />
      <T display size={13}>
        {timeLeft}
      </T>
    </View>
  );
}

const s = StyleSheet.create({
  place: { position: "absolute" },
  pill: {
    height: 26,
    flexDirection: "row",
    alignItems: "center",
    gap: 3,
    paddingHorizontal: 5,
    borderRadius: 13,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: colors.parchment,
  },
});
