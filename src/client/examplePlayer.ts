/*
 * Builds a complete made-up player state out of empty defaults, sample values and the caller's
 * changes, in that order, so the later ones win.
 */
import { type Hero, NOTHING_YET, type PlayerState } from "@/client/records/player";
import { dayKey, hourlyEventAt, STARTING_BUILDINGS, STARTING_TROOPS } from "@/rules";

/**
 * One object shared by the players built below; a change made to it in place would show in all of
 * them.
 */
export const exampleHero: Hero = {
  id: 1,
  template: "wayfarer",
  name: "Little Revura",
  emoji: "🤴",
  level: 5,
  xp: 1000,
  rank: 2,
  tier: 1,
  relics: 3,
};

/** A player of the first days, for the gallery and for tests. */
export function examplePlayer(changes: Partial<PlayerState> = {}): PlayerState {
  // Read once, so that the clock, the stocks and the daily and hourly events all belong to the
  // same moment.
  const now = Date.now();
  // Changes replace whole top-level fields: passing `resources` with only food leaves no ore, gold
  // or gems. The buildings are a fresh copy, while `troops` and `injured` are the same object as
  // the starting table.
  return {
    ...NOTHING_YET,
    id: 1,
    serverTime: now,
    username: "Sleepyhead",
    avatar: "knight",
    power: 1250,
    account: { guest: true },

    castleX: 450,
    castleY: 450,
    castleId: 1,
    homeBiome: "grass",
    buildings: { ...STARTING_BUILDINGS, keep: 6, mill: 4, quarry: 3 },

    troops: STARTING_TROOPS,
    injured: STARTING_TROOPS,
    freeHeal: { left: 0, resetsAt: now },
    heroes: [exampleHero],
    helperRoom: 0,

    resources: { food: 3500, ore: 18_400, gold: 9200, gems: 1000 },
    resourcesAt: now,
    brew: 100,
    brewAt: now,
    brewCap: 300,
    brewPerHour: 50,
    gameSpeed: 1,
    items: { food1k: 12, food10k: 3, ore5k: 2, gold100: 4, brew50: 6, speedBuild1h: 3 },

    daily: { day: dayKey(now), points: 0, stars: 0, claimed: [], tier: 1 },
    hourly: { id: hourlyEventAt(now).id, points: 0, stars: 0, claimed: [], tier: 1 },
    questRewards: 0,

    keyChestsOpen: false,
    keyChestFree: false,
    keyChestBoost: false,
    unreadLetters: 0,
    unreadReports: 0,
    ...changes,
  };
}
