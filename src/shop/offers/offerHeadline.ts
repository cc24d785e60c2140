import { SPEED_INFO } from "@/rules";
import { itemDef, tokenInfo, tokenName } from "@/ui/popups/tokens";
import { formatCompact, formatNumber } from "@/ui/text/format";

/** Adds amounts up by name, in the order in which the names come. */
function sums(entries: [name: string, amount: number][]): [string, number][] {
  const totals = new Map<string, number>();
  for (const [name, amount] of entries) totals.set(name, (totals.get(name) ?? 0) + amount);
  return [...totals];
}

/** The one phrase that sums an offer up: its treats and milk before speedups, shields and the rest. */
export function offerHeadline(items: Record<string, number | undefined> = {}, gems = 0): string {
  const held = Object.entries(items).map(([item, count = 0]) => ({
    item,
    count,
    token: tokenInfo(item),
    speed: itemDef(item)?.speed,
    shieldHours: itemDef(item)?.shieldHours,
  }));

  const [treats] = sums(
    held.flatMap(({ token, count }) => (token ? [[token.unit, token.amount * count]] : [])),
  );
  if (treats) return `${formatCompact(treats[1])} ${treats[0]}`;

  const [speedups] = sums(
    held.flatMap(({ speed, count }) =>
      speed ? [[SPEED_INFO[speed.kind].name, (speed.minutes * count) / 60]] : [],
    ),
  );
  if (speedups) return `${Math.round(speedups[1])} hrs ${speedups[0]} speedups`;

  const hours = held.reduce((sum, { shieldHours = 0, count }) => sum + shieldHours * count, 0);
  if (hours > 0) return `${Math.round(hours / 24)} days of Shields`;

  const [first] = held;
  if (first) return `${first.count} ${tokenName(first.item)}`;
  return gems > 0 ? `${formatNumber(gems)} Sparkles` : "";
}
