import { memo } from "react";
import { BuildingsButton } from "@/buildings/BuildingsButton";
import { useGame } from "@/client/game";
import { useLiveResources } from "@/client/live";
import { CityMarches } from "@/marches/trips/CityMarches";
import type { BuildingType } from "@/rules";
import { SceneHud } from "@/scene/SceneHud";

type Props = {
  /** Opens a building's sheet, wherever the building stands. */
  onBuilding: (type: BuildingType) => void;
};

/** The City's corners. What is open over the City never draws them anew. */
export const CityHud = memo(function CityHud({ onBuilding }: Props) {
  return (
    <SceneHud guideLow trips={<CityMarches />} onOpenWall={() => onBuilding("wall")}>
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
