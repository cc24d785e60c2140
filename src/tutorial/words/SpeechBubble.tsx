import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { colors, shadows } from "@/ui/theme";
import { GUIDE_INK } from "../colors";
import { Rodivaru } from "./Rodivaru";
import { Typewriter } from "./Typewriter";

type Props = {
  say: string;
  size: number;
  /** Above the words. */
  header: ReactNode;
  /** Below them. */
  link: ReactNode;
};

/** The guide speaks. */
export function SpeechBubble({ say, size, header, link }: Props) {
  return (
    <View style={s.bubble}>
      <Rodivaru size={58} wiggle />
      <View style={s.column}>
        {header}
        <Typewriter key={say} text={say} size={size} style={s.ink} />
        {link}
      </View>
    </View>
  );
}

const s = StyleSheet.create({
  bubble: {
    width: "100%",
    maxWidth: 460,
    flexDirection: "row",
    gap: 10,
    padding: 12,
    borderRadius: 20,
    borderWidth: 3,
    borderColor: colors.outline,
    backgroundColor: colors.white,
    ...shadows.float,
  },
  column: { flex: 1, gap: 6 },
  ink: { color: GUIDE_INK },
  row: {
    position: "absolute",
    left: 12,
    right: 12,
    alignItems: "center",
    pointerEvents: "box-none",
  },
});

/** Where bubbles stand on a layer: `style={[bubbleRow, { top }]}`. */
export const bubbleRow = s.row;
