import { serverNow } from "@/client/game";
import { useNow } from "@/client/live";
import { dayEndsAt } from "@/rules";
import { formatDuration } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { StoreSection } from "../store/StoreSection";
import { storeStyles } from "../store/storeStyles";
import { ChestRow } from "./ChestRow";

export function DailyChests() {
  useNow(60_000);
  const now = serverNow();
  const left = Math.round(Math.max(0, dayEndsAt(now) - now) / 1000);
  return (
    <StoreSection
      title="Daily chests"
      color="purple"
      timer={`Refreshes in ${formatDuration(left)}`}
    >
      <T bold center size={13} style={storeStyles.note}>
        A free Toy Box every 4 hours
      </T>
      <ChestRow row="daily" />
    </StoreSection>
  );
}
