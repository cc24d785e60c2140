/*
 * Holds the ordered list of small tasks that a player is offered after the tutorial, and works out
 * from a snapshot which one comes next and how far along it is. A task with a goal reads its
 * current amount through `have`, and `taskProgress` caps that at `need`. `nextGuideTask` looks at
 * this progress just for lessons marked `ifMissed`; for the other tasks the collected keys in
 * `tips` decide. A task whose goal is already met is therefore still offered until its key is
 * collected. Nothing here changes the state.
 */
import type { Troops } from "../babies/troops";
import type { BuildingType } from "../buildings/buildings";
import type { Reward } from "../events/questRewards";
import { isGuestName } from "../players/accounts";
import { DEFAULT_AVATAR } from "../players/avatars";
import { troopCount } from "../trips/trips";
import type { GuideArt } from "./tutorial";

/** What the guide looks at in the player's snapshot. */
export interface GuideState {
  /** Present while the tutorial runs. */
  tutorial?: unknown;
  /** Keys of collected tasks; players from before the tasks have none. */
  tips?: string[] | null;
  /** What the player has done at least once. */
  marks: string[];
  /**
   * Levels by building type. A type without an entry counts as level 0.
   */
  buildings: Partial<Record<BuildingType, number>>;
  username: string;
  avatar: string;
  pins: unknown[];
  /**
   * Babies at home, without those in `marches`. `countBabies` adds the two, so a baby listed in
   * both would count twice.
   */
  troops: Partial<Troops>;
  /** The player's own trips. */
  marches: { troops: Partial<Troops> }[];
  /**
   * Just the number of heroes matters here, not what they are.
   */
  heroes: unknown[];
  account: { guest: boolean };
  /**
   * Tested for truthiness, so null and undefined both mean that the player has no clan.
   */
  clan?: unknown;
}

/** Where something is done: a task of the guide, or whatever else a button leads to. */
export type GuidePlace =
  | { building: BuildingType }
  | "city"
  | "map"
  | "training"
  | "university"
  | "heroes"
  | "items"
  | "shop"
  | "quests"
  | "crib"
  | "reports"
  | "chat"
  | "letters"
  | "clan"
  | "buddies"
  | "profile"
  | "settings";

/** A task with a goal has `goal`, `have` and `need`; one without is a tip. */
export interface GuideTask {
  /**
   * Identifies the task in `tips`, so it must be unique and stay the same. After a rename, players
   * who collected the task under its old key would be offered it again.
   */
  key: string;
  title: string;
  art: GuideArt;
  text: string;
  goal?: string;
  /**
   * May return more than `need`, since `taskProgress` does the capping. It is read afresh each
   * time, so progress can also fall, for instance when babies are lost.
   */
  have?: (state: GuideState) => number;
  /**
   * Belongs with `have`: if either is left out, the task is treated as a tip.
   */
  need?: number;
  reward: Reward;
  go: GuidePlace;
  /** Repeats a lesson of the tutorial for players who missed it. */
  ifMissed?: boolean;
}

/**
 * Binds the building type when the task list is built and returns the reader that `have` calls
 * later with a state. With `{ keep: 5 }`, the reader from `level("keep")` gives 5.
 */
function level(type: BuildingType) {
  return ({ buildings }: GuideState) => buildings[type] ?? 0;
}

/**
 * Turns a mark into 1 or 0, so that something done once fits the same have and need numbers as a
 * level or a count. A mark listed twice still gives 1.
 */
function marked(mark: string) {
  return ({ marks }: GuideState) => (marks.includes(mark) ? 1 : 0);
}

/** At home and on trips. */
export function countBabies({ troops, marches }: GuideState): number {
  // The babies at home are the starting value of the sum, so a player without trips gets just that
  // count. With 200 at home and one trip of 60, the result is 260.
  return marches.reduce((count, trip) => count + troopCount(trip.troops), troopCount(troops));
}

/** In the order in which the guide offers them. */
export const GUIDE_TASKS: GuideTask[] = [
  {
    key: "camp",
    title: "Repair the Training Camp",
    art: { building: "barracks", level: 1 },
    text: "Every trip needs babies, and babies learn how to tickle at the Training Camp. What’s left of it is waiting by the Playhouse, so let’s repair that first!",
    goal: "Training Camp Lv 1",
    have: level("barracks"),
    need: 1,
    reward: { items: { speedBuild5m: 2, food1k: 2 } },
    go: { building: "barracks" },
    ifMissed: true,
  },
  {
    key: "firstBabies",
    title: "Train some babies",
    art: { troops: ["recruit"] },
    text: "Crawlers are your first babies. They tickle monsters and carry the treats home, mostly without eating them. Tap the Training Camp, then TRAIN!",
    goal: "Train babies",
    have: marked("train"),
    need: 1,
    reward: { items: { speedTrain5m: 3, food1k: 2 } },
    go: { building: "barracks" },
    ifMissed: true,
  },
  {
    key: "firstTickle",
    title: "Tickle a monster",
    art: { icons: ["map", "castle"] },
    text: "Open the Map, tap a monster and send your babies along with a hero. Each tickle uses a little milk, and everybody comes home with treats.",
    goal: "Tickle a monster on the map",
    have: marked("hunt"),
    need: 1,
    reward: { gems: 100, items: { brew50: 2, shield4h: 1 } },
    go: "map",
    ifMissed: true,
  },
  {
    key: "grow2",
    title: "Grow your Playhouse",
    art: { building: "keep", level: 2 },
    text: "The Playhouse is the heart of everything. A bigger one lets your other buildings grow and wakes up new plots. Tap it, then UPGRADE!",
    goal: "Playhouse Lv 2",
    have: level("keep"),
    need: 2,
    reward: { items: { speedBuild5m: 3, ore1k: 2 } },
    go: { building: "keep" },
  },
  {
    key: "blockMine",
    title: "Build a Block Mine",
    art: { building: "quarry", level: 1 },
    text: "Everything here is built from toy blocks, even the bits that look like cake. Repair the Block Mine beside the Playhouse and it will dig all day.",
    goal: "Block Mine Lv 1",
    have: level("quarry"),
    need: 1,
    reward: { items: { ore1k: 3 } },
    go: "city",
  },
  {
    key: "myName",
    title: "Pick your name",
    art: { icons: ["✏️"] },
    text: "A great lord needs a great name, or at least a funny one. Open your profile (that’s your picture at the top left) and tap the pencil by your name. The first change is free!",
    goal: "Choose your own lord name",
    // Judged by the name as it stands, not by whether it was ever changed: a name that
    // `isGuestName` recognises, such as "Baby123" in the tests, counts as not chosen yet.
    have: ({ username }) => (isGuestName(username) ? 0 : 1),
    need: 1,
    reward: { gems: 20 },
    go: "profile",
  },
  {
    key: "myFace",
    title: "Pick your face",
    art: { icons: ["🎭"] },
    text: "Other lords see your picture on the map and in the chat. Open your profile, tap the avatar button and pull your best face!",
    goal: "Change your avatar",
    // Going back to the default avatar before collecting puts this task back to 0.
    have: ({ avatar }) => (avatar === DEFAULT_AVATAR ? 0 : 1),
    need: 1,
    reward: { items: { food1k: 2 } },
    go: "profile",
  },
  {
    key: "patch",
    title: "Fill some pockets",
    art: { nodes: ["food", "ore", "gold"] },
    text: "Cookie patches, block piles and candy trees grow on the map. Yes, really! Tap one, tap GATHER and send babies with big pockets.",
    goal: "Gather from a patch on the map",
    have: marked("gather"),
    need: 1,
    reward: { items: { food1k: 3, gold1k: 1 } },
    go: "map",
  },
  {
    key: "pin",
    title: "Pin a spot",
    art: { icons: ["📍"] },
    text: "Found a spot worth remembering? Tap the patch or the monster, then the pin button. Your pin list at the left of the map always knows the way back.",
    goal: "Pin something on the map",
    // Two pins give 1 here. With a `need` of 1, `taskProgress` would cap them in the same way.
    have: ({ pins }) => Math.min(1, pins.length),
    need: 1,
    reward: { items: { gold1k: 2 } },
    go: "map",
  },
  {
    key: "dailyQuest",
    title: "Daily quests",
    art: { icons: ["quest", "trophy"] },
    text: "The bubble at the top left always shows a quest. Tickling, gathering and training earn points for it, and every star gives you a prize. Three stars look best, if you ask me.",
    reward: { gems: 20 },
    go: "quests",
  },
  {
    key: "toyBox",
    title: "A free Toy Box",
    art: { icons: ["🎁"] },
    text: "A free Toy Box waits for you in the shop every day. I never peek inside. Well, hardly ever.",
    goal: "Open a chest in the shop",
    have: marked("chest"),
    need: 1,
    reward: { items: { speedBuild5m: 2 } },
    go: "shop",
  },
  {
    key: "babies300",
    title: "More babies",
    art: { troops: ["recruit", "soldier", "hunter"] },
    text: "Bigger monsters don’t giggle at just anyone: they need more tickle power. Train more babies at the Training Camp, until the whole place wriggles.",
    goal: "Have 300 babies",
    have: countBabies,
    need: 300,
    reward: { items: { speedTrain5m: 3, heroFeast: 2 } },
    go: { building: "barracks" },
  },
  {
    key: "feedHero",
    title: "Feed your hero",
    art: { heroes: ["wayfarer"] },
    text: "Heroes grow by eating Birthday Cake. If only that worked for me! There’s some cake in your bag: open Heroes from the menu and feed Revura.",
    goal: "Feed a hero",
    have: marked("feed"),
    need: 1,
    reward: { items: { speedBuild5m: 2 } },
    go: "heroes",
  },
  {
    key: "lab",
    title: "Research Lab",
    art: { building: "university", level: 1 },
    text: "The teachers at the Research Lab know everything, except when to stop talking. Their lessons make building faster, babies stronger and treats more plentiful.",
    goal: "Research Lab Lv 1",
    have: level("university"),
    need: 1,
    reward: { items: { ore1k: 3, food1k: 2 } },
    go: "city",
  },
  {
    key: "lesson",
    title: "Your first lesson",
    art: { icons: ["research"] },
    text: "Try the lesson Quick Nap, under Playhouse Growth. Once it’s learned, the last minutes of every build finish free. Now that’s what I call a useful nap.",
    goal: "Start a lesson in the Research Lab",
    have: marked("research"),
    need: 1,
    reward: { items: { speedBuild5m: 3 } },
    go: "university",
  },
  {
    key: "grow3",
    title: "An even bigger Playhouse",
    art: { building: "keep", level: 3 },
    text: "Each Playhouse level wakes up more plots and lets your other buildings grow. Up it goes, so mind your head!",
    goal: "Playhouse Lv 3",
    have: level("keep"),
    need: 3,
    reward: { items: { speedBuild1h: 1 } },
    go: { building: "keep" },
  },
  {
    key: "giant",
    title: "Tickle a Giant",
    art: { monsters: ["titan:goblins", "titan:skeletons", "titan:wraiths"] },
    text: "Giants sit on the plots behind your buildings, and each of them keeps a hero. Tickle one with your heroes and babies together, and its hero joins you. Try behind the knees.",
    goal: "Free a second hero from a Giant",
    // The hero a player already has counts too, so one hero shows as 1 of 2.
    have: ({ heroes }) => heroes.length,
    need: 2,
    reward: { gems: 50 },
    go: "city",
  },
  {
    key: "saveLord",
    title: "Keep your lord safe",
    art: { icons: ["🔐"] },
    text: "A guest lord lives only on this phone, and phones have been known to fall into the bath. Add an email or a Google sign-in in Settings, and your lord is safe.",
    goal: "Save your account",
    have: ({ account }) => (account.guest ? 0 : 1),
    need: 1,
    reward: { gems: 50 },
    go: "settings",
  },
  {
    key: "joinClan",
    title: "Join a clan",
    art: { icons: ["castle", "crown"] },
    text: "Nobody likes to giggle alone. Clan mates send help, tickle giant monsters together and share their chests.",
    goal: "Join a clan",
    have: ({ clan }) => (clan ? 1 : 0),
    need: 1,
    reward: { gems: 50 },
    go: "clan",
  },
  {
    key: "shields",
    title: "Shields",
    art: { icons: ["🛡️"] },
    text: "Other lords can grab your treats while you’re away. Pop on a shield from your bag before a long nap, and all they’ll grab is air.",
    reward: { items: { shield4h: 1 } },
    go: "items",
  },
  {
    key: "sayHi",
    title: "Say hi!",
    art: { icons: ["💬"] },
    text: "The chat is full of other lords. Ask for tips, find a clan or just say hello! That was my last little task, so bye-bye for now: I’m off for a nap.",
    goal: "Send a message in the chat",
    have: marked("chat"),
    need: 1,
    reward: { gems: 30 },
    go: "chat",
  },
];

/** How far along a task is. Tips are complete at once. */
export function taskProgress(task: GuideTask, state: GuideState): [have: number, need: number] {
  // With 0 of 0, `have < need` is false, so a tip never looks unfinished. `need` is compared with
  // undefined and not tested for truthiness, so a goal of 0 would still reach the next line.
  if (!task.have || task.need === undefined) return [0, 0];
  // Without the cap, a Playhouse at level 5 would show 5 of 3 for `grow3`; with it, the pair is 3
  // of 3.
  return [Math.min(task.need, task.have(state)), task.need];
}

/** The task to offer. */
export function nextGuideTask(state: GuideState, tasks = GUIDE_TASKS): GuideTask | null {
  const { tutorial, tips } = state;
  // An empty `tips` list is truthy and passes, so a player who has collected nothing yet does get
  // a task. Just null or undefined stops here.
  if (tutorial || !tips) return null;
  // Position of the collected task that stands furthest down the list, whatever the order of the
  // keys in `tips`. With nothing collected it is −1, so each row counts as still ahead.
  const last = tasks.findLastIndex(({ key }) => tips.includes(key));
  // `i` and `last` must be positions in the same `tasks` list, or a shortened list would shift one
  // against the other.
  const isMissed = (task: GuideTask, i: number) => {
    const [have, need] = taskProgress(task, state);
    // A lesson is offered only if it is unfinished and nothing after it has been collected. With
    // `tips` of `["camp"]`, `last` is 0, so `firstBabies` at 1 qualifies while its mark is
    // missing. With `["grow2"]`, `last` is 3 and the lessons at 0 to 2 are passed over for good,
    // even if they were never done.
    return i > last && have < need;
  };
  // The first match wins, so the order of the list is the order of the offers. Tasks without
  // `ifMissed` skip the progress check: `grow2` is offered to a player whose Playhouse is at level
  // 5, as long as its key isn't collected. A gap is filled later too, since someone with just
  // `sayHi` collected gets `grow2` next.
  return (
    tasks.find((task, i) => !tips.includes(task.key) && (!task.ifMissed || isMissed(task, i))) ??
    null
  );
}

/** The task to offer when those that repeat the tutorial are left out. */
export function legacyGuideTask(state: GuideState): GuideTask | null {
  // Filtering before the call lets `last` and the row positions both refer to the shorter list. A
  // newcomer gets `grow2` here where the full list gives `camp`. A collected `camp` matches no row
  // of this list and leaves `last` at −1.
  return nextGuideTask(
    state,
    GUIDE_TASKS.filter(({ ifMissed }) => !ifMissed),
  );
}
