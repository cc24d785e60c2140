import { balance } from "../balance";
import { dayNumber, notesOf } from "../events/gameDay";
import { ownRow } from "../lookup";
import type { LootableResource } from "../resources";

/** In shop order. */
export const CHEST_KEYS = [
  "toyBox",
  "birthdayBox",
  "royalChest",
  "swapGold",
  "swapFood",
  "swapOre",
  "heroCoins",
  "heroGems",
] as const;
export type ChestKey = (typeof CHEST_KEYS)[number];

export interface ChestDef {
  name: string;
  /** The shop's shelf. */
  row: "daily" | "swap" | "hero";
  /** Sparkles for the day's 1st, 2nd … opening; the last one repeats. */
  prices?: number[];
  /** Swap chests take turns with the treat that they cost; this is the one of day 0. */
  pays?: LootableResource;
  /** Lines that tell what it holds; those of priced chests follow the price. */
  contents: string[];
}

export const CHESTS: Record<ChestKey, ChestDef> = {
  toyBox: {
    name: "Toy Box",
    row: "daily",
    contents: ["💎 5–300 sparkles", "⏩ a speedup (5 min – 8 h)", "📦 a box of treats"],
  },
  birthdayBox: {
    name: "Birthday Box",
    row: "daily",
    prices: [100, 200, 500, 1000],
    contents: [],
  },
  royalChest: {
    name: "Royal Crib Chest",
    row: "daily",
    prices: [1000, 2000, 5000],
    contents: [],
  },
  swapGold: {
    name: "Candy Swap",
    row: "swap",
    pays: "gold",
    contents: ["📦 snack and block boxes", "❓ 2–3 surprise items"],
  },
  swapFood: {
    name: "Cookie Swap",
    row: "swap",
    pays: "food",
    contents: ["📦 candy and block boxes", "❓ 3–4 surprise items"],
  },
  swapOre: {
    name: "Block Swap",
    row: "swap",
    pays: "ore",
    contents: ["📦 candy and snack boxes", "❓ 4–5 surprise items"],
  },
  heroCoins: {
    name: "Hero Coin Chest",
    row: "hero",
    contents: ["🪙 10–20 Common hero coins", "🍀 or sometimes 5–10 Uncommon, or 3–5 Rare"],
  },
  heroGems: {
    name: "Golden Hero Chest",
    row: "hero",
    prices: [300, 600, 1000],
    contents: [],
  },
};

interface SwapChest {
  slot: number;
  size: string;
  /** In whatever treat the chest costs that day. */
  price: number;
}

export const SWAP_CHESTS: Partial<Record<ChestKey, SwapChest>> = {
  swapGold: { slot: 0, size: "Small", price: 25_000 },
  swapFood: { slot: 1, size: "Medium", price: 350_000 },
  swapOre: { slot: 2, size: "Big", price: 1_000_000 },
};

export const SWAP_PAY_ORDER: readonly LootableResource[] = ["food", "ore", "gold"];

export const SWAP_WORDS: Record<LootableResource, string> = {
  food: "Cookie",
  ore: "Block",
  gold: "Candy",
};

/** Sparkles at which a chest's power is 1. */
export const CHEST_BASE_PRICE: Partial<Record<ChestKey, number>> = {
  birthdayBox: 100,
  royalChest: 200,
  heroGems: 300,
};

/** Openings in a game day. The Toy Box has its timer instead. */
export function chestLimit(chest: ChestKey): number {
  return chest === "toyBox" || CHESTS[chest].prices ? Infinity : 1;
}

/** The price of the day's next opening, the same at every Playhouse level. */
export function chestPrice(chest: ChestKey, opensToday: number, _keepLevel?: number): number {
  const { prices } = CHESTS[chest];
  if (!prices) return swapPrice(chest);
  const list = ownRow(balance().shop.chestPrices, chest) ?? prices;
  return list[Math.min(opensToday, list.length - 1)];
}

/** How much more a dearer opening holds. */
export function chestPower(chest: ChestKey, opensToday: number): number {
  const base = CHEST_BASE_PRICE[chest];
  return base ? chestPrice(chest, opensToday) / base : 1;
}

/** The treat that a swap chest costs on a game day: each day another one. */
export function swapPays(chest: ChestKey, dayKey: string): LootableResource | undefined {
  const swap = SWAP_CHESTS[chest];
  if (!swap) return undefined;
  const turn = (swap.slot - dayNumber(dayKey) - 1) % 3;
  return SWAP_PAY_ORDER[(turn + 3) % 3];
}

export function swapPrice(chest: ChestKey): number {
  return SWAP_CHESTS[chest]?.price ?? 0;
}

export function chestName(chest: ChestKey, dayKey: string): string {
  const pays = swapPays(chest, dayKey);
  return pays ? `${SWAP_CHESTS[chest]?.size} ${SWAP_WORDS[pays]} Swap` : CHESTS[chest].name;
}

export interface ChestNotes {
  day: string;
  /** Openings by chest. */
  opens?: Record<string, number>;
  /** When the next free Toy Box is ready. */
  freeAt?: number;
}

export function chestOpensToday(
  notes: ChestNotes | null | undefined,
  dayKey: string,
): Record<string, number> {
  return notesOf(notes, dayKey)?.opens ?? {};
}

/** When the free Toy Box is ready; 0 is now. */
export function freeChestReadyAt(notes: ChestNotes | null | undefined, dayKey: string): number {
  return notesOf(notes, dayKey)?.freeAt ?? 0;
}
