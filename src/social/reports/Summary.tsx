/*
 * Builds the first panel of a fight: the coloured sentence, and below it the extra lines the card
 * has data for. Those are a health bar, the milk drunk, a note, and one line for each leading and
 * each guarding hero. Nothing is looked up here; the numbers come with the card and are just
 * worded and rounded.
 */
import { StyleSheet, View } from "react-native";
import type { ReportHero } from "@/client/records/reports";
import { ProgressBar } from "@/ui/meters";
import { wholePercent } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import type { FightCard } from "./cardModel";
import { NightBox } from "./panels";

/** What happened, in a sentence, with what else there is to say. */
export function Summary({ card }: { card: FightCard }) {
  // The hero lists default to empty, so the loops below need no checks. Brew is turned into a
  // boolean before use, as a bare 0 would be rendered outside a text element, which React Native
  // does not allow.
  const { summary, hp, brew, note, heroes = [], guards = [] } = card;
  return (
    <NightBox>
      <T bold center size={16} style={s.text}>
        {summary.map(({ text, color = colors.white }, i) => (
          <T key={i} bold size={16} style={{ color }}>
            {text}
          </T>
        ))}
      </T>
      {hp && <HealthBar {...hp} />}
      {!!brew && <Line text={`🍼 The babies drank ${brew} milk`} />}
      {note && <Line text={note} />}
      {heroes.map((hero, i) => (
        <Line key={i} text={leaderText(hero)} />
      ))}
      {guards.map((hero, i) => (
        <Line key={i} text={guardText(hero)} />
      ))}
    </NightBox>
  );
}

const leaderText = ({ emoji, name, bonus }: ReportHero) =>
  `${emoji} ${name} led the way: ${wholePercent(bonus)} strength`;

/**
 * The home bonus is added when it is there and not 0, so no hero is said to give 0% home defense.
 */
function guardText({ emoji, name, bonus, home }: ReportHero) {
  const strength = `🛡️ ${emoji} ${name} guarded the Wall: ${wholePercent(bonus)} strength`;
  return home ? `${strength}, ${wholePercent(home)} home defense` : strength;
}

const Line = ({ text }: { text: string }) => (
  <T center size={13} style={s.text}>
    {text}
  </T>
);

/** At most two decimals, and none that say nothing. */
const short = (n: number) => Number(n.toFixed(2));

/** How grumpy the monster still is, and what this tickle took. */
function HealthBar({ health, damage }: NonNullable<FightCard["hp"]>) {
  // Health is what remains after the hit, so adding the damage gives the state before it. With 60
  // left and 15 dealt the bar is filled to 0.6 and the gold reaches 0.75. The cap holds for the
  // bar alone: a health of 120 fills it, while the label still says 120%.
  const left = Math.min(100, health);
  return (
    <View style={s.health}>
      <T display light center size={14} style={s.left}>{`HP: ${short(health)}%`}</T>
      <View style={s.row}>
        <Glyph icon="❤️" size={22} />
        <View style={s.bar}>
          <ProgressBar
            progress={left / 100}
            ahead={{ progress: (left + damage) / 100, color: colors.gold }}
            height={18}
          />
        </View>
      </View>
      <T display light center size={14} style={s.damage}>{`${short(damage)}% DAMAGE DEALT!`}</T>
    </View>
  );
}

/**
 * The bar needs flex: 1 to take the width that the heart leaves in its row.
 */
const s = StyleSheet.create({
  text: { color: colors.white },
  health: { gap: 3 },
  row: { flexDirection: "row", alignItems: "center", gap: 6 },
  bar: { flex: 1 },
  left: { color: "#7ee0a0" },
  damage: { color: "#ffd23a" },
});
