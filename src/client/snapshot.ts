import {
  type SeasonArt,
  type SeasonDef,
  addSeason,
  emptyResources,
  emptyTroops,
  heroTemplate,
  setChestTexts,
  setRealmDecree,
  setSeasonArt,
} from "@/rules";
import { identifyPlayer } from "./phone/analytics";
import { withClaimed } from "./records/events";
import { type Hero, NOTHING_YET, type PlayerState, type SentState } from "./records/player";
import type { March } from "./records/trips";
import { api, expectJson, expectList, strangeAnswer } from "./server/api";
import { type GameData, redrawTables, store } from "./state";

const SEASON_REFRESH_MS = 3 * 60 * 60 * 1000;

let seasonsFetchedAt = 0;
let identified = "";

/** An answer that is no snapshot is refused before anything depends on it. */
export function checkSnapshot(sent: SentState): void {
  if (typeof sent?.id !== "number" || typeof sent.serverTime !== "number") {
    throw strangeAnswer();
  }
}

const awaiting: (() => void)[] = [];

/** Ends as soon as a snapshot is there, whichever way it came. */
export function nextSnapshot(): Promise<void> {
  return new Promise((told) => awaiting.push(told));
}

/** Takes the player's new state, unless a newer one is held. */
export function setMe(sent: SentState): void {
  checkSnapshot(sent);
  for (const told of awaiting.splice(0)) told();
  const { me: held } = store.getState();
  if (held?.id === sent.id && sent.serverTime < held.serverTime) return;

  const next = complete(sent);
  if (next.quest?.season) addSeason(next.quest.season);
  store.setState((state) => ({
    ...foreignData(state, next),
    me: next,
    marches: withOwnTrips(state.marches, next),
    clockOffset: next.serverTime - Date.now(),
  }));
  if (Date.now() - seasonsFetchedAt > SEASON_REFRESH_MS) refreshSeasons();
  identify(next);
}

/** The one door for the player's state: behind it, nothing is missing but what may be. */
function complete(sent: SentState): PlayerState {
  // to spread one large record over another is slow
  return Object.assign({}, NOTHING_YET, sent, {
    troops: { ...emptyTroops(), ...sent.troops },
    injured: { ...emptyTroops(), ...sent.injured },
    resources: { ...emptyResources(), ...sent.resources },
    heroes: (sent.heroes ?? []).map(withName),
    quest: withClaimed(sent.quest),
    daily: withClaimed(sent.daily),
    hourly: withClaimed(sent.hourly),
  });
}

/** The server may leave out what the table of heroes says, too. */
function withName(hero: Hero): Hero {
  const { name, emoji } = heroTemplate(hero.template);
  return { ...hero, name: hero.name || name, emoji: hero.emoji || emoji };
}

/** Of the player's own trips the snapshot knows best: news of them may have been missed. */
function withOwnTrips(marches: Record<number, March>, me: PlayerState): Record<number, March> {
  const others = Object.values(marches).filter(({ playerId }) => playerId !== me.id);
  const own = [...me.marches, ...(me.teleport ? [me.teleport] : [])];
  return Object.fromEntries([...others, ...own].map((march) => [march.id, march]));
}

/** Empties what belongs to another player, or to a clan that the player has left. */
function foreignData(state: GameData, next: PlayerState): Partial<GameData> {
  const { me } = state;
  if (!me) return {};
  if (me.id !== next.id) {
    return {
      clan: undefined,
      chat: [],
      clanChat: [],
      rallies: [],
      reports: [],
      letterThreads: null,
      letters: {},
      letterLords: {},
    };
  }
  if (me.clan?.id === next.clan?.id) return {};
  const clan = next.clan ?? null;
  return {
    clan: clan && (state.clan?.id === clan.id ? state.clan : undefined),
    clanChat: state.clanChat.filter((line) => clan && line.clanId === clan.id),
    rallies: [],
  };
}

/** Asks which seasons there are, and how the game is tuned now. */
export async function refreshSeasons(): Promise<void> {
  seasonsFetchedAt = Date.now();
  const { token } = store.getState();
  try {
    const [seasons, art] = await Promise.all([
      api<SeasonDef[]>("GET", "/seasons", token),
      api<SeasonArt>("GET", "/season-art", token),
    ]);
    expectList(seasons).forEach(addSeason);
    setSeasonArt(expectJson(art));
    setRealmDecree(art.decree);
    setChestTexts(art.chestTexts);
    redrawTables();
  } catch {
    seasonsFetchedAt = 0;
  }
}

/** Analytics hears of the player again only when one of these has changed. */
function identify(me: PlayerState) {
  const key = [me.id, me.buildings.keep, me.tutorial?.step ?? "", me.account.guest].join(":");
  if (key === identified) return;
  identified = key;
  identifyPlayer(me);
}

export function forgetIdentity(): void {
  identified = "";
}
