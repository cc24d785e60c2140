import { freeHealLeft, hospitalCapacity } from "@/rules";
import { type Game, type Player, now } from "../game";

/** The free heals that are left, and when the used ones come back. */
export function freeHeals(game: Game, { buildings, backstage }: Player) {
  const { used, since } = backstage.freeHeals;
  return freeHealLeft(hospitalCapacity(buildings.hospital), since, used, now(game));
}
