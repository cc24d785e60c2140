/*
 * Works out pillow fights and the strength figures shown for them, without chance. `troopSquads`
 * turns counts of babies into squads with all bonuses multiplied in, and both `simulateBattle` and
 * `armyStrength` work from those squads alone. For a Playhouse, `castleDefense` first sums wall,
 * heroes and lessons, and `guardOptions` turns them into squad options. Bonuses are fractions, so
 * 0.2 means a fifth more, while `wallMultiplier` is a whole factor.
 */
import { wallHeroBonus, wallHeroSlots, type HeroGrowth } from "../heroes/heroes";
import { researchEffects, type Effects, type TierEffects } from "../lessons/effects";
import type { LessonLevels } from "../lessons/lessons";
import { ownRow } from "../lookup";
import type { Biome, TileBiome } from "../world/biomes";
import { wallDefenseMultiplier } from "./protection";
import {
  DEFENDER_HP_BONUS,
  SPECIALTY_BONUS,
  TROOP_TYPES,
  TROOPS,
  type Specialty,
  type Troops,
} from "./troops";

/** What babies fight for: a monster's giggles, another Playhouse, or their own. */
export type BattleRole = "monster" | "assault" | "guard";

const BEST_ROLE: Record<Specialty, BattleRole> = {
  hunter: "monster",
  attacker: "assault",
  defender: "guard",
};

/** Babies of one kind with what a single one of them is worth. */
export interface Squad {
  key: string;
  /**
   * Whole at the start of a fight among whole babies, but `hurt` leaves fractions in it between
   * rounds.
   */
  count: number;
  attack: number;
  defense: number;
  hp: number;
}

export interface SquadOptions {
  /** Factor on the defence of guards. */
  wallMultiplier?: number;
  heroBonus?: number;
  attackBonus?: number;
  defenseBonus?: number;
  hpBonus?: number;
  tier?: Partial<Record<number, Pick<TierEffects, "attack" | "toughness" | "ability">>>;
}

export const MAX_ROUNDS = 10;
/** At this defence a baby shrugs off half of every hit. */
const HALF_ARMOUR = 50;

/**
 * Squads come in the order of `TROOP_TYPES`, and kinds with no babies are left out. Options that
 * are missing change nothing.
 */
export function troopSquads(
  troops: Partial<Troops>,
  role: BattleRole,
  opts: SquadOptions = {},
): Squad[] {
  const {
    wallMultiplier = 1,
    heroBonus = 0,
    attackBonus = 0,
    defenseBonus = 0,
    hpBonus = 0,
  } = opts;
  const guarding = role === "guard";
  const squads: Squad[] = [];
  for (const key of TROOP_TYPES) {
    const count = troops[key] ?? 0;
    if (count <= 0) continue;
    const row = TROOPS[key];
    const { attack = 0, toughness = 0, ability = 0 } = opts.tier?.[row.tier] ?? {};
    const atBest = row.specialty != null && BEST_ROLE[row.specialty] === role;
    // Ability raises only the specialty, so it is lost on a baby outside its best role. The hero's
    // share counts in any role. With ability 1 and a hero of 0.5, a specialty of 1.5 gives 1.5 × 2
    // × 1.5 = 4.5.
    const skill = (atBest ? SPECIALTY_BONUS * (1 + ability) : 1) * (1 + heroBonus);
    // Bonuses of one kind are added before they multiply: 0.2 defence and 0.1 toughness make 1.3,
    // not 1.32. Toughness counts for both defence and hp.
    squads.push({
      key,
      count,
      attack: row.attack * skill * (1 + attackBonus + attack),
      defense:
        row.defense * skill * (guarding ? wallMultiplier : 1) * (1 + defenseBonus + toughness),
      hp: row.hp * (atBest && guarding ? DEFENDER_HP_BONUS : 1) * (1 + hpBonus + toughness),
    });
  }
  return squads;
}

/** The damage that each squad of one side takes from the other in a round. */
function damageTaken(targets: readonly Squad[], hitters: readonly Squad[]): number[] {
  // Hits are shared out by health, so a squad with three quarters of its side's hp takes three
  // quarters of them.
  const health = targets.reduce((sum, { count, hp }) => sum + count * hp, 0);
  return targets.map(({ count, hp, defense }) => {
    // Without health the share would be a division by zero.
    if (health <= 0) return 0;
    const share = (count * hp) / health;
    const hits = hitters.reduce((sum, hitter) => sum + hitter.count * hitter.attack * share, 0);
    // Defence 50 lets half of the hits through, 150 a quarter; no defence, however high, stops
    // them all.
    return hits * (HALF_ARMOUR / (HALF_ARMOUR + defense));
  });
}

/**
 * Changes the squads in place, so it may be given copies only. `damage` must be in the order of
 * the squads.
 */
function hurt(squads: Squad[], damage: readonly number[]) {
  squads.forEach((squad, i) => {
    squad.count = Math.max(0, squad.count - damage[i] / squad.hp);
  });
}

/**
 * Half a baby is the limit because `outcome` rounds: 0.5 still becomes 1, anything less becomes 0.
 */
const stands = (squads: readonly Squad[]) => squads.some(({ count }) => count >= 0.5);

function outcome(before: readonly Squad[], after: readonly Squad[]) {
  const losses: Record<string, number> = {};
  const survivors: Record<string, number> = {};
  before.forEach(({ key, count }, i) => {
    // Pairs the squads by position. The cap keeps rounding from returning more babies than came,
    // and losses and survivors add up to the count before.
    const left = Math.min(count, Math.round(after[i].count));
    survivors[key] = (survivors[key] ?? 0) + left;
    losses[key] = (losses[key] ?? 0) + count - left;
  });
  // `every` is true for an empty list, so a side without squads is gone.
  const gone = Object.values(survivors).every((count) => count === 0);
  return { losses, survivors, gone };
}

/** A fight without any luck: both sides hit at once, round after round. */
export function simulateBattle(attackerSquads: readonly Squad[], defenderSquads: readonly Squad[]) {
  // The callers' squads stay untouched, and `outcome` needs them as the counts from before the
  // fight.
  const attackers = attackerSquads.map((squad) => ({ ...squad }));
  const defenders = defenderSquads.map((squad) => ({ ...squad }));
  let rounds = 0;
  while (rounds < MAX_ROUNDS && stands(attackers) && stands(defenders)) {
    rounds++;
    // Both damages are reckoned before anyone is hurt. Otherwise the side hurt first would hit
    // back with fewer babies.
    const toDefenders = damageTaken(defenders, attackers);
    const toAttackers = damageTaken(attackers, defenders);
    hurt(defenders, toDefenders);
    hurt(attackers, toAttackers);
  }
  const attacker = outcome(attackerSquads, attackers);
  const defender = outcome(defenderSquads, defenders);
  // The defender also wins when both sides still stand after the last round or fall in the same
  // one.
  return {
    winner: defender.gone && !attacker.gone ? ("attacker" as const) : ("defender" as const),
    rounds,
    attackerLosses: attacker.losses,
    defenderLosses: defender.losses,
    attackerSurvivors: attacker.survivors,
    defenderSurvivors: defender.survivors,
  };
}

/** The babies' power, raised as far as their squads are stronger than plain ones. */
export function armyStrength(squads: readonly Squad[], mode: "attack" | "defense"): number {
  const strength = squads.reduce((sum, squad) => {
    const row = ownRow(TROOPS, squad.key);
    // Dividing by the plain value leaves just the bonus: 100 babies of power 6 at 1.5 times their
    // plain attack count 900.
    return row ? sum + squad.count * row.power * (squad[mode] / row[mode]) : sum;
  }, 0);
  return Math.round(strength);
}

/** Strength of babies sent to another Playhouse. */
export function attackStrength(troops: Partial<Troops>): number {
  return armyStrength(troopSquads(troops, "assault"), "attack");
}

/** How babies fight at home, behind a wall that `castleDefense` has measured. */
export function guardOptions(
  { wall, heroes, home }: { wall: number; heroes: number; home: number },
  biome: TileBiome,
  fx: Effects,
): SquadOptions {
  // A biome without effects adds nothing. Its `power` helps attack and defence alike, its
  // `defense` and the heroes' `home` defence alone.
  const { power = 0, defense = 0 } = ownRow(fx.biome, biome) ?? {};
  return {
    wallMultiplier: 1 + wall,
    heroBonus: heroes,
    attackBonus: fx.attack + power,
    defenseBonus: fx.defense + power + defense + home,
    hpBonus: fx.hp,
    tier: fx.tier,
  };
}

/** The strength of everybody at home. Only lessons count here, and heroes add up. */
export function castleDefense(me: {
  research?: LessonLevels | null;
  buildings: { wall?: number };
  heroes: readonly (HeroGrowth & { id: number; template: string; marchId?: number | null })[];
  wallHeroes?: readonly number[] | null;
  homeBiome: Biome;
  troops: Partial<Troops>;
}) {
  const fx = researchEffects(me.research);
  const wallLevel = me.buildings.wall ?? 0;
  let heroes = 0;
  let home = 0;
  let away = 0;
  // The list is cut to the wall's places before the heroes are looked up, so one that is unknown
  // or on a trip still takes up a place.
  for (const id of (me.wallHeroes ?? []).slice(0, wallHeroSlots(wallLevel))) {
    const hero = me.heroes.find((owned) => owned.id === id);
    if (!hero) continue;
    if (hero.marchId) {
      away++;
      continue;
    }
    const extra = wallHeroBonus(hero.template, hero, me.homeBiome, fx.leadership);
    heroes += extra.bonus;
    home += extra.home;
  }

  // Kept as the part above 1, for the result; `guardOptions` adds the 1 again.
  const wall = wallDefenseMultiplier(wallLevel) - 1;
  const options = guardOptions({ wall, heroes, home }, me.homeBiome, fx);
  const squads = troopSquads(me.troops, "guard", options);
  return {
    total: armyStrength(squads, "defense"),
    babies: squads.reduce((sum, { count }) => sum + count, 0),
    wall,
    heroes,
    home,
    away,
  };
}
