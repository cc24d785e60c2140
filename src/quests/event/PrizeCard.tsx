/*
 * Shows what the player's place on the ladder won and lets them collect it. The reward and the
 * season's tokens are looked up by rank, and `useCollect` ties the claim, the busy button and the
 * reward tiles together.
 */
import { StyleSheet, View } from "react-native";
import type { EventView } from "@/client/records/events";
import { eventRankReward } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import type { FlightItem } from "@/ui/rewards/rewardFlight";
import { RewardTiles, useSeasonRankTokens } from "@/ui/rewards/RewardTiles";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { readyLook, rewardCard } from "./rewardCard";
import { useCollect } from "./useCollect";

type Props = {
  event: EventView;
  claim: () => Promise<boolean>;
  onCollect: (medals: FlightItem[]) => void;
};

/** The prize of the player's place on the event's ladder. */
export function PrizeCard({ event, claim, onCollect }: Props) {
  // A missing rank becomes 0, so the lookups below still get a number.
  const rank = event.rank ?? 0;
  // No reward for this rank becomes an empty one, as the hooks below must run on every render
  // whatever the lookup gives.
  const reward = eventRankReward(event, rank) ?? {};
  const tokens = useSeasonRankTokens(event, rank);
  const { busy, tileViews, run } = useCollect(reward, claim, onCollect);
  return (
    <View testID="prize" style={[rewardCard, readyLook]}>
      <T display center size={20} style={s.ink}>
        {`🏆 YOU PLACED #${rank}!`}
      </T>
      <RewardTiles light reward={reward} tokens={tokens} views={tileViews} />
      <View>
        <Button icon="🎁" title="COLLECT PRIZE" busy={busy} onPress={run} />
        {event.prizeClaimed && (
          <View style={s.collected}>
            <T display size={20} style={s.done}>
              COLLECTED
            </T>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * `collected` fills the box around the button, and being drawn after it, the word lies on top.
 */
const s = StyleSheet.create({
  ink: { color: colors.heading },
  collected: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
  done: { color: colors.greenDark },
});
