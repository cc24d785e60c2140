export const RESOURCE_TYPES = ["food", "ore", "gold", "gems"] as const;
export type ResourceType = (typeof RESOURCE_TYPES)[number];

/** Costs, loads and rewards are often `Partial<Resources>`: a missing key counts as 0. */
export type Resources = Record<ResourceType, number>;

interface ResourceInfo {
  name: string;
  emoji: string;
  /** What one unit weighs in a trip's load. */
  weight: number;
}

export const RESOURCE_INFO: Record<ResourceType, ResourceInfo> = {
  food: { name: "Snacks", emoji: "🍖", weight: 1 },
  ore: { name: "Blocks", emoji: "🪨", weight: 2 },
  gold: { name: "Candy", emoji: "🪙", weight: 10 },
  gems: { name: "Sparkles", emoji: "💎", weight: 0 },
};

export const PRODUCED_RESOURCES = ["food", "ore"] as const satisfies readonly ResourceType[];

/** What a pillow fight can grab. */
export const LOOTABLE_RESOURCES = [
  "food",
  "ore",
  "gold",
] as const satisfies readonly ResourceType[];
export type LootableResource = (typeof LOOTABLE_RESOURCES)[number];
