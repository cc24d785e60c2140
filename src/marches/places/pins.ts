/*
 * Makes the pin for a place on the map. `pinFor` takes the position and `nameOf` the kind and
 * label, from the object there or else from the land.
 */
import type { NewPin, PinKind } from "@/client/records/player";
import type { Tile, WorldObject } from "@/client/records/world";
import { BIOME_INFO, isTitan, monsterName, NODE_TYPES, ownRow, type TileBiome } from "@/rules";

export const KIND_ICON: Record<PinKind, string> = {
  tile: "📍",
  castle: "🏰",
  monster: "👾",
  titan: "🐉",
  node: "⛏️",
};

/** How a place is remembered: by what stands there now, else by its land. */
export function pinFor(
  object: WorldObject | null | undefined,
  tile: Tile,
  biome?: TileBiome,
): NewPin {
  // An object's own position goes before that of the tile.
  const { x, y } = object ?? tile;
  return { x, y, ...nameOf(object, biome) };
}

function nameOf(object?: WorldObject | null, biome?: TileBiome): Pick<NewPin, "kind" | "label"> {
  switch (object?.kind) {
    case "castle":
      // An empty owner name gets the stand-by too, which `??` would let through.
      return { kind: "castle", label: object.ownerName || "A Playhouse" };
    case "monster": {
      const { subtype, level } = object;
      return {
        kind: isTitan(subtype) ? "titan" : "monster",
        label: `${monsterName(subtype)} Lv ${level}`,
      };
    }
    case "node": {
      const name = ownRow<{ name: string }>(NODE_TYPES, object.subtype)?.name ?? "Treats";
      return { kind: "node", label: `${name} Lv ${object.level}` };
    }
    // Catches a missing object and also kinds without a case of their own, so these are pinned by
    // their land.
    default:
      return { kind: "tile", label: biome ? BIOME_INFO[biome].name : "A spot" };
  }
}
