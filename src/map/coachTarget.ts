import type { Tile, WorldObject } from "@/client/records/world";
import { distance, isTitan } from "@/rules";

/** What the guide wants to point at on the map. */
type MapWant = "monster" | "node";

function suits({ kind, subtype, level, occupiedBy }: WorldObject, want: MapWant, reach: number) {
  if (want === "monster") return kind === "monster" && !isTitan(subtype) && level === 1;
  return kind === "node" && subtype !== "gems" && level <= reach && !occupiedBy;
}

/** The thing nearest to home that the guide can mean. `reach` is the highest node that babies can empty. */
export function coachTarget(
  objects: readonly WorldObject[],
  want: MapWant,
  home: Tile,
  reach: number,
): WorldObject | null {
  const away = ({ x, y }: Tile) => distance(home.x, home.y, x, y);
  return objects
    .filter((object) => suits(object, want, reach))
    .reduce<WorldObject | null>(
      (best, object) => (best && away(best) <= away(object) ? best : object),
      null,
    );
}
