import type { PlayerState } from "@/client/player";

type Queues = Pick<PlayerState, "buildings" | "buildQueue" | "researchQueue" | "trainQueue">;

/** Builders, teachers and Training Camp that wait for work. */
export function idleQueues({ buildings, buildQueue, researchQueue, trainQueue }: Queues): number {
  const teachers = (buildings.university ?? 0) > 0;
  return [!buildQueue, !trainQueue, teachers && !researchQueue].filter(Boolean).length;
}
