import type { PlayerState } from "@/client/records/player";
import {
  effectsOf,
  LOOTABLE_RESOURCES,
  protectedAmount,
  SHOP_TOKENS,
  type LootableResource,
  type Resources,
} from "@/rules";
import { formatDuration, formatNumber } from "../text/format";

/** What a screen needs in all, milk included; a missing key counts as 0. */
export type Needs = Partial<Resources> & { brew?: number };
export type NeedKey = keyof Needs;

/** The first resource of a cost that doesn't suffice; one that `have` doesn't know is never short. */
export function firstShort(needs: Needs, have: Needs): NeedKey | null {
  const keys = Object.keys(needs) as NeedKey[];
  return keys.find((key) => (needs[key] ?? 0) > (have[key] ?? Infinity)) ?? null;
}

/** Where the resources popup goes on after a box was opened: on to what is still short, or away. */
export function afterUse(
  needs: Needs | undefined,
  have: Resources,
): LootableResource | "close" | null {
  if (!needs) return null;
  return LOOTABLE_RESOURCES.find((key) => (needs[key] ?? 0) > have[key]) ?? "close";
}

type LiveResources = { resources: Resources; perHour: Resources };
type Owner = Pick<
  PlayerState,
  "buildings" | "research" | "little" | "heroFx" | "gameSpeed" | "items"
>;

export function resourceStats(me: Owner, live: LiveResources, resource: LootableResource) {
  const { protection } = effectsOf(me);
  const have = live.resources[resource];
  const safe = protectedAmount(me.buildings.keep ?? 1, resource, protection);
  const perMinute = Math.round((live.perHour[resource] * me.gameSpeed) / 60);
  return {
    have,
    safe,
    raidable: Math.max(0, have - safe),
    production: perMinute > 0 ? formatNumber(perMinute) : "—",
  };
}

/** The boxes on a resource's tab; the smallest Candy box isn't sold and shows only when owned. */
export function boxesOf(resource: LootableResource, items: Record<string, number>): string[] {
  const small = resource === "gold" && items.gold100 > 0 ? ["gold100"] : [];
  return [...small, ...SHOP_TOKENS[resource]];
}

export function milkStats({ brew, cap, perHour }: { brew: number; cap: number; perHour: number }) {
  const over = brew > cap;
  const full = brew >= cap;
  const fullInSec = ((cap - brew) / perHour) * 3600;
  return {
    over,
    fill: Math.min(1, brew / Math.max(1, cap)),
    rate: full ? "Paused" : `+${formatNumber(perHour)}`,
    fullIn: over ? "Over the cap" : full ? "Full" : perHour > 0 ? formatDuration(fullInSec) : "—",
  };
}
