/*
 * Draws the game's name in two lines with a bottle icon and a tag line below. The letter size
 * follows the window width, and each word is stacked from shifted dark copies under a gold one.
 */
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, scaled, textOutline } from "@/ui/theme";

/** The game's name, as on its poster. */
export function Logo() {
  const { width } = useWindowDimensions();
  // The size shrinks on windows narrower than about 322: a width of 310 gives 50, while 390 would
  // give 62.9 and is capped at 52.
  const size = Math.min(52, width / 6.2);
  return (
    <View style={s.logo}>
      <Word text="Snoozle" size={size} />
      <View style={s.secondLine}>
        <Icon name="brew" size={scaled(0.88 * size)} style={s.bottle} />
        <Word text="Burrowlands" size={size} />
      </View>
      <View style={s.tag}>
        <T display light size={15}>
          Tickle. Build. Nap!
        </T>
      </View>
    </View>
  );
}

const EDGE = 2.5;
/**
 * Eight points on a circle of radius `EDGE`, 45 degrees apart: index 0 gives (2.5, 0), index 1
 * about (1.77, 1.77), index 2 (0, 2.5).
 */
const AROUND = Array.from({ length: 8 }, (_, i) => ({
  left: EDGE * Math.cos((i * Math.PI) / 4),
  top: EDGE * Math.sin((i * Math.PI) / 4),
}));

/** Texts have no outline of their own: dark copies all around make one. */
function Word({ text, size }: { text: string; size: number }) {
  // The wrapper is one accessible element with one label, so a screen reader does not meet nine
  // copies. The gold text comes last to lie on top, and as the copies are absolute, it alone gives
  // the word its size.
  return (
    <View accessible aria-label={text}>
      {AROUND.map((offset, i) => (
        <T key={i} display size={size} style={[s.word, s.edge, offset]}>
          {text}
        </T>
      ))}
      <T display size={size} style={s.word}>
        {text}
      </T>
    </View>
  );
}

const s = StyleSheet.create({
  logo: { alignItems: "center" },
  word: { color: colors.gold, lineHeight: 56 },
  edge: {
    position: "absolute",
    color: colors.outline,
    ...textOutline,
    textShadowOffset: { width: 0, height: 4 },
  },
  secondLine: { flexDirection: "row", alignItems: "center", gap: 4, marginTop: -6 },
  // its picture leans as far to the right as it leans to the left here
  bottle: { transform: [{ rotate: "-28deg" }] },
  tag: {
    marginTop: 4,
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderRadius: 10,
    borderWidth: 3,
    borderColor: colors.outline,
    backgroundColor: "#7b5cd6",
  },
});
