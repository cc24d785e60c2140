/*
 * Makes a sample hero and a sample player for showing pieces without a real game.
 */
import type { Hero, PlayerState } from "@/client/player";

/**
 * One shared object, also in the list of each player made below, so changing it in place would
 * show in all of them.
 */
export const exampleHero: Hero = {
  id: 1,
  template: "wayfarer",
  name: "Little Revura",
  emoji: "🤴",
  affinity: "all",
  level: 5,
  xp: 1000,
  rank: 2,
  tier: 1,
  relics: 3,
};

/** As much of a player as the kit's pieces read. */
export function examplePlayer(changes: Partial<PlayerState> = {}): PlayerState {
  // A single reading of the clock, so resources and brew are dated to the same moment.
  const now = Date.now();
  // `changes` is spread last and wins, but whole fields at a time: passing `items` with one entry
  // drops the other items.
  const player: Partial<PlayerState> = {
    avatar: "knight",
    buildings: { keep: 6, mill: 4, quarry: 3 },
    research: {},
    heroes: [exampleHero],
    resources: { food: 3500, ore: 18_400, gold: 9200, gems: 1000 },
    resourcesAt: now,
    brew: 100,
    brewAt: now,
    brewCap: 300,
    brewPerHour: 50,
    gameSpeed: 1,
    items: { food1k: 12, food10k: 3, ore5k: 2, gold100: 4, brew50: 6, speedBuild1h: 3 },
    ...changes,
  };
  // The cast silences the compiler about fields left out; a piece that reads one of them gets
  // undefined.
  return player as PlayerState;
}
