/*
 * Maps an event to a button: its label, its icon and the action that leads to where points are
 * scored. The kind decides first, and loop quests are then split by what they score. The shared
 * destinations hold icon and action without a label, so several events can reuse one under their
 * own wording.
 */
import { serverNow, useGame } from "@/client/game";
import type { EventView } from "@/client/records/events";
import {
  BIOME_INFO,
  dailyEventAt,
  eventInfo,
  eventTask,
  LOOP_SCORING_LABELS,
  loopQuest,
  type LoopScoring,
  type TimedEvent,
} from "@/rules";
import { replaceScreen } from "@/ui/ways/goTo";
import { openPlace } from "@/ui/ways/places";

/** The button that leads to where an event scores. */
type EventGo = { label: string; icon: string; go: () => void };

const toMap = { icon: "🗺️", go: () => openPlace("map") };
const toCity = { icon: "🔨", go: () => openPlace("city") };
const toLab = { icon: "📚", go: () => replaceScreen("/university") };
const toHeroes = { icon: "🎂", go: () => replaceScreen("/hero") };
/**
 * Takes two actions: it opens the city and then the training through the game store.
 */
const toTraining = {
  icon: "⚔️",
  go() {
    openPlace("city");
    useGame.getState().openTrain();
  },
};

export function eventGo({ id, kind }: Pick<EventView, "id" | "kind">): EventGo {
  switch (kind) {
    case "daily":
      return { label: toBiome(eventInfo(id)), ...toMap };
    case "season":
      // A season has no biome of its own, so it borrows that of the daily event running now by
      // server time. A daily event uses its own id instead and names the biome of its own day.
      return { label: toBiome(dailyEventAt(serverNow())), ...toMap };
    case "loop":
      // A quest that is no longer found is treated as a raid, so the button still leads somewhere.
      return loopGo(loopQuest(id)?.quest.scoring ?? "raid");
    case "monsters":
      return { label: "Find monsters", ...toMap };
    case "gathering":
      return { label: "Go gather", ...toMap };
    case "training":
      return { label: "Train babies", ...toTraining };
    case "research":
      return { label: "Go to Research Lab", ...toLab };
    case "building":
      return { label: "Upgrade buildings", ...toCity };
    default:
      return { label: "Grow stronger", ...toCity };
  }
}

/**
 * Without a task there is no biome to name, and the label falls back to the map in general.
 */
function toBiome(day: TimedEvent | null): string {
  const task = eventTask(day);
  return task ? `Go to the ${BIOME_INFO[task.biome].name}` : "Go to the map";
}

/**
 * Scorings not listed here, such as "raid" and "power", lead to the map.
 */
const LOOP_PLACES: Partial<Record<LoopScoring, Omit<EventGo, "label">>> = {
  research: toLab,
  build: toCity,
  hero: toHeroes,
};

const loopGo = (scoring: LoopScoring): EventGo => ({
  label: LOOP_SCORING_LABELS[scoring]?.go ?? "Go to the map",
  ...(LOOP_PLACES[scoring] ?? toMap),
});
