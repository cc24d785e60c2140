/*
 * Makes the medals that cards show for things won. Items are appended to the caller's list, one
 * medal a call, with picture, caption and ring chosen by the kind of item; the other tiles are
 * returned or ready-made for the caller to place.
 */
import { CAKE_XP, ITEMS, ownRow, shardHero, type ItemDef } from "@/rules";
import { formatCompact } from "@/ui/text/format";
import { colors } from "@/ui/theme";
import type { ReportMedal } from "./cardModel";

const SKY_RING = "#7aa7ff";
const CAKE_RING = "#c46cff";

/** Adds what was won of an item. */
export function addItem(medals: ReportMedal[], item: string, n = 1): void {
  const count = `×${n}`;
  // Asked first: these items show a hero's portrait and need no row in `ITEMS`.
  const hero = shardHero(item);
  if (hero) {
    const icon = { avatar: hero };
    medals.push({ icon, count, caption: "Sticker", ring: SKY_RING });
    return;
  }
  // An unknown item gets the defaults, so `moonCake` is captioned "moonCake" under a 🎁.
  const { name = item, emoji = "🎁", brew, resource } = ownRow<ItemDef>(ITEMS, item) ?? {};
  const cakeXp = ownRow<number | undefined>(CAKE_XP, item);
  const medal = { icon: { glyph: emoji }, count, ring: SKY_RING };
  // The first match wins, so an item with cake XP never gets the milk or box caption.
  if (cakeXp) {
    medals.push({ ...medal, caption: `${formatCompact(cakeXp)} XP`, ring: CAKE_RING });
  } else if (brew) {
    medals.push({ ...medal, caption: `+${brew} Milk` });
  } else if (resource) {
    const caption = `${formatCompact(resource.amount)} Box`;
    medals.push({ ...medal, icon: { glyph: resource.type }, caption, ring: colors.gold });
  } else {
    // Keeps at most the first two words of the name.
    medals.push({ ...medal, caption: name.split(" ").slice(0, 2).join(" ") });
  }
}

export const heroXpTile = (n: number): ReportMedal => ({
  icon: { glyph: "🦸" },
  count: `+${formatCompact(n)}`,
  caption: "Hero XP",
  ring: colors.purple,
});

export const taskTile = (n: number): ReportMedal => ({
  icon: { glyph: "📅" },
  count: `+${formatCompact(n)}`,
  caption: "Quest pts",
  ring: colors.green,
});

export const CLAN_CHEST_TILE: ReportMedal = {
  icon: { glyph: "🎁" },
  count: "×1",
  caption: "Clan Chest",
  ring: colors.gold,
};
