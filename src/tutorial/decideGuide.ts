import type { PlayerState } from "@/client/records/player";
import {
  nextGuideTask,
  taskProgress,
  tutorialStep,
  type GuideTask,
  type TutorialStep,
} from "@/rules";
import type { CoachSpotRecord } from "@/ui/coach";
import { beatsFor, isUnderWay, lacksTreats, taskBeats, type Beat, type Wait } from "./beats";

type Topic = {
  /** The lesson's; 0 in a guide task. */
  number: number;
  /** The guide task's title. */
  task?: string;
};

/** The guide's words, and what they are about. */
export type Saying = Topic & { say: string };

type Mode =
  | { kind: "none" | "farewell" }
  | { kind: "cheer"; text: string }
  | ({ kind: "tap"; spot: CoachSpotRecord } & Saying)
  | ({ kind: "hint" } & Saying)
  | { kind: "collect"; step: TutorialStep; number: number }
  | { kind: "wait"; what: Wait["wait"]; number: number };

/** What the guide shows, and in which window. */
export type GuideMode = { host: string } & Mode;

export type GuideInputs = {
  me: PlayerState | null;
  /** In the order in which they were placed. */
  spots: CoachSpotRecord[];
  /** The top one stands last. */
  hosts: string[];
  path: string;
  seen: number | null;
  cheer: string | null;
  farewell: boolean;
  hold: boolean;
  pointing: string | null;
};

const TAB_PATHS = ["/", "/map", "/chat", "/army", "/reports"];

/** Finds a spot that the player can see now. */
type Find = (id: string) => CoachSpotRecord | undefined;

function finder({ spots, hosts, path }: GuideInputs): Find {
  const host = hosts.at(-1);
  const screens = TAB_PATHS.includes(path) ? ["tabs", path] : ["stack"];
  return (id) =>
    spots.findLast(
      (spot) =>
        spot.id === id && spot.host === host && (host !== "root" || screens.includes(spot.screen)),
    );
}

const NONE = { kind: "none" } as const;

/** The furthest instruction that can be followed right here, or at least talked of. */
function follow(beats: Beat[], find: Find, topic: Topic): Mode | null {
  const inSight = beats.flatMap(({ spot: id, say }) => {
    const spot = find(id);
    return spot ? [{ spot, say }] : [];
  });
  const tap = inSight.findLast(({ spot }) => !spot.short);
  if (tap?.spot.busy) return NONE;
  if (tap) return { kind: "tap", ...tap, ...topic };
  // with treats or milk missing, the way to more of them must stay in reach
  const short = inSight.at(-1);
  return short ? { kind: "hint", say: short.say, ...topic } : null;
}

/** What the guide says at this moment. */
export function decideGuide(inputs: GuideInputs): GuideMode {
  return { host: inputs.hosts.at(-1) ?? "root", ...decide(inputs) };
}

function decide(inputs: GuideInputs): Mode {
  const { me, hold, cheer, farewell, pointing, seen } = inputs;
  if (hold) return NONE;
  if (cheer !== null) return { kind: "cheer", text: cheer };
  if (farewell) return { kind: "farewell" };
  if (!me) return NONE;

  const find = finder(inputs);
  if (!me.tutorial) {
    const task = pointing && nextGuideTask(me);
    if (!task || task.key !== pointing) return NONE;
    return follow(openBeats(task, me), find, { number: 0, task: task.title }) ?? NONE;
  }

  const number = me.tutorial.step;
  const step = tutorialStep(me.tutorial);
  // first comes the step's lesson book
  if (!step || seen === null || seen < number) return NONE;
  if (isStepDone(step, me)) return { kind: "collect", step, number };

  const beats = beatsFor(step, me);
  if ("wait" in beats) return { kind: "wait", what: beats.wait, number };
  const followed = follow(beats, find, { number });
  if (followed) return followed;

  const home = beats.some(({ spot }) => spot.startsWith("city:")) && find("tab:city");
  const say = "Let’s go back home to your Playhouse. Tap here!";
  if (home) return { kind: "tap", spot: home, say, number };
  const close = find("close");
  if (close && lacksTreats(step, me)) return NONE;
  if (close)
    return { kind: "tap", spot: close, say: "Let’s close this one first. Tap here!", number };
  return { kind: "hint", say: beats[0]?.say ?? step.say, number };
}

function openBeats(task: GuideTask, me: PlayerState): Beat[] {
  const [have, need] = taskProgress(task, me);
  return have < need ? taskBeats(task.key, me) : [];
}

function isStepDone(step: TutorialStep, { tutorial, ...me }: PlayerState): boolean {
  return step.done({ ...me, marks: tutorial?.marks ?? [] });
}

/** The kind of thing on the map that the guide is about to point at. */
export function mapWant(
  me: PlayerState | null,
  pointing: string | null,
): "monster" | "node" | null {
  if (!me) return null;
  if (!me.tutorial) {
    const wanted = pointing === "patch" || pointing === "pin";
    return wanted && !isUnderWay(pointing, me) ? "node" : null;
  }
  const step = tutorialStep(me.tutorial);
  return step?.key === "hunt" && !isStepDone(step, me) ? "monster" : null;
}
