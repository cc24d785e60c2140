/*
 * Holds the one thing a building offers besides growing, as icon, label and a step to run.
 * buildingAction looks the type up in a fixed table after checking that the building stands. The
 * caller runs go with its own opener: hospital and wall use it, while the other entries ignore it
 * and go through openPlace.
 */
import type { PlayerState } from "@/client/records/player";
import type { BuildingType } from "@/rules";
import { openPlace } from "@/ui/ways/places";
import { levelOf } from "./bigBuilding";

/** Opens the building's own sheet, or something else of it by name. */
export type BuildingOpener = (what?: "wallHeroes") => void;

export type BuildingAction = { icon: string; label: string; go: (open: BuildingOpener) => void };

const ACTIONS: Partial<Record<BuildingType, BuildingAction>> = {
  barracks: { icon: "⚔️", label: "Train", go: () => openPlace("training") },
  university: { icon: "📚", label: "Research", go: () => openPlace("university") },
  heroHouse: { icon: "🤴", label: "Heroes", go: () => openPlace("heroes") },
  clanHall: { icon: "🛡️", label: "Clan", go: () => openPlace("clan") },
  buddyHall: { icon: "💞", label: "Buddies", go: () => openPlace("buddies") },
  hospital: { icon: "❤️", label: "Heal", go: (open) => open() },
  wall: { icon: "🤴", label: "Wall Heroes", go: (open) => open("wallHeroes") },
};

/** What a built building is for besides growing. */
export function buildingAction(
  type: BuildingType,
  me: Pick<PlayerState, "buildings" | "heroes">,
): BuildingAction | null {
  // A building missing from the player's record counts as level 0 and offers nothing.
  if (levelOf(type, me) < 1) return null;
  // Without a hero there would be nothing to show.
  if (type === "heroHouse" && me.heroes.length === 0) return null;
  return ACTIONS[type] ?? null;
}
