/*
 * Hands out clan chests, which each member stores separately in backstage. shareChests draws the
 * lucky members first and then gives each a chest through addChest.
 */
import type { ClanChest } from "@/client/records/clans";
import type { WorldObject } from "@/client/records/world";
import { clanChestCap } from "@/rules";
import { type Game, type Player, newId } from "../game";
import { playerChanged } from "../link/changes";
import { membersOf } from "./clanMembers";

/**
 * Doesn't look at the cap; the caller must check for room.
 */
export function addChest(game: Game, member: Player, chest: Omit<ClanChest, "id">) {
  member.backstage.chests.push({ id: newId(game), ...chest });
  playerChanged(game, member);
}

const hasRoom = ({ backstage, buildings }: Player) =>
  backstage.chests.length < clanChestCap(buildings.clanHall);

/** A tickled monster leaves some clan mates a chest. Yields whether its tickler got one. */
export function shareChests(game: Game, tickler: Player, monster: WorldObject, chance: number) {
  const { clanId } = tickler.backstage;
  if (clanId == null) return false;
  // Each member with room gets a separate draw; full ones use up none.
  const lucky = membersOf(game, clanId).filter(
    (member) => hasRoom(member) && game.random() < chance,
  );
  const { level, subtype } = monster;
  for (const member of lucky) {
    addChest(game, member, { level, from: tickler.username, monster: subtype });
  }
  // False for an unlucky or full tickler, even if clan mates got chests.
  return lucky.includes(tickler);
}
