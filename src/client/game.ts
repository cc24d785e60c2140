/*
 * Joins the store's data and the functions that act on it into the one hook that screens use. The
 * action modules work on the plain store themselves; here their functions are put into that same
 * store, so a screen can pick data and actions alike. This happens once, when the module loads,
 * and code that uses the store through this hook relies on it.
 */
import type { StoreApi, UseBoundStore } from "zustand";
import * as account from "./actions/account";
import * as buddies from "./actions/buddies";
import * as chat from "./actions/chat";
import * as cityActions from "./actions/cityActions";
import * as clans from "./actions/clans";
import * as heroActions from "./actions/heroActions";
import * as letters from "./actions/letters";
import * as otherPlayers from "./actions/otherPlayers";
import * as profileActions from "./actions/profileActions";
import * as questActions from "./actions/questActions";
import * as reports from "./actions/reports";
import * as shopActions from "./actions/shopActions";
import * as tripActions from "./actions/tripActions";
import * as screenRequests from "./screenRequests";
import * as session from "./session";
import { type GameData, store } from "./state";
import * as worldAreas from "./world/worldAreas";
import * as worldLoading from "./world/worldLoading";

export { serverNow } from "./state";

/**
 * Modules are spread where everything they export is meant for screens. From the others functions
 * are picked by name, which keeps `receiveLetter` and `receiveReport` out. Of two equal names the
 * later one wins silently, so a new export in a spread module must not reuse a name.
 */
const actions = {
  boot: session.boot,
  playAsGuest: session.playAsGuest,
  login: session.login,
  loginWithProvider: session.loginWithProvider,
  logout: session.logout,
  ...account,
  ...cityActions,
  ...tripActions,
  ...heroActions,
  ...shopActions,
  ...questActions,
  ...profileActions,
  ...screenRequests,
  loadWorld: worldLoading.loadWorld,
  preloadWorld: worldLoading.preloadWorld,
  loadArea: worldAreas.loadArea,
  recallObject: worldAreas.recallObject,
  marchInLoadedChunks: worldAreas.marchInLoadedChunks,
  searchWorld: worldLoading.searchWorld,
  loadRallies: worldLoading.loadRallies,
  loadChat: chat.loadChat,
  sendChat: chat.sendChat,
  loadLetterThreads: letters.loadLetterThreads,
  openLetters: letters.openLetters,
  closeLetters: letters.closeLetters,
  sendLetter: letters.sendLetter,
  loadReports: reports.loadReports,
  markReportsRead: reports.markReportsRead,
  loadSharedReport: reports.loadSharedReport,
  ...clans,
  ...buddies,
  ...otherPlayers,
};

export type GameState = GameData & typeof actions;

/** The whole game as screens see it: the store's data and everything a player can do. */
export const useGame = store as unknown as UseBoundStore<StoreApi<GameState>>;
// Makes the cast above true. `setState` merges, so the data stays, but an action named like a data
// field would overwrite it.
useGame.setState(actions);
