/*
 * Draws a heading bar with an emoji on a golden disc, a title in capitals and, if onHelp is given,
 * a button with a question mark. It holds no state: what a press on the mark unfolds is up to the
 * caller.
 */
import { StyleSheet, View } from "react-native";
import { Pressy } from "@/ui/motion/anim";
import { Disc } from "@/ui/pictures/Disc";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, radius, shadows, space } from "@/ui/theme";

type Props = { emoji: string; title: string; onHelp?: () => void };

/** Stands above the members of one rank. */
export function RankRibbon({ emoji, title, onHelp }: Props) {
  return (
    <View style={s.ribbon}>
      <Disc size={34} color={colors.gold} rim={colors.goldDark}>
        <Glyph icon={emoji} size={22} />
      </Disc>
      <T display light center size={17} numberOfLines={1} style={s.title}>
        {title.toUpperCase()}
      </T>
      {onHelp ? (
        <Pressy
          accessibilityRole="button"
          accessibilityLabel="What they can do"
          hitSlop={8}
          style={[s.end, s.help]}
          onPress={onHelp}
        >
          <T display size={17} style={s.mark}>
            ?
          </T>
        </Pressy>
      ) : (
        <View style={s.end} />
      )}
    </View>
  );
}

/**
 * title takes the room that the disc and the end leave. end keeps its 30 points on the right even
 * when no button is there, so the title stands in the same place with and without help. The
 * button's hitSlop of 8 on each side makes it 46 by 46 points to the touch.
 */
const s = StyleSheet.create({
  ribbon: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    marginTop: space.xs,
    paddingVertical: 4,
    paddingHorizontal: 6,
    borderRadius: radius.sm,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: colors.blueDark,
    ...shadows.small,
  },
  title: { flex: 1 },
  end: { width: 30, height: 30 },
  help: {
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radius.sm,
    borderWidth: 2,
    borderColor: colors.outline,
    backgroundColor: colors.pearl,
  },
  mark: { color: colors.greenDark },
});
