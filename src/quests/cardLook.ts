import type { EventView } from "@/client/records/events";
import { type Biome, eventInfo, eventSeason, eventTask, HOURLY_EVENTS, ownRow } from "@/rules";

/** The colours of an event's card, top to bottom, and the emoji that stands faintly in its corner. */
type CardLook = { border: string; bg: readonly [string, string]; mark: string };

const BIOME_LOOKS: Record<Biome, CardLook> = {
  grass: { border: "#3e9b4f", bg: ["#e9fbe4", "#bfeeb0"], mark: "🌿" },
  mud: { border: "#9a6a3c", bg: ["#fbefe0", "#ecc9a0"], mark: "🥧" },
  swamp: { border: "#2f8f84", bg: ["#e2f8f3", "#a9e3d6"], mark: "🐸" },
};

export function cardLook(event: Pick<EventView, "id" | "kind">): CardLook {
  const theme = eventSeason(event)?.theme;
  if (theme) {
    return { border: theme.banner, bg: [theme.card, shade(theme.card, -0.12)], mark: theme.emoji };
  }
  if (event.kind !== "daily") {
    const mark = ownRow(HOURLY_EVENTS, event.kind)?.emoji ?? "⏰";
    return { border: "#4a6fe0", bg: ["#e8f0ff", "#c8d8ff"], mark };
  }
  return BIOME_LOOKS[eventTask(eventInfo(event.id))?.biome ?? "grass"];
}

/** The colour of an event's clock and label. */
export const kindColor = (event: Pick<EventView, "id" | "kind">) =>
  eventSeason(event)?.theme.banner ?? (event.kind === "daily" ? "#45b86b" : "#4a9df0");

/** A "#rrggbb" colour lightened by an amount up to 1, or darkened by one down to -1. */
export function shade(color: string, amount: number): string {
  const rgb = parseInt(color.slice(1), 16);
  const channels = [rgb >> 16, (rgb >> 8) & 255, rgb & 255].map((channel) =>
    Math.round(amount > 0 ? channel + (255 - channel) * amount : channel * (1 + amount)),
  );
  return `#${channels.map((channel) => channel.toString(16).padStart(2, "0")).join("")}`;
}
