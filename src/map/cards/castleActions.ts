/*
 * Decides which buttons a Playhouse's card shows and which of them can be pressed. The relation
 * between castle and player picks one of three sets: the own castle, a clan mate's, or anyone
 * else's. For the latter two, full trip slots, a running teleport and the castle's shield are
 * worked out once and then combined button by button. Nothing is stored or sent here: the current
 * time comes in as an argument, and the result is plain data.
 */
import type { PlayerState } from "@/client/records/player";
import type { Rally } from "@/client/records/trips";
import type { WorldObject } from "@/client/records/world";
import {
  castleRelation,
  distance,
  effectsOf,
  isShielded,
  scoutDurationSec,
  tripSlotsFull,
} from "@/rules";
import { formatDuration } from "@/ui/text/format";

export type ActionColor = "green" | "yellow" | "red" | "purple";

/** A big button of a map card. */
export type CardAction<Name extends string = string> = {
  name: Name;
  icon: string;
  label: string;
  color?: ActionColor;
  disabled?: boolean;
  /**
   * Short text beside the label. It may be a reason, a count or a time, so a badge alone doesn't
   * mean that the button is off.
   */
  badge?: string;
};

/** Whether every trip that the player may have is out. */
export const hasNoSlot = (me: PlayerState) => tripSlotsFull(me.marches, effectsOf(me));

/** The clan mate's rally that still waits for babies. */
export const openRally = (rallies: readonly Rally[], { ownerId }: WorldObject, now: number) =>
  rallies.find(({ leaderId, launchAt }) => leaderId === ownerId && launchAt > now);

type CastleAction =
  | "shield"
  | "helpers"
  | "enter"
  | "bag"
  | "supply"
  | "letter"
  | "reinforce"
  | "rallyJoin"
  | "peek"
  | "rally"
  | "attack";

/** What the player can do with a Playhouse. */
export function castleActions(
  castle: WorldObject,
  me: PlayerState,
  rallies: readonly Rally[],
  now: number,
): CardAction<CastleAction>[] {
  const relation = castleRelation(castle, me);
  if (relation === "own") {
    // A count of 0 gives no badge rather than "0".
    const helpers = me.guests.length;
    return [
      { name: "shield", icon: "🛡️", label: "SHIELD" },
      { name: "helpers", icon: "🛌", label: "HELPERS", badge: helpers ? `${helpers}` : undefined },
      { name: "enter", icon: "🏰", label: "ENTER" },
      { name: "bag", icon: "🎒", label: "BAG" },
    ];
  }
  const noSlot = hasNoSlot(me);
  // A teleport blocks trips just as full slots do, but only full slots have a badge to explain it.
  const stuck = noSlot || !!me.teleport;
  const shielded = isShielded(castle, now);
  const full = noSlot ? "NO SLOT" : undefined;
  // Shared by the two lists below. Off only for a castle without an owner; slots, teleport and
  // shield don't matter to a letter.
  const letter = {
    name: "letter",
    icon: "✉️",
    label: "LETTER",
    color: "yellow",
    disabled: castle.ownerId == null,
  } as const;

  if (relation === "clanMate") {
    const rally = openRally(rallies, castle, now);
    const actions: CardAction<CastleAction>[] = [
      {
        name: "supply",
        icon: "🎁",
        label: "SEND SNACKS",
        color: "green",
        disabled: stuck,
        badge: full,
      },
      letter,
      {
        name: "reinforce",
        icon: "🛡️",
        label: "HELP GUARD",
        color: "purple",
        disabled: stuck || shielded,
        badge: shielded ? "SHIELDED" : full,
      },
    ];
    if (!rally) return actions;
    // A launch 90,000 ms away gives 90 seconds, shown as "1m 30s". A rally with no room left keeps
    // this badge and is merely disabled, while NO SLOT replaces it.
    const wait = rally.inCrib ? "IN CRIB" : formatDuration((rally.launchAt - now) / 1000);
    return [
      ...actions,
      {
        name: "rallyJoin",
        icon: "🤝",
        label: "JOIN RALLY",
        color: "red",
        disabled: stuck || rally.babies >= rally.cap,
        badge: full ?? wait,
      },
    ];
  }

  const way = distance(me.castleX, me.castleY, castle.x, castle.y);
  const peekSec = scoutDurationSec(way, me.gameSpeed, effectsOf(me));
  // Holds back peek and rally. The attack button looks at the shield alone, so it stays on with
  // all trips out.
  const blocked = stuck || shielded;
  return [
    {
      name: "peek",
      icon: "🔭",
      label: "PEEK",
      color: "green",
      disabled: blocked,
      badge: full ?? formatDuration(peekSec),
    },
    letter,
    ...(me.clan
      ? [{ name: "rally", icon: "📯", label: "RALLY", color: "purple", disabled: blocked } as const]
      : []),
    { name: "attack", icon: "⚔️", label: "PILLOW FIGHT!", color: "red", disabled: shielded },
  ];
}
