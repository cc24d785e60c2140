/*
 * Turns the open window's kind into the sheet or bubble that belongs to it. It keeps no state:
 * every step from one window to the next goes through onOpen, and null closes. So the plot chooser
 * leads to the little building's sheet, and the bubble to an upgrade, by replacing the value that
 * the parent holds.
 */
import { BuildingBubble } from "@/buildings/BuildingBubble";
import { BuildingSheet } from "@/buildings/BuildingSheet";
import { LittleSheet } from "@/buildings/LittleSheet";
import { WallDefence } from "@/buildings/wall/WallDefence";
import type { PlayerState } from "@/client/records/player";
import type { BuildingType } from "@/rules";
import { BuildChooser } from "./BuildChooser";
import type { CityWindow } from "./cityWindow";
import type { CityLayout } from "./plan/cityLayout";
import { ZOOM, type Point } from "./view/zoom";

type Props = {
  me: PlayerState;
  layout: CityLayout;
  /**
   * The guardian's sheet is left out because it stays mounted in the parent, even with no plot, to
   * remember a running tickle.
   */
  open: Exclude<CityWindow, { kind: "guardian" }>;
  /** Where on screen stands what the window is about. */
  at: Point | null;
  onOpen: (next: CityWindow | null) => void;
};

/** What a tap in the City has opened. */
export function CityWindows({ me, layout, open, at, onOpen }: Props) {
  const close = () => onOpen(null);
  switch (open.kind) {
    case "bubble": {
      const { type, acting } = open;
      // Draws nothing until the point on screen is known, nor once an action is chosen. The window
      // still counts as open meanwhile, so the parent goes on zooming to the building.
      if (!at || acting) return null;
      return (
        <BuildingBubble
          type={type}
          me={me}
          {...bubblePlaces(layout, type, at)}
          onUpgrade={(what) =>
            onOpen(what ? { kind: what } : { kind: "building", type, upgradeOnly: true })
          }
          onAct={() => onOpen({ ...open, acting: true })}
          onClose={close}
        />
      );
    }
    case "building":
      return (
        <BuildingSheet
          type={open.type}
          upgradeOnly={open.upgradeOnly}
          onOpenBuilding={(type) => onOpen({ ...open, type })}
          onClose={close}
        />
      );
    case "wallHeroes":
      return <WallDefence me={me} onClose={close} />;
    case "plot":
      return (
        <BuildChooser
          me={me}
          onPickLittle={(type) => onOpen({ kind: "little", spot: open.spot, type })}
          onClose={close}
        />
      );
    case "little":
      // The type is set when the player comes from the chooser, and may be missing otherwise.
      return <LittleSheet me={me} spot={open.spot} type={open.type} onClose={close} />;
  }
}

/** The bubble points at the top of the enlarged building, and a circle around it stays bright. */
function bubblePlaces({ sprite, wallW, wallH }: CityLayout, type: BuildingType, { x, y }: Point) {
  // Layout sizes are those before zooming, while the point is already on screen, hence the factor
  // ZOOM below. With a sprite of 100, the bubble points 14 above the spot and the circle has a
  // radius of 75, both times ZOOM; the wall is measured by its own height and width.
  const [lift, reach] =
    type === "wall" ? [0.2 * wallH, 0.6 * wallW] : [0.14 * sprite, 0.75 * sprite];
  return { at: { x, y: y - lift * ZOOM }, light: { x, y, r: reach * ZOOM } };
}
