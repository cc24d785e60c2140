import type { WorldObject } from "@/client/records/world";
import { isShielded, type CastleRelation } from "@/rules";
import { castleBody, cribBody, monsterBody, nodeBody, type Body } from "./bodies";
import type { Placement } from "./placement";
import { shadowsOf } from "./shadows";
import { relationColor, tagHitsOf, tagsOf } from "./tags";

/** The store replaces a record that has changed, so an old placement goes with its record. */
const placed = new WeakMap<WorldObject, { signature: string; placement: Placement }>();

/**
 * A thing of the world as it stands on the map. `play` counts the arrivals of a Playhouse that floats in
 * just now.
 */
export function placeObject(
  object: WorldObject,
  relation: CastleRelation,
  now: number,
  play?: number,
  rally = false,
): Placement {
  const castle = object.kind === "castle";
  const shielded = castle && isShielded(object, now);
  const burnsUntil = castle && (object.burningUntil ?? 0) > now ? object.burningUntil! : 0;
  const crib = object.kind === "crib" && [object.ownerName, object.amount, object.level];
  const signature = [relation, shielded, play, burnsUntil, rally, crib].join("|");
  const known = placed.get(object);
  if (known?.signature === signature) return known.placement;

  const { box, node } = bodyOf(object, shielded, burnsUntil);
  const placement: Placement = {
    key: `o${object.id}`,
    depth: object.x + object.y + 0.5,
    box,
    tile: { x: object.x, y: object.y },
    shadow: shadowsOf(object, box, relationColor(relation)),
    node,
    label: play ? null : tagsOf(object, box, { relation, rally, now }),
    labelHits: play ? [] : tagHitsOf(object, box),
  };
  placed.set(object, { signature, placement });
  return placement;
}

function bodyOf(object: WorldObject, shielded: boolean, burnsUntil: number): Body {
  switch (object.kind) {
    case "castle":
      return castleBody(object, shielded, burnsUntil);
    case "crib":
      return cribBody(object);
    case "node":
      return nodeBody(object);
    default:
      return monsterBody(object);
  }
}
