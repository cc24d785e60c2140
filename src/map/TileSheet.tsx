import { useState } from "react";
import type { CribHold } from "@/client/records/crib";
import type { Rally } from "@/client/records/trips";
import type { Tile, WorldObject } from "@/client/records/world";
import { CastleModal } from "./cards/CastleModal";
import { CribModal } from "./cards/CribModal";
import { LandModal } from "./cards/LandModal";
import type { Choice } from "./tileTarget";

type Props = {
  tile: Tile;
  /** What stands there. */
  obj?: WorldObject;
  /** Only for the Royal Crib. */
  crib?: { hold: CribHold | null; open: boolean };
  onClose: () => void;
};

/** What opens when the player taps the map: the card of what stands there, then the trip that is sent to it. */
export function TileSheet({ tile, obj, crib, onClose }: Props) {
  const [, setChoice] = useState<{ choice: Choice; rally?: Rally } | null>(null);
  const help = (choice: Choice, rally?: Rally) => setChoice({ choice, rally });
  if (obj?.kind === "crib" && crib) {
    return <CribModal {...crib} status={obj.ownerName ?? ""} onHelp={help} onClose={onClose} />;
  }
  if (obj?.kind === "castle") {
    return <CastleModal castle={obj} onAttack={() => help(true)} onHelp={help} onClose={onClose} />;
  }
  return <LandModal tile={tile} onClose={onClose} />;
}
