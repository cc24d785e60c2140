import type { March } from "@/client/records/trips";
import type { WorldObject } from "@/client/records/world";
import type { World } from "../things/placeAll";
import { tripColor } from "./tripFigure";

/** A trip as the map shows it. */
export type ShownTrip = {
  march: March;
  color: string;
  mine: boolean;
  /** What the node holds at which it gathers. */
  resource?: string;
};

export function showTrip(
  march: March,
  me: World["me"],
  objects: readonly WorldObject[],
): ShownTrip {
  const target = march.kind === "gather" && objects.find(({ id }) => id === march.targetId);
  return {
    march,
    color: tripColor(march, me),
    mine: march.playerId === me.id,
    resource: target ? target.subtype : undefined,
  };
}
