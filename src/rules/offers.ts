/*
 * Holds the shop's two fixed lists: bundles of sparkles and items, and packs of sparkles alone.
 * Both are plain data in which optional fields are left out when they do not apply, so a reader
 * has to cope with a missing shelf, limit or tag. Some texts repeat what the numbers say and have
 * to be changed together with them.
 */
import type { ItemCounts } from "./items";

export interface Bundle {
  /**
   * Unique among the bundles, and independent of the name players read: troop_pack is called "Baby
   * Pack".
   */
  id: string;
  name: string;
  blurb: string;
  /** Sparkles inside. */
  gems: number;
  /**
   * For the buyer. The order counts, since the first items make the headline and an object keeps
   * such keys in the order they are written: hero_chest leads with heroCoinRare.
   */
  items: ItemCounts;
  /** What every clan mate's clan chest holds. */
  clanItems?: ItemCounts;
  /** How often a player can have it. */
  limit?: number;
  /**
   * Fixed text, not worked out from the contents: "8× VALUE" stays as it is when the items or gems
   * change.
   */
  tag?: string;
  /** Offers without a shelf stand among the limited ones. */
  shelf?: "hero" | "resources" | "clan";
}

/** The shop's offers. Their first items make the headlines. */
export const BUNDLES: Bundle[] = [
  {
    id: "hero_chest",
    name: "Royal Hero Chest",
    blurb: "Coins of every kind and a party's worth of cake",
    gems: 500,
    items: {
      heroCoinRare: 200,
      heroCoinUncommon: 300,
      heroCoinCommon: 500,
      heroFeastMega: 3,
    },
    shelf: "hero",
  },
  {
    id: "starter_pack",
    name: "Starter Pack",
    blurb: "All that a new Playhouse wishes for",
    gems: 1000,
    items: { food100k: 2, ore100k: 2, brew200: 3, heroFeastBig: 5, speedAny1h: 10 },
    limit: 1,
    tag: "8× VALUE",
  },
  {
    id: "builder_bundle",
    name: "Builder Bundle",
    blurb: "Blocks and sugar for busy builders",
    gems: 1000,
    items: { ore100k: 2, food100k: 2, speedBuild8h: 5 },
    limit: 3,
  },
  {
    id: "safety_bundle",
    name: "Safety Bundle",
    blurb: "A whole week of quiet naps",
    gems: 500,
    items: { shield3d: 2, shield24h: 1 },
    limit: 3,
  },
  {
    id: "troop_pack",
    name: "Baby Pack",
    blurb: "Sugar for a busy Training Camp and its nurses",
    gems: 500,
    items: { speedTrain8h: 5, speedTrain1h: 10, speedHeal1h: 10 },
  },
  {
    id: "research_pack",
    name: "Story Time Pack",
    blurb: "Sugar for the teachers: lessons fly by",
    gems: 500,
    items: { speedResearch8h: 5, speedResearch1h: 10 },
  },
  {
    id: "snack_crate",
    name: "Snack Crate",
    blurb: "Cookies up to the roof",
    gems: 300,
    items: { food1m: 2, food500k: 1 },
    shelf: "resources",
  },
  {
    id: "block_crate",
    name: "Block Crate",
    blurb: "Blocks for a tower, and for the next one",
    gems: 300,
    items: { ore1m: 2, ore500k: 1 },
    shelf: "resources",
  },
  {
    id: "candy_crate",
    name: "Candy Crate",
    blurb: "Enough candy for every tooth",
    gems: 300,
    items: { gold100k: 5, gold10k: 10 },
    shelf: "resources",
  },
  {
    id: "clan_milk_party",
    name: "Big Milk Party",
    blurb: "Milk for you, and some for every clan mate",
    gems: 500,
    items: { brew500: 4 },
    clanItems: { brew200: 2 },
    shelf: "clan",
  },
  {
    id: "clan_treat_party",
    name: "Treat Party",
    blurb: "Treats for you, and some for every clan mate",
    gems: 500,
    items: { food500k: 1, ore500k: 1, gold10k: 5 },
    clanItems: { food10k: 2, ore10k: 2, gold1k: 2 },
    shelf: "clan",
  },
];

/**
 * Sparkles for the buyer and nothing else, so unlike a bundle it has no items, limit or shelf.
 */
export interface SparklePack {
  id: string;
  blurb: string;
  /**
   * The whole amount, with the extra of the blurb already in it: 550 is 500 and 10% more, 15000 is
   * 10000 and 50% more. Adding the percentage again would count it twice.
   */
  gems: number;
  /** The size of its pile. */
  art: 1 | 2 | 3 | 4 | 5 | 6;
  tag?: string;
}

/**
 * Runs from the smallest pack to the largest, with art rising in step, and each id ends in its
 * gems. A new amount therefore touches the id and perhaps the blurb too.
 */
export const SPARKLE_PACKS: SparklePack[] = [
  { id: "sparkles100", blurb: "A little shine", gems: 100, art: 1 },
  { id: "sparkles550", blurb: "+10% extra", gems: 550, art: 2 },
  { id: "sparkles1200", blurb: "+20% extra", gems: 1200, art: 3, tag: "POPULAR" },
  { id: "sparkles2600", blurb: "+30% extra", gems: 2600, art: 4 },
  { id: "sparkles7000", blurb: "+40% extra", gems: 7000, art: 5 },
  { id: "sparkles15000", blurb: "+50% extra", gems: 15000, art: 6, tag: "BEST VALUE" },
];
