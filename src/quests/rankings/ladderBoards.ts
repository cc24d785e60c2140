/*
 * Holds the texts of the ladder's boards, one entry for each key that the server is asked for. The
 * tabs are drawn from this same list, so its order is theirs.
 */
import type { RealmBoard } from "@/rules";

/**
 * Serves as a tab through key and label, and as a heading and list through the rest.
 */
type LadderBoard = {
  key: RealmBoard;
  label: string;
  title: string;
  /** What it ranks, player by player and clan by clan. */
  lords: string;
  clans: string;
  unit: string;
};

/**
 * The ladder looks up its chosen board here without a fallback, so a key that can be chosen needs
 * an entry. The line break in a label puts the emoji above the word.
 */
export const LADDER_BOARDS: readonly LadderBoard[] = [
  {
    key: "power",
    label: "💪\nPower",
    title: "BIGGEST BABIES",
    lords:
      "Every player in the Rizidevizur, by power: buildings, lessons and babies. Grow yours to climb!",
    clans: "Every clan by power: all its members' power added up.",
    unit: "POWER",
  },
  {
    key: "pvp",
    label: "🛏️\nFights",
    title: "PILLOW CHAMPIONS",
    lords:
      "Enemy babies you sent off for a nap in pillow fights, attacking or defending your Playhouse.",
    clans: "Enemy babies the clan's members sent off for a nap, added up.",
    unit: "NAPPED",
  },
  {
    key: "loot",
    label: "🍪\nTreats",
    title: "TREAT GRABBERS",
    lords:
      "Treats carried home from other Playhouses after a won pillow fight, by weight: blocks count 2, candy 10.",
    clans: "Treats the clan's members grabbed from other Playhouses, added up.",
    unit: "GRABBED",
  },
  {
    key: "pvm",
    label: "🐉\nMonsters",
    title: "MONSTER TICKLERS",
    lords: "Monsters tickled until they ran off giggling. Finish one off to count it!",
    clans: "Monsters the clan's members tickled out, added up.",
    unit: "MONSTERS",
  },
];
