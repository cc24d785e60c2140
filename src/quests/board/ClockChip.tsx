import { StyleSheet, View } from "react-native";
import { useNow } from "@/client/live";
import type { EventView } from "@/client/records/events";
import { T } from "@/ui/Text";
import { colors } from "@/ui/theme";
import { clockLeft } from "../eventTexts";
import { eventPhase } from "../eventView";

/** The time until an event begins, and then until it ends. */
export function ClockChip({ event }: { event: EventView }) {
  const now = useNow(1000);
  const phase = eventPhase(event, now);
  const { startsAt, endsAt } = event;
  return (
    <View style={[s.chip, phase === "ended" && s.over]}>
      <T display light size={12} numberOfLines={1}>
        {phase === "ended" ? "ENDED" : clockLeft((phase === "active" ? endsAt : startsAt) - now)}
      </T>
    </View>
  );
}

const s = StyleSheet.create({
  chip: {
    paddingHorizontal: 7,
    borderRadius: 11,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: "#2b2350",
  },
  over: { backgroundColor: "#8f88a0" },
});
