import { create } from "zustand";
import type { BuildingType, EventId, Reward, TroopType } from "@/rules";
import type { ClanView } from "./records/clans";
import type { PlayerState } from "./records/player";
import type { Report } from "./records/reports";
import type { ChatMessage, Letter, LetterLord, LetterThread } from "./records/talk";
import type { March, Rally } from "./records/trips";
import type { WorldObject } from "./records/world";
import type { BiomeGrid } from "./world/biomeGrid";

export type ToastKind = "error" | "info";
export type Toast = { id: number; text: string; kind: ToastKind };
export type Point = { x: number; y: number };

/** What ends with the session. */
const signedOut = {
  token: null as string | null,
  me: null as PlayerState | null,
  connected: false,

  objects: {} as Record<number, WorldObject>,
  marches: {} as Record<number, March>,
  biomes: null as BiomeGrid | null,
  worldLoaded: false,

  reports: [] as Report[],
  chat: [] as ChatMessage[],
  clanChat: [] as ChatMessage[],
  /** Undefined until loaded, null without a clan. */
  clan: undefined as ClanView | null | undefined,
  letterThreads: null as LetterThread[] | null,
  /** Letters by the other player's id, oldest first. */
  letters: {} as Record<number, Letter[]>,
  /** The other players of the threads that were opened. */
  letterLords: {} as Record<number, LetterLord>,
  readingLettersWith: null as number | null,

  /** What one screen asks another to show; `at` makes a repeated request a new one. */
  focus: null as (Point & { at: number }) | null,
  buildingRequest: null as { type: BuildingType; at: number } | null,
  trainOpen: null as TroopType | true | null,
  reportsOpen: false,
  menuOpen: false,
  starPopup: null as EventId | null,
};

const initial = {
  ...signedOut,
  booted: false,
  /** Counts the changes of season art, balance and decree, so that screens draw them again. */
  seasonsVersion: 0,
  /** Server clock minus local clock. */
  clockOffset: 0,
  rallies: [] as Rally[],
  /** Batches of world areas in flight. */
  areaLoading: 0,
  toast: null as Toast | null,
  rewardPops: null as { id: number; reward: Reward; from?: Point } | null,
};

export type GameData = typeof initial;

/** The one store of the game without its actions; `game.ts` adds them. */
export const store = create<GameData>()(() => initial);

export function forgetSessionData() {
  store.setState(signedOut);
}

/** After a change of season art, balance or decree. Whoever reads `me` draws it by itself, all others `useTables`. */
export function redrawTables() {
  store.setState(({ me, seasonsVersion }) => ({
    me: me && { ...me },
    seasonsVersion: seasonsVersion + 1,
  }));
}

export function serverNow(): number {
  return Date.now() + store.getState().clockOffset;
}
