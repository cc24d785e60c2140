import type { PlayerState } from "@/client/records/player";
import {
  canPromote,
  toTenth,
  TROOP_TYPES,
  TROOPS,
  troopUnlocked,
  type Effects,
  type TroopType,
} from "@/rules";

type School = Pick<PlayerState, "buildings" | "research">;

const isOpen =
  ({ buildings, research }: School) =>
  (kind: TroopType) =>
    troopUnlocked(kind, buildings.barracks ?? 0, research);

/** The pages of the training window: the best babies that can be trained first, locked kinds last. */
export function troopOrder(me: School): TroopType[] {
  const open = isOpen(me);
  return [
    ...TROOP_TYPES.filter(open).sort((a, b) => TROOPS[b].tier - TROOPS[a].tier),
    ...TROOP_TYPES.filter((kind) => !open(kind)),
  ];
}

export function openingPage(
  order: TroopType[],
  initial: TroopType | undefined,
  { trainQueue }: Pick<PlayerState, "trainQueue">,
): number {
  const kind = initial ?? trainQueue?.troop;
  return Math.max(0, kind ? order.indexOf(kind) : 0);
}

/** The best kind that this one can grow into now. */
export function promotionTarget(
  kind: TroopType,
  order: TroopType[],
  me: School,
): TroopType | undefined {
  return order.filter(isOpen(me)).find((target) => canPromote(kind, target));
}

/** Babies of a kind, at home and on trips. */
export function trainedCount(
  kind: TroopType,
  { troops, marches }: Pick<PlayerState, "troops" | "marches">,
): number {
  return marches.reduce((sum, trip) => sum + (trip.troops?.[kind] ?? 0), troops[kind]);
}

export type TroopStat = { icon: string; label: string; value: number; up: boolean };

/** What one baby of a kind can do, with the player's lasting bonuses. */
export function troopStats(kind: TroopType, fx: Effects): TroopStat[] {
  const { tier, attack, defense, hp, load, secPerTile } = TROOPS[kind];
  const own = fx.tier[tier];
  const stat = (icon: string, label: string, base: number, bonus: number) => ({
    icon,
    label,
    value: toTenth(base * (1 + bonus)),
    up: bonus > 0,
  });
  return [
    stat("⚔️", "Attack", attack, fx.attack + own.attack),
    stat("🛡️", "Defense", defense, fx.defense + own.toughness),
    stat("❤️", "Health", hp, fx.hp + own.toughness),
    { icon: "🎒", label: "Carry", value: load, up: false },
    stat("👢", "Speed", 60 / secPerTile, fx.marchSpeed + own.marchSpeed),
  ];
}
