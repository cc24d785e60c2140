/*
 * Decides which spots the guide points at and with which words, both for tutorial steps and for
 * the later guide tasks. beatsFor and taskBeats are the ways in: they look up a fixed list by key,
 * or build one from the player's state when builders are busy or a building lags behind. A step
 * that cannot go on yields a Wait, whereas a task with nothing to show yields an empty list.
 * Nothing is stored here; the answers follow from the player passed in.
 */
import type { BuildJob, PlayerState } from "@/client/records/player";
import {
  brewCost,
  buildCost,
  buildJobName,
  BUILDINGS,
  canAfford,
  effectsOf,
  ITEM_TYPES,
  ITEMS,
  keepBlockers,
  tripSlotsFull,
  TROOPS,
  troopTotal,
  type BuildingType,
  type TutorialStep,
} from "@/rules";

/** One instruction of the guide: what to tap, and the words for it. */
export type Beat = { spot: string; say: string };

/** The step cannot go on until a job or a trip ends. */
export type Wait = { wait: "builders" | "babies" };

const SPEED_UP = "Tap SPEED UP. It makes waiting go away!";
const BUILD = "Tap BUILD to repair it! Your builders get going right away.";

/**
 * Spots on buildings are named by type, so city("mill") gives "city:mill"; the id must match the
 * one the screen registers.
 */
const city = (type: BuildingType) => `city:${type}`;

/** The building that a step of the tutorial builds. */
const STEP_BUILDING: Record<string, BuildingType> = { kitchen: "mill", daycare: "barracks" };

/**
 * Keyed by the step's key, in the order of the taps. beatsFor hands out these very arrays, so a
 * caller must not change them.
 */
const STEP_BEATS: Record<string, Beat[]> = {
  guardian: [
    {
      spot: "city:guardian",
      say: "Grumpy monsters are sitting on your plots, so you can’t build there. Tap this one!",
    },
    {
      spot: "guardian:tickle",
      say: "Little Revura, your hero, is strong enough. Tap TICKLE! to tickle it to sleep.",
    },
  ],
  kitchen: [
    {
      spot: city("mill"),
      say: "These are the leftovers of your SNACK FARM. Tap them! It bakes cookies for your babies, even while you sleep.",
    },
    { spot: "sheet:upgrade", say: BUILD },
  ],
  speedup: [
    { spot: city("mill"), say: "Your builders are working on the Snack Farm. Tap it!" },
    { spot: "sheet:speedup", say: "See the timer? Waiting is boring! Tap SPEED UP." },
    { spot: "speedup:use", say: "These are the speedups I gave you. Tap USE!" },
  ],
  daycare: [
    {
      spot: city("barracks"),
      say: "These are the leftovers of your TRAINING CAMP. Tap them! That’s where babies learn to tickle.",
    },
    { spot: "sheet:upgrade", say: BUILD },
  ],
  train: [
    {
      spot: city("barracks"),
      say: "This is the TRAINING CAMP, where new babies are trained. Tap it!",
    },
    { spot: "sheet:train", say: "Tap TRAIN BABIES." },
    { spot: "train:go", say: "I already picked 10 Crawlers for you. Just tap TRAIN!" },
  ],
  hunt: [
    {
      spot: "tab:map",
      say: "Time for an adventure! This button opens the WORLD MAP. Tap it!",
    },
    { spot: "map:monster", say: "Look, a grumpy monster right next to your Playhouse! Tap it." },
    { spot: "target:action", say: "Tap TICKLE! to send your babies after it." },
    {
      spot: "march:send",
      say: "I picked your best babies already. Tap this button to send them!",
    },
  ],
};

/** With less treats or milk than a step takes, the player may be out to fetch more. */
export function lacksTreats({ key }: TutorialStep, me: PlayerState): boolean {
  // The hunt is measured in brew, the building steps in resources. Steps with neither a cost nor a
  // building here, such as guardian and speedup, answer false.
  if (key === "hunt") return me.brew < brewCost(1, effectsOf(me));
  const building = STEP_BUILDING[key];
  if (building) return !canAfford(me.resources, buildCost(building, 1));
  // This asks for the listed recruit cost once, not for the 10 babies that the step's words
  // mention.
  return key === "train" && !canAfford(me.resources, TROOPS.recruit.cost);
}

/** What the guide points at in a step of the tutorial, from the first tap to the last. */
export function beatsFor(step: TutorialStep, me: PlayerState): Beat[] | Wait {
  const building = STEP_BUILDING[step.key];
  const job = me.buildQueue;
  // who collects presents quickly is back before the Training Camp stands
  const early = step.key === "train" && !me.buildings.barracks;
  // A job on the step's own building is no obstacle: in kitchen a job on the mill passes, one on
  // the barracks does not. In train any job holds the step up until the barracks stands. Steps
  // without a building, such as speedup, ignore the queue.
  if (job && (early || (building && job.building !== building))) {
    // Without a speedup to use there is nothing to tap, so the step waits for the job to end.
    if (!canHurry(job, me)) return { wait: "builders" };
    const say = `The builders are still busy with the ${buildJobName(job)}. Tap it so we can hurry them up!`;
    return hurryBeats(job, say);
  }
  // The answer is "babies" for every reason canHunt has, also when the heroes are out or the trip
  // slots are full.
  if (step.key === "hunt" && !canHunt(me)) return { wait: "babies" };
  // A key without beats gives an empty list and not an error.
  return STEP_BEATS[step.key] ?? [];
}

/** A little building's job shows in no sheet that the guide could lead to. */
function canHurry(job: BuildJob, { items }: PlayerState): boolean {
  // Speedups for building and those for anything count; items without a speed fall back to "" and
  // drop out.
  const speedups = ITEM_TYPES.filter((item) =>
    ["build", "any"].includes(ITEMS[item].speed?.kind ?? ""),
  );
  // The loose comparison lets null and undefined pass, while a little building numbered 0 still
  // counts as one. Owning a single fitting speedup is enough.
  return job.little == null && speedups.some((item) => (items[item] ?? 0) > 0);
}

/**
 * The caller brings the opening words, as steps and tasks explain the busy builders differently;
 * the two taps after it are the same.
 */
const hurryBeats = (job: BuildJob, say: string): Beat[] => [
  { spot: city(job.building), say },
  { spot: "sheet:speedup", say: SPEED_UP },
  { spot: "speedup:use", say: "Tap USE. Zoom!" },
];

function canHunt(me: PlayerState): boolean {
  const { troops, heroes, marches } = me;
  // A trip on its way home no longer counts as hunting, but it is still in the list that
  // tripSlotsFull is given.
  const hunting = marches.some(({ kind, phase }) => kind === "monster" && phase !== "returning");
  // One hero without a march is enough.
  const heroHome = heroes.some(({ marchId }) => marchId == null);
  return troopTotal(troops) > 0 && heroHome && !tripSlotsFull(marches, effectsOf(me)) && !hunting;
}

/** How a guide task builds or upgrades a building. */
function builder(me: PlayerState, type: BuildingType, label: string, extra = ""): Beat[] {
  // A running job comes before everything else, whichever building it is on. If it cannot be
  // hurried the list is empty, and the guide points at nothing.
  const job = me.buildQueue;
  if (job) {
    if (!canHurry(job, me)) return [];
    const opening =
      job.building === type
        ? `Your builders are on the ${label} already`
        : `The builders are busy with the ${buildJobName(job)}`;
    return hurryBeats(job, `${opening}. Tap it to hurry them with a speedup!`);
  }
  // A building that has no entry counts as level 0 and gets the words for leftovers; from level 1
  // on it is an upgrade.
  if ((me.buildings[type] ?? 0) >= 1) {
    return [
      { spot: city(type), say: `This is your ${label}. Tap it!` },
      { spot: "sheet:upgrade", say: "Tap UPGRADE to make it bigger!" },
    ];
  }
  return [
    { spot: city(type), say: `These are the leftovers of your ${label}. Tap them! ${extra}` },
    { spot: "sheet:upgrade", say: BUILD },
  ];
}

/** The Playhouse grows once no other building lags behind. */
function growKeep(me: PlayerState): Beat[] {
  const growing = builder(me, "keep", "PLAYHOUSE");
  // While the builders are busy, the list holds just the hurrying or nothing, so the steps for a
  // lagging building would be out of place.
  if (me.buildQueue) return growing;
  // Changing the list in place is fine, because builder makes a new one on every call.
  growing.unshift({ spot: "sheet:keep", say: "Tap 👁 to go back to your PLAYHOUSE!" });
  // Only the first blocker is dealt with; once it has caught up, the next call names the one after
  // it.
  const [lagging] = keepBlockers(me.buildings);
  if (!lagging) return growing;
  const { building } = lagging;
  const name = BUILDINGS[building].name.toUpperCase();
  const say = `First your ${name} has to catch up with the Playhouse. Tap 👁 to go to it!`;
  // With the quarry lagging the order is: back to the Playhouse, the Playhouse, its upgrade, the
  // way to the quarry, the quarry, its upgrade.
  return [...growing, { spot: "sheet:need", say }, ...builder(me, building, name)];
}

/**
 * An entry is a plain list where the taps are the same for everyone, and a function where they
 * depend on the player's buildings and queue.
 */
const TASK_BEATS: Record<string, Beat[] | ((me: PlayerState) => Beat[])> = {
  grow2: growKeep,
  grow3: growKeep,
  // The extra sentence is spoken only while the building is still leftovers; builder leaves it out
  // for an upgrade or a running job.
  blockMine: (me) => builder(me, "quarry", "BLOCK MINE", "It digs toy blocks all day."),
  lab: (me) => builder(me, "university", "RESEARCH LAB", "Its teachers make everything better."),
  myName: [{ spot: "profile:name", say: "Tap your name to change it. The first change is free!" }],
  myFace: [{ spot: "profile:avatar", say: "Tap AVATAR and pick a face you like!" }],
  saveLord: [
    {
      spot: "settings:email",
      say: "Tap here to add an email and password. Google or Apple work too!",
    },
  ],
  patch: [
    { spot: "tab:map", say: "Treat patches grow on the WORLD MAP. Tap here!" },
    { spot: "map:node", say: "Look, a treat patch near your Playhouse! Tap it." },
    { spot: "target:action", say: "Tap GATHER to send babies to fill their pockets." },
    { spot: "march:send", say: "Tap here to send them!" },
  ],
  pin: [
    { spot: "tab:map", say: "Let’s find something to pin on the WORLD MAP. Tap here!" },
    { spot: "map:node", say: "Tap this treat patch." },
    {
      spot: "target:pin",
      say: "Tap 📌 PIN. Your pins are behind the pin button on the left of the map.",
    },
  ],
  toyBox: [
    { spot: "shop:toyBox", say: "This is the free TOY BOX. Tap it!" },
    { spot: "chest:open", say: "Tap OPEN and see what’s inside!" },
  ],
  babies300: [
    { spot: city("barracks"), say: "Babies are trained at the TRAINING CAMP. Tap it!" },
    { spot: "sheet:train", say: "Tap TRAIN BABIES." },
    { spot: "train:pick", say: "Pick how many and tap TRAIN!" },
  ],
  feedHero: [
    { spot: "hero:feedTile", say: "Tap here to feed your hero!" },
    { spot: "hero:plus", say: "Pick a cake!" },
    { spot: "hero:feed", say: "Tap FEED to give your hero some Birthday Cake!" },
  ],
  lesson: [
    { spot: "research:cat:city", say: "Tap PLAYHOUSE GROWTH." },
    { spot: "research:skill:freeSpeed1", say: "Tap QUICK NAP." },
    { spot: "research:start", say: "Tap here to start the lesson!" },
  ],
  giant: [
    { spot: "city:guardian", say: "Giants and grumpy monsters sit on these plots. Tap one!" },
    { spot: "guardian:tickle", say: "Tap TICKLE! with your heroes and babies together." },
  ],
  sayHi: [{ spot: "chat:input", say: "Type a hello here, then tap ✔ to send it!" }],
};

/** The task waits for babies or builders, and there is nothing to show meanwhile. */
export function isUnderWay(task: string, me: PlayerState): boolean {
  const { marches, trainQueue, buildQueue } = me;
  // Any gathering trip counts, also one on its way home, since the phase is not asked.
  if (task === "patch") return marches.some(({ kind }) => kind === "gather");
  // these lead to the City, where no sheet opens that tells what the builders are at
  if (task === "blockMine" || task === "lab") return !!buildQueue && !canHurry(buildQueue, me);
  // Any training under way is enough, whatever its size. Tasks not named in this function are
  // never under way.
  return task === "babies300" && !!trainQueue;
}

/** What the guide points at after "SHOW ME". */
export function taskBeats(task: string, me: PlayerState): Beat[] {
  // Checked first, so that a task which waits does not point at the taps the player has already
  // made.
  if (isUnderWay(task, me)) return [];
  const beats = TASK_BEATS[task] ?? [];
  return typeof beats === "function" ? beats(me) : beats;
}
