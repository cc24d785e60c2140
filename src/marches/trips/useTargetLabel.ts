import { useGame } from "@/client/game";
import type { March } from "@/client/records/trips";
import { targetLabel } from "./tripTexts";

/** What stands at a trip's target right now. */
export const useTargetLabel = (march: March) =>
  useGame(({ objects }) => targetLabel(march, objects[march.targetId]));
