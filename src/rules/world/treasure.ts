import type { ItemType } from "../items";

/** Small heaps on the map that a trip empties in a fixed time. */
export const TREASURE_PILES = ["toys", "cakes", "keys", "candies"] as const;
export type TreasurePile = (typeof TREASURE_PILES)[number];

export const TREASURE_PILE_INFO: Record<
  TreasurePile,
  { name: string; emoji: string; holds: string }
> = {
  toys: { name: "Lost Toy Pile", emoji: "🧸", holds: "Treasure Trail points" },
  cakes: { name: "Dream Cake Pile", emoji: "🌟", holds: "Dream Cakes" },
  keys: { name: "Quest Key Pile", emoji: "🔑", holds: "Quest Keys" },
  candies: { name: "Candy Heap", emoji: "🍬", holds: "Candy" },
};

/** Toys give Treasure Trail points and candies give Candy: neither is an item. */
export const TREASURE_ITEM: Partial<Record<TreasurePile, ItemType>> = {
  cakes: "heroFeastDream",
  keys: "eventKey",
};

export const TREASURE_GATHER_SEC = 60;

/** Tickled monsters leave Lost Toy Piles; enough of them wake a Sleepy Dragon. */
export const TRAIL_PILE_CHANCE = 0.5;
export const TRAIL_PILES_PER_DRAGON = 6;
export const TRAIL_PILE_POINTS = 5000;
export const SLEEPY_DRAGON = "titan:sleepyDragon";
/** Percent points on top of a giant's highest damage. */
export const DRAGON_EXTRA_MAX_DAMAGE = 3;
export const DRAGON_PILES_EACH = 2;

export function isTreasurePile(kind: string): kind is TreasurePile {
  return (TREASURE_PILES as readonly string[]).includes(kind);
}

export function treasureAmount(kind: TreasurePile, level: number): number {
  switch (kind) {
    case "cakes":
      return 5;
    case "keys":
      return 10;
    case "candies":
      return 2000 * level;
    default:
      return 1;
  }
}
