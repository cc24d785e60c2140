/*
 * Starts the city's timed jobs (building, training, lessons, healing), finishes them early for
 * free and posts heroes on the wall. A job is checked, paid for and then written to its queue on
 * the player with the times from `jobTimes`; its result is applied when the job finishes, not
 * here. Refusals have to come before `pay`, so that a refused call costs nothing.
 */
import {
  BUILDINGS,
  type BuildingType,
  RESEARCH,
  TROOPS,
  buildCost,
  buildTimeSec,
  canFinishFree,
  canPromote,
  healCostAfterFree,
  healPick,
  healTimeSec,
  littleBlocker,
  littleCost,
  littleTimeSec,
  maxTrainBatch,
  promoteCost,
  promoteTimeSec,
  researchBlocker,
  researchCost,
  researchTimeSec,
  scaleCost,
  trainTimeSec,
  troopTotal,
  troopUnlocked,
  tutorialJobSec,
  upgradeBlocker,
  wallHeroSlots,
} from "@/rules";
import { type Game, type Player, now } from "../game";
import { type Routes, refuse, refuseFor } from "../link/http";
import { ids, keyOf, whole } from "../link/input";
import { freeHeals } from "./hospital";
import { type Queue, QUEUES, finishJob, jobIn, jobTimes } from "./jobs";
import { effects, mark, pay, takeTroops } from "./wealth";

/**
 * The tutorial's step can change a job's length, so every job started here passes through this
 * before it gets its times.
 */
const jobSec = (player: Player, seconds: number) => tutorialJobSec(seconds, player.tutorial?.step);

function build(game: Game, player: Player, building: BuildingType) {
  refuseFor(upgradeBlocker(building, player, player.resources));
  const toLevel = player.buildings[building] + 1;
  // The price is that of the level to be reached: a building at level 3 pays for and builds level
  // 4.
  pay(player, buildCost(building, toLevel));
  const seconds = buildTimeSec(building, toLevel, game.speed, effects(game, player));
  player.buildQueue = { building, toLevel, ...jobTimes(game, jobSec(player, seconds)) };
}

/**
 * Serves both a new little building and an upgrade. What stands on the spot decides the type, and
 * the given one counts only on an empty plot. It shares `buildQueue` with the main buildings, so
 * one job blocks the other.
 */
function buildLittle(game: Game, player: Player, spot: number, type: unknown) {
  const standing = player.little.find((little) => little.spot === spot);
  const building = standing ? standing.type : keyOf(BUILDINGS, type);
  if (!player.guardians.includes(spot)) refuse("Tickle the guardian off this plot first");
  const level = standing?.level ?? 0;
  refuseFor(littleBlocker(building, level, player.buildings));
  if (player.buildQueue) refuse("Builders are busy", 409);
  pay(player, littleCost(building, level + 1));
  // A new building stands at level 0 while the builders work, and the job carries `toLevel` 1. So
  // the plot is taken from the start, and a later call finds the building here.
  if (!standing) player.little.push({ spot, type: building, level: 0 });
  const seconds = littleTimeSec(building, level + 1, game.speed, effects(game, player));
  player.buildQueue = {
    building,
    little: spot,
    toLevel: level + 1,
    ...jobTimes(game, jobSec(player, seconds)),
  };
}

/**
 * Trains new babies, or with `from` promotes ones that are at home. Both ways share the camp's
 * single queue and its limit on a batch.
 */
function train(
  game: Game,
  player: Player,
  troop: keyof typeof TROOPS,
  count: number,
  from: unknown,
) {
  const camp = player.buildings.barracks;
  const fx = effects(game, player);
  if (player.trainQueue) refuse("The Training Camp is busy", 409);
  if (!troopUnlocked(troop, camp, player.research)) refuse("Those babies can't be trained yet");
  if (count > maxTrainBatch(camp, fx)) refuse("The Training Camp can't hold that many at once");

  let seconds: number;
  const source = from == null ? null : keyOf(TROOPS, from);
  if (source) {
    if (!canPromote(source, troop)) refuse("Those babies can't grow into that");
    if (player.troops[source] < count) refuse(`Not enough ${TROOPS[source].name}s at home`);
    pay(player, promoteCost(source, troop, count));
    // The promoted babies leave home as the job starts: of 50 with 20 promoted, 30 stay. The job
    // keeps `from` and `count`, which tell where they came from.
    player.troops[source] -= count;
    seconds = promoteTimeSec(source, troop, count, camp, game.speed, fx);
  } else {
    // Troops that grow from a smaller kind can't be trained from nothing, only promoted.
    if (TROOPS[troop].upgradeFrom) refuse("Big Kids grow up from smaller babies");
    pay(player, scaleCost(TROOPS[troop].cost, count));
    seconds = trainTimeSec(troop, count, camp, game.speed, fx);
  }
  player.trainQueue = { troop, count, from: source, ...jobTimes(game, jobSec(player, seconds)) };
  mark(player, "train");
}

function research(game: Game, player: Player, lesson: string) {
  if (player.researchQueue) refuse("The teachers are busy", 409);
  refuseFor(researchBlocker(lesson, player.research, player.buildings.university));
  // A lesson never taken has no entry and counts as level 0, so its first job leads to level 1.
  const toLevel = (player.research[lesson] ?? 0) + 1;
  pay(player, researchCost(lesson, toLevel));
  const seconds = researchTimeSec(lesson, toLevel, game.speed, effects(game, player));
  player.researchQueue = { research: lesson, toLevel, ...jobTimes(game, jobSec(player, seconds)) };
  mark(player, "research");
}

/**
 * Heals `count` of the hurt babies, the first ones on what is left of the free allowance. With 20
 * free heals left and a count of 30, 20 are used up and the price is worked out for 30 with 20
 * free.
 */
function heal(game: Game, player: Player, count: number) {
  if (player.healQueue) refuse("The nurses are busy", 409);
  if (count > troopTotal(player.injured)) refuse("There aren't that many hurt babies");
  const free = freeHeals(game, player);
  // Has to run before the allowance and the injured change, since the price depends on both.
  pay(player, healCostAfterFree(player.injured, count, free.left));

  const used = Math.min(count, free.left);
  const { freeHeals: window } = player.backstage;
  // Without a reset time no free window is running, so a new one starts now with nothing used.
  // `window` is the player's own record, and both lines change it in place.
  if (!free.resetsAt) Object.assign(window, { used: 0, since: now(game) });
  window.used += used;

  const troops = healPick(player.injured, count);
  const { healSpeed } = effects(game, player);
  const seconds = healTimeSec(troops, player.buildings.hospital, game.speed, healSpeed);
  // Patients move from the injured into the job, so they can't be healed twice. They have to be
  // picked first.
  takeTroops(player.injured, troops);
  player.healQueue = { troops, ...jobTimes(game, jobSec(player, seconds)) };
}

/**
 * Works for any queue. Whether the time left is short enough to skip depends on the queue and the
 * player's effects.
 */
function finishFree(game: Game, player: Player, queue: Queue) {
  const job = jobIn(player, queue);
  if (!job) return refuse("Nothing is going on there", 409);
  const left = job.completesAt - now(game);
  if (!canFinishFree(queue, left, effects(game, player))) refuse("That still takes too long");
  finishJob(game, player, queue);
}

function guardWall(player: Player, heroIds: number[]) {
  const slots = wallHeroSlots(player.buildings.wall);
  if (heroIds.length > slots) refuse("The Cookie Wall has no room for more heroes");
  if (heroIds.some((id) => !player.heroes.some((hero) => hero.id === id))) {
    refuse("That hero is not yours");
  }
  // Replaces the whole guard: heroes left out of the list step down, and an empty list clears the
  // wall.
  player.wallHeroes = heroIds;
}

/**
 * Keys and counts are read from the raw body here. `body.type` and `body.from` are passed on
 * unread, because they are needed only for an empty plot or a promotion.
 */
export const cityActions: Routes = {
  "POST /build": ({ game, player, body }) => build(game, player, keyOf(BUILDINGS, body.building)),
  "POST /little": ({ game, player, body }) =>
    buildLittle(game, player, whole(body.spot), body.type),
  "POST /train": ({ game, player, body }) =>
    train(game, player, keyOf(TROOPS, body.troop), whole(body.count, 1), body.from),
  "POST /research": ({ game, player, body }) =>
    research(game, player, keyOf(RESEARCH, body.research)),
  "POST /heal": ({ game, player, body }) => heal(game, player, whole(body.count, 1)),
  "POST /speedup/free": ({ game, player, body }) =>
    finishFree(game, player, keyOf(QUEUES, body.queue)),
  "POST /wall/heroes": ({ player, body }) => guardWall(player, ids(body.heroIds)),
};
