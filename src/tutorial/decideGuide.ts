import type { PlayerState } from "@/client/records/player";
import {
  nextGuideTask,
  taskProgress,
  tutorialStep,
  type GuideTask,
  type TutorialStep,
} from "@/rules";
import type { CoachSpotRecord } from "@/ui/coach";
import { beatsFor, isShort, isUnderWay, taskBeats, type Beat, type Wait } from "./beats";

/** What the guide shows, and in which window. */
export type GuideMode = { host: string } & (
  | { kind: "none" | "farewell" }
  | { kind: "cheer"; text: string }
  | { kind: "tap"; spot: CoachSpotRecord; say: string; number: number; task?: string }
  | { kind: "hint"; say: string; number: number }
  | { kind: "collect"; step: TutorialStep; number: number }
  | { kind: "wait"; what: Wait["wait"]; number: number }
);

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

/** The furthest instruction that can be followed right here. */
function furthest(beats: Beat[], find: Find) {
  for (const { spot: id, say } of [...beats].reverse()) {
    const spot = find(id);
    if (spot && !spot.short) return { spot, say };
  }
  return null;
}

/** What the guide says at this moment. */
export function decideGuide(inputs: GuideInputs): GuideMode {
  const { me, hosts, hold, cheer, farewell, pointing, seen } = inputs;
  const host = hosts.at(-1) ?? "root";
  const none = { kind: "none", host } as const;
  if (hold) return none;
  if (cheer !== null) return { kind: "cheer", host, text: cheer };
  if (farewell) return { kind: "farewell", host };
  if (!me) return none;

  const find = finder(inputs);
  if (!me.tutorial) {
    const task = pointing && nextGuideTask(me);
    if (!task || task.key !== pointing) return none;
    const tap = furthest(openBeats(task, me), find);
    return tap && !tap.spot.busy
      ? { kind: "tap", host, ...tap, number: 0, task: task.title }
      : none;
  }

  const number = me.tutorial.step;
  const step = tutorialStep(me.tutorial);
  // first comes the step's lesson book
  if (!step || seen === null || seen < number) return none;
  if (isStepDone(step, me)) return { kind: "collect", host, step, number };

  const beats = beatsFor(step, me);
  if ("wait" in beats) return { kind: "wait", host, what: beats.wait, number };
  const tap = furthest(beats, find);
  if (tap?.spot.busy) return none;
  if (tap) return { kind: "tap", host, ...tap, number };

  // with treats or milk missing, the way to more of them must stay in reach
  const short = beats.findLast(({ spot }) => find(spot));
  if (short) return { kind: "hint", host, say: short.say, number };

  const home = beats.some(({ spot }) => spot.startsWith("city:")) && find("tab:city");
  const say = "Let’s go back home to your Playhouse. Tap here!";
  if (home) return { kind: "tap", host, spot: home, say, number };
  const close = find("close");
  if (close && isShort(step, me)) return none;
  if (close) {
    return { kind: "tap", host, spot: close, say: "Let’s close this one first. Tap here!", number };
  }
  return { kind: "hint", host, say: beats[0]?.say ?? step.say, number };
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
