/*
 * Sums up what the player has in three tiles, then lists babies, helpers and boosts in sections.
 * The lines come ready made as pairs of label and value from the functions in profileLines, which
 * get the player's state and the research effects read here. Row judges by the text of a value
 * whether it is worth anything, so the format of those strings matters for the colours. The panel
 * changes nothing itself; managing helpers is left to the caller through onHelpers.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useResearch } from "@/client/live";
import type { PlayerState } from "@/client/records/player";
import { RESEARCH } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { Panel, Paper } from "@/ui/panels";
import { formatExact, formatNumber } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import {
  allBabies,
  boostLines,
  firstHeroLine,
  helperLines,
  isNothing,
  type Line,
} from "./profileLines";

type Props = { me: PlayerState; onHelpers: () => void };

/** What the player has, and what makes it stronger. */
export function ProfilePanel({ me, onHelpers }: Props) {
  // One set of effects feeds the hero, helper and boost lines, so all three reflect the same
  // research.
  const fx = useResearch();
  const babies = allBabies(me);
  // allBabies leaves out kinds with a count of zero, so the sum is 0 exactly when the list is
  // empty, and the hint to train some takes the place of the rows.
  const count = babies.reduce((sum, kind) => sum + kind.count, 0);
  // Lessons at level 0 are dropped first, so they do not count as skills. Levels 3, 0 and 2 give
  // "5 lv" and "2 skills".
  const levels = Object.values(me.research).filter((level) => level > 0);
  // Null when the player has no hero, and then the line is not drawn.
  const heroLine = firstHeroLine(me.heroes, fx);
  return (
    <Panel>
      <View style={s.tiles}>
        <Stat label="⚡ Power" value={formatExact(me.power)} />
        <Stat label="👥 Babies" value={formatNumber(count)} />
        <Stat
          label="📚 Research"
          value={`${levels.reduce((sum, level) => sum + level, 0)} lv`}
          sub={`${levels.length} skills`}
        />
      </View>
      <Section title="🍼 Babies">
        {babies.map(({ kind, emoji, name, tier, count: some }) => (
          <Row
            key={kind}
            label={`${emoji} ${name}`}
            note={` · T${tier}`}
            value={formatNumber(some)}
          />
        ))}
        {count === 0 && <T dim>No babies. Train some at the Training Camp.</T>}
        {heroLine && (
          <T bold size={14} style={s.hero}>
            {heroLine}
          </T>
        )}
      </Section>
      <Section title="🛌 Helpers">
        <Rows lines={helperLines(me, fx)} />
        <T dim size={12}>
          {
            "Clan mates' babies sleep over to guard your Playhouse until you send them home. A bigger Playhouse and Sleepover Rooms (Research Lab) give more beds."
          }
        </T>
        <Button small variant="secondary" icon="🛌" title="Manage helpers" onPress={onHelpers} />
      </Section>
      <Section title="📈 All boosts">
        <Rows lines={boostLines(me.buildings.barracks ?? 0, fx)} />
        <T dim size={12}>
          {`Boosts come from ${Object.keys(RESEARCH).length} Research Lab lessons. Your heroes add their bonus on top when they lead a trip.`}
        </T>
      </Section>
    </Panel>
  );
}

/**
 * Label and value are held to one line each, so a long number is cut and the three tiles keep
 * their shape.
 */
function Stat({ label, value, sub }: { label: string; value: string; sub?: string }) {
  return (
    <Paper style={s.tile}>
      <T dim size={12} numberOfLines={1}>
        {label}
      </T>
      <T display size={18} numberOfLines={1}>
        {value}
      </T>
      {sub && (
        <T dim size={11}>
          {sub}
        </T>
      )}
    </Paper>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={s.section}>
      <T display size={18}>
        {title}
      </T>
      {children}
    </View>
  );
}

/**
 * The label is the key, so the labels within one list must differ. This holds for the lists from
 * helperLines and boostLines, where the tier lines carry their number.
 */
const Rows = ({ lines }: { lines: Line[] }) =>
  lines.map(([label, value]) => <Row key={label} label={label} value={value} />);

/**
 * The note is nested in the label's text, so the two wrap together as one line of words. The value
 * turns soft only for the forms isNothing knows: "+0%" does, while "none" or "0 min" stays green.
 */
function Row({ label, note, value }: { label: string; note?: string; value: string }) {
  return (
    <View style={s.row}>
      <T size={14} style={s.label}>
        {label}
        {note && (
          <T dim size={14}>
            {note}
          </T>
        )}
      </T>
      <T bold size={14} style={{ color: isNothing(value) ? colors.inkSoft : colors.greenDark }}>
        {value}
      </T>
    </View>
  );
}

const s = StyleSheet.create({
  tiles: { flexDirection: "row", gap: space.xs },
  tile: { flexGrow: 1, flexShrink: 1, alignItems: "center", gap: 0, paddingHorizontal: 2 },
  section: { gap: 4, marginTop: space.sm },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    paddingVertical: 3,
    borderBottomWidth: 1,
    borderBottomColor: colors.parchmentDark,
  },
  label: { flex: 1 },
  hero: { color: colors.purple },
});
