/*
 * Draws the card at the top of an event's page: its timer, kind, name, status, the player's place
 * and the path of stars. The phase, worked out from the event and the clock, decides the wording
 * and which parts show. The parts that count seconds read a clock of their own, so the card around
 * them can follow a slower one.
 */
import { StyleSheet, View } from "react-native";
import { useNow } from "@/client/live";
import type { EventView } from "@/client/records/events";
import { eventFullStars, eventTitle, type SeasonDef } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { Tag } from "@/ui/Tag";
import { formatTimeLeft } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { cardLook, kindColor } from "../cardLook";
import { eventGo } from "../eventGo";
import { eventHowTo, kindLabel, startTime } from "../eventTexts";
import { eventPhase } from "../eventView";
import { Place } from "../rankings/Place";
import { StarPath } from "../StarPath";
import { TimerRing } from "../TimerRing";
import { SeasonRibbon } from "./SeasonRibbon";

/**
 * A season swaps the plain title for a ribbon and tints the card; null keeps the white one.
 */
type Props = { event: EventView; season: SeasonDef | null };

export function EventHead({ event, season }: Props) {
  // A minute's step is enough here, as the phase just switches the hint and the go button.
  const phase = eventPhase(event, useNow(60_000));
  // Without a rank the card hints at how to get one, but not before the event starts, nor for an
  // event that has no stars.
  const { rank, ranked } = event;
  const { border } = cardLook(event);
  const stars = eventFullStars(event);
  return (
    <View
      style={[s.card, { borderColor: border }, season && { backgroundColor: season.theme.card }]}
    >
      <TimerRing event={event} size={112} />
      <KindTag event={event} />
      {season ? (
        <SeasonRibbon season={season} />
      ) : (
        <T display center size={26} style={s.ink}>
          {eventTitle(event).toUpperCase()}
        </T>
      )}
      <Status event={event} />
      {rank ? (
        <Place big rank={rank} of={ranked} />
      ) : (
        phase !== "upcoming" &&
        stars > 0 && (
          <View style={s.pill}>
            <T bold center size={14} style={s.ink}>
              {`🏆 Get all ${stars} stars to join the highscore`}
            </T>
          </View>
        )
      )}
      <T bold center size={14} style={s.muted}>
        {eventHowTo(event)}
      </T>
      <View style={s.wide}>
        <StarPath big event={event} />
      </View>
      {phase === "active" && <GoButton event={event} />}
    </View>
  );
}

/**
 * Kept apart from the head so that its one-second clock redraws a tag and not the whole card.
 */
function KindTag({ event }: { event: EventView }) {
  const now = useNow(1000);
  const color = eventPhase(event, now) === "ended" ? "#b5abc8" : kindColor(event);
  return <Tag text={kindLabel(event, now)} color={color} size={12} />;
}

/**
 * Has its own one-second clock for the same reason as the tag.
 */
function Status({ event }: { event: EventView }) {
  return (
    <T bold center style={s.ink}>
      {statusText(event, useNow(1000))}
    </T>
  );
}

/**
 * Times are in milliseconds and the formatter gets seconds: an end 90,000 ms away is passed as 90.
 * Each phase counts down to its own limit, and an ended event counts to `claimUntil`.
 */
function statusText(event: EventView, now: number): string {
  const { startsAt, endsAt, claimUntil } = event;
  const left = (until: number) => formatTimeLeft((until - now) / 1000);
  switch (eventPhase(event, now)) {
    case "upcoming":
      return `Starts ${startTime(startsAt, now)} · in ${left(startsAt)}`;
    case "active":
      return `Ends in ${left(endsAt)}`;
    case "ended":
      return `Ended · collect within ${left(claimUntil)}`;
  }
}

/**
 * Mounted in the active phase alone; the label, the icon and the press all come from one `eventGo`
 * result, so they belong together.
 */
function GoButton({ event }: { event: EventView }) {
  const { label, icon, go } = eventGo(event);
  return <Button small icon={icon} title={label} testID="event:go" style={s.wide} onPress={go} />;
}

/**
 * The thicker top edge overrides `borderWidth` on that side, giving the card a coloured band in
 * the border colour.
 */
const s = StyleSheet.create({
  card: {
    alignItems: "center",
    gap: 10,
    padding: 14,
    borderRadius: 22,
    borderWidth: 3,
    borderTopWidth: 11,
    backgroundColor: colors.white,
  },
  ink: { color: colors.heading },
  muted: { color: colors.muted },
  wide: { alignSelf: "stretch" },
  pill: { paddingVertical: 6, paddingHorizontal: 14, borderRadius: 16, backgroundColor: "#f1eafb" },
});
