/*
 * Draws a little building on its plot as two separate parts: the picture with its touch area, and
 * the sign with badges. Both get the picture's box from the same helper, so the sign stands on the
 * picture that is really shown, finished or not. The rules row decides what happens next: without
 * one the picture takes no press and the sign is left out. Pressing either part opens the same
 * window for the plot.
 */
import { memo } from "react";
import { StyleSheet } from "react-native";
import { LITTLE_BUILDINGS, ownRow, type BuildingType } from "@/rules";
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

/** None for a building of a newer server: it looks unbuilt, and nobody can touch it. */
const rowOf = (type: string) => ownRow(LITTLE_BUILDINGS, type);

function pictureOf({ type, level, x, base, width }: Props) {
  // Level 0 and a type without a row both end at the construction sprite, so LITTLE_SPRITES is
  // read for known types alone.
  const built = level > 0 && !!rowOf(type);
  const sprite = built ? LITTLE_SPRITES[type] : BUILDING_SPRITES.construction;
  // A finished building takes 0.9 of the plot's width and a site 0.6: with a width of 100 the
  // pictures are 90 and 60 wide. The height follows from the sprite's own aspect.
  return { sprite, picture: standing({ x, base }, (built ? 0.9 : 0.6) * width, sprite) };
}

export const LittleSpotView = memo(function LittleSpotView(props: Props) {
  const { id, spot, type, base, inWork, onOpen } = props;
  const { sprite, picture } = pictureOf(props);
  const row = rowOf(type);
  return (
    <Standing
      id={id}
      label={row?.name ?? ""}
      picture={picture}
      touch={touchable(picture, RISE.low)}
      onPress={row ? () => onOpen({ kind: "little", spot }) : undefined}
    >
      <SceneImage source={sprite.source} style={s.full} />
      {inWork && <BuildWork width={picture.width} base={base} />}
    </Standing>
  );
});

/** A little building's badges, and its name until it is built. */
export const LittleSign = memo(function LittleSign(props: Props) {
  const { spot, type, level, x, cityW, inWork, onOpen } = props;
  const row = rowOf(type);
  if (!row) return null;
  const { name, emoji } = row;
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
