import { bandAt, lastPlace, type PlaceBand, type Reward } from "./questRewards";

/** What scores in a season's daily quests. */
export const LOOP_SCORING = [
  "raid",
  "pvp",
  "research",
  "build",
  "hero",
  "visitor",
  "giant",
  "supply",
  "babysit",
  "rally",
  "power",
  "trail",
  "haul",
] as const;
export type LoopScoring = (typeof LOOP_SCORING)[number];

/** What scores, and the button that leads to where one scores. */
export const LOOP_SCORING_LABELS: Record<LoopScoring, { label: string; go: string }> = {
  raid: {
    label: "Per treat grabbed from another Playhouse (blocks ×2, candy ×10)",
    go: "Find Playhouses",
  },
  pvp: { label: "Per power of enemy babies you send to nap when attacking", go: "Find Playhouses" },
  research: { label: "Per power a finished lesson adds", go: "Go to Research Lab" },
  build: {
    label: "Per power finished building upgrades and trained babies add",
    go: "Train & build",
  },
  hero: {
    label:
      "Per 10 XP your heroes gain from cakes, tickles and gathering, hero sticker ranked up with (×50) and rattle clipped on (×300)",
    go: "Go to Heroes",
  },
  visitor: {
    label: "Per hit on today's visitors, by their level (more for tickling one to sleep)",
    go: "Find the visitors",
  },
  giant: {
    label: "Per hit on any giant, by its level (lots more for the final tickle)",
    go: "Find giants",
  },
  supply: { label: "Per 10 snacks sent to clan mates (blocks ×2, candy ×10)", go: "Send snacks" },
  babysit: {
    label:
      "Per 10 power of babies guarding a clan mate, for every hour they stay (up to 12, counted as they go), and per enemy power they send to nap",
    go: "Help a clan mate",
  },
  rally: {
    label:
      "Per power of enemy babies sent to nap in rallies, for the leader and everyone who joined",
    go: "Find Playhouses",
  },
  power: {
    label: "Per power your Playhouse grows: buildings, lessons and trained babies",
    go: "Grow your Playhouse",
  },
  haul: {
    label:
      "Per treat you bring home from gathering and tickling monsters and giants (not pillow fights or clan gifts)",
    go: "Find treats",
  },
  trail: {
    label:
      "Per Lost Toy Pile gathered (monster tickles drop them), and per hit on your Sleepy Dragon (6 piles wake it)",
    go: "Tickle monsters",
  },
};

/** The events whose stars and places add season tokens. */
export const SEASON_TOKEN_SOURCES = ["daily", "hourly"] as const;
export type SeasonTokenSource = (typeof SEASON_TOKEN_SOURCES)[number];
export const SEASON_TOKEN_LABELS: Record<SeasonTokenSource, string> = {
  daily: "Daily biome quest",
  hourly: "Hourly events",
};

/** One daily quest of a season. */
export interface LoopQuest {
  title: string;
  about: string;
  emoji: string;
  scoring: LoopScoring;
  /** `tokens`: season tokens that the star or place adds. */
  stars: { points: number; reward: Reward; tokens: number }[];
  prizes: (PlaceBand & { reward: Reward; tokens: number })[];
}

export interface SeasonToken {
  name: string;
  emoji: string;
}

/** A season as the server sends it. It runs while startsAt ≤ t < endsAt. */
export interface SeasonDef {
  id: string;
  title: string;
  about: string;
  startsAt: number;
  endsAt: number;
  theme: {
    banner: string;
    bannerText: string;
    card: string;
    accent: string;
    background: string;
    emoji: string;
    /** Portrait picture of the season event. */
    image?: string;
  };
  token?: SeasonToken;
  /** `points` are season tokens. */
  stars: { points: number; reward: Reward }[];
  prizes: (PlaceBand & { reward: Reward })[];
  /** Tokens of star 1, 2, 3 … */
  tokens: Partial<Record<SeasonTokenSource, number[]>>;
  rankTokens: Partial<Record<SeasonTokenSource, (PlaceBand & { tokens: number })[]>>;
  /** One quest a game day, over and over. */
  loop: LoopQuest[];
}

/** What players collect in a season. */
export function seasonToken({ token }: Pick<SeasonDef, "token">): SeasonToken {
  return token ?? { name: "Points", emoji: "⭐" };
}

const seasons = new Map<string, SeasonDef>();

/** A newer copy of a season keeps the place of the older one. */
export function addSeason(season: SeasonDef): void {
  seasons.set(season.id, season);
}

export function setSeasons(list: SeasonDef[]): void {
  seasons.clear();
  list.forEach(addSeason);
}

/** The season of an id, given bare or as the id of its season event. */
export function seasonDef(id: string): SeasonDef | null {
  return seasons.get(id.replace(/^season:/, "")) ?? null;
}

export function allSeasons(): SeasonDef[] {
  return [...seasons.values()];
}

function seasonsAt(t: number): SeasonDef[] {
  return allSeasons().filter(({ startsAt, endsAt }) => startsAt <= t && t < endsAt);
}

export function seasonRunningAt(t: number): boolean {
  return seasonsAt(t).length > 0;
}

/** How many of a season's tokens a star or a place adds. */
export interface SeasonTokenGrant {
  season: SeasonDef;
  tokens: number;
}

function grantsAt(t: number, tokensIn: (season: SeasonDef) => number | undefined) {
  return seasonsAt(t)
    .map((season): SeasonTokenGrant => ({ season, tokens: tokensIn(season) ?? 0 }))
    .filter(({ tokens }) => tokens > 0);
}

/** The tokens that a star of the source's events adds. */
export function seasonTokensAt(
  source: SeasonTokenSource,
  star: number,
  t: number,
): SeasonTokenGrant[] {
  return grantsAt(t, (season) => season.tokens[source]?.[star - 1]);
}

/** The tokens that a ranking place of the source's events adds. */
export function seasonRankTokensAt(
  source: SeasonTokenSource,
  place: number,
  t: number,
): SeasonTokenGrant[] {
  return grantsAt(t, (season) => bandAt(season.rankTokens[source], place)?.tokens);
}

/** The last place that adds tokens, 0 when none does. */
export function seasonRankTokenPlaces(source: SeasonTokenSource, t: number): number {
  return lastPlace(seasonsAt(t).flatMap((season) => season.rankTokens[source] ?? []));
}

/** The tokens that these stars of the source add in one season. */
export function seasonTokensFor(
  season: SeasonDef,
  source: SeasonTokenSource,
  stars: number[],
): number {
  return stars.reduce((sum, star) => sum + (season.tokens[source]?.[star - 1] ?? 0), 0);
}
