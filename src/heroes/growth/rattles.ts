import type { Hero } from "@/client/records/player";
import {
  balance,
  HERO_MAX_TIER,
  HERO_RELIC_SLOTS,
  heroRelicCost,
  heroRelicsFor,
  heroTemplate,
  relicSlotLevel,
  type ItemType,
} from "@/rules";
import { wholePercent } from "@/ui/text/format";

type Items = Readonly<Record<string, number>>;

/** The player's biggest pile of one kind that the hero can wear: a slot takes rattles of one kind only. */
const mostRattles = (template: string, items: Items): number =>
  Math.max(0, ...heroRelicsFor(template).map((kind) => items[kind] ?? 0));

/** The rattles that a hero can wear, the plain one last. */
export function rattleKinds(template: string): ItemType[] {
  const [plain, ...ofLands] = heroRelicsFor(template);
  return [...ofLands, plain];
}

export const rattleBonus = () => wholePercent(balance().heroes.perRelic);

/** `short` lacks nothing but rattles. */
export type RattleSlot = { state: "filled" | "ready" | "short" | "later"; caption: string };

/** The rattle slots of a hero's tier. While it grows none of them can be filled. */
export function rattleSlots(hero: Hero, items: Items, growing: boolean): RattleSlot[] {
  const { template, tier, relics, level } = hero;
  const cost = heroRelicCost(tier);
  return Array.from({ length: HERO_RELIC_SLOTS }, (_, slot) => {
    if (tier >= HERO_MAX_TIER || slot < relics) return { state: "filled", caption: rattleBonus() };
    const opensAt = relicSlotLevel(tier, slot);
    if (growing || slot !== relics || level < opensAt) {
      return { state: "later", caption: `Lv ${opensAt}` };
    }
    if (mostRattles(template, items) < cost) return { state: "short", caption: `Need ${cost}` };
    return { state: "ready", caption: "CLIP ON" };
  });
}

/** What the picker says about a slot, and whether a rattle can be clipped on there now. */
export function slotStatus({ level, tier, relics }: Hero, slot: number) {
  const cost = heroRelicCost(tier);
  const opensAt = relicSlotLevel(tier, slot);
  const reached = level >= opensAt;
  const next = slot === relics;
  const text = !next
    ? `Fill slot ${relics + 1} first`
    : reached
      ? `Open · takes ${cost} ${cost > 1 ? "rattles" : "rattle"}`
      : `Lv ${opensAt} required · now Lv ${level}`;
  return { text, reached, open: next && reached, cost };
}

/** Another hero who is growing: only one can at a time. */
export const otherGrower = (heroes: readonly Hero[], hero: Hero) =>
  heroes.find(({ id, evolveUntil }) => id !== hero.id && evolveUntil);

/** Why a hero with all its rattles on cannot grow now. */
export function growthBlocker(heroes: readonly Hero[], hero: Hero): string | null {
  const other = hero.relics >= HERO_RELIC_SLOTS && otherGrower(heroes, hero);
  return other ? `${heroTemplate(other.template).name} is growing` : null;
}
