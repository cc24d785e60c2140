/*
 * Explains how an event scores, in one of three forms chosen by its kind. Seasons and loop quests
 * show illustrated steps in their season's theme, while the other kinds get a card with a
 * sentence, a row of points for each way to score, and a note on prizes.
 */
import { StyleSheet, View } from "react-native";
import type { EventView } from "@/client/records/events";
import { loopQuest, seasonDef } from "@/rules";
import { formatNumber } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { eventRules, loopSteps, seasonSteps } from "./ruleTexts";
import { SeasonSchedule } from "./SeasonSchedule";
import { Steps } from "./Steps";

/** How an event scores. */
export function EventRules({ event }: { event: EventView }) {
  // Seasons and loop quests leave here, so the card below is built for the remaining kinds alone.
  if (event.kind === "season") return <SeasonRules event={event} />;
  if (event.kind === "loop") return <LoopRules event={event} />;
  // Labels serve as the rows' keys, so they must differ within one event.
  const { about, scoring, prizes } = eventRules(event);
  return (
    <View style={s.card}>
      <T bold style={s.ink}>
        {about}
      </T>
      {scoring.map(({ label, points }) => (
        <View key={label} style={s.row}>
          <T bold size={13} style={[s.ink, s.label]}>
            {label}
          </T>
          <View style={s.points}>
            <T display light size={15}>
              {`+${formatNumber(points)}`}
            </T>
          </View>
        </View>
      ))}
      <T size={13} style={s.muted}>
        {prizes}
      </T>
    </View>
  );
}

/**
 * An id without a season definition shows nothing. The schedule is left out when the season has no
 * loop quests to list.
 */
function SeasonRules({ event }: { event: EventView }) {
  const season = seasonDef(event.id);
  if (!season) return null;
  return (
    <>
      <Steps steps={seasonSteps(season)} theme={season.theme} />
      {season.loop.length > 0 && <SeasonSchedule season={season} />}
    </>
  );
}

/**
 * Borrows the theme of the season that the quest belongs to.
 */
function LoopRules({ event }: { event: EventView }) {
  // An unknown quest leaves `season` undefined, and then nothing is drawn.
  const season = loopQuest(event.id)?.season;
  return season && <Steps steps={loopSteps(event)} theme={season.theme} />;
}

const s = StyleSheet.create({
  card: { gap: space.sm, padding: 14, borderRadius: 18, backgroundColor: colors.white },
  ink: { color: colors.heading },
  muted: { color: colors.muted },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: "#f3ecfb",
  },
  label: { flex: 1 },
  points: {
    paddingVertical: 2,
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: "#6c5bd4",
  },
});
