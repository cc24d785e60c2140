/*
 * Settles a tickled guardian: checks that the player may, works out what it leaves, hands that
 * over and reports it. All rewards are computed before the player changes, because some depend on
 * the heroes owned and on how full they are. The plot's number then joins `player.guardians`,
 * which opens the plot for little buildings.
 */
import {
  HEROES,
  HERO_UNLOCK_SHARDS,
  type Guardian,
  guardianAt,
  guardianBiome,
  guardianBlocker,
  guardianHeroXp,
  guardianItems,
  guardianLoot,
  guardianName,
  guardianTeam,
  heroCanLearn,
  titanHero,
} from "@/rules";
import type { GuardianWin } from "@/client/records/player";
import { type Game, type Player, newId } from "../game";
import { type Routes, refuseFor } from "../link/http";
import { whole } from "../link/input";
import { addHero } from "../players";
import { snapshot } from "../snapshot";
import { gainXp } from "./heroes";
import { addItems, addResources, effects, mark } from "./wealth";

/** What a giant leaves who has no hero left to keep: stickers of one who plays in its land. */
function stickers(guardian: Guardian) {
  // Asked as if the player had no heroes, so it finds one even when all of that land are owned.
  const hero = titanHero([], guardianBiome(guardian))!;
  return { [HEROES[hero].shard]: HERO_UNLOCK_SHARDS };
}

function tickleGuardian(game: Game, player: Player, spot: number): GuardianWin {
  const fx = effects(game, player);
  refuseFor(guardianBlocker(spot, player, fx));
  const guardian = guardianAt(spot);
  const owned = player.heroes.map(({ template }) => template);
  // Stays undefined for an ordinary guardian, and for a giant with no new hero to give.
  const freed = guardian.titan ? titanHero(owned, guardianBiome(guardian)) : undefined;
  const loot = guardianLoot(guardian);
  // Spreading `false` or `undefined` adds nothing, so stickers come only from a giant that frees
  // no hero.
  const items = { ...guardianItems(guardian), ...(guardian.titan && !freed && stickers(guardian)) };
  const xp = guardianHeroXp(guardian);
  const team = guardianTeam(player, fx);
  // Asked before the XP is given, since the gain may fill a hero up. The result reports 0 XP if
  // nobody could learn.
  const learned = team.some(heroCanLearn);
  player.guardians = [...player.guardians, spot];
  addResources(player, loot);
  addItems(player.items, items);
  for (const hero of team) gainXp(game, player, hero, xp);
  if (freed) addHero(player, freed, newId(game));
  mark(player, guardian.titan ? "titan" : "guardian");
  return {
    spot,
    name: guardianName(guardian),
    titan: guardian.titan,
    loot,
    items,
    hero: freed,
    xp: learned ? xp : 0,
  };
}

export const guardianRoutes: Routes = {
  "POST /guardians/:spot": ({ game, player, part }) => {
    const result = tickleGuardian(game, player, whole(part.spot));
    // The snapshot is taken once the rewards are in, when this function is called.
    return () => ({ state: snapshot(game, player), result });
  },
};
