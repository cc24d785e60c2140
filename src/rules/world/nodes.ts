import type { ResourceType } from "../resources";

interface NodeDef {
  name: string;
  emoji: string;
  /** Gathered per second before level and bonuses. */
  ratePerSec: number;
}

/** The resource tiles of the map, by what they hold. */
export const NODE_TYPES: Record<ResourceType, NodeDef> = {
  food: { name: "Cookie Patch", emoji: "🌻", ratePerSec: 0.6 },
  ore: { name: "Block Pile", emoji: "⛰️", ratePerSec: 0.6 },
  gold: { name: "Candy Tree", emoji: "💰", ratePerSec: 0.6 },
  gems: { name: "Sparkle Pile", emoji: "💎", ratePerSec: 0.15 },
};

export const NODE_MAX_LEVEL = 10;
