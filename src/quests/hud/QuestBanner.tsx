/*
 * Shows the running event as a bubble with its stars, rank, remaining time and waiting rewards,
 * next to the bubble that collects them. Everything is drawn from the player's snapshot in the
 * game store, and a five-second clock keeps the time and the reward state current. When the event
 * ends, a fresh snapshot is requested, which may bring the next event. Without an event nothing is
 * drawn.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { useGame } from "@/client/game";
import { useNow, useTables } from "@/client/live";
import type { EventView } from "@/client/records/events";
import { CoachSpot } from "@/ui/coach";
import { HudBubble, RING, StarTally } from "@/ui/hud/HudBubble";
import { soft, useAnimate, usePulse } from "@/ui/motion/motion";
import { Stars } from "@/ui/pictures/Stars";
import { formatTimeLeft } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { openPlace } from "@/ui/ways/places";
import { EventPortrait } from "../EventPortrait";
import { rewardsToCollect } from "../eventView";
import { CollectNudge } from "./CollectNudge";
import { questLabel, starCount } from "./questStatus";

const GOLD = {
  ring: ["#fff3a8", "#ffc83d", "#e8890f", "#ffd34d"],
  glow: "rgba(255,200,61,0.8)",
  window: "#3c4c63",
  rim: "#7a3f06",
  edge: colors.gold,
  clock: "rgba(21,28,39,0.85)",
} as const;

/** The current event, and beside it what can be collected. */
export function QuestBanner() {
  // Reduced to a boolean, so a new snapshot of a running event does not change the selected value.
  const running = useGame((game) => !!game.me?.quest);
  return (
    running && (
      <View style={s.banner}>
        <QuestBubble />
        <CollectNudge />
      </View>
    )
  );
}

/** The current event: its stars, the player's rank, and the way to the quest board. */
export function QuestBubble() {
  const quest = useGame((game) => game.me?.quest);
  return quest && <Bubble quest={quest} />;
}

function Bubble({ quest }: { quest: EventView }) {
  const rewards = useGame((game) => game.me?.questRewards ?? 0);
  useTables();
  const now = useNow(5000);
  const over = now >= quest.endsAt;
  // Depends on the turn of over alone, so later ticks after the end do not ask again. An event
  // with a later end sets it back to false and allows another request.
  useEffect(() => {
    if (over) useGame.getState().refreshMe();
  }, [over]);

  // Looks at this event alone, while rewards is the snapshot's own count and may lag behind it.
  // With 3 stars, 1 claimed and a count of 0, the gift badge still shows 1.
  const waiting = rewardsToCollect(quest, now) > 0;
  // Up to three stars are drawn as pictures; beyond that a text such as 4/10 replaces them.
  const all = starCount(quest);
  return (
    <HudBubble
      paint={GOLD}
      picture={<EventPortrait event={quest} size={52} bare />}
      stars={
        all > 3 ? (
          <StarTally text={`${quest.stars}/${all}`} />
        ) : (
          <Stars reached={quest.stars} of={3} size={15} />
        )
      }
      gifts={waiting ? Math.max(1, rewards) : rewards}
      clock={over ? null : formatTimeLeft((quest.endsAt - now) / 1000, true)}
      label={questLabel(quest, now)}
      testID="quest"
      halo={waiting && <Halo />}
      onPress={() => openPlace("quests")}
    >
      {quest.rank != null && <RankBadge rank={quest.rank} />}
      <CoachSpot id="quest:bubble" style={StyleSheet.absoluteFill} />
    </HudBubble>
  );
}

function RankBadge({ rank }: { rank: number }) {
  // Rank 99 is still written out; from 100 on it reads #99+ in smaller type to fit the badge.
  // Ranks 1 to 3 get their own colour.
  const far = rank > 99;
  return (
    <View style={[s.rank, rank <= 3 && s.topRank]}>
      <T display light size={far ? 10 : 13}>
        {far ? "#99+" : `#${rank}`}
      </T>
    </View>
  );
}

function Halo() {
  const phase = usePulse(useAnimate(), 900, 0, soft);
  // Opacity runs from 0.35 at phase 0 to 0.8 at phase 1, and scale from 1.04 to 1.16, so the halo
  // stays larger than the ring.
  const shining = useAnimatedStyle(() => ({
    opacity: 0.35 + 0.45 * phase.value,
    transform: [{ scale: 1.04 + 0.12 * phase.value }],
  }));
  return <Animated.View testID="quest:halo" style={[s.halo, shining]} />;
}

/**
 * The banner's fixed height keeps its surroundings still when the collect bubble comes or goes,
 * and box-none lets touches between its children pass through.
 */
const s = StyleSheet.create({
  banner: {
    height: 96,
    flexDirection: "row",
    alignItems: "flex-start",
    gap: 8,
    pointerEvents: "box-none",
  },
  rank: {
    position: "absolute",
    top: -4,
    right: -4,
    minWidth: 32,
    height: 26,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 4,
    borderRadius: 13,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: colors.blue,
  },
  topRank: { backgroundColor: "#e8890f" },
  halo: {
    position: "absolute",
    width: RING,
    height: RING,
    borderRadius: RING / 2,
    backgroundColor: "#ffd84a",
    pointerEvents: "none",
  },
});
