/** A tile of the world, counted from its upper corner. */
export type Tile = { x: number; y: number };

/** One thing on the world map. It covers its own tile and the next one on both axes. */
export type WorldObject = {
  id: number;
  x: number;
  y: number;
  kind: "castle" | "monster" | "node" | "crib";
  /** The monster kind (giants begin with "titan:"), or the resource or treasure pile of a node. */
  subtype: string;
  level: number;
  /** What a node held when its gathering began; how awake a monster is, in percent. */
  amount: number;
  ownerId?: number | null;
  ownerName?: string | null;
  avatar?: string | null;
  power?: number | null;
  clanId?: number | null;
  clanTag?: string | null;
  /** The trip that gathers here. */
  occupiedBy?: number | null;
  shieldUntil?: number | null;
  burningUntil?: number | null;
  ruler?: boolean;
};

export type TargetStat = {
  icon: string;
  value: string | number;
  caption: string;
  short?: boolean;
};

export type LootItem = {
  icon: string;
  image?: string;
  value: string | number;
  caption: string;
  tint?: string;
};

export type LootGroup = { title: string; items: LootItem[] };

/** What the server tells about a monster, node or treasure pile when its sheet opens. */
export type TargetCard = {
  stats?: TargetStat[];
  loot?: LootGroup[];
  hint?: string;
  /** Why the player's lessons don't reach this target yet. */
  lock?: string | null;
  /** Milk that one tickle drinks. */
  milk?: number;
  /** The node's amount when full. */
  full?: number;
};
