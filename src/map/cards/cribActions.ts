import type { CribHold } from "@/client/records/crib";
import type { PlayerState } from "@/client/records/player";
import type { Rally } from "@/client/records/trips";
import { formatNumber, formatTimeLeft } from "@/ui/text/format";
import { hasNoSlot, type CardAction } from "./castleActions";

/** The rally in the crib that the player can join. */
export const cribRally = (rallies: readonly Rally[], me: PlayerState) =>
  rallies.find(({ inCrib, leaderId }) => inCrib && leaderId !== me.id);

/** Who is in the crib, and when they win it. */
export function cribLine(hold: CribHold | null, open: boolean, now: number): string {
  const { holder, needMs = 0 } = hold ?? {};
  if (holder) {
    const { clanTag, leader, babies, since } = holder;
    const left = formatTimeLeft(Math.max(0, since + needMs - now) / 1000, true);
    return `[${clanTag}] ${leader}'s rally is in with ${formatNumber(babies)} babies. Wins in ${left}.`;
  }
  return open
    ? "The crib is empty! The first clan rally to climb in and hold it wins."
    : "Clan rallies can climb into the crib only on the Great Bedtime’s last night.";
}

/** What the player can do at the Royal Crib. A badge tells why something can't be done. */
export function cribActions(
  hold: CribHold | null,
  open: boolean,
  me: PlayerState,
  rallies: readonly Rally[],
): CardAction<"rally" | "rallyJoin" | "peek">[] {
  const noSlot = hasNoSlot(me) ? "NO SLOT" : undefined;
  const holder = hold?.holder;
  const closed = open ? (me.clan ? undefined : "NO CLAN") : "CLOSED";
  const rally = cribRally(rallies, me);
  const joinBadge = () => {
    if (!rally) return holder?.mine ? "YOUR RALLY" : "NO RALLY";
    return noSlot ?? (rally.babies >= rally.cap ? "FULL" : undefined);
  };
  const peekBadge = holder ? (holder.mine ? "YOUR CLAN" : noSlot) : "EMPTY";
  const rallyBadge = closed ?? (holder?.mine ? "YOUR CLAN" : noSlot);
  const actions: CardAction<"rally" | "rallyJoin" | "peek">[] = [
    {
      name: "rally",
      icon: "📯",
      label: holder && !holder.mine ? "PUSH THEM OUT" : "RALLY",
      color: "purple",
      badge: rallyBadge,
    },
    {
      name: "rallyJoin",
      icon: "🤝",
      label: "JOIN RALLY",
      color: "red",
      badge: closed ?? joinBadge(),
    },
    {
      name: "peek",
      icon: "🔭",
      label: "PEEK",
      color: "green",
      badge: peekBadge,
      // nobody to send there while the crib's own number is unknown
      disabled: hold?.objectId == null,
    },
  ];
  return actions.map((action) => ({
    ...action,
    disabled: action.disabled || action.badge !== undefined || !!me.teleport,
  }));
}
