import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Pressy } from "@/ui/motion/anim";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";

/** Higher than any sign, whose letters a phone does not draw where they have no room. */
const ROOM_ABOVE = 80;
/** Signs keep this far from the sides of the City. */
const EDGE = 6;

type Props = {
  /** The middle of what the sign belongs to, and the line that it stands on. */
  x: number;
  y: number;
  cityW: number;
  text?: string | null;
  /** Stone in place of wood. */
  dark?: boolean;
  /** Symbols before the text, in a column. */
  badges?: ReactNode;
  onPress?: () => void;
};

/** Names a place of the City, or tells what keeps the player from it. */
export function Sign({ x, y, cityW, text, dark, badges, onPress }: Props) {
  // as wide as its text, and centred where that leaves room at the nearer side
  const left = x < cityW / 2;
  const room = {
    [left ? "left" : "right"]: EDGE,
    minWidth: 2 * ((left ? x : cityW - x) - EDGE),
  };
  const content = (
    <>
      {text && (
        <View style={[s.plate, dark && s.stone]}>
          <T display light size={12} numberOfLines={1}>
            {text}
          </T>
        </View>
      )}
      {badges && <View style={[s.badges, text && s.overlap]}>{badges}</View>}
    </>
  );
  return (
    <View style={[s.place, { top: y - ROOM_ABOVE }, room]}>
      {onPress ? (
        <Pressy patient accessible={false} style={s.sign} onPress={onPress}>
          {content}
        </Pressy>
      ) : (
        <View style={[s.sign, s.untouched]}>{content}</View>
      )}
    </View>
  );
}

const s = StyleSheet.create({
  // ends at its line, on which the sign stands
  place: {
    position: "absolute",
    height: ROOM_ABOVE,
    alignItems: "center",
    justifyContent: "flex-end",
    pointerEvents: "box-none",
  },
  // the badges come last to lie over the plate's end
  sign: { flexDirection: "row-reverse", alignItems: "center" },
  untouched: { pointerEvents: "none" },
  badges: { alignItems: "center" },
  overlap: { marginRight: -6 },
  plate: {
    maxWidth: 200,
    paddingHorizontal: 8,
    paddingVertical: 1,
    borderRadius: 8,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: colors.wood,
  },
  stone: { backgroundColor: colors.stoneDark },
});
