import { useMemo } from "react";
import type { PlayerState } from "@/client/records/player";
import type { BuildingType } from "@/rules";
import { levelOf, ownJob } from "../bigBuilding";
import { LevelCards } from "./LevelCards";
import { allLevels } from "./nextLevel";

type Props = { type: BuildingType; me: PlayerState };

export function Levels({ type, me }: Props) {
  const levels = useMemo(() => allLevels(type, me), [type, me]);
  return (
    <LevelCards levels={levels} current={levelOf(type, me)} building={ownJob(type, me)?.toLevel} />
  );
}
