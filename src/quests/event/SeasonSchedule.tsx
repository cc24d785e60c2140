/*
 * Lists a season's quests from the schedule worked out for the current time. A running quest shows
 * the time it has left, in the accent colour, and a later one shows the weekday and hour of its
 * start.
 */
import { StyleSheet, View } from "react-native";
import { useNow } from "@/client/live";
import { eventTitle, loopQuest, type SeasonDef } from "@/rules";
import { formatTimeLeft } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { clockTime, weekday } from "../eventTexts";
import { seasonSchedule } from "./ruleTexts";
import { Section } from "./Section";

/** Today's quest of a season, and when the next ones come. */
export function SeasonSchedule({ season }: { season: SeasonDef }) {
  const now = useNow(60_000);
  const { theme } = season;
  return (
    <Section icon="📅" title="SEASON QUESTS" color={theme.bannerText}>
      <View style={[s.card, { backgroundColor: theme.card }]}>
        {seasonSchedule(season, now).map((event) => {
          // The icon's lookup is asserted to succeed, so the schedule must hold only ids that
          // `loopQuest` knows; another would throw while drawing.
          const { id, startsAt, endsAt } = event;
          // A quest counts as running from the very moment it starts.
          const running = startsAt <= now;
          return (
            <View key={id} style={s.row}>
              <Glyph icon={loopQuest(id)!.quest.emoji} size={24} />
              <T display size={15} numberOfLines={1} style={s.title}>
                {eventTitle(event).toUpperCase()}
              </T>
              <T bold size={13} style={{ color: running ? theme.accent : colors.muted }}>
                {running
                  ? `NOW · ${formatTimeLeft((endsAt - now) / 1000, true)} left`
                  : `${weekday(startsAt)} ${clockTime(startsAt)}`}
              </T>
            </View>
          );
        })}
      </View>
    </Section>
  );
}

/**
 * The title takes the spare width, which pushes the times to the right edge.
 */
const s = StyleSheet.create({
  card: { gap: space.sm, padding: 12, borderRadius: 18 },
  row: { flexDirection: "row", alignItems: "center", gap: space.sm },
  title: { flex: 1, color: colors.heading },
});
