import { memo } from "react";
import { BuildingsButton } from "@/buildings/BuildingsButton";
import { useGame } from "@/client/game";
import { useLiveResources } from "@/client/live";
import { CityMarches } from "@/marches/trips/CityMarches";
import type { BuildingType } from "@/rules";
import { SceneHud } from "@/scene/SceneHud";
import { useSight } from "./view/sight";

type Props = {
  /** The height of the City's shore, where the guide stands. */
  shore: number;
  /** Opens a building's sheet, wherever the building stands. */
  onBuilding: (type: BuildingType) => void;
};

/** The City's corners. What is open over the City never draws them anew. */
export const CityHud = memo(function CityHud({ shore, onBuilding }: Props) {
  // further up, buildings and guardians lie beside the guide's face
  const inland = useSight(({ bottom }) => bottom < shore - 8);
  return (
    <SceneHud
      guideLow
      guideFolded={inland}
      trips={<CityMarches />}
      onOpenWall={() => onBuilding("wall")}
    >
      <Buildings onPick={onBuilding} />
    </SceneHud>
  );
});

/** Stands apart, since the live resources draw it anew each second. */
function Buildings({ onPick }: { onPick: (type: BuildingType) => void }) {
  const me = useGame((game) => game.me);
  const live = useLiveResources();
  return me && live && <BuildingsButton me={me} have={live.resources} onPick={onPick} />;
}
