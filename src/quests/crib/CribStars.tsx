/*
 * Shows a team's rounded points, what is missing to the next star, and a track with a stop for
 * each goal; big enlarges it for the quest page's head.
 */
import { StyleSheet, View } from "react-native";
import type { CribTeam } from "@/client/records/crib";
import { formatNumber } from "@/ui/text/format";
import { Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { pathPosition, pathStops } from "../pathStops";
import { StarTrack } from "../StarTrack";
import { PALE } from "./cribColors";

/**
 * What both sizes share; the size itself is added at render.
 */
const LOOK = {
  height: 10,
  track: { face: "rgba(255,255,255,0.16)", rim: "rgba(255,255,255,0.12)" },
  fill: ["#ffe27a", "#f06d86"],
  stop: { face: "#2a1840", rim: "#6b4a8e" },
  reached: { face: "#5a1830", rim: colors.gold },
} as const;

/** How far the player's team has come with its pacifiers. */
export function CribStars({ team, big = false }: { team: CribTeam; big?: boolean }) {
  const { points, stars } = team;
  const goals = team.goals.map(({ pacifiers }) => pacifiers);
  // stars is the number of goals reached, so it is also the index of the next one: with 2 of 3,
  // goals[2]. With all 3 it runs past the end, and the undefined selects the closing words. The
  // remainder is rounded up, so 0.2 missing reads as 1 and not as 0.
  const next = goals[stars];
  return (
    <View style={s.stars}>
      <View style={s.head}>
        <Icon name="pacifier" size={big ? 22 : 16} />
        <T display light size={big ? 20 : 15}>
          {formatNumber(Math.round(points))}
        </T>
        <T bold size={12} numberOfLines={1} style={s.next}>
          {next === undefined
            ? `All ${goals.length} stars!`
            : `${formatNumber(Math.ceil(next - points))} to star ${stars + 1}`}
        </T>
      </View>
      <StarTrack
        stops={pathStops(goals, team, true)}
        filled={pathPosition(points, goals, true)}
        look={{ ...LOOK, size: big ? 30 : 22 }}
      />
    </View>
  );
}

const s = StyleSheet.create({
  stars: { gap: 4 },
  head: { flexDirection: "row", alignItems: "center", gap: 5 },
  next: { flex: 1, textAlign: "right", color: PALE },
});
