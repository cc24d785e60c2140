import type { Biome, ClanRank } from "@/rules";
import type { Tile } from "./world";

/** Another player's card. */
export type LordCard = {
  id: number;
  username: string;
  avatar: string;
  power: number;
  castle?: Tile | null;
  clan?: { id: number; rank: ClanRank; tag: string; name: string } | null;
  rank: number;
  /** How many players the highscore holds. */
  total: number;
  keepLevel: number;
  heroes: number;
  joinedAt: number;
  masteries?: Biome[];
};
