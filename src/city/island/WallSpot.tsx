/*
 * Draws the wall in two separate layers, so that the heroes can stand between them: the picture
 * that takes taps, and later the badge, countdown and sign. Both layers get their box from lookOf,
 * which keeps the marks fixed to the picture whatever its stage. The marks let taps through to the
 * wall, while the sign opens the same window by itself.
 */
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

type Props = {
  level: number;
  layout: CityLayout;
  onOpen: (type: BuildingType) => void;
};

/**
 * Hangs the picture up from wallBase: the width is fixed by the layout, and the height follows
 * from the aspect of the stage shown. A wall 240 wide with an aspect of 2 is 120 high, so its top
 * is wallBase - 120. Level 0 shows the wooden wall and must not reach castleTier.
 */
function lookOf(level: number, { wallLeft, wallW, wallBase }: CityLayout) {
  const { source, aspect } =
    level > 0 ? CITY_SPRITES.wallStages[castleTier(level)] : CITY_SPRITES.wallWood;
  const height = wallW / aspect;
  return { source, picture: { left: wallLeft, top: wallBase - height, width: wallW, height } };
}

/** The Cookie Wall, across the front edge of the main island. */
export const WallSpot = memo(function WallSpot({ level, layout, onOpen }: Props) {
  const { source, picture } = lookOf(level, layout);
  const { top, height } = picture;
  // The touch area leaves out the top fifth but keeps the lower edge: a picture from 200 to 300
  // takes taps from 220 to 300.
  return (
    <Standing
      id="wall"
      label={BUILDINGS.wall.name}
      picture={picture}
      touch={{ ...picture, top: top + 0.2 * height, height: 0.8 * height }}
      onPress={() => onOpen("wall")}
    >
      <SceneImage source={source} style={s.full} />
    </Standing>
  );
});

/**
 * Being locked is told apart from the "lock" mark: the mark also appears when resources are
 * lacking, whereas `locked` is about the Playhouse level alone and darkens the sign.
 */
type SignProps = Props &
  Pick<BuildingStatus, "badgeColor" | "mark" | "timeLeft" | "sign"> & { locked: boolean };

/** How the wall fares, before the heroes who stand on it. */
export const WallSign = memo(function WallSign(props: SignProps) {
  const { level, badgeColor, mark, timeLeft, sign, layout, locked, onOpen } = props;
  const { wallLeft, wallW, wallBase, W } = layout;
  // Before the wall is built there is no level badge, and the countdown keeps its higher place.
  // From level 1 on, besideSign comes last in the style list and moves it down beside the sign.
  return (
    <>
      <View style={[s.marks, lookOf(level, layout).picture]}>
        <View style={s.badges}>
          {level > 0 && <LevelBadge level={level} color={badgeColor} />}
          {mark && <UpgradeMark mark={mark} base={wallBase} arrow="low" />}
        </View>
        {timeLeft !== null && (
          <View style={[s.bubble, level > 0 && s.besideSign]}>
            <TimePill timeLeft={timeLeft} />
          </View>
        )}
      </View>
      <Sign
        x={wallLeft + wallW / 2}
        y={wallBase + 10}
        cityW={W}
        text={sign}
        dark={locked}
        onPress={() => onOpen("wall")}
      />
    </>
  );
});

const s = StyleSheet.create({
  full: { width: "100%", height: "100%" },
  marks: { position: "absolute", pointerEvents: "none" },
  badges: {
    position: "absolute",
    left: "50%",
    bottom: "62%",
    marginLeft: -13,
    minWidth: 26,
    alignItems: "center",
  },
  bubble: { position: "absolute", left: "50%", bottom: "62%", marginLeft: 20 },
  // further up it would hide a hero's face
  besideSign: { bottom: -12, marginLeft: 40, marginRight: -40 },
});
