/*
 * Shows a ticking tag that counts down to an event's start, then to its end, and finally turns
 * grey and says that it is over.
 */
import { useNow } from "@/client/live";
import type { EventView } from "@/client/records/events";
import { Tag } from "@/ui/Tag";
import { colors } from "@/ui/theme";
import { clockLeft } from "../eventTexts";
import { eventPhase } from "../eventView";

/** The time until an event begins, and then until it ends. */
export function ClockChip({ event }: { event: EventView }) {
  const now = useNow(1000);
  const phase = eventPhase(event, now);
  // The phase picks the goal, so the countdown jumps to the end time once the event starts.
  const until = phase === "upcoming" ? event.startsAt : event.endsAt;
  const over = phase === "ended";
  return (
    <Tag
      text={over ? "ENDED" : clockLeft(until - now)}
      color={over ? "#8f88a0" : "#2b2350"}
      size={12}
      style={{ borderColor: colors.white }}
    />
  );
}
