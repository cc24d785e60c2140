/*
 * Builds the two seasons that a new realm is given, both from one template. testSeasons works out
 * the two starting moments from the current time, picnicSeason turns each into a full definition,
 * and quest fills in the loop quests inside it. Nothing is stored here, so the same moment gives
 * the same seasons again.
 */
import { type LoopQuest, type SeasonDef, dayEndsAt, dayKey } from "@/rules";

const DAY_MS = 86_400_000;
const SEASON_MS = 14 * DAY_MS;

/**
 * Quests differ only in their texts, scoring and thresholds; rewards and prizes are shared. The
 * points belong to the stars in order, so 2000, 8000 and 20,000 carry 20, 50 and 120 tokens.
 */
const quest = (
  title: string,
  emoji: string,
  scoring: LoopQuest["scoring"],
  about: string,
  points: [number, number, number],
): LoopQuest => ({
  title,
  emoji,
  scoring,
  about,
  stars: [
    { points: points[0], reward: { items: { speedAny5m: 3 } }, tokens: 20 },
    {
      points: points[1],
      reward: { gems: 20, items: { brew50: 2 } },
      tokens: 50,
    },
    {
      points: points[2],
      reward: { gems: 50, items: { heroFeast: 3 } },
      tokens: 120,
    },
  ],
  prizes: [
    { from: 1, to: 1, reward: { gems: 500 }, tokens: 300 },
    { from: 2, to: 10, reward: { gems: 100 }, tokens: 100 },
  ],
});

/** A season that began two days ago, so that everything seasonal can be seen and played, and the one after it. */
export function testSeasons(now: number): SeasonDef[] {
  // Counted from the end of today: if that closes day 10, the season starts with day 8, and today
  // is its third day.
  const startsAt = dayEndsAt(now) - 3 * DAY_MS;
  // A season lasts 14 days and the next starts 15 days after the first, which leaves one day
  // between them with no season running.
  return [startsAt, startsAt + SEASON_MS + DAY_MS].map(picnicSeason);
}

const picnicSeason = (startsAt: number): SeasonDef => ({
  id: `teddy-picnic-${dayKey(startsAt)}`,
  title: "The Great Teddy Picnic",
  about: "The teddies have packed their baskets. Collect honey jars all over the Rizidevizur!",
  startsAt,
  endsAt: startsAt + SEASON_MS,
  theme: {
    banner: "#8a5a2b",
    bannerText: "#fff3d6",
    card: "#ffe9bf",
    accent: "#e2702f",
    background: "#f6cf8d",
    emoji: "🧸",
  },
  token: { name: "Honey Jars", emoji: "🍯" },
  stars: [
    { points: 50, reward: { items: { speedAny5m: 5 } } },
    { points: 150, reward: { gems: 50 } },
    { points: 400, reward: { items: { heroFeastBig: 2 } } },
    { points: 900, reward: { gems: 200, items: { speedAny1h: 3 } } },
    { points: 2000, reward: { gems: 500, items: { heroFeastMega: 1 }, avatar: "batBaby" } },
  ],
  prizes: [
    { from: 1, to: 1, reward: { gems: 2000, avatars: ["pumpkinKing", "witchBaby", "candyGhost"] } },
    { from: 2, to: 10, reward: { gems: 500, avatars: ["witchBaby", "candyGhost"] } },
    { from: 11, to: 50, reward: { gems: 100, avatars: ["candyGhost"] } },
  ],
  tokens: { daily: [30, 60, 120], hourly: [5, 10, 20] },
  rankTokens: {
    daily: [{ from: 1, to: 10, tokens: 100 }],
    hourly: [{ from: 1, to: 3, tokens: 30 }],
  },
  loop: [
    quest(
      "Pack the Baskets",
      "🧺",
      "haul",
      "Bring treats home from patches and monsters.",
      [2000, 8000, 20_000],
    ),
    quest(
      "Blanket Fort Builders",
      "🔨",
      "build",
      "Finish buildings and train babies.",
      [500, 2500, 8000],
    ),
    quest(
      "Bedtime for Giants",
      "🐉",
      "giant",
      "Tickle any giant. The last tickle counts most.",
      [3000, 15_000, 60_000],
    ),
    quest(
      "Cake for Heroes",
      "🎂",
      "hero",
      "Feed your heroes, rank them up and clip rattles on.",
      [30, 150, 600],
    ),
  ],
});
