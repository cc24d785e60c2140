/*
 * The shop section with the daily chests, under a clock that counts down to the end of the game
 * day.
 */
import { StyleSheet, View } from "react-native";
import { useNow } from "@/client/live";
import { dayEndsAt } from "@/rules";
import { formatDuration } from "@/ui/text/format";
import { Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { StoreSection } from "../store/StoreSection";
import { storeStyles } from "../store/storeStyles";
import { ChestRow } from "./ChestRow";

export const DailyChests = () => (
  <StoreSection title="Daily chests" color="purple">
    <DayClock />
    <T bold center size={13} style={storeStyles.note}>
      A free Toy Box every 4 hours
    </T>
    <ChestRow row="daily" />
  </StoreSection>
);

/**
 * A component of its own, so that the ticking of `useNow` renders this line again and not the
 * section with its chests. The difference is in milliseconds and formatDuration takes seconds,
 * hence the division: 90,000 ms go in as 90.
 */
function DayClock() {
  const now = useNow();
  return (
    <View style={s.clock}>
      <Icon name="clock" size={20} />
      <T display light size={15}>
        {`Refreshes in ${formatDuration((dayEndsAt(now) - now) / 1000)}`}
      </T>
    </View>
  );
}

const s = StyleSheet.create({
  clock: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingVertical: 3,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: "rgba(0,0,0,0.45)",
  },
});
