/*
 * Draws one star of an event with its target, its reward and its state. The state comes from the
 * player's stars, the list of claimed ones and the clock: too far, ready, collected or melted.
 * While it is ready the button is here, and a press runs the claim through `useCollect`, which
 * also gets the tiles' views and the callback for the medals.
 */
import { StyleSheet, View } from "react-native";
import { useNow } from "@/client/live";
import type { EventView } from "@/client/records/events";
import { eventSeason, eventStarPoints, eventStarReward, groupDigits, seasonDef } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { KeptRow } from "@/ui/KeptRow";
import { Disc } from "@/ui/pictures/Disc";
import type { FlightItem } from "@/ui/rewards/rewardFlight";
import { RewardTiles, useSeasonTokens } from "@/ui/rewards/RewardTiles";
import { Icon, Mark } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { readyLook, rewardCard } from "./rewardCard";
import { useCollect } from "./useCollect";

type Props = {
  /** Its number, from 1. */
  star: number;
  /**
   * Its `stars` says how many are reached, and `claimed` holds the numbers of those collected.
   */
  event: EventView;
  /** Off before the event begins. */
  open: boolean;
  claim: () => Promise<boolean>;
  onCollect: (medals: FlightItem[]) => void;
};

/**
 * Spread straight into the disc, so the keys must stay the names of its props.
 */
const BADGES = {
  far: { color: "#e6dcf5", rim: "#c9b8e6" },
  reached: { color: "#fff4c2", rim: colors.goldDark },
  collected: { color: colors.green, rim: colors.greenDark },
};

/** What a star gives, and the button that collects it. */
export function StarRewardCard({ star, event, open, claim, onCollect }: Props) {
  // With 2 stars and [1] claimed, star 1 is collected, star 2 is reached and star 3 is still far.
  const reached = event.stars >= star;
  const collected = event.claimed.includes(star);
  // From `claimUntil` on, a reached star that was not collected is marked as melted and loses its
  // button.
  const melted = useNow(60_000) >= event.claimUntil;
  const ready = open && reached && !collected && !melted;
  const reward = eventStarReward(event, star);
  const tokens = useSeasonTokens(event, star);
  const { busy, tileViews, run } = useCollect(reward, claim, onCollect);
  const theme = eventSeason(event)?.theme;
  // Collected is asked first, since a collected star is normally a reached one too.
  const badge = collected ? BADGES.collected : reached ? BADGES.reached : BADGES.far;
  return (
    <View
      testID={`star:${star}`}
      style={[rewardCard, theme && { backgroundColor: theme.card }, ready && readyLook]}
    >
      <View style={s.head}>
        <Disc size={44} {...badge}>
          {collected ? <Mark mark="check" size={24} /> : <Icon name="quest" size={26} />}
        </Disc>
        <View style={s.words}>
          <T display size={17} style={s.ink}>
            {`STAR ${star}`}
          </T>
          <T bold size={13} style={reached ? s.done : s.muted}>
            {targetText(star, event)}
          </T>
        </View>
        {collected ? (
          <T display size={14} style={s.done}>
            COLLECTED
          </T>
        ) : (
          reached &&
          melted && (
            <T display size={14} style={s.melted}>
              MELTED
            </T>
          )
        )}
      </View>
      <RewardTiles light reward={reward} tokens={tokens} views={tileViews} collected={collected} />
      <KeptRow here={ready}>
        <Button icon="🎁" title="GET REWARD" busy={busy} onPress={run} />
      </KeptRow>
    </View>
  );
}

/**
 * With a target of 500 and 320 points, an unreached star reads "500 points · 180 to go".
 */
function targetText(star: number, event: EventView): string {
  const { id, kind, points, stars } = event;
  // Stars count from 1 and the list from 0.
  const target = eventStarPoints(event)[star - 1];
  // Seasons count in their token's name; other kinds, and seasons without a token, fall back to
  // points.
  const unit = (kind === "season" && seasonDef(id)?.token?.name.toLowerCase()) || "points";
  // Goes by the star count and not by the points, so it agrees with `reached` in the card.
  const rest = stars < star ? ` · ${groupDigits(Math.round(target - points))} to go` : "";
  return `${groupDigits(Math.round(target))} ${unit}${rest}`;
}

/**
 * The words take the free width, keeping the state label at the right edge.
 */
const s = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", gap: 10 },
  words: { flex: 1 },
  ink: { color: colors.heading },
  muted: { color: colors.muted },
  done: { color: colors.greenDark },
  melted: { color: colors.redDark },
});
