import { setBalance, setRealmDecree, setSeasons } from "@/rules";
import { type Connection, type Game, newGame, noChanges, now } from "./game";
import { picnicSeason } from "./season";
import { foundVillage } from "./village";

/** A fresh world with its season, neighbours and clans. */
export function newRealm(seed: number, connections?: Set<Connection>): Game {
  setBalance();
  setRealmDecree(null);
  const game = newGame(seed, connections);
  setSeasons([picnicSeason(now(game))]);
  foundVillage(game);
  game.changes = noChanges();
  return game;
}
