import type { StoreApi, UseBoundStore } from "zustand";
import * as account from "./account";
import * as buddies from "./buddies";
import * as chat from "./chat";
import * as cityActions from "./cityActions";
import * as clans from "./clans";
import * as heroActions from "./heroActions";
import * as letters from "./letters";
import * as otherPlayers from "./otherPlayers";
import * as profileActions from "./profileActions";
import * as questActions from "./questActions";
import * as reports from "./reports";
import * as screenRequests from "./screenRequests";
import * as session from "./session";
import * as shopActions from "./shopActions";
import { type GameData, store } from "./state";
import * as tripActions from "./tripActions";
import * as worldAreas from "./worldAreas";
import * as worldLoading from "./worldLoading";

export { serverNow } from "./state";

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
useGame.setState(actions);
