/*
 * Builds an event's page around one ranking list, with the head, the tabs and the open tab's
 * content handed over as its header. A press changes `tab` at once, while `drawn` follows in a
 * later render and decides which content is mounted. Claims go up through `onClaim`, and collected
 * medals go to the flight overlay.
 */
import { useDeferredValue, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useNow } from "@/client/live";
import type { EventView } from "@/client/records/events";
import { seasonDef } from "@/rules";
import { PillTabs } from "@/ui/controls/PillTabs";
import { useRewardFlight } from "@/ui/rewards/rewardFlight";
import { type Claim, rewardsToCollect } from "../eventView";
import { RankingList } from "../rankings/RankingList";
import { EventHead } from "./EventHead";
import { EventRewards } from "./EventRewards";
import { EventRules } from "./EventRules";
import { useEventRanking } from "./useEventRanking";

type Tab = "score" | "rewards" | "ladder";

type Props = { event: EventView; onClaim: (claim: Claim) => Promise<boolean> };

/** An event's own page: where it stands, how it scores, what it pays and who leads it. */
export function EventDetail({ event, onClaim }: Props) {
  const now = useNow(60_000);
  // Feeds both the first choice of tab and the badge on REWARDS.
  const waiting = rewardsToCollect(event, now);
  // The count matters on the first render alone: collecting the last reward later doesn't throw
  // the player off this tab.
  const [tab, setTab] = useState<Tab>(waiting > 0 ? "rewards" : "score");
  // the page opens, and a pressed tab lights up, before all that it holds is drawn
  const drawn = useDeferredValue<Tab | null>(tab, null);
  // The overlay comes after the list in the tree, so flying medals are drawn above it.
  const { overlay, launch } = useRewardFlight();
  const season = event.kind === "season" ? seasonDef(event.id) : null;
  // False on the first render too, when `drawn` is still null.
  const ladder = useEventRanking(event, drawn === "ladder");
  return (
    <View style={s.page}>
      <RankingList
        {...ladder}
        header={
          <>
            <EventHead event={event} season={season} />
            <PillTabs
              value={tab}
              onChange={setTab}
              color={season?.theme.accent}
              tabs={[
                { key: "score", label: "SCORE" },
                { key: "rewards", label: "REWARDS", badge: waiting },
                { key: "ladder", label: "LADDER" },
              ]}
            />
            {drawn === "score" && <EventRules event={event} />}
            {drawn === "rewards" && (
              <EventRewards event={event} season={season} onClaim={onClaim} onCollect={launch} />
            )}
          </>
        }
      />
      {overlay}
    </View>
  );
}

const s = StyleSheet.create({ page: { flex: 1 } });
