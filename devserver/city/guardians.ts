import {
  guardianAt,
  guardianBiome,
  guardianFightPower,
  guardianHeroXp,
  guardianItems,
  guardianLoot,
  guardianName,
  guardiansLeft,
  heroesPerMarch,
  heroStrength,
  titanHero,
} from "@/rules";
import type { GuardianWin } from "@/client/records/player";
import { type Game, type Player, newId } from "../game";
import { type Routes, refuse } from "../link/http";
import { whole } from "../link/input";
import { addHero } from "../players";
import { snapshot } from "../snapshot";
import { gainXp } from "./heroes";
import { addItems, addResources, effects, mark } from "./wealth";

/** The heroes at home, strongest first, as many as may fight together. */
function fighters(player: Player, leadership: number) {
  const strength = (hero: Player["heroes"][number]) =>
    heroStrength(hero.template, hero, leadership);
  return player.heroes
    .filter(({ marchId }) => marchId == null)
    .sort((a, b) => strength(b) - strength(a))
    .slice(0, heroesPerMarch(player.buildings.heroHouse));
}

function tickleGuardian(game: Game, player: Player, spot: number): GuardianWin {
  const { guardians, little, buildings, troops } = player;
  if (!guardiansLeft(guardians, little.length, buildings.keep).includes(spot)) {
    refuse("Nobody is awake there", 409);
  }
  const guardian = guardianAt(spot);
  const fx = effects(game, player);
  const heroes = fighters(player, fx.leadership);
  if (!heroes.length) refuse("Your heroes are out on trips", 409);
  const team = heroes.map((hero) => ({ template: hero.template, growth: hero }));
  if (guardianFightPower(guardian, team, troops, fx) < guardian.power) {
    refuse("Too weak: bring stronger heroes or more babies");
  }

  const loot = guardianLoot(guardian);
  const items = guardianItems(guardian);
  const xp = guardianHeroXp(guardian);
  player.guardians = [...guardians, spot];
  addResources(player, loot);
  addItems(player.items, items);
  for (const hero of heroes) gainXp(game, player, hero, xp);
  const owned = player.heroes.map(({ template }) => template);
  const freed = guardian.titan ? titanHero(owned, guardianBiome(guardian)) : undefined;
  if (freed) addHero(player, freed, newId(game));
  mark(player, guardian.titan ? "titan" : "guardian");
  return {
    spot,
    name: guardianName(guardian),
    titan: guardian.titan,
    loot,
    items,
    hero: freed,
    xp,
  };
}

export const guardianRoutes: Routes = {
  "POST /guardians/:spot": ({ game, player, part }) => {
    const result = tickleGuardian(game, player, whole(part.spot));
    return () => ({ state: snapshot(game, player), result });
  },
};
