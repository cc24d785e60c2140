/*
 * Turns the player's state and research effects into the texts of the profile panel. These are
 * pure functions: allBabies gives counted kinds, firstHeroLine one sentence or null, and
 * helperLines and boostLines pairs of label and value in the order they are shown. Numbers are
 * formatted here, so whoever draws the lines has only strings to go by, and isNothing recognises
 * an empty boost by its text.
 */
import type { PlayerState } from "@/client/records/player";
import type { March } from "@/client/records/trips";
import {
  BIOME_INFO,
  type Effects,
  HELPER_BEDS_BASE,
  HELPER_BEDS_PER_KEEP,
  heroStrength,
  heroTemplate,
  maxGuardSize,
  maxMarches,
  maxMarchSize,
  maxTrainBatch,
  TROOP_TYPES,
  TROOPS,
  troopCount,
} from "@/rules";
import { formatNumber, wholePercent } from "@/ui/text/format";

/** A label, and what it is worth. */
export type Line = [label: string, value: string];

/** The player's babies by kind, those on trips among them. */
export function allBabies({ troops, marches }: Pick<PlayerState, "troops" | "marches">) {
  // Each sum starts with the babies at home and adds those of each trip, a kind missing from a
  // trip counting as 0: 100 at home and 50 away give 150. The order is that of TROOP_TYPES, and
  // kinds with none at all drop out.
  return TROOP_TYPES.map((kind) => ({
    ...TROOPS[kind],
    kind,
    count: marches.reduce((sum, trip) => sum + (trip.troops[kind] ?? 0), troops[kind]),
  })).filter(({ count }) => count > 0);
}

/** What the player's first hero gives a trip. */
export function firstHeroLine(heroes: PlayerState["heroes"], { leadership }: Effects) {
  // First means first in the list as it stands; nothing is sorted here.
  const [hero] = heroes;
  if (!hero) return null;
  const { template, emoji, name, level } = hero;
  const { affinity } = heroTemplate(template);
  // The strength is a fraction and is shown as a whole percentage, so 0.256 would read 26%.
  const strength = Math.round(100 * heroStrength(template, hero, leadership));
  const where = affinity === "all" ? "every biome" : BIOME_INFO[affinity].name;
  return `${emoji} ${name} · Lv ${level} · ${strength}% in ${where}`;
}

/** Where the beds for helpers come from, and who sleeps where. */
export function helperLines(me: PlayerState, fx: Effects): Line[] {
  const { guests, marches, buildings, research, helperRoom } = me;
  // Takes guests as well as trips, since only their troops are read. An empty list gives a sum of
  // 0.
  const babiesOf = (groups: readonly Pick<March, "troops">[]) =>
    formatNumber(groups.reduce((sum, { troops }) => sum + troopCount(troops), 0));
  // Other kinds of trips also carry babies, but those are not helping anyone.
  const helping = marches.filter(({ kind }) => kind === "reinforce");
  // For no trips at all this would read "0 trip", but the last line shows "none" then.
  const trips = `${helping.length} ${helping.length > 1 ? "trips" : "trip"}`;
  // A player without this building counts as level 0, which makes its share of the beds +0.
  const keep = buildings.keep ?? 0;
  const perKeep = formatNumber(HELPER_BEDS_PER_KEEP);
  const fromKeep = formatNumber(HELPER_BEDS_PER_KEEP * keep);
  return [
    ["🛏️ Helper beds used", `${babiesOf(guests)} / ${formatNumber(helperRoom)}`],
    ["🏠 Every Playhouse", formatNumber(HELPER_BEDS_BASE)],
    [`🏰 Playhouse Lv ${keep} (+${perKeep} a level)`, `+${fromKeep}`],
    [`🛏️ Sleepover Rooms Lv ${research.sleepover ?? 0}`, `+${formatNumber(fx.sleepover)}`],
    ["🤝 Clan mates helping you", String(guests.length)],
    ["🛡️ Biggest helping trip you can send", formatNumber(maxGuardSize(fx))],
    [
      "🚩 Your babies helping clan mates",
      helping.length ? `${babiesOf(helping)} in ${trips}` : "none",
    ],
  ];
}

/** Every boost that lessons, little buildings and heroes give. */
export function boostLines(barracks: number, fx: Effects): Line[] {
  // isNothing knows exactly this form, two percentages with a spaced dot between them. A changed
  // separator here needs the same change there, or empty pairs would no longer be shown softly.
  const both = (a: number, b: number) => `${wholePercent(a)} · ${wholePercent(b)}`;
  // Two lines for each tier, eight in all, flattened so that they can stand before the general
  // boosts in one list. fx.tier must hold an entry for each number named here.
  const tiers = [1, 2, 3, 4].flatMap((tier): Line[] => {
    const { attack, toughness, trainSpeed, marchSpeed } = fx.tier[tier];
    return [
      [`⚔️ T${tier} strength · toughness`, both(attack, toughness)],
      [`⏳ T${tier} training · trip speed`, both(trainSpeed, marchSpeed)],
    ];
  });
  return [
    ...tiers,
    ["👢 Trip speed", wholePercent(fx.marchSpeed)],
    ["📖 Training speed", wholePercent(fx.trainSpeed)],
    ["🍪 Snack production", wholePercent(fx.foodProduction)],
    ["🧱 Block production", wholePercent(fx.oreProduction)],
    ["⏩ Free speedup", `${fx.freeSpeedMinutes} min`],
    ["🎈 Balloon speed", wholePercent(fx.teleportSpeed)],
    ["🏋️ Babies per training", formatNumber(maxTrainBatch(barracks, fx))],
    ["👥 Trip size", formatNumber(maxMarchSize(fx))],
    ["🚩 Trips at once", String(maxMarches(fx))],
    ["🎒 Carry capacity", wholePercent(fx.carry)],
    ["⛏️ Gather speed", wholePercent(fx.gatherSpeed)],
    ["⭐ Gather up to", `Lv ${fx.gatherLevel}`],
    ["👹 Tickle up to", `Lv ${fx.huntLevel}`],
    ["🐉 Power vs monsters", wholePercent(fx.monsterPower)],
    ["💰 Monster treats", wholePercent(fx.monsterLoot)],
    ["🔨 Build speed", wholePercent(fx.buildSpeed)],
    ["📚 Research speed", wholePercent(fx.researchSpeed)],
    ["🔐 Hidden from snatchers", wholePercent(fx.protection)],
  ];
}

/** Whether a boost adds nothing yet. */
export const isNothing = (value: string) => /^\+0%( · \+0%)?$/.test(value);
