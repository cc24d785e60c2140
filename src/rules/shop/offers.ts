/*
 * Holds the shop's offers as two plain lists: bundles of items, and packs of sparkles alone.
 * Nothing is computed here, so amounts, texts and tags have to be kept in step by hand. No price
 * is stored with either kind of entry.
 */
import type { ItemCounts } from "../items";

/**
 * The buyer's own items and the clan mates' share are separate: the Clan Milk Party gives the
 * buyer two brew500 but lists one brew200 for each mate's chest.
 */
export interface Bundle {
  /**
   * Unique among the bundles; keep it so when adding one.
   */
  id: string;
  name: string;
  blurb: string;
  /** Sparkles inside. */
  gems: number;
  /**
   * The written order of the keys matters, since object keys like these are kept in insertion
   * order and the headline depends on it.
   */
  items: ItemCounts;
  /** What every clan mate's clan chest holds. */
  clanItems?: ItemCounts;
  /** How often a player can have it. */
  limit?: number;
  tag?: string;
  /** Offers without a shelf stand among the limited ones. */
  shelf?: "hero" | "resources" | "clan";
}

/** The shop's offers. Their first items make the headlines. */
export const BUNDLES: Bundle[] = [
  {
    id: "hero_chest",
    name: "Royal Hero Chest",
    blurb: "Always holds exactly what you see.",
    gems: 0,
    items: { heroCoinRare: 100, heroFeastBig: 10, heroRelic: 5 },
    shelf: "hero",
  },
  {
    id: "starter_pack",
    name: "Starter Pack",
    blurb: "A big push for a small Playhouse.",
    gems: 1000,
    items: { brew500: 2, heroFeastBig: 5, speedAny1h: 10 },
    limit: 1,
    tag: "8× VALUE",
  },
  {
    id: "builder_bundle",
    name: "Builder Bundle",
    blurb: "Blocks, snacks and busy builders.",
    gems: 1000,
    items: { ore100k: 2, food100k: 2, speedBuild8h: 5 },
    limit: 3,
  },
  {
    id: "safety_bundle",
    name: "Safety Bundle",
    blurb: "A whole quiet week.",
    gems: 200,
    items: { shield3d: 2, shield24h: 1 },
    limit: 3,
  },
  {
    id: "troop_pack",
    name: "Baby Pack",
    blurb: "More babies, sooner.",
    gems: 0,
    items: { food100k: 3, speedTrain8h: 5 },
  },
  {
    id: "research_pack",
    name: "Lesson Pack",
    blurb: "For clever babies.",
    gems: 0,
    items: { speedResearch8h: 6, speedResearch1h: 2 },
  },
  {
    id: "snack_crate",
    name: "Snack Crate",
    blurb: "Snacks for every tummy.",
    gems: 0,
    items: { food500k: 5 },
    shelf: "resources",
  },
  {
    id: "block_crate",
    name: "Block Crate",
    blurb: "Blocks for big plans.",
    gems: 0,
    items: { ore500k: 3 },
    shelf: "resources",
  },
  {
    id: "candy_crate",
    name: "Candy Crate",
    blurb: "Candy by the crate.",
    gems: 0,
    items: { gold100k: 2 },
    shelf: "resources",
  },
  {
    id: "clan_milk_party",
    name: "Clan Milk Party",
    blurb: "Milk for the whole clan.",
    gems: 0,
    items: { brew500: 2 },
    clanItems: { brew200: 1 },
    shelf: "clan",
  },
  {
    id: "clan_treat_party",
    name: "Clan Treat Party",
    blurb: "Treats for the whole clan.",
    gems: 0,
    items: { food100k: 2, ore100k: 2, gold10k: 2 },
    clanItems: { food10k: 1, ore10k: 1, gold1k: 1 },
    shelf: "clan",
  },
];

/**
 * The blurb's percentage is plain text, so changing gems means rewriting it too.
 */
export interface SparklePack {
  id: string;
  blurb: string;
  /**
   * The full amount with the extra already in it: 550 is 500 plus 10%, and 15000 is 10000 plus
   * 50%.
   */
  gems: number;
  /** The size of its pile. */
  art: 1 | 2 | 3 | 4 | 5 | 6;
  tag?: string;
}

/**
 * Sorted by rising amount, with art growing from 1 to 6 alongside.
 */
export const SPARKLE_PACKS: SparklePack[] = [
  { id: "sparkles100", blurb: "A little shine", gems: 100, art: 1 },
  { id: "sparkles550", blurb: "+10% extra", gems: 550, art: 2 },
  { id: "sparkles1200", blurb: "+20% extra", gems: 1200, art: 3, tag: "POPULAR" },
  { id: "sparkles2600", blurb: "+30% extra", gems: 2600, art: 4 },
  { id: "sparkles7000", blurb: "+40% extra", gems: 7000, art: 5 },
  { id: "sparkles15000", blurb: "+50% extra", gems: 15000, art: 6, tag: "BEST VALUE" },
];
