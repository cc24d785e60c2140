import type { PlayerState } from "@/client/player";
import { dayKey } from "@/rules/gameDay";
import { type Game, type Player, now } from "./game";

/** The player's whole state as the app gets it, stamped with the moment it was made. */
export function snapshot(game: Game, player: Player): PlayerState {
  const { backstage, ...kept } = player;
  const time = now(game);
  const { login } = backstage;
  return {
    ...kept,
    serverTime: time,
    power: 0,
    account: {
      guest: !login.email && !login.google && !login.apple,
      email: login.email ?? null,
      google: login.google != null,
      apple: login.apple != null,
      hasPassword: login.password != null,
      notify: login.notify,
      freeRename: login.freeRename,
    },
    homeBiome: "grass",
    city: [],
    heroFx: {},
    helperRoom: 0,
    guests: [],
    brewCap: 1000,
    brewPerHour: 100,
    gameSpeed: game.speed,
    marches: [],
    incoming: [],
    teleport: null,
    quest: null,
    daily: { day: dayKey(time), points: 0, stars: 0, claimed: [], tier: 1 },
    hourly: {
      id: `hour:${Math.floor(time / 3_600_000)}`,
      points: 0,
      stars: 0,
      claimed: [],
      tier: 1,
    },
    starsWaiting: [],
    questRewards: 0,
    chestOpens: {},
    freeChestAt: 0,
    keyChestsOpen: false,
    keyChestFree: false,
    keyChestBoost: false,
    heroShop: {},
    clanPacksToday: [],
    packs: {},
    clan: null,
    unreadLetters: 0,
    unreadReports: 0,
  };
}
