/*
 * Draws a building of the main island in three separate pieces: the picture to touch, the sign
 * with its badges, and the bubble with the builders' time. All three work out the same picture box
 * from the same props, so sign and bubble follow the picture when its look or size changes.
 * Picture and sign are memoized and get no remaining time, so the countdown renders just the
 * bubble anew. That holds as long as the parent passes an onOpen that stays the same.
 */
import { memo } from "react";
import { StyleSheet } from "react-native";
import { BUILDINGS, type BuildingType } from "@/rules";
import { CastleFire } from "@/scene/CastleFire";
import { LevelBadge } from "@/ui/controls/buttons";
import { SceneImage } from "@/ui/pictures/SceneImage";
import { RoleMark, UpgradeMark } from "../stage/badges";
import { BuildWork } from "../stage/BuildWork";
import { RISE, signLine, standing, touchable } from "../stage/places";
import { Sign } from "../stage/Sign";
import { Standing } from "../stage/Standing";
import { useLifeClock } from "../view/useLifeClock";
import { buildingLook, type BuildingStatus } from "./buildingStatus";
import { JobBubble } from "./JobBubble";

export type BuildingProps = Omit<BuildingStatus, "timeLeft"> & {
  type: Exclude<BuildingType, "wall">;
  /** Its foot point. */
  x: number;
  /**
   * The y of the foot point. Build work, fire and upgrade mark get it too.
   */
  base: number;
  /** Of a built one's picture. */
  width: number;
  cityW: number;
  onOpen: (type: BuildingType) => void;
};

type SpotProps = BuildingProps & {
  /** Until when it burns. */
  burningUntil?: number | null;
};

/**
 * The scale belongs to the look, not to the spot: at a width of 100, a scale of 0.8 would give a
 * picture 80 wide on the same foot point.
 */
function lookOf({ type, level, inWork, x, base, width }: BuildingProps) {
  const { sprite, scale } = buildingLook(type, level, inWork);
  return { sprite, picture: standing({ x, base }, width * scale, sprite) };
}

/** A building of the main island. */
export const BuildingSpot = memo(function BuildingSpot(props: SpotProps) {
  // A building at level 0 gets the touch area for RISE.low. The fire depends on burningUntil being
  // set; the time itself is not compared here.
  const { type, level, inWork, burningUntil, base, onOpen } = props;
  const { sprite, picture } = lookOf(props);
  return (
    <Standing
      id={type}
      label={BUILDINGS[type].name}
      picture={picture}
      touch={touchable(picture, level > 0 ? RISE.built : RISE.low)}
      coach={`city:${type}`}
      onPress={() => onOpen(type)}
    >
      <SceneImage source={sprite.source} style={s.full} />
      {inWork && <BuildWork width={picture.width} base={base} />}
      {burningUntil != null && <Fire until={burningUntil} size={picture.width} base={base} />}
    </Standing>
  );
});

/**
 * A component of its own because hooks may not be called conditionally: this way the clock is used
 * just while a fire is mounted.
 */
function Fire({ base, ...fire }: { base: number; until: number; size: number }) {
  return <CastleFire {...fire} clock={useLifeClock(base)} />;
}

/** The Buddy Clubhouse stands so near before the Hero House that one name would cover the other. */
const NAME_ROOM = 7;

/** How a building fares, and its name until it is built. */
export const BuildingSign = memo(function BuildingSign(props: BuildingProps) {
  // The Hero House moves its line up by NAME_ROOM only while it has a sign text, so without one
  // its badges stay at the usual height.
  const { type, level, badgeColor, mark, sign, x, base, cityW, onOpen } = props;
  const { picture } = lookOf(props);
  return (
    <Sign
      x={x}
      y={signLine(picture) - (sign && type === "heroHouse" ? NAME_ROOM : 0)}
      cityW={cityW}
      text={sign}
      badges={
        <>
          <RoleMark type={type} />
          {level > 0 && (
            <LevelBadge level={level} color={badgeColor} size={type === "keep" ? 30 : 26} />
          )}
          {mark && <UpgradeMark mark={mark} base={base} arrow={level > 0 ? "corner" : "high"} />}
        </>
      }
      onPress={() => onOpen(type)}
    />
  );
});

/** How long its builders still need: all of it that changes each second. */
export function BuildingJob(props: BuildingProps & { timeLeft: string }) {
  // Not memoized, as timeLeft differs on nearly every render anyway.
  const { type, cityW, timeLeft, onOpen } = props;
  const { picture } = lookOf(props);
  return (
    <JobBubble picture={picture} cityW={cityW} timeLeft={timeLeft} onPress={() => onOpen(type)} />
  );
}

const s = StyleSheet.create({ full: { width: "100%", height: "100%" } });
