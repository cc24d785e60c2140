import type { TroopType, Troops } from "../babies/troops";
import type { BuildingType } from "../buildings/buildings";
import type { Reward } from "../events/questRewards";
import type { HeroKey } from "../heroes/heroTemplates";
import type { ResourceType } from "../resources";

/** The guide's name and face. */
export const GUIDE = { name: "Wizard Rodivaru", avatar: "wizard" };

/** What a page shows: one of these. */
export interface GuideArt {
  building?: BuildingType;
  /** Of the building. */
  level?: number;
  troops?: TroopType[];
  heroes?: HeroKey[];
  /** Monster kinds, with "titan:" before a giant's. */
  monsters?: string[];
  /** Resource patches of the map. */
  nodes?: ResourceType[];
  /** Icon keys or emoji. */
  icons?: string[];
  /** The guide's balloon. */
  balloon?: boolean;
}

export interface GuidePage {
  title: string;
  art: GuideArt;
  text: string;
}

/** The story before the first step. */
export const LORE_PAGES: GuidePage[] = [
  {
    title: "The Big Burp",
    art: { monsters: ["skeletons", "goblins", "wraiths"] },
    text: "Once upon a naptime, every monster in the Rizidevizur was fast asleep. Then somebody burped. It was such a big burp that they all woke up at once, and they’ve been grumpy ever since.",
  },
  {
    title: "Hello, little one!",
    art: { balloon: true },
    text: "I’m Rodivaru, the oldest baby in the land: nearly four! I’ll show you everything, one little step at a time. And no, that burp wasn’t me.",
  },
];

/** What tells whether a step is done. */
export interface TutorialProgress {
  buildings: Partial<Record<BuildingType, number>>;
  buildQueue?: { building: BuildingType; toLevel: number } | null;
  /** Tutorial actions that the server has seen. */
  marks: string[];
}

export interface TutorialStep {
  key: string;
  title: string;
  lesson: GuidePage[];
  /** The guide's line while the step runs. */
  say: string;
  /** What to tap. */
  hint: string;
  done: (progress: TutorialProgress) => boolean;
  cheer: string;
  reward: Reward;
  /** Babies that come with the reward. */
  troops?: Partial<Troops>;
}

/** Whether a building stands or is on its way. */
function isStarted({ buildings, buildQueue }: TutorialProgress, type: BuildingType): boolean {
  return (buildings[type] ?? 0) >= 1 || (buildQueue?.building === type && buildQueue.toLevel >= 1);
}

/** Step n of the tutorial is row n − 1. */
export const TUTORIAL_STEPS: TutorialStep[] = [
  {
    key: "guardian",
    title: "Tickle a playground monster",
    lesson: [
      {
        title: "Sleepy time!",
        art: { heroes: ["wayfarer"] },
        text: "Grumpy monsters are sitting on the islands behind your Playhouse. What they need is a good tickle and a long nap. Little Revura, your very first hero, will see to it.",
      },
    ],
    say: "Let’s send Little Revura to tickle a grumpy monster!",
    hint: "Tap a monster on the islands, then TICKLE!",
    done: ({ marks }) => marks.includes("guardian") || marks.includes("titan"),
    cheer: "Zzz… fast asleep! That plot is yours now, for little buildings.",
    reward: { items: { speedBuild5m: 2 } },
  },
  {
    key: "kitchen",
    title: "Repair the Snack Farm",
    lesson: [
      {
        title: "Snack Farm",
        art: { building: "mill", level: 1 },
        text: "The Snack Farm bakes snacks all day long. It even bakes while you sleep, so there’s always something warm when you wake up.",
      },
    ],
    say: "Let’s repair the old Snack Farm next to the Playhouse!",
    hint: "Tap the Snack Farm’s leftovers, then BUILD.",
    done: (state) => isStarted(state, "mill"),
    cheer: "Mmm, smells like cookies already!",
    reward: { items: { food1k: 2 } },
  },
  {
    key: "speedup",
    title: "Use a speedup",
    lesson: [
      {
        title: "Speedups",
        art: { icons: ["timers", "build"] },
        text: "Waiting is the only thing I’m bad at. That’s why there are speedups: they make any timer finish fast. I’ve put a few in your bag.",
      },
    ],
    say: "Let’s use a speedup to finish the Snack Farm. Zoom!",
    hint: "Tap the Snack Farm, then SPEED UP.",
    done: ({ marks, buildings }) => marks.includes("speedup") || (buildings.mill ?? 0) >= 1,
    cheer: "Whoosh! Done already.",
    reward: { items: { ore1k: 1, speedBuild5m: 2 } },
  },
  {
    key: "daycare",
    title: "Repair the Training Camp",
    lesson: [
      {
        title: "Training Camp",
        art: { building: "barracks", level: 1 },
        text: "Nobody is born knowing how to tickle. Babies learn it at the Training Camp, and what’s left of yours is waiting by the Playhouse.",
      },
    ],
    say: "Let’s repair the Training Camp!",
    hint: "Tap the Training Camp’s leftovers, then BUILD.",
    done: (state) => isStarted(state, "barracks"),
    cheer: "A Training Camp! Now let’s fill it with babies.",
    reward: { items: { speedBuild5m: 2, food1k: 2 } },
  },
  {
    key: "train",
    title: "Train some babies",
    lesson: [
      {
        title: "Your babies",
        art: { troops: ["recruit", "soldier", "hunter"] },
        text: "Crawlers are your first babies. They can’t walk yet, but oh, can they tickle! The more babies you have, the more tickle power.",
      },
    ],
    say: "Let’s train a few brave little Crawlers!",
    hint: "Tap the Training Camp, then TRAIN.",
    done: ({ marks }) => marks.includes("train"),
    cheer: "Goo goo! My babysitter friends sent you 200 more Crawlers!",
    reward: { items: { speedTrain5m: 2 } },
    troops: { recruit: 200 },
  },
  {
    key: "hunt",
    title: "Tickle a monster",
    lesson: [
      {
        title: "The world map",
        art: { icons: ["map", "castle"] },
        text: "Outside your Playhouse lies the whole wide world, and it’s full of monsters in need of a tickle. They send your babies home with treats. Each tickle uses a little milk, because it’s thirsty work.",
      },
    ],
    say: "Let’s tickle a monster near your Playhouse!",
    hint: "Open the Map, tap a monster, then TICKLE!",
    done: ({ marks }) => marks.includes("hunt"),
    cheer:
      "Tickle tickle! Look at them giggle. I put a shield in your bag too: pop it on before a long nap, so nobody grabs your treats.",
    reward: { gems: 100, items: { brew50: 2, shield4h: 1 } },
  },
];

/** The step of a player who skipped the tutorial. */
export const TUTORIAL_SKIPPED = 1000;
/** The longest job while a tutorial step runs. */
export const TUTORIAL_JOB_SEC = 8;

/** The row of the running step; step 0 is the story. */
export function tutorialStep(tutorial?: { step: number } | null): TutorialStep | null {
  return TUTORIAL_STEPS[(tutorial?.step ?? 0) - 1] ?? null;
}

export function tutorialOver(step: number): boolean {
  return step > TUTORIAL_STEPS.length;
}

/** A job's time as it is in the tutorial. The Snack Farm takes its time, so that there is something to speed up. */
export function tutorialJobSec(sec: number, step?: number | null): number {
  const running = tutorialStep({ step: step ?? 0 });
  return !running || running.key === "kitchen" ? sec : Math.min(sec, TUTORIAL_JOB_SEC);
}
