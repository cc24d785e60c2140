import { SPECIALTY_BONUS, TROOP_TYPES, TROOPS, type Troops } from "../babies/troops";
import { balance } from "../balance";
import { CRIB_VAMPIRE } from "../events/crib";
import type { Effects } from "../lessons/effects";
import { ownRow } from "../lookup";
import { toTenth } from "../numbers";
import type { Resources } from "../resources";
import { MONSTERS, OLD_MONSTER_KINDS, type MonsterDef, type MonsterKind } from "../world/monsters";
import { DRAGON_EXTRA_MAX_DAMAGE, SLEEPY_DRAGON } from "../world/treasure";

/** Before a monster's kind it makes a giant. */
export const TITAN_PREFIX = "titan:";
export const TITAN_MAX_LEVEL = 3;
/** Damage is given in percent of it. */
export const MONSTER_HEALTH = 100;

const GIANT_STRENGTH = [5.5, 7.5, 9.5];
const DRAGON_STRENGTH = [5, 7.5, 9.5];

export function isTitan(kind: string): boolean {
  return kind.startsWith(TITAN_PREFIX);
}

/** Today's plain kind behind a giant, a retired or an unknown one. */
export function monsterKind(kind: string): MonsterKind {
  const plain = isTitan(kind) ? kind.slice(TITAN_PREFIX.length) : kind;
  const current = ownRow(OLD_MONSTER_KINDS, plain) ?? plain;
  return Object.hasOwn(MONSTERS, current) ? (current as MonsterKind) : "goblins";
}

export function titanKind(kind: string): string {
  return TITAN_PREFIX + monsterKind(kind);
}

export function monsterDef(kind: string): MonsterDef {
  return MONSTERS[monsterKind(kind)];
}

export function monsterName(kind: string): string {
  const { name, titanName } = monsterDef(kind);
  return isTitan(kind) ? titanName : name;
}

/** The plain monster of a biome. */
export function monsterKindForBiome(biome: string): MonsterKind {
  const kinds = Object.keys(MONSTERS) as MonsterKind[];
  return (
    kinds.find((kind) => {
      const { biome: home, visitor, special } = MONSTERS[kind];
      return home === biome && !visitor && !special;
    }) ?? "goblins"
  );
}

export function isVisitor(kind: string): boolean {
  return monsterDef(kind).visitor ?? false;
}

export function isGiantVisitor(kind: string): boolean {
  return isTitan(kind) && isVisitor(kind);
}

export function scoresDailyQuest(kind: string): boolean {
  const { visitor, special } = monsterDef(kind);
  return !visitor && !special;
}

/** The level of the giant that stands for a monster's level. */
export function titanLevelFor(level: number): number {
  if (level <= 5) return 1;
  return level <= 8 ? 2 : 3;
}

/** Entry of a table by level, counted from 1; levels beyond its ends take the nearest entry. */
function atLevel(table: readonly number[], level: number): number {
  return table[Math.min(table.length, Math.max(1, level)) - 1];
}

/** What loot, needed power and milk go by. */
export function monsterStrength(kind: string, level: number): number {
  if (!isTitan(kind) || isVisitor(kind)) return level;
  if (kind === CRIB_VAMPIRE) return atLevel(balance().crib.vampireStrength, level);
  return atLevel(kind === SLEEPY_DRAGON ? DRAGON_STRENGTH : GIANT_STRENGTH, level);
}

/** The power without which a tickle does nothing. */
export function monsterRequiredPower(strength: number): number {
  const { power } = balance().monsters;
  const below = power[Math.floor(strength)];
  const above = power[Math.ceil(strength)];
  if (below && above) return Math.round(Math.sqrt(below * above));
  return Math.round(200 * 2.3 ** (strength - 1));
}

/** A group's power against monsters. */
export function huntPower(troops: Partial<Troops>, bonus = 0, fx?: Partial<Effects>): number {
  let power = 0;
  for (const kind of TROOP_TYPES) {
    const { power: own, specialty, tier } = TROOPS[kind];
    const lessons = fx?.tier?.[tier];
    const hunter = specialty === "hunter" ? SPECIALTY_BONUS * (1 + (lessons?.ability ?? 0)) : 1;
    power += (troops[kind] ?? 0) * own * hunter * (1 + (lessons?.attack ?? 0));
  }
  return Math.round(power * (1 + bonus));
}

function damageRange(giant: boolean, extraMax: number): [least: number, top: number] {
  const { minDamage, maxDamage } = giant ? balance().giants : balance().monsters;
  return [minDamage, maxDamage + extraMax];
}

const clamp01 = (share: number) => Math.min(1, Math.max(0, share));

/** Damage of one tickle in percent, to one decimal. */
export function huntDamage(power: number, strength: number, giant = false, extraMax = 0): number {
  const need = monsterRequiredPower(strength);
  if (power < need) return 0;
  const [least, top] = damageRange(giant, extraMax);
  const share = clamp01((power / need - 1) / (balance().monsters.maxDamagePowerRatio - 1));
  return toTenth(least + (top - least) * share);
}

/** The least power that does a damage. */
export function huntPowerFor(
  strength: number,
  damage: number,
  giant = false,
  extraMax = 0,
): number {
  const [least, top] = damageRange(giant, extraMax);
  const share = top === least ? 0 : clamp01((damage - least) / (top - least));
  const ratio = 1 + share * (balance().monsters.maxDamagePowerRatio - 1);
  return Math.ceil(monsterRequiredPower(strength) * ratio);
}

export function hasHunters(troops: Partial<Troops>): boolean {
  return TROOP_TYPES.some((kind) => TROOPS[kind].specialty === "hunter" && (troops[kind] ?? 0) > 0);
}

/** Percent points on top of the best damage. */
export function huntMaxBonus(
  fx: Effects,
  troops: Partial<Troops>,
  giant: boolean,
  kind = "",
): number {
  const hunters = hasHunters(troops);
  if (!giant) return fx.maxDamage + (hunters ? fx.hunterMaxDamage : 0);
  return (
    (hunters ? fx.hunterTitanDamage : 0) + (kind === SLEEPY_DRAGON ? DRAGON_EXTRA_MAX_DAMAGE : 0)
  );
}

/** What a group's tickle takes of a monster, in percent; 0 when the group is too weak. */
export function tickleDamage(
  monster: { subtype: string; level: number; amount: number },
  troops: Partial<Troops>,
  power: number,
  fx: Effects,
): number {
  const { subtype, level, amount } = monster;
  const giant = isTitan(subtype);
  const extraMax = huntMaxBonus(fx, troops, giant, subtype);
  return Math.min(amount, huntDamage(power, monsterStrength(subtype, level), giant, extraMax));
}

function baseLoot(strength: number): number {
  const { lootBase, lootGrowth } = balance().monsters;
  return Math.round(lootBase * lootGrowth ** (strength - 1));
}

export function monsterRewards(strength: number): Resources {
  const loot = baseLoot(strength);
  return { food: loot, ore: loot, gold: loot, gems: 0 };
}

export function monsterLoot(kind: string, level: number): Resources {
  const { lootFactor, visitorCandyFactor } = balance().giants;
  const loot = baseLoot(monsterStrength(kind, level)) * (isTitan(kind) ? lootFactor : 1);
  return {
    food: loot,
    ore: loot,
    gold: loot * (isVisitor(kind) ? visitorCandyFactor : 1),
    gems: 0,
  };
}

/** Sparkles for putting a giant to sleep. */
export function titanKillGems(level: number, kind = ""): number {
  return isGiantVisitor(kind) ? 200 * level : atLevel(balance().giants.killSparkles, level);
}

/** Sparkles in one of the piles that a giant leaves. */
export function titanPileGems(level: number): number {
  return atLevel(balance().giants.pileSparkles, level);
}

/** Sparkles from a seasonal visitor; a plain one gives some more when it falls asleep. */
export function visitorGems(kind: string, level: number, n: number, asleep: boolean): number {
  const strength = monsterStrength(kind, level);
  const giant = isTitan(kind);
  const goodNight = asleep && !giant ? 5 * strength : 0;
  return Math.round(n * strength * (giant ? 3 : 0.3) + goodNight);
}
