import { memo } from "react";
import { StyleSheet } from "react-native";
import { LITTLE_BUILDINGS, type BuildingType } from "@/rules";
import { LevelBadge } from "@/ui/controls/buttons";
import { SceneImage } from "@/ui/pictures/SceneImage";
import { BUILDING_SPRITES, LITTLE_SPRITES } from "@/ui/pictures/sprites";
import { RoleDisc } from "../stage/badges";
import { BuildWork } from "../stage/BuildWork";
import { RISE, signLine, standing, touchable } from "../stage/places";
import { Sign } from "../stage/Sign";
import { Standing } from "../stage/Standing";
import type { SpotProps } from "./spots";

type Props = SpotProps & {
  type: BuildingType;
  level: number;
  /** Builders are at work on it. */
  inWork: boolean;
};

function pictureOf({ type, level, x, base, width }: Props) {
  const sprite = level > 0 ? LITTLE_SPRITES[type] : BUILDING_SPRITES.construction;
  return { sprite, picture: standing({ x, base }, (level > 0 ? 0.9 : 0.6) * width, sprite) };
}

export const LittleSpotView = memo(function LittleSpotView(props: Props) {
  const { id, spot, type, base, inWork, onOpen } = props;
  const { sprite, picture } = pictureOf(props);
  return (
    <Standing
      id={id}
      label={LITTLE_BUILDINGS[type].name}
      picture={picture}
      touch={touchable(picture, RISE.low)}
      onPress={() => onOpen({ kind: "little", spot })}
    >
      <SceneImage source={sprite.source} style={s.full} />
      {inWork && <BuildWork width={picture.width} base={base} />}
    </Standing>
  );
});

/** A little building's badges, and its name until it is built. */
export const LittleSign = memo(function LittleSign(props: Props) {
  const { spot, type, level, x, cityW, inWork, onOpen } = props;
  const { name, emoji } = LITTLE_BUILDINGS[type];
  return (
    <Sign
      x={x}
      y={signLine(pictureOf(props).picture)}
      cityW={cityW}
      text={level > 0 ? null : `Building ${name}`}
      badges={
        <>
          <RoleDisc icon={inWork ? "🔨" : emoji} size={18} />
          {level > 0 && <LevelBadge level={level} size={22} />}
        </>
      }
      onPress={() => onOpen({ kind: "little", spot })}
    />
  );
});

const s = StyleSheet.create({ full: { width: "100%", height: "100%" } });
