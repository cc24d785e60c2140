/*
 * Turns a thing on the map into the card a player reads before setting out: stats, possible loot
 * and a hint, with the numbers taken from the rules and mostly formatted as text. targetCard picks
 * a builder by kind and subtype, and adds the lesson lock for monsters and resource patches. The
 * builders share two helpers, one for sure amounts and one for odds. No dice are rolled here; the
 * odds are just quoted.
 */
import type { LootGroup, LootItem, TargetCard, WorldObject } from "@/client/records/world";
import {
  type Effects,
  type ItemType,
  ITEMS,
  NODE_TYPES,
  RESOURCE_INFO,
  RESOURCE_TYPES,
  type ResourceType,
  type Resources,
  TREASURE_ITEM,
  TRAIL_PILE_POINTS,
  TREASURE_PILE_INFO,
  type TreasurePile,
  balance,
  brewCost,
  feastAmount,
  formatCompact,
  gemDropChance,
  huntTokenChance,
  isTitan,
  isTreasurePile,
  itemDropChance,
  lessonLock,
  maxGemDrop,
  monsterLoot,
  monsterRequiredPower,
  monsterStrength,
  nodeAmount,
  relicAmount,
  titanKillGems,
  titanPileGems,
} from "@/rules";

/**
 * Follows the order of RESOURCE_TYPES, whatever order the load was written in. The filter drops
 * missing and zero amounts, which is why the map may assert that a value is there.
 */
const treats = (load: Partial<Resources>): LootItem[] =>
  RESOURCE_TYPES.filter((key) => load[key]).map((key) => ({
    icon: key,
    value: formatCompact(load[key]!),
    caption: RESOURCE_INFO[key].name,
  }));

/**
 * The odds run from 0 to 1 and are shown as whole percents: 0.125 reads "13%", and anything below
 * 0.005 reads "0%".
 */
const chance = (item: ItemType, count: number, odds: number): LootItem => ({
  icon: ITEMS[item].emoji,
  value: `${Math.round(odds * 100)}%`,
  caption: `${count}× ${ITEMS[item].name}`,
});

function monsterCard({ subtype, level }: WorldObject, fx: Effects, time: number): TargetCard {
  const strength = monsterStrength(subtype, level);
  const { drops } = balance();
  const hoard = monsterLoot(subtype, level);
  // A giant's Sparkles replace the ones from the common loot. This has to happen before treats
  // reads the hoard below.
  if (isTitan(subtype)) hoard.gems = titanKillGems(level, subtype);
  const loot: LootGroup[] = [
    { title: "When it falls asleep", items: treats(hoard) },
    {
      title: "Every tickle may shake out",
      items: [
        {
          icon: "gems",
          value: `${Math.round(gemDropChance(level) * 100)}%`,
          caption: `${maxGemDrop(level)} Sparkles`,
        },
        {
          icon: "📦",
          value: `${Math.round(huntTokenChance(time) * 100)}%`,
          caption: "A box of treats",
        },
        {
          icon: "🎁",
          value: `${Math.round(itemDropChance(level, time) * 100)}%`,
          caption: "A surprise",
        },
        chance("heroFeast", feastAmount(level), drops.feastChance),
        chance("heroRelic", relicAmount(level), drops.relicChance),
      ],
    },
  ];
  // The card shows the power a player needs, while the milk is worked out from the raw strength
  // together with the player's effects.
  return {
    stats: [
      { icon: "💪", value: formatCompact(monsterRequiredPower(strength)), caption: "Strength" },
    ],
    loot,
    hint: isTitan(subtype)
      ? "A giant takes many tickles. Bring your clan mates!"
      : "Every tickle finds some treats, and the last one finds the most.",
    milk: brewCost(strength, fx),
  };
}

/** What a treasure pile is worth to whoever empties it. */
export const pileHolds = ({ subtype, amount }: WorldObject) =>
  subtype === "toys" ? TRAIL_PILE_POINTS : amount;

function pileCard(pile: WorldObject): TargetCard {
  const kind = pile.subtype as TreasurePile;
  const { holds, emoji } = TREASURE_PILE_INFO[kind];
  const item = TREASURE_ITEM[kind];
  // Piles that stand for an item borrow that item's emoji; the others fall back on the pile's own.
  const icon = item ? ITEMS[item].emoji : emoji;
  return {
    stats: [],
    loot: [
      {
        title: "It holds",
        items: [{ icon, value: formatCompact(pileHolds(pile)), caption: holds }],
      },
    ],
    hint: "Whoever empties the pile first takes it all.",
  };
}

function nodeCard({ subtype, level }: WorldObject): TargetCard {
  const resource = subtype as ResourceType;
  // The amount for a full patch of this level, not what is left in it now. It goes out twice: as
  // text in the stats and as a plain number in full.
  const full = resource === "gems" ? titanPileGems(level) : nodeAmount(resource, level);
  const { drops } = balance();
  return {
    stats: [{ icon: resource, value: formatCompact(full), caption: "When full" }],
    loot: [
      { title: "It grows", items: treats({ [resource]: full }) },
      {
        title: "Gatherers may find",
        items: [
          chance("heroFeast", feastAmount(level), drops.gatherFeastChance),
          chance("heroRelic", relicAmount(level), drops.gatherRelicChance),
        ],
      },
    ],
    hint:
      resource === "gems"
        ? "A giant left these behind. Gather them before somebody else does!"
        : `Empty the ${NODE_TYPES[resource].name} for a box of treats on top.`,
    full,
  };
}

/** What the sheets tell of a thing on the map before the babies set out. */
export function targetCard(
  target: WorldObject,
  fx: Effects,
  research: Record<string, number>,
  time: number,
): TargetCard {
  if (target.kind === "monster") {
    return {
      ...monsterCard(target, fx, time),
      lock: lessonLock(target, fx, research),
    };
  }
  if (target.kind !== "node") return { hint: "Somebody lives here." };
  // Piles are nodes too, so they must be caught before nodeCard, which takes the subtype for a
  // resource. They carry no lock.
  if (isTreasurePile(target.subtype)) return pileCard(target);
  return { ...nodeCard(target), lock: lessonLock(target, fx, research) };
}
