import type { Hero, PlayerState } from "@/client/records/player";
import {
  BIOME_INFO,
  effectsOf,
  ownRow,
  WALL_HERO_SLOT_LEVELS,
  wallHeroBonus,
  wallHeroSlots,
  type castleDefense,
} from "@/rules";
import { formatNumber, wholePercent } from "@/ui/text/format";

type Wall = Pick<PlayerState, "buildings" | "wallHeroes">;
type Home = Pick<PlayerState, "homeBiome" | "research" | "little" | "heroFx">;
type Defence = ReturnType<typeof castleDefense>;

/** The biome around the Playhouse. The server may know some that this app doesn't. */
export const homeLand = ({ homeBiome }: Pick<PlayerState, "homeBiome">) =>
  ownRow(BIOME_INFO, homeBiome) ?? { name: "Wilds", emoji: "🌍" };

/** Where the Playhouse stands, and whom that suits. */
export function homeText(me: Pick<PlayerState, "homeBiome">): string {
  const { emoji, name } = homeLand(me);
  return `Your Playhouse is in the ${emoji} ${name}: its own heroes defend best here.`;
}

export function awayText({ away }: Pick<Defence, "away">): string | null {
  if (away === 0) return null;
  const who = away === 1 ? "A wall hero is" : "Both wall heroes are";
  return `${who} away on a trip and won't help!`;
}

/** What makes up the Playhouse's defence, on one line. */
export function defenceText({ babies, wall, heroes, home }: Defence): string {
  const parts = [`${formatNumber(babies)} babies at home`];
  if (wall > 0) parts.push(`Wall ${wholePercent(wall)}`);
  if (heroes > 0) parts.push(`heroes ${wholePercent(heroes)}`);
  if (home > 0) parts.push(`home ${wholePercent(home)}`);
  return parts.join(" · ");
}

export type WallHero = Hero & {
  /** Strength and toughness that the babies gain. */
  bonus: number;
  /** Extra defence of a hero whose own biome this is. */
  homeBonus: number;
};

/** The player's heroes with what each would add on the wall. */
export function wallCandidates({ heroes, ...me }: Home & Pick<PlayerState, "heroes">): WallHero[] {
  const { leadership } = effectsOf(me);
  return heroes.map((hero) => {
    const { bonus, home } = wallHeroBonus(hero.template, hero, me.homeBiome, leadership);
    return { ...hero, bonus, homeBonus: home };
  });
}

export function bonusText({ bonus, homeBonus }: WallHero, me: Home): string {
  const strength =
    bonus > 0
      ? `${wholePercent(bonus)} strength & toughness`
      : `No bonus in the ${homeLand(me).name}`;
  return homeBonus ? `${strength} · ${wholePercent(homeBonus)} home defense` : strength;
}

export type HeroOrder = "bonus" | "level";

export function sortHeroes(heroes: readonly WallHero[], order: HeroOrder): WallHero[] {
  const total = ({ bonus, homeBonus }: WallHero) => (order === "bonus" ? bonus + homeBonus : 0);
  return [...heroes].sort((a, b) => total(b) - total(a) || b.level - a.level);
}

/** The heroes who stand on the wall's open slots. */
export function guardIds({ buildings, wallHeroes }: Wall): number[] {
  return wallHeroes.slice(0, wallHeroSlots(buildings.wall));
}

/** The wall level that opens the next slot. */
export function nextSlotLevel({ buildings }: Pick<Wall, "buildings">): number | undefined {
  return WALL_HERO_SLOT_LEVELS[wallHeroSlots(buildings.wall)];
}

/** The wall's heroes once one stands on this slot, or with `null` nobody. */
export function changeSlot(
  wallHeroes: readonly number[],
  slot: number,
  hero: number | null,
): number[] {
  const next = [...wallHeroes];
  if (hero === null) next.splice(slot, 1);
  else next[slot] = hero;
  // a hero stands on one slot only, and a slot beyond the others leaves a gap before it
  return [...new Set(next)].filter((id) => id !== undefined);
}

/** The wall's heroes once this one has come or gone, or why it cannot come. */
export function toggleGuard(me: Wall, hero: number): number[] | string {
  const guards = guardIds(me);
  const slots = wallHeroSlots(me.buildings.wall);
  if (slots === 0) return "Build the Wall to put a hero on it";
  if (guards.includes(hero)) return guards.filter((id) => id !== hero);
  if (guards.length < slots) return [...guards, hero];
  const level = nextSlotLevel(me);
  return level
    ? `The Wall holds ${slots} now: take a hero down first (another spot at Wall Lv ${level})`
    : "Take a hero down first";
}
