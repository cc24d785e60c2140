import { setBalance, type BalanceOverride } from "../balance";
import { AVATARS, type AvatarDef } from "../players/avatars";
import type { ChestTexts } from "../shop/chestTexts";
import { setQuestRewards, type QuestRewards } from "./questRewards";

/** The seasonal faces, icons and tables that the server sends. */
export interface SeasonArt {
  avatars: Record<string, AvatarDef>;
  /** Picture file by the emoji or name that it stands for. */
  icons: Record<string, string>;
  rewards?: QuestRewards | null;
  balance?: BalanceOverride | null;
  /** Id of the decree in force. */
  decree?: string | null;
  chestTexts?: ChestTexts | null;
}

let art: SeasonArt = { avatars: {}, icons: {} };
let addedAvatars: string[] = [];

/** Faces of the catalog stay as they are; those of the last art go. A missing table is an empty one. */
export function setSeasonArt(next: Partial<SeasonArt>): void {
  art = { ...next, avatars: next.avatars ?? {}, icons: next.icons ?? {} };
  for (const key of addedAvatars) delete AVATARS[key];
  addedAvatars = Object.keys(art.avatars).filter((key) => !Object.hasOwn(AVATARS, key));
  for (const key of addedAvatars) AVATARS[key] = art.avatars[key];
  setQuestRewards(art.rewards);
  setBalance(art.balance);
}

export function seasonArt(): SeasonArt {
  return art;
}
