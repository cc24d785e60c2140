/*
 * Lists the prizes by bands of places, for seasons and for other events alike. A season changes
 * the heading, its colour and the number of stars named in the note.
 */
import { StyleSheet, View } from "react-native";
import type { EventView } from "@/client/records/events";
import { eventSeason, type SeasonDef } from "@/rules";
import { RewardTiles, useSeasonRankTokens } from "@/ui/rewards/RewardTiles";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { type PrizeBand, prizeBands } from "./prizeBands";
import { rewardCard } from "./rewardCard";
import { Section } from "./Section";

type Props = { event: EventView; season: SeasonDef | null };

/** What the places on an event's ladder win. */
export function PrizeTable({ event, season }: Props) {
  const bands = prizeBands(event);
  // Without bands the whole section goes, heading included.
  if (bands.length === 0) return null;
  // Looked up from the event and not from `season`, so the card can be tinted even where that prop
  // is null.
  const theme = eventSeason(event)?.theme;
  // A season with five stars reads "5-star players only"; other events read "Three-star".
  const stars = season ? season.stars.length : "Three";
  return (
    <Section
      icon="🏆"
      title={season ? "HIGHSCORE PRIZES" : "LADDER PRIZES"}
      color={season?.theme.bannerText}
    >
      <View style={[rewardCard, theme && { backgroundColor: theme.card }]}>
        <T bold center size={13} style={s.muted}>
          {`${stars}-star players only · collect yours within a day of the end`}
        </T>
        {bands.map((band) => (
          <PrizeRow key={band.rank} event={event} band={band} />
        ))}
      </View>
    </Section>
  );
}

/**
 * A component of its own because it calls a hook, which may not run inside a loop over the bands.
 */
function PrizeRow({ event, band }: { event: EventView; band: PrizeBand }) {
  const { rank, label, reward, collected } = band;
  const tokens = useSeasonRankTokens(event, rank);
  return (
    <View testID={`prize:${rank}`} style={s.row}>
      <T display size={15} style={s.ink}>
        {label}
      </T>
      <RewardTiles light reward={reward} tokens={tokens} collected={collected} />
    </View>
  );
}

const s = StyleSheet.create({
  row: { gap: 4 },
  ink: { color: colors.heading },
  muted: { color: colors.muted },
});
