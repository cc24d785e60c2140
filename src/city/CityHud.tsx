import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { BuildingsButton } from "@/buildings/BuildingsButton";
import { ShieldLockPill } from "@/marches/shield/ShieldLockPill";
import { CityMarches } from "@/marches/trips/CityMarches";
import { IncomingBanner } from "@/marches/trips/IncomingBanner";
import { useCrowded } from "@/marches/trips/useCrowded";
import { CribBubble } from "@/quests/crib/CribBubble";
import { QuestBanner } from "@/quests/hud/QuestBanner";
import type { BuildingType } from "@/rules";
import { SceneNews } from "@/scene/SceneNews";
import { SceneTiles } from "@/scene/SceneTiles";
import { GuideBubble } from "@/tutorial/GuideBubble";
import { HUD_TILE_WIDTH, hudColumns } from "@/ui/hud/HudTile";
import { useLow, useScaled } from "@/ui/scale";
import { space } from "@/ui/theme";
import { useSight } from "./view/sight";

type Props = {
  /** The height of the City's shore, where the guide stands. */
  shore: number;
  /** Opens a building's sheet, wherever the building stands. */
  onBuilding: (type: BuildingType) => void;
};

/** The City's corners. What is open over the City never draws them anew. */
export const CityHud = memo(function CityHud({ shore, onBuilding }: Props) {
  const crowded = useCrowded();
  const low = useLow();
  const openWall = () => onBuilding("wall");
  const beside = useScaled()(HUD_TILE_WIDTH) + 2 * space.sm;
  return (
    <>
      {low ? (
        <SceneNews onOpenWall={openWall} />
      ) : (
        <View style={s.top}>
          <View style={[hudColumns.bubbles, !crowded && s.aboveNews]}>
            <QuestBanner />
            <CribBubble />
          </View>
          <View style={s.news}>
            <IncomingBanner onOpenWall={openWall} />
            <ShieldLockPill />
          </View>
        </View>
      )}
      <View style={[s.guide, { left: beside, right: beside }]}>
        <ShoreGuide shore={shore} />
      </View>
      <SceneTiles trips={<CityMarches />}>
        <BuildingsButton onPick={onBuilding} />
      </SceneTiles>
    </>
  );
});

/** Only his face: further up, buildings and guardians lie beside it. */
function ShoreGuide({ shore }: { shore: number }) {
  const inland = useSight(({ bottom }) => bottom < shore - 8);
  return <GuideBubble folded={inland} />;
}

/** Where the news begin. Only a second bubble pushes them further down. */
const NEWS_TOP = 168;

const s = StyleSheet.create({
  top: { position: "absolute", top: 0, left: 0, right: 0, pointerEvents: "box-none" },
  aboveNews: { minHeight: NEWS_TOP },
  news: { gap: space.sm, paddingHorizontal: space.md, pointerEvents: "box-none" },
  guide: {
    position: "absolute",
    bottom: space.xs,
    alignItems: "flex-start",
    pointerEvents: "box-none",
  },
});
