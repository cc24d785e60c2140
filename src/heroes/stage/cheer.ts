import { formatCompact } from "@/ui/text/format";

/** What the stage celebrates. Each cheer is a new record; `at` tells two equal ones apart. */
export type Cheer = {
  kind: "feed" | "rank";
  /** The cakes that fly, as emoji. */
  cakes?: string[];
  text: string;
  /** Device clock. */
  at: number;
};

export const feedCheer = (cakes: string[], xp: number): Cheer => ({
  kind: "feed",
  cakes,
  text: `+${formatCompact(xp)} XP`,
  at: Date.now(),
});

export const rankCheer = (rank: number): Cheer => ({
  kind: "rank",
  text: `RANK ${rank}!`,
  at: Date.now(),
});
