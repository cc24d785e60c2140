/*
 * Shows the player's trips as a column of pills, with a tile and a sheet below them. useNamedTrips
 * decides how many trips get a pill of their own, and the rest are summed up in one more pill.
 * Pills and tile share one handler that opens the sheet, whose visibility is the only state kept
 * here.
 */
import { useState, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useNow } from "@/client/live";
import type { March } from "@/client/records/trips";
import { Pressy } from "@/ui/motion/anim";
import { formatDuration } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, shadows, space } from "@/ui/theme";
import { TripsSheet, TripsTile, useAnyTrips } from "./TripsSheet";
import { shortTripLabel, tripEmoji } from "./tripTexts";
import { useNamedTrips } from "./useCrowded";

/**
 * One shared list, so the selector gives back the same reference while there is no player; a
 * literal [] in it would be new on every call.
 */
const NONE: March[] = [];

/** The trips, in the City's corner: the first ones as pills with their time, then the tile. */
export function CityMarches() {
  const any = useAnyTrips();
  const named = useNamedTrips();
  const [open, setOpen] = useState(false);
  const show = () => setOpen(true);
  return (
    <View style={s.column}>
      {named > 0 && <Pills named={named} onPress={show} />}
      {any && <TripsTile onPress={show} />}
      <TripsSheet visible={open} onClose={() => setOpen(false)} />
    </View>
  );
}

/**
 * Mounted only while named is above 0, so the guests' pill depends on that as well. Without it,
 * guests still bring up the tile through useAnyTrips.
 */
function Pills({ named, onPress }: { named: number; onPress: () => void }) {
  const trips = useGame(({ me }) => me?.marches ?? NONE);
  const guests = useGame(({ me }) => me?.guests.length ?? 0);
  // With 5 trips and 2 named, the last pill says +3. If named reaches the number of trips, slice
  // simply gives them all and this pill stays away.
  const more = trips.length - named;
  return (
    <>
      {trips.slice(0, named).map((march) => (
        <TripPill key={march.id} march={march} onPress={onPress} />
      ))}
      {guests > 0 && (
        <Pill
          color={colors.green}
          icon="🛌"
          text={`${guests} ${guests === 1 ? "helper" : "helpers"} guarding`}
          onPress={onPress}
        />
      )}
      {more > 0 && <Pill color={colors.stone} text={`+${more} more trips`} onPress={onPress} />}
    </>
  );
}

function TripPill({ march, onPress }: { march: March; onPress: () => void }) {
  const { phase } = march;
  const home = phase === "returning";
  // These phases show their label without a time; the others count down to phaseEndsAt.
  const stays = phase === "stationed" || phase === "gathering";
  return (
    <Pill
      color={home ? colors.blue : colors.gold}
      icon={tripEmoji(march)}
      text={shortTripLabel(march)}
      onPress={onPress}
    >
      {!stays && <TimeLeft until={march.phaseEndsAt} color={home ? "#9fd8ff" : "#ffd36b"} />}
    </Pill>
  );
}

/**
 * Reads the clock in a component of its own, so a tick renders this text again and not the whole
 * pill. Times are in milliseconds and formatDuration gets seconds: 90,000 left becomes 90.
 */
function TimeLeft({ until, color }: { until: number; color: string }) {
  const left = until - useNow();
  return (
    <T display light size={13} style={{ color }}>
      {formatDuration(left / 1000)}
    </T>
  );
}

type PillProps = {
  color: string;
  icon?: string;
  text: string;
  onPress: () => void;
  children?: ReactNode;
};

const Pill = ({ color, icon, text, onPress, children }: PillProps) => (
  <Pressy
    accessibilityRole="button"
    style={[s.pill, { borderColor: color }]}
    hitSlop={4}
    onPress={onPress}
  >
    {icon && <Glyph icon={icon} size={16} />}
    <T bold light size={13} numberOfLines={1} style={s.text}>
      {text}
    </T>
    {children}
  </Pressy>
);

/**
 * The column's box-none lets touches between the pills through to what lies below. In a pill, the
 * text may shrink, so a long label is cut before it pushes the time out of the 210 width.
 */
const s = StyleSheet.create({
  column: { alignItems: "flex-start", gap: space.sm, pointerEvents: "box-none" },
  pill: {
    maxWidth: 210,
    flexDirection: "row",
    alignItems: "center",
    gap: 5,
    paddingHorizontal: 9,
    paddingVertical: 3,
    borderRadius: 14,
    borderWidth: 2,
    backgroundColor: "rgba(21,28,39,0.85)",
    ...shadows.small,
  },
  text: { flexShrink: 1 },
});
