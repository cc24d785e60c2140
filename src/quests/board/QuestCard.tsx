/*
 * Draws one event as a pressable card: a band with its title, a clock with the presents waiting,
 * and its progress. A slow clock in the card settles the phase and the number of rewards, which
 * are handed down to the parts that need them. The countdowns keep faster clocks of their own, so
 * a passing second does not redraw the whole card. The look comes from the event's season or kind,
 * but waiting rewards turn the border gold.
 */
import { LinearGradient } from "expo-linear-gradient";
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { useNow, useTables } from "@/client/live";
import type { EventView } from "@/client/records/events";
import { type EventId, eventTitle } from "@/rules";
import { Pressy } from "@/ui/motion/anim";
import { formatTimeLeft } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, gradientBorder } from "@/ui/theme";
import { cardLook, shade } from "../cardLook";
import { clockTime, eventHowTo, startTime } from "../eventTexts";
import { eventPhase, rewardsToCollect } from "../eventView";
import { GiftBadge } from "../GiftBadge";
import { Place } from "../rankings/Place";
import { StarPath } from "../StarPath";
import { TimerRing } from "../TimerRing";
import { ClockChip } from "./ClockChip";

type Props = { event: EventView; onOpen: (id: EventId) => void };

/** One event on the quest board. Only its clocks are drawn anew each second. */
export const QuestCard = memo(function QuestCard({ event, onOpen }: Props) {
  useTables();
  const now = useNow(60_000);
  // A rank of 0 counts as none, both in the band and at the end of the card. The double negation
  // there matters, since React Native fails on a bare 0 drawn outside a text.
  const { id, rank, ranked } = event;
  const { border, bg, mark } = cardLook(event);
  // This number drives four things that must agree: the spoken label, the gold border, the badge
  // and the choice between the two closing lines in Progress.
  const waiting = rewardsToCollect(event, now);
  const title = eventTitle(event);
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={waiting ? `${title}, ${waiting} to collect` : title}
      testID={`quest:${id}`}
      squish={0.97}
      onPress={() => onOpen(id)}
    >
      <LinearGradient
        colors={bg}
        style={[s.card, gradientBorder(waiting ? colors.goldDark : border)]}
      >
        <View style={s.mark}>
          <Glyph icon={mark} size={104} />
        </View>
        <LinearGradient colors={[shade(border, 0.16), border]} style={s.band}>
          <T display light size={16} numberOfLines={1} style={s.title}>
            {title.toUpperCase()}
          </T>
          {rank ? (
            <View style={s.placeRoom} />
          ) : (
            <T display light size={10} style={s.tier}>
              {bandLabel(event)}
            </T>
          )}
        </LinearGradient>
        <View style={s.body}>
          <View style={s.clock}>
            <TimerRing event={event} size={76} />
            <View style={s.chip}>
              <ClockChip event={event} />
            </View>
            <GiftBadge icon="reward" count={waiting} style={s.gifts} />
          </View>
          <View style={s.right}>
            <Progress event={event} now={now} waiting={waiting > 0} />
          </View>
        </View>
      </LinearGradient>
      {!!rank && <Place rank={rank} of={ranked} style={s.place} />}
    </Pressy>
  );
});

/**
 * Seasonal kinds carry no tier. Every kind besides those and "daily" is taken for an hourly one,
 * and a missing tier reads as 1: a "power" event without a tier becomes "HOURLY · TIER 1".
 */
function bandLabel({ kind, tier }: EventView): string {
  if (kind === "season") return "SEASON";
  if (kind === "loop") return "SEASON QUEST";
  return `${kind === "daily" ? "BIOME" : "HOURLY"} · TIER ${tier ?? 1}`;
}

/**
 * An event still to come shows its start and how to score, as it has no stars yet. A running one
 * shows its star path alone. An ended one adds a line: the time left to collect while something
 * waits, otherwise when it ended.
 */
function Progress({ event, now, waiting }: { event: EventView; now: number; waiting: boolean }) {
  const { startsAt, endsAt, claimUntil } = event;
  const phase = eventPhase(event, now);
  if (phase === "upcoming") {
    return (
      <>
        <T display size={15} numberOfLines={1} style={s.ink}>
          {`STARTS ${startTime(startsAt, now).toUpperCase()}`}
        </T>
        <T bold size={13} numberOfLines={2} style={s.muted}>
          {eventHowTo(event)}
        </T>
      </>
    );
  }
  return (
    <>
      <StarPath event={event} />
      {phase === "ended" &&
        (waiting ? (
          <Melting at={claimUntil} />
        ) : (
          <T bold size={12} style={s.muted}>
            {`Ended ${clockTime(endsAt)}`}
          </T>
        ))}
    </>
  );
}

/**
 * Being a component of its own keeps the tick of each second inside this one line of text.
 */
function Melting({ at }: { at: number }) {
  // Both times are in milliseconds and the formatter gets seconds: 90,000 ms left are passed on as
  // 90.
  const left = formatTimeLeft((at - useNow(1000)) / 1000);
  return (
    <T bold size={12} style={s.melting}>
      {`Collect within ${left}`}
    </T>
  );
}

/**
 * The place badge is laid over the card and takes no room in the band, so placeRoom holds 92 free
 * at the right end where the title would otherwise run beneath it. The card's clipping is also
 * what trims the big faint mark at its corner.
 */
const s = StyleSheet.create({
  card: { borderRadius: 22, borderWidth: 3, borderBottomWidth: 7, overflow: "hidden" },
  mark: { position: "absolute", right: -18, bottom: -18, opacity: 0.14 },
  band: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingVertical: 4,
    paddingHorizontal: 12,
  },
  title: { flex: 1 },
  tier: { opacity: 0.85 },
  // outside the card, which would cut it
  place: { position: "absolute", top: -14, right: 14 },
  placeRoom: { width: 92 },
  body: { flexDirection: "row", alignItems: "center", gap: 10, padding: 10 },
  clock: { width: 80, alignItems: "center" },
  chip: { marginTop: -12 },
  gifts: { top: -4, left: -4 },
  right: { flex: 1, gap: 4 },
  ink: { color: colors.heading },
  muted: { color: colors.muted },
  melting: { color: colors.redDark },
});
