import { setBalance, setRealmDecree, setSeasons } from "@/rules";
import { type Connection, type Game, newGame, noChanges, now } from "./game";
import { foundVillage } from "./map/village";
import { turnBedtime } from "./quests/bedtime";
import { testSeasons } from "./quests/season";

/** A fresh world with its season, neighbours and clans, as it begins at a moment. */
export function newRealm(seed: number, at: number, connections?: Set<Connection>): Game {
  setBalance();
  setRealmDecree(null);
  const game = newGame(seed, at, connections);
  setSeasons(testSeasons(now(game)));
  foundVillage(game);
  turnBedtime(game);
  game.changes = noChanges();
  return game;
}
