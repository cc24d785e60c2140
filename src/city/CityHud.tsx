import { memo } from "react";
import { BuildingsButton } from "@/buildings/BuildingsButton";
import { CityMarches } from "@/marches/trips/CityMarches";
import type { BuildingType } from "@/rules";
import { SceneHud } from "@/scene/SceneHud";
import { GuideBubble } from "@/tutorial/GuideBubble";
import { useSight } from "./view/sight";

type Props = {
  /** The height of the City's shore, where the guide stands. */
  shore: number;
  /** Opens a building's sheet, wherever the building stands. */
  onBuilding: (type: BuildingType) => void;
};

/** The City's corners. What is open over the City never draws them anew. */
export const CityHud = memo(function CityHud({ shore, onBuilding }: Props) {
  return (
    <SceneHud
      lowGuide={<ShoreGuide shore={shore} />}
      trips={<CityMarches />}
      onOpenWall={() => onBuilding("wall")}
    >
      <BuildingsButton onPick={onBuilding} />
    </SceneHud>
  );
});

/** Only his face: further up, buildings and guardians lie beside it. */
function ShoreGuide({ shore }: { shore: number }) {
  const inland = useSight(({ bottom }) => bottom < shore - 8);
  return <GuideBubble folded={inland} />;
}
