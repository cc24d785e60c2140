/*
 * Keeps the timed work of a player: the four job queues and the growth of heroes. jobsDue offers
 * each pending end as a time with a function to run, and that function leads to finishJob or
 * growHero. Both first count up production under the old bonuses, then apply the result and
 * announce the change. Each queue holds one job at most, and null means it is idle.
 */
import {
  BIOME_MASTERY_AVATARS,
  biomeMasteries,
  buildingLevelPower,
  heroLevel,
  researchLevelPower,
  trainingEventPoints,
  trainingPower,
} from "@/rules";
import { type Due, type Game, type Player, now } from "../game";
import { playerChanged } from "../link/changes";
import { score } from "../quests/scoring";
import { addTroops, countUp, grant } from "./wealth";

/** The four job queues, by the names that speed-ups know them by. */
export const QUEUES = {
  build: "buildQueue",
  research: "researchQueue",
  train: "trainQueue",
  heal: "healQueue",
} as const;
export type Queue = keyof typeof QUEUES;

export const jobIn = (player: Player, queue: Queue) => player[QUEUES[queue]];

/** Starts and end of a job that takes so many seconds from now. */
export function jobTimes(game: Game, seconds: number) {
  // Seconds become milliseconds on the game clock: a job of 600 seconds ends 600,000 after
  // startedAt.
  const startedAt = now(game);
  return { startedAt, completesAt: startedAt + seconds * 1000 };
}

/**
 * Each finisher reads its job from the queue with a non-null assertion, so it must run while the
 * queue is still filled.
 */
const finishers: Record<Queue, (game: Game, player: Player) => void> = {
  build(game, player) {
    const { building, little, toLevel } = player.buildQueue!;
    // Spot 0 is a valid plot, hence the comparison with null. A little building gets its level and
    // nothing else: no score and no power.
    if (little != null) {
      player.little.find(({ spot }) => spot === little)!.level = toLevel;
      return;
    }
    player.buildings[building] = toLevel;
    const power = buildingLevelPower(building, toLevel);
    score(game, player, { building: power, power }, { build: power, power });
  },
  research(game, player) {
    const { research, toLevel } = player.researchQueue!;
    player.research[research] = toLevel;
    // The masteries are worked out afresh from all research, so earlier ones turn up again; grant
    // skips avatars that the player has already.
    const masteries = biomeMasteries(player.research);
    grant(player, { avatars: masteries.map((biome) => BIOME_MASTERY_AVATARS[biome]) });
    const power = researchLevelPower(research, toLevel);
    score(game, player, { research: power, power }, { research: power, power });
  },
  train(game, player) {
    const { troop, count, from } = player.trainQueue!;
    addTroops(player.troops, { [troop]: count });
    const power = trainingPower(troop, count, from ?? undefined);
    const training = trainingEventPoints(troop, count, from ?? undefined);
    score(game, player, { training, power }, { build: power, power });
  },
  heal(_game, player) {
    addTroops(player.troops, player.healQueue!.troops);
  },
};

/**
 * The order matters. countUp must see the levels from before the job, or the time already passed
 * would be paid at the new rate; the queue is cleared only after the finisher has read it. Call it
 * only for a queue that holds a job.
 */
export function finishJob(game: Game, player: Player, queue: Queue) {
  countUp(game, player);
  finishers[queue](game, player);
  player[QUEUES[queue]] = null;
  playerChanged(game, player);
}

/** Ends of jobs and of the heroes' growth. */
export function* jobsDue(game: Game): Iterable<Due> {
  // Nothing is finished while iterating: each entry only carries its end and a function that does
  // the work when called.
  for (const player of game.players.values()) {
    for (const queue of Object.keys(QUEUES) as Queue[]) {
      const job = jobIn(player, queue);
      if (!job) continue;
      yield { at: job.completesAt, run: () => finishJob(game, player, queue) };
    }
    for (const hero of player.heroes) {
      if (!hero.evolveUntil) continue;
      yield { at: hero.evolveUntil, run: () => growHero(game, player, hero) };
    }
  }
}

/** A hero reaches the next tier, with its rattle slots empty again. */
export function growHero(game: Game, player: Player, hero: Player["heroes"][number]) {
  countUp(game, player);
  hero.tier += 1;
  hero.relics = 0;
  hero.evolveUntil = null;
  // The level depends on the tier as well as on xp, so it is worked out after the tier has gone
  // up.
  hero.level = heroLevel(hero.xp, hero.tier);
  playerChanged(game, player);
}
