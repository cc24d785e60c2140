/*
 * Opens a popup with the uncollected stars of one event, claims them one by one and sends their
 * medals flying before it closes. The haul is fixed on opening, while progress follows the
 * player's snapshot, so the popup keeps its content as claims come through. A failed claim leaves
 * it open for another press.
 */
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { serverNow, useGame } from "@/client/game";
import { haptic } from "@/client/phone/haptics";
import type { PlayerState } from "@/client/records/player";
import { eventFullStars, eventInfo, eventTitle, type EventId, type TimedEvent } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { Stars } from "@/ui/pictures/Stars";
import { GamePopup } from "@/ui/popups/GamePopup";
import { popupStyles } from "@/ui/popups/popupStyles";
import { medalsInPlace, useRewardFlight } from "@/ui/rewards/rewardFlight";
import { RewardTiles, tokenTiles } from "@/ui/rewards/RewardTiles";
import { T } from "@/ui/text/Text";
import { colors, radius, space } from "@/ui/theme";
import { EventPortrait } from "../EventPortrait";
import { progressNow, waitingStars, type Haul, type StarProgress } from "./starRewards";

/**
 * How long the popup stays after a full success, leaving the medals time to fly.
 */
const FLIGHT_MS = 1300;

/**
 * Undefined without a player, or when the snapshot holds no progress for this event.
 */
const progressIn = (me: PlayerState | null, id: EventId) =>
  me ? progressNow(me).find((progress) => progress.id === id) : undefined;

/**
 * The haul is taken once per mount, so another id needs a new mount; StarPopup ensures this by
 * using the id as key.
 */
type Props = { id: EventId; onClose: () => void };

/** The stars that an event has in store. Closes by itself when there are none, or when the event has gone. */
export function StarCollect({ id, onClose }: Props) {
  const me = useGame((game) => game.me);
  const progress = progressIn(me, id);
  // as it was on opening: the stars count as claimed while their medals are still on their way
  const [haul] = useState(() => waitingStars(progress, serverNow()));
  const event = eventInfo(id);
  // The haul does not shrink after claims, so collecting does not trigger this; a new snapshot
  // without the event does.
  const nothing = !haul || !progress || !event;

  // Closing changes the store, so it waits for an effect instead of happening during the render.
  useEffect(() => {
    if (nothing) onClose();
  }, [nothing, onClose]);

  if (nothing) return null;
  return <Popup haul={haul} progress={progress} event={event} onClose={onClose} />;
}

type PopupProps = {
  haul: Haul;
  progress: StarProgress;
  event: TimedEvent;
  onClose: () => void;
};

function Popup({ haul: { stars, reward, tokens }, progress, event, onClose }: PopupProps) {
  // One Map for the popup's whole life, shared by the reward tiles and medalsInPlace.
  const [views] = useState(() => new Map<string, View>());
  const [busy, run] = useBusy();
  // Starts the closing timer and takes the handler off the button, so presses during the flight
  // claim nothing.
  const [collected, setCollected] = useState(false);
  const { overlay, launch } = useRewardFlight();

  useEffect(() => {
    if (!collected) return;
    const timer = setTimeout(onClose, FLIGHT_MS);
    // Without this, a popup closed early would still fire its timer and shut whichever one came
    // next.
    return () => clearTimeout(timer);
  }, [collected, onClose]);

  const collect = () =>
    run(async () => {
      // Prepared before the claims but launched only after they succeed.
      const medals = await medalsInPlace(reward, views);
      const done = await claimAll(event.id, stars);
      // The player may have closed the popup or opened another while the claims ran; the stars
      // stay claimed, but nothing is celebrated.
      if (!done || useGame.getState().starPopup !== event.id) return;
      setCollected(true);
      haptic("success");
      launch(medals);
    });

  const several = stars.length > 1;
  // The tier comes from the player's progress and overrides one in the event's own data.
  const full = eventFullStars({ ...event, tier: progress.tier });
  return (
    <GamePopup
      title={several ? `${stars.length} stars reached!` : `Star ${stars[0]} reached!`}
      onClose={onClose}
      overlay={overlay}
    >
      <View style={s.panel}>
        <View style={s.head}>
          <EventPortrait event={event} size={84} />
          <View style={s.headText}>
            <T display size={19} style={s.title}>
              {eventTitle(event).toUpperCase()}
            </T>
            <Stars reached={progress.stars} of={full} size={full > 3 ? 18 : 26} />
          </View>
        </View>
        <ScrollView style={[popupStyles.list, s.tray]}>
          <RewardTiles reward={reward} tokens={tokenTiles(tokens)} views={views} />
        </ScrollView>
        <Button
          icon="🎁"
          title={several ? "COLLECT ALL" : "COLLECT"}
          testID="stars:collect"
          busy={busy}
          onPress={collected ? undefined : collect}
        />
      </View>
    </GamePopup>
  );
}

/** Claims one star after the other. After a half success only the missing ones are asked for again. */
async function claimAll(id: EventId, stars: number[]): Promise<boolean> {
  const { me, claimStar } = useGame.getState();
  // Read from the store at each press, not from the haul. If star 2 of [2, 3] went through and 3
  // failed, the next press finds 2 claimed and asks for 3 alone.
  const claimed = progressIn(me, id)?.claimed ?? [];
  let done = true;
  for (const star of stars) {
    // A failure is remembered but does not stop the loop, so later stars still get their try.
    if (!claimed.includes(star) && !(await claimStar(id, star))) done = false;
  }
  return done;
}

const s = StyleSheet.create({
  panel: {
    flexShrink: 1,
    gap: space.md,
    margin: space.sm,
    padding: space.sm,
    borderRadius: radius.md,
    borderWidth: 3,
    borderColor: "#d9c58f",
    backgroundColor: "#f6ecc9",
  },
  head: { flexDirection: "row", alignItems: "center", gap: space.md, padding: space.xs },
  headText: { flex: 1, gap: space.xs },
  title: { color: colors.heading },
  tray: { borderRadius: 12 },
});
