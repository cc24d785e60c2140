import type { Rally } from "@/client/records/trips";
import type { WorldObject } from "@/client/records/world";
import { maxGuardSize, maxMarchSize, type Effects } from "@/rules";

/** What babies are sent for; without one the target decides. */
export type Purpose = "rally" | "rallyJoin" | "reinforce";

type Mode = { header: string; send: string; face: "go" | "danger" };

/** How the composer speaks of a trip. */
export function tripMode({ kind }: WorldObject, purpose?: Purpose): Mode {
  switch (purpose) {
    case "reinforce":
      return { header: "HELP GUARD", send: "HELP GUARD!", face: "go" };
    case "rally":
      return { header: "START A RALLY", send: "START RALLY!", face: "danger" };
    case "rallyJoin":
      return { header: "JOIN RALLY", send: "JOIN RALLY!", face: "go" };
  }
  const header = "SEND BABIES";
  if (kind === "node") return { header, send: "GATHER!", face: "go" };
  return { header, send: kind === "monster" ? "TICKLE!" : "PILLOW FIGHT!", face: "danger" };
}

/** Babies who join others need no hero of their own. */
export const bringsHeroes = (purpose?: Purpose) => !purpose || purpose === "rally";

/** How many babies the trip may hold. */
export function tripRoom(fx: Effects, purpose?: Purpose, rally?: Rally): number {
  if (purpose === "reinforce") return maxGuardSize(fx);
  if (purpose !== "rallyJoin" || !rally) return maxMarchSize(fx);
  return Math.max(0, Math.min(maxMarchSize(fx), rally.cap - rally.babies));
}
