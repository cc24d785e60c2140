import type { BuildJob, PlayerState } from "@/client/records/player";
import type { BuildingType } from "@/rules";

export const levelOf = (type: BuildingType, { buildings }: Pick<PlayerState, "buildings">) =>
  buildings[type] ?? 0;

/** The job that raises a big building. Its little twin's jobs name the same type. */
export function ownJob(
  type: BuildingType,
  { buildQueue }: Pick<PlayerState, "buildQueue">,
): BuildJob | null {
  return buildQueue?.building === type && buildQueue.little == null ? buildQueue : null;
}
