/*
 * Draws a card with one row per ability of a hero: its sign, name, label and value at a given rank
 * and tier. When a second step is passed, the value there follows an arrow, so a player sees what
 * one more rank or tier brings. No state is kept; both sets of values come from the same rules
 * function.
 */
import { StyleSheet, View } from "react-native";
import { HERO_ABILITY_INFO, heroAbilities } from "@/rules";
import { finePercent } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { accents, boxes } from "../parts/look";

type Step = { rank: number; tier: number };

/** A hero's abilities as they are, and as they will be after the next step. */
export function AbilityRows({ template, from, to }: { template: string; from: Step; to?: Step }) {
  // Stays undefined without `to`, which leaves the arrow out of each row. The rows pair the two
  // lists by index, so `heroAbilities` has to give the same abilities in the same order for both
  // steps.
  const next = to && heroAbilities(template, to.rank, to.tier);
  return (
    <View style={[boxes.card, s.card]}>
      {heroAbilities(template, from.rank, from.tier).map(({ effect, value }, index) => {
        const { name, label, emoji } = HERO_ABILITY_INFO[effect];
        return (
          <View key={effect} style={s.row}>
            <View style={s.sign}>
              <Glyph icon={emoji} size={30} />
            </View>
            <View style={s.names}>
              <T display light size={14} numberOfLines={1}>
                {name.toUpperCase()}
              </T>
              <T size={12} numberOfLines={1} style={s.quiet}>
                {label}
              </T>
            </View>
            <T display light size={16}>
              {finePercent(value)}
            </T>
            {next && (
              <T display light size={16} style={s.next}>
                {` → ${finePercent(next[index].value)}`}
              </T>
            )}
          </View>
        );
      })}
    </View>
  );
}

const s = StyleSheet.create({
  card: { paddingVertical: 4 },
  row: { flexDirection: "row", alignItems: "center", minHeight: 37 },
  sign: { width: 36, alignItems: "center" },
  names: { flex: 1, paddingLeft: 8 },
  quiet: { color: accents.quiet },
  next: { color: accents.green },
});
