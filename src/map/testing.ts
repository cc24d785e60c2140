import type { March } from "@/client/records/trips";
import type { WorldObject } from "@/client/records/world";
import { emptyTroops } from "@/rules";

/** A thing of the world; without changes the Playhouse of player 7. */
export const thing = (changes: Partial<WorldObject> = {}): WorldObject => ({
  id: 1,
  kind: "castle",
  subtype: "",
  x: 100,
  y: 100,
  level: 1,
  amount: 100,
  ownerId: 7,
  ...changes,
});

/** A trip of 100 seconds, ten tiles to the south-east. */
export const trip = (changes: Partial<March> = {}): March => ({
  id: 1,
  playerId: 7,
  playerName: "Lulla",
  clanId: null,
  kind: "monster",
  phase: "outbound",
  phaseStartedAt: 0,
  phaseEndsAt: 100_000,
  sx: 100,
  sy: 100,
  ex: 110,
  ey: 100,
  homeX: 100,
  homeY: 100,
  targetId: 2,
  targetX: 110,
  targetY: 100,
  troops: emptyTroops(),
  heroes: [],
  load: {},
  gatherRate: 0,
  battle: null,
  ...changes,
});
