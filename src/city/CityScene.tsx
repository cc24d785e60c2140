import { memo, useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { BUILDING_TYPES, type BuildingType } from "@/rules";
import type { OpenCityWindow } from "./cityWindow";
import { FightScene } from "./fight/FightScene";
import type { Fights } from "./fight/useFights";
import { MainIsland } from "./island/MainIsland";
import type { CityLayout } from "./plan/cityLayout";
import type { CityPlan } from "./plan/cityPlan";
import { plotItems } from "./plots/plotItems";
import { Plots } from "./plots/Plots";
import { Clouds, GroundView } from "./stage/Ground";

type Props = {
  layout: CityLayout;
  plan: CityPlan;
  fights: Fights;
  onBuilding: (type: BuildingType) => void;
  onOpen: OpenCityWindow;
};

/** The whole picture of the City, from the ground up. What is open over it never draws it anew. */
export const CityScene = memo(function CityScene(props: Props) {
  const { layout, plan, fights, onBuilding, onOpen } = props;
  const job = useGame((game) => game.me?.buildQueue);
  const canBuildMore = useGame(({ me }) =>
    BUILDING_TYPES.some((type) => (me?.buildings[type] ?? 0) > 0),
  );
  const items = useMemo(() => plotItems(layout, plan, fights), [layout, plan, fights]);
  const { running, waiting } = fights;
  return (
    <View style={s.scene}>
      <GroundView layout={layout} />
      {/* behind all that stands: they would else hide what is said in a fight on the highest plots */}
      <Clouds layout={layout} />
      <Plots
        layout={layout}
        plan={plan}
        items={items}
        job={job}
        canBuildMore={canBuildMore}
        onOpen={onOpen}
      />
      <MainIsland layout={layout} onOpen={onBuilding}>
        {running && items.some(({ kind }) => kind === "fight") && (
          <FightScene key={running.spot} win={running} waiting={waiting} layout={layout} />
        )}
      </MainIsland>
    </View>
  );
});

const s = StyleSheet.create({ scene: { flex: 1 } });
