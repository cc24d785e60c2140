import { useState } from "react";
import { useGame } from "@/client/game";
import type { CribHold } from "@/client/records/crib";
import type { Rally } from "@/client/records/trips";
import type { Tile, WorldObject } from "@/client/records/world";
import { MarchComposer } from "@/marches/composer/MarchComposer";
import { SupplyModal } from "@/marches/composer/SupplyModal";
import { MonsterModal } from "@/marches/targets/MonsterModal";
import { NodeModal } from "@/marches/targets/NodeModal";
import { CastleModal } from "./cards/CastleModal";
import { CribModal } from "./cards/CribModal";
import { LandModal } from "./cards/LandModal";
import { targetOf, titleOf, type Choice } from "./tileTarget";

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
  const [choice, setChoice] = useState<Choice | null>(null);
  const [rally, setRally] = useState<Rally>();
  const listed = useGame(({ rallies }) => rallies.find(({ id }) => id === rally?.id));
  // it fills up while the player picks babies; once it is over, it stays as it was last seen
  if (listed && listed !== rally) setRally(listed);
  const help = (purpose: Choice, joined?: Rally) => {
    setRally(joined);
    setChoice(purpose);
  };
  const back = () => setChoice(null);

  if (obj && choice) {
    if (choice === "supply") return <SupplyModal target={obj} onBack={back} onClose={onClose} />;
    return (
      <MarchComposer
        target={targetOf(obj, choice, rally)}
        title={titleOf(obj)}
        purpose={choice === "attack" ? undefined : choice}
        rally={rally}
        onBack={back}
        onClose={onClose}
      />
    );
  }
  const attack = () => help("attack");
  switch (obj?.kind) {
    case "monster":
      return <MonsterModal monster={obj} onAttack={attack} onClose={onClose} />;
    case "node":
      return <NodeModal node={obj} onGather={attack} onClose={onClose} />;
    case "castle":
      return <CastleModal castle={obj} onAttack={attack} onHelp={help} onClose={onClose} />;
    case "crib":
      if (!crib) break;
      return <CribModal {...crib} status={obj.ownerName ?? ""} onHelp={help} onClose={onClose} />;
  }
  return <LandModal tile={tile} onClose={onClose} />;
}
