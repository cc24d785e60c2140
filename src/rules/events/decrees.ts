/** What a week's decree can scale; the balance table says where each factor counts. */
export type DecreeFactor =
  | "gatherSpeed"
  | "production"
  | "trainTime"
  | "milkPerHour"
  | "monsterLoot"
  | "heroXp"
  | "researchCost"
  | "giantSparkles"
  | "itemDrops"
  | "healing";

/** A bonus for the whole realm that the Royal Crib's ruler picks for a week. */
export interface Decree extends Partial<Record<DecreeFactor, number>> {
  /**
   * Tells the decrees apart: no two entries of the list below share one, and a new entry needs its
   * own.
   */
  id: string;
  name: string;
  emoji: string;
  /**
   * Holds its number as fixed text, apart from the factor, so a changed factor needs a changed
   * text too: 1.1 reads as +10%, 0.8 as 20% less.
   */
  blurb: string;
}

/**
 * Each entry sets exactly one factor and leaves the others undefined, not 1, so code that reads a
 * factor has to allow for a missing one. Factors multiply: a bonus on time or cost lies below 1,
 * the others above it. Healing scales the share itself, so 50% × 1.5 gives the 75% in its text,
 * not 50% plus 150 points.
 */
export const DECREES: Decree[] = [
  {
    id: "picnic",
    name: "Picnic Week",
    emoji: "🧺",
    blurb: "+10% gathering speed for the whole realm",
    gatherSpeed: 1.1,
  },
  {
    id: "snacks",
    name: "Snack Week",
    emoji: "🌻",
    blurb: "+10% treats from Mills and Quarries for the whole realm",
    production: 1.1,
  },
  {
    id: "drill",
    name: "Nap Drill Week",
    emoji: "⏳",
    blurb: "10% faster baby training for the whole realm",
    trainTime: 0.9,
  },
  {
    id: "milk",
    name: "Milk Party Week",
    emoji: "🍼",
    blurb: "+50% milk per hour for the whole realm",
    milkPerHour: 1.5,
  },
  {
    id: "treasure",
    name: "Treasure Week",
    emoji: "⚔️",
    blurb: "+10% treats from monsters for the whole realm",
    monsterLoot: 1.1,
  },
  {
    id: "heroes",
    name: "Hero Party Week",
    emoji: "🏆",
    blurb: "Double hero XP from tickling and gathering for the whole realm",
    heroXp: 2,
  },
  {
    id: "study",
    name: "Study Week",
    emoji: "📚",
    blurb: "Lessons cost 20% less for the whole realm",
    researchCost: 0.8,
  },
  {
    id: "sparkle",
    name: "Sparkle Week",
    emoji: "💎",
    blurb: "Giants drop 50% more sparkles for the whole realm",
    giantSparkles: 1.5,
  },
  {
    id: "lucky",
    name: "Lucky Week",
    emoji: "🎁",
    blurb: "Monsters drop items 50% more often for the whole realm",
    itemDrops: 1.5,
  },
  {
    id: "cuddle",
    name: "Cuddle Week",
    emoji: "❤️",
    blurb: "The Baby Hospital heals 75% of hurt babies (not 50%) for the whole realm",
    healing: 1.5,
  },
];
