import { notesOf } from "../events/gameDay";
import type { ItemCounts } from "../items";

/** Milk parties: every clan mate gets a clan chest with the items. */
export const CLAN_PACKS: {
  id: string;
  name: string;
  blurb: string;
  /** Sparkles */
  gems: number;
  items: ItemCounts;
}[] = [
  {
    id: "milk_party",
    name: "Milk Party",
    blurb: "Milk for you and every clan mate",
    gems: 1000,
    items: { brew200: 3, brew50: 5 },
  },
  {
    id: "grand_milk_party",
    name: "Grand Milk Party",
    blurb: "Lots of milk for you and every clan mate",
    gems: 5000,
    items: { brew500: 6, brew200: 8 },
  },
];

/** Ids of the packs that the player bought today; each can be bought once a day. */
export function clanPacksToday(
  notes: { day: string; packs?: string[] } | null | undefined,
  dayKey: string,
): string[] {
  return notesOf(notes, dayKey)?.packs ?? [];
}
