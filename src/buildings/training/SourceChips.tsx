/*
 * Draws a sideways row of chips, one for each source: new babies, or a kind to promote. The choice
 * is kept by the caller: value marks the active chip, and a press only reports its source through
 * onChange.
 */
import { useRef } from "react";
import { ScrollView, StyleSheet, type LayoutChangeEvent } from "react-native";
import { TROOPS, type Troops } from "@/rules";
import { Pressy } from "@/ui/motion/anim";
import { formatNumber } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import type { Source } from "./trainRules";

type Props = {
  sources: Source[];
  value: Source;
  troops: Troops;
  onChange: (source: Source) => void;
};

/** How much of the chip before stays in sight. */
const PEEK = 40;

/** Whom to train or promote, where there is a choice. */
export function SourceChips({ sources, value, troops, onChange }: Props) {
  const list = useRef<ScrollView>(null);
  // With fewer than two sources there is nothing to choose. The hook has to stay above this
  // return, since hooks must run in the same order on each render.
  if (sources.length < 2) return null;
  return (
    <ScrollView
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={s.row}
    >
      {sources.map((source) => {
        const active = source === value;
        // Given to the active chip alone, so that the others do not pull the row elsewhere. A chip
        // laid out at x = 200 scrolls the row to 160, which leaves 40 of what comes before it in
        // view. Without animation the row simply appears in place.
        const reveal = ({ nativeEvent }: LayoutChangeEvent) =>
          list.current?.scrollTo({ x: nativeEvent.layout.x - PEEK, animated: false });
        return (
          <Pressy
            key={source}
            accessibilityRole="button"
            aria-selected={active}
            testID={`source:${source ?? "new"}`}
            style={[s.chip, active && s.active]}
            onLayout={active ? reveal : undefined}
            onPress={() => onChange(source)}
          >
            <T bold size={13} style={active ? s.onActive : s.ink}>
              {source
                ? `⭐ ${TROOPS[source].name} (${formatNumber(troops[source])})`
                : "🍼 Train new"}
            </T>
          </Pressy>
        );
      })}
    </ScrollView>
  );
}

/**
 * flexGrow lets the row fill the width, so few chips stand centred; once they are wider than the
 * screen, the row scrolls.
 */
const s = StyleSheet.create({
  row: {
    flexGrow: 1,
    justifyContent: "center",
    alignItems: "center",
    gap: 6,
    paddingHorizontal: space.md,
  },
  chip: {
    height: 28,
    justifyContent: "center",
    paddingHorizontal: 10,
    borderRadius: 14,
    borderWidth: 2,
    borderColor: "#b9c4d8",
    backgroundColor: colors.white,
  },
  active: { borderColor: "#523a9e", backgroundColor: "#7b5cd6" },
  ink: { color: colors.navy },
  onActive: { color: colors.white },
});
