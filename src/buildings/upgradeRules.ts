/*
 * Turns the rules' numbers for a building into text for the player, in two views. `upgradeGains`
 * lists what the next level adds, starting with power, then production, then what `ownGains` knows
 * about that kind of building. `effect` describes the present level in one line. Both take the
 * player's bonuses from `effectsOf` and multiply production by `gameSpeed`, so a new kind of
 * building with its own numbers needs a case in both switches.
 */
import type { PlayerState } from "@/client/records/player";
import {
  buddyCap,
  buddyHallSlots,
  buildingLevelPower,
  BUILDINGS,
  clanChestCap,
  effectsOf,
  heroesPerMarch,
  heroHouseXpBonus,
  hideoutCapacity,
  hospitalCapacity,
  LOOTABLE_RESOURCES,
  maxTrainBatch,
  productionPerHour,
  protectedAmount,
  RESOURCE_INFO,
  TROOP_TYPES,
  TROOPS,
  unlockedTiers,
  wallDefenseMultiplier,
  wallHeroSlots,
  type BuildingType,
  type Effects,
} from "@/rules";
import { formatCompact, formatNumber, wholePercent } from "@/ui/text/format";

/**
 * `gameSpeed` is used here directly; the whole object also goes to `effectsOf`.
 */
type Owner = Pick<PlayerState, "research" | "little" | "heroFx" | "gameSpeed">;

/**
 * Values are formatted before they get here because one list mixes amounts, percentages, levels
 * and words.
 */
export type Gain = {
  /** Unique within its list. */
  key: string;
  /** A resource, or an emoji. */
  icon: string;
  label: string;
  /** Finished text, such as "+40". */
  value: string;
};

const gain = (key: string, icon: string, label: string, value: string): Gain => ({
  key,
  icon,
  label,
  value,
});

/** What the level after the given one adds. */
export function upgradeGains(type: BuildingType, level: number, me: Owner): Gain[] {
  const { produces, productionRate } = BUILDINGS[type];
  // Power is what `buildingLevelPower` gives for the next level, with no difference taken.
  const gains = [gain("power", "👑", "Power", plus(buildingLevelPower(type, level + 1)))];
  if (produces) {
    // Production is a total per level, so the gain is the difference between two levels.
    const more =
      productionPerHour(level + 1, productionRate) - productionPerHour(level, productionRate);
    const label = `${RESOURCE_INFO[produces].name} per hour`;
    gains.push(gain(produces, produces, label, plus(more * me.gameSpeed)));
  }
  return [...gains, ...ownGains(type, level, effectsOf(me))];
}

/** What grows with this kind of building alone. */
function ownGains(type: BuildingType, level: number, fx: Effects): Gain[] {
  const next = level + 1;
  // Subtracts a rule's value at this level from its value at the next. A camp going from 14 to 15
  // rises from 840 to 900 babies at once, a growth of 60. Rules that need more than the level are
  // wrapped in a small function.
  const growth = (at: (level: number) => number) => at(next) - at(level);
  switch (type) {
    case "keep":
      return LOOTABLE_RESOURCES.map((resource) => {
        // protectedAmount knows no level 0
        const safe = (at: number) => (at > 0 ? protectedAmount(at, resource, fx.protection) : 0);
        const label = `${RESOURCE_INFO[resource].name} Protected Cap`;
        return gain(resource, resource, label, plus(growth(safe)));
      });
    case "wall": {
      const hidden = growth((at) => hideoutCapacity(at, fx.hideout));
      // The multiplier's base of 1 cancels out in the difference, so 0.06 becomes "+6%". The sign
      // comes from `wholePercent`.
      const gains = [
        gain("wall", "🛡️", "Guard defense", wholePercent(growth(wallDefenseMultiplier))),
        gain("fort", "🏕️", "Babies Hidden in the Fort", plus(hidden)),
      ];
      // Most gains are listed whatever they are, but this one appears only at levels that add a
      // slot.
      if (growth(wallHeroSlots) > 0) gains.push(gain("heroes", "🦸", "Heroes on the Wall", "+1"));
      return gains;
    }
    case "heroHouse":
      return [
        gain("march", "🦸", "Heroes per Trip", `+${growth(heroesPerMarch)}`),
        gain("xp", "🎂", "Hero XP Bonus", wholePercent(growth(heroHouseXpBonus))),
      ];
    case "barracks": {
      const gains = [
        gain("batch", "⚔️", "Babies per training", plus(growth((at) => maxTrainBatch(at, fx)))),
      ];
      // Kinds of one tier may share a camp level, so the first one found lends its emoji to a
      // single line for the tier.
      const kind = TROOP_TYPES.find((troop) => TROOPS[troop].barracksLevel === next);
      if (kind) {
        const { emoji, tier } = TROOPS[kind];
        gains.push(gain("tier", emoji, `Unlocks Tier ${tier} babies`, "NEW"));
      }
      return gains;
    }
    case "university":
      return [gain("research", "📚", "Research unlocked", `Lv ${next}`)];
    case "clanHall":
      return [gain("chests", "🎁", "Clan chests held", `+${growth(clanChestCap)}`)];
    case "hospital":
      return [gain("beds", "🩹", "Hurt babies held", plus(growth(hospitalCapacity)))];
    case "buddyHall": {
      // Rounds to a tenth of a percent and drops floating-point remains: 0.024 becomes 24, then
      // 2.4.
      const help = Math.round(growth(buddyCap) * 1000) / 10;
      return [
        gain("cap", "💞", "Max buddy help in each biome", `+${help}%`),
        gain("slot", "🪑", "Buddy slots", `+${growth(buddyHallSlots)}`),
      ];
    }
    // Buildings without a case still get their power and, if they produce something, their hourly
    // gain.
    default:
      return [];
  }
}

/** What a building does at a level, in one line. */
export function effect(type: BuildingType, level: number, me: Owner): string {
  const { comingSoon, produces, productionRate } = BUILDINGS[type];
  // Producers return here and never reach the switch, so a case for one of them below would have
  // no effect.
  if (produces) {
    const perHour = productionPerHour(level, productionRate) * me.gameSpeed;
    return `${formatNumber(perHour)} ${RESOURCE_INFO[produces].name.toLowerCase()} / hour`;
  }
  const fx = effectsOf(me);
  switch (type) {
    case "keep": {
      const safe = LOOTABLE_RESOURCES.map(
        (resource) =>
          RESOURCE_INFO[resource].emoji +
          formatNumber(protectedAmount(level, resource, fx.protection)),
      );
      return `Protects ${safe.join(" ")} from snack raiders`;
    }
    case "university":
      // Level 0 has no lesson level to name yet.
      return level > 0
        ? `Unlocks lessons that need Research Lab Lv ${level}`
        : "Unlocks the lesson tree";
    case "wall": {
      const hidden = formatNumber(hideoutCapacity(level, fx.hideout));
      // Unlike a difference between levels, the multiplier itself still contains the base of 1,
      // which has to go before it is shown as a bonus.
      return `${wholePercent(wallDefenseMultiplier(level) - 1)} defense for babies guarding home · 🏕️ ${hidden} safe from being lost in the Blanket Fort`;
    }
    case "heroHouse": {
      const heroes = heroesPerMarch(level);
      return `${wholePercent(heroHouseXpBonus(level))} hero XP from cakes · ${heroes} ${heroes === 1 ? "hero" : "heroes"} per trip`;
    }
    case "barracks": {
      const trains = `Trains Tier ${unlockedTiers(level).join(", ")} · ${formatNumber(maxTrainBatch(level, fx))} at once`;
      // Finds the next tier only as long as `TROOP_TYPES` lists kinds with lower camp levels
      // first. At level 15 that is tier 3 at level 20; with nothing left to unlock the sentence
      // ends earlier.
      const later = TROOP_TYPES.map((kind) => TROOPS[kind]).find(
        ({ barracksLevel }) => barracksLevel > level,
      );
      return later ? `${trains} · Tier ${later.tier} at Lv ${later.barracksLevel}` : trains;
    }
    case "clanHall":
      return `🎁 Holds ${clanChestCap(level)} clan chests until you open them`;
    case "hospital":
      // The first level heals at normal speed and each further one adds 5%, so level 2 shows 5%.
      // The `Math.max` keeps level 0 from showing -5%.
      return `🩹 Holds ${formatNumber(hospitalCapacity(level))} babies hurt in pillow fights · healing is ${5 * Math.max(0, level - 1)}% faster`;
    default:
      // An empty text means that there is nothing to say about the building.
      return comingSoon ? `🚧 ${comingSoon}` : "";
  }
}

/**
 * Stands below its users, which works because they call it only after the module has loaded.
 */
const plus = (amount: number) => `+${formatCompact(amount)}`;
