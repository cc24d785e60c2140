/*
 * Picks the one extra a building's sheet offers by its type: a button to another place, the
 * hospital's panel, or nothing. Most need the building to stand first; the heroes' button depends
 * on owning heroes instead.
 */
import { useGame } from "@/client/game";
import type { PlayerState } from "@/client/records/player";
import type { BuildingType } from "@/rules";
import { CoachSpot } from "@/ui/coach";
import { Button } from "@/ui/controls/buttons";
import { openPlace } from "@/ui/ways/places";
import { HospitalPanel } from "../hospital/HospitalPanel";

type Props = { type: BuildingType; level: number; me: PlayerState; onClose: () => void };

/** What a building does besides growing, or the way there. */
export function Extras({ type, level, me, onClose }: Props) {
  // Comes before the check for level 0, so heroes already owned can be reached even while their
  // house is not built.
  if (type === "heroHouse" && me.heroes.length > 0) {
    const title = `See all heroes (${me.heroes.length})`;
    return <Button variant="info" icon="🦸" title={title} onPress={() => openPlace("heroes")} />;
  }
  if (level === 0) return null;
  switch (type) {
    case "barracks":
      return (
        <CoachSpot id="sheet:train">
          <Button
            variant="info"
            icon="⚔️"
            title={me.trainQueue ? "Training… open daycare" : "Train babies"}
            onPress={() => {
              // The sheet is closed before the training opens; the other buttons leave the way to
              // openPlace and do not call onClose.
              onClose();
              useGame.getState().openTrain();
            }}
          />
        </CoachSpot>
      );
    case "hospital":
      return <HospitalPanel />;
    case "buddyHall":
      return (
        <Button
          variant="info"
          icon="💞"
          title="Open Best Buddies"
          onPress={() => openPlace("buddies")}
        />
      );
    case "university":
      return (
        <CoachSpot id="sheet:research">
          <Button
            variant="info"
            icon="📚"
            title="Open research tree"
            onPress={() => openPlace("university")}
          />
        </CoachSpot>
      );
    // Also reached by a Hero House without heroes.
    default:
      return null;
  }
}
