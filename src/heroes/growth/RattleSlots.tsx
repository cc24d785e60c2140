/*
 * Draws a tier's rattle slots as a row of discs and reports which one was tapped. State and
 * caption are worked out beforehand by the caller; the state alone decides colours, fading, the
 * dashed rim and the plus sign.
 */
import { StyleSheet, View } from "react-native";
import { Pressy } from "@/ui/motion/anim";
import { Disc } from "@/ui/pictures/Disc";
import { Glyph, Mark } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { accents, boxes } from "../parts/look";
import type { RattleSlot } from "./rattles";

type Props = { slots: RattleSlot[]; disabled: boolean; onPress: (slot: number) => void };

/**
 * Needs an entry for each state of `RattleSlot`, since the lookup is destructured at once. `short`
 * and `later` look alike, so only the caption tells a lack of rattles from a slot that isn't open
 * yet.
 */
const LOOKS = {
  filled: { color: accents.rank, rim: accents.rank },
  ready: { color: accents.green, rim: accents.green },
  short: { color: accents.quiet, rim: "#6f6670" },
  later: { color: accents.quiet, rim: "#6f6670" },
};

/** The five slots of a tier. Who taps an empty one learns what it takes. */
export function RattleSlots({ slots, disabled, onPress }: Props) {
  return (
    <View style={[boxes.card, s.row]}>
      {slots.map(({ state, caption }, slot) => {
        const { color, rim } = LOOKS[state];
        const lit = state === "filled" || state === "ready";
        // The index doubles as key and as the number given to `onPress`, counted from 0, while the
        // label counts from 1. Filled slots can't be pressed, but `short` and `later` can, so that
        // the picker can explain what they lack.
        return (
          <Pressy
            key={slot}
            accessibilityRole="button"
            accessibilityLabel={`Rattle slot ${slot + 1}: ${caption}`}
            testID={`slot:${slot}`}
            disabled={disabled || state === "filled"}
            style={s.slot}
            onPress={() => onPress(slot)}
          >
            <Disc
              size={48}
              color="#2c1517"
              rim={rim}
              rimWidth={3}
              style={state === "ready" && s.dashed}
            >
              <View style={!lit && s.faded}>
                <Glyph icon="🪇" size={30} />
              </View>
            </Disc>
            {state === "ready" && (
              <View style={s.plus}>
                <Mark mark="plus" size={20} color={accents.green} />
              </View>
            )}
            <T display light center size={12} numberOfLines={1} style={{ color }}>
              {caption}
            </T>
          </Pressy>
        );
      })}
    </View>
  );
}

const s = StyleSheet.create({
  row: { flexDirection: "row", paddingHorizontal: 4 },
  slot: { flex: 1, alignItems: "center", gap: 3 },
  dashed: { borderStyle: "dashed" },
  faded: { opacity: 0.3 },
  plus: { position: "absolute", top: -4, left: "50%", marginLeft: 10 },
});
