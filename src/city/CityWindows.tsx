import { BuildingBubble } from "@/buildings/BuildingBubble";
import { BuildingSheet } from "@/buildings/BuildingSheet";
import { LittleSheet } from "@/buildings/LittleSheet";
import { WallDefence } from "@/buildings/WallDefence";
import type { PlayerState } from "@/client/records/player";
import type { BuildingType } from "@/rules";
import type { WindowRect } from "@/ui/measure";
import { BuildChooser } from "./BuildChooser";

export type CityWindow =
  | { kind: "bubble"; type: BuildingType; place: WindowRect }
  | { kind: "building"; type: BuildingType; upgradeOnly?: boolean }
  | { kind: "wallHeroes" }
  | { kind: "plot"; spot: number }
  | { kind: "little"; spot: number; type?: BuildingType };

type Props = {
  me: PlayerState;
  open: CityWindow;
  onOpen: (next: CityWindow | null) => void;
};

/** What a tap in the City has opened. */
export function CityWindows({ me, open, onOpen }: Props) {
  const close = () => onOpen(null);
  switch (open.kind) {
    case "bubble": {
      const { type, place } = open;
      const x = place.x + place.width / 2;
      return (
        <BuildingBubble
          type={type}
          me={me}
          at={{ x, y: place.y }}
          light={{ x, y: place.y + place.height / 2, r: place.width }}
          onUpgrade={(what) =>
            onOpen(what ? { kind: what } : { kind: "building", type, upgradeOnly: true })
          }
          onAct={close}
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
      return <LittleSheet me={me} spot={open.spot} type={open.type} onClose={close} />;
  }
}
