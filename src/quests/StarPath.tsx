/*
 * Shows a player's score in an event beside the points still missing for the next star, above a
 * track of stars. The event's star targets drive all of it: their number decides the size of the
 * stops and whether they are labelled, and the same list goes to the helpers that place the stops
 * and fill the track, so both measure by one scale.
 */
import { StyleSheet, View } from "react-native";
import type { EventView } from "@/client/records/events";
import { eventSeason, eventStarPoints, groupDigits } from "@/rules";
import { formatNumber, unbroken } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { shade } from "./cardLook";
import { scoreUnit, shortAmount } from "./eventTexts";
import { pathPosition, pathStops } from "./pathStops";
import { StarTrack } from "./StarTrack";

const LOOK = {
  height: 14,
  track: { face: "#f1eafb", rim: "#d9cdea" },
  stop: { face: colors.white, rim: "#d9cdea" },
  reached: { face: "#fff4c2", rim: colors.goldDark },
};
const GOLD_FILL = ["#ffe27a", colors.gold] as const;

type Props = {
  event: EventView;
  /** As it stands on the event's own page. */
  big?: boolean;
};

/** How far the player has come in an event, and what the next star takes. */
export function StarPath({ event, big }: Props) {
  const { points } = event;
  const targets = eventStarPoints(event);
  // Beyond three stars the stops shrink to fit, from 36 to 30 on the big path and from 30 to 24 on
  // the small one.
  const many = targets.length > 3;
  // Events without a season have no accent and fall back to the gold fill.
  const accent = eventSeason(event)?.theme.accent;
  const look = {
    ...LOOK,
    size: many ? (big ? 30 : 24) : big ? 36 : 30,
    fill: accent ? ([shade(accent, 0.35), accent] as const) : GOLD_FILL,
  };
  // A small path with many stars has no room for amounts under them.
  const labelled = big || !many;
  const stops = pathStops(targets, event, many).map((stop, index) => ({
    ...stop,
    label: labelled ? shortAmount(targets[index]) : undefined,
  }));
  return (
    <View style={s.path}>
      <View style={s.score}>
        <T display size={big ? 22 : 17} numberOfLines={1} style={s.points}>
          {`${formatNumber(points)} ${scoreUnit(event)}`}
        </T>
        <T bold size={12} numberOfLines={2} style={s.next}>
          {nextStar(event, targets)}
        </T>
      </View>
      {targets.length > 0 && (
        <StarTrack stops={stops} filled={pathPosition(points, targets, many)} look={look} />
      )}
    </View>
  );
}

/**
 * The count of stars won doubles as the index of the next target: with targets 100, 300 and 600,
 * one star and 120 points, it reads targets[1] and says "180 to star 2".
 */
function nextStar({ points, stars }: EventView, targets: number[]): string {
  if (targets.length === 0) return "";
  if (stars < targets.length) {
    return `${groupDigits(Math.round(targets[stars] - points))} to star ${stars + 1}`;
  }
  if (targets.length > 3) return `All ${targets.length} stars! ${unbroken("Climb the highscore")}`;
  return "All three stars!";
}

const s = StyleSheet.create({
  path: { gap: 4 },
  score: { flexDirection: "row", alignItems: "center", gap: 8 },
  points: { flexShrink: 0, color: colors.heading },
  next: { flex: 1, textAlign: "right", color: colors.muted },
});
