/*
 * Runs the two guided paths: the numbered lessons of the tutorial and the guide tasks. A claim
 * must name the step or task that is current, gets checked against the player's state, pays its
 * reward and then moves on. That is why sending the same claim twice pays once.
 */
import {
  GUIDE_TASKS,
  TUTORIAL_STEPS,
  nextGuideTask,
  taskProgress,
  tutorialOver,
  tutorialStep,
} from "@/rules";
import { type Game, type Player } from "../game";
import { type Routes, refuse } from "../link/http";
import { whole } from "../link/input";
import { snapshot } from "../snapshot";
import { finishTrip } from "../trips/phases";
import { finishJob } from "./jobs";
import { addTroops, grant } from "./wealth";

function claimStep(player: Player, step: number) {
  const { tutorial } = player;
  // After step 3 is claimed the stored step is 4, so a second claim for 3 ends here. A finished or
  // skipped tutorial is null and ends here too.
  if (!tutorial || tutorial.step !== step) return refuse("That present was collected already", 409);
  const lesson = tutorialStep(tutorial);
  if (lesson) {
    // The lesson sees the tutorial's own marks in place of the player's lifelong ones, so a deed
    // from before the tutorial doesn't count by itself.
    if (!lesson.done({ ...player, marks: tutorial.marks })) refuse("This lesson isn't done yet");
    grant(player, lesson.reward);
    addTroops(player.troops, lesson.troops ?? {});
  }
  // A step without a lesson moves on too, just without a reward.
  tutorial.step += 1;
  if (tutorialOver(tutorial.step)) player.tutorial = null;
}

/** Ends the job or the trips that the guide makes the player wait for. */
function hurry(game: Game, player: Player) {
  if (!player.tutorial) refuse("The lessons are over");
  if (player.buildQueue) finishJob(game, player, "build");
  if (player.trainQueue) finishJob(game, player, "train");
  // The loop runs over a copy, so it covers just the trips under way now, whatever finishTrip does
  // to the map.
  for (const trip of [...game.trips.values()]) {
    if (trip.playerId === player.id) finishTrip(game, trip);
  }
}

function claimTask(game: Game, player: Player, key: unknown) {
  const task = nextGuideTask(snapshot(game, player), GUIDE_TASKS);
  if (!task || task.key !== key) return refuse("That present was collected already", 409);
  const [have, need] = taskProgress(task, snapshot(game, player));
  if (have < need) refuse("This task isn't done yet");
  grant(player, task.reward);
  // The key is noted after the reward is granted; tips may be missing, and then the list starts
  // here.
  player.tips = [...(player.tips ?? []), task.key];
}

export const tutorialActions: Routes = {
  "POST /tutorial/claim": ({ player, body }) =>
    claimStep(player, whole(body.step, 0, TUTORIAL_STEPS.length)),
  "POST /tutorial/skip": ({ player }) => {
    player.tutorial = null;
  },
  "POST /tutorial/hurry": ({ game, player }) => hurry(game, player),
  "POST /guide/claim": ({ game, player, body }) => claimTask(game, player, body.key),
};
