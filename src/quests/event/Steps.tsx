/*
 * Draws a list of steps as one card: each row pairs an icon bubble, carrying the step's 1-based
 * number as a badge, with a title and a text. The three tints (card, accent, banner) are read from
 * the season's theme at render, while sizes and outlines sit in the static style sheet. The title
 * doubles as the React key, so titles within one list must differ.
 */
import { StyleSheet, View } from "react-native";
import type { SeasonDef } from "@/rules";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import type { Step } from "./ruleTexts";

/** Numbered steps in a season's colours. */
export function Steps({ steps, theme }: { steps: Step[]; theme: SeasonDef["theme"] }) {
  return (
    <View style={[s.card, { backgroundColor: theme.card }]}>
      {steps.map(({ icon, title, text }, index) => (
        <View key={title} style={s.step}>
          <View style={[s.bubble, { backgroundColor: theme.accent }]}>
            <Glyph icon={icon} size={26} />
            <View style={[s.number, { backgroundColor: theme.banner }]}>
              <T display light size={12}>
                {index + 1}
              </T>
            </View>
          </View>
          <View style={s.words}>
            <T display size={16} style={s.ink}>
              {title}
            </T>
            <T size={13} style={s.muted}>
              {text}
            </T>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * Bubble and badge are circles because each radius is half the side: 25 of 50, 11 of 22. The badge
 * is placed absolutely, so it overlaps the bubble's corner without shifting the icon.
 */
const s = StyleSheet.create({
  card: { gap: 14, padding: 14, borderRadius: 18 },
  step: { flexDirection: "row", gap: space.md },
  bubble: {
    width: 50,
    height: 50,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 25,
    borderWidth: 2.5,
    borderColor: colors.outline,
  },
  number: {
    position: "absolute",
    top: -8,
    right: -8,
    width: 22,
    height: 22,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 11,
    borderWidth: 2,
    borderColor: colors.outline,
  },
  words: { flex: 1, gap: 2 },
  ink: { color: colors.heading },
  muted: { color: colors.muted },
});
