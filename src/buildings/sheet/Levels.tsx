/*
 * Feeds the cards with all levels of a building, the level reached and the one its own job is
 * building; memo skips this while the props are unchanged.
 */
import { memo } from "react";
import type { PlayerState } from "@/client/records/player";
import type { BuildingType } from "@/rules";
import { levelOf, ownJob } from "../bigBuilding";
import { LevelCards } from "./LevelCards";
import { allLevels } from "./nextLevel";

type Props = { type: BuildingType; me: PlayerState };

export const Levels = memo(function Levels({ type, me }: Props) {
  return (
    <LevelCards
      levels={allLevels(type, me)}
      current={levelOf(type, me)}
      building={ownJob(type, me)?.toLevel}
    />
  );
});
