import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { BUILDINGS, type BuildingType } from "@/rules";
import { LevelBadge } from "@/ui/controls/buttons";
import { SceneImage } from "@/ui/pictures/SceneImage";
import { castleTier, CITY_SPRITES } from "@/ui/pictures/sprites";
import type { CityLayout } from "../plan/cityLayout";
import { UpgradeMark } from "../stage/badges";
import { Sign } from "../stage/Sign";
import { Standing } from "../stage/Standing";
import type { BuildingStatus } from "./buildingStatus";
import { TimePill } from "./JobBubble";

type Props = BuildingStatus & {
  layout: CityLayout;
  locked: boolean;
  onOpen: (type: BuildingType) => void;
};

/** The Cookie Wall, across the front edge of the main island. */
export const WallSpot = memo(function WallSpot(props: Props) {
  const { level, badgeColor, mark, timeLeft, sign, layout, locked, onOpen } = props;
  const { wallLeft, wallW, wallBase, W } = layout;
  const { source, aspect } =
    level > 0 ? CITY_SPRITES.wallStages[castleTier(level)] : CITY_SPRITES.wallWood;
  const height = wallW / aspect;
  const picture = { left: wallLeft, top: wallBase - height, width: wallW, height };
  const touch = { ...picture, top: wallBase - 0.8 * height, height: 0.8 * height };
  const open = () => onOpen("wall");
  return (
    <>
      <Standing
        id="wall"
        label={BUILDINGS.wall.name}
        picture={picture}
        touch={touch}
        onPress={open}
      >
        <SceneImage source={source} style={s.full} />
        <View style={s.badges}>
          {level > 0 && <LevelBadge level={level} color={badgeColor} />}
          {mark && <UpgradeMark mark={mark} base={wallBase} />}
        </View>
        {timeLeft !== null && (
          <View style={s.bubble}>
            <TimePill timeLeft={timeLeft} />
          </View>
        )}
      </Standing>
      <Sign
        x={wallLeft + wallW / 2}
        y={wallBase + 10}
        cityW={W}
        text={sign}
        dark={locked}
        onPress={open}
      />
    </>
  );
});

const s = StyleSheet.create({
  full: { width: "100%", height: "100%" },
  badges: {
    position: "absolute",
    left: "50%",
    bottom: "62%",
    marginLeft: -13,
    minWidth: 26,
    alignItems: "center",
  },
  bubble: { position: "absolute", left: "50%", bottom: "62%", marginLeft: 20 },
});
