import type { Rally } from "@/client/records/trips";
import type { WorldObject } from "@/client/records/world";
import type { Purpose } from "@/marches/composer/tripMode";
import { nodeName } from "@/marches/trips/tripTexts";

/** For what the player sends babies or treats. Monsters are tickled and nodes emptied by "attack" too. */
export type Choice = Purpose | "attack" | "supply";

/** What stands over the trip that is put together. Monsters name themselves. */
export function titleOf({ kind, subtype, level, ownerName }: WorldObject): string {
  if (kind === "castle") return `${ownerName ?? "A"}'s Playhouse`;
  if (kind === "crib") return "Royal Crib";
  if (kind === "monster") return "";
  return `${nodeName(subtype) ?? "Treats"} Lv ${level}`;
}

/** Where the babies go: who joins a rally in the crib is sent to its leader. */
export function targetOf(object: WorldObject, choice: Choice, rally?: Rally): WorldObject {
  if (object.kind !== "crib" || choice !== "rallyJoin" || !rally) return object;
  const { castleId: id, castleX: x, castleY: y, leaderId, leaderName } = rally;
  return { ...object, id, x, y, kind: "castle", ownerId: leaderId, ownerName: leaderName };
}
