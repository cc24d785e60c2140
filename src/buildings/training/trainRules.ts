import type { PlayerState } from "@/client/records/player";
import {
  maxTrainBatch,
  promoteCost,
  promoteSources,
  promoteTimeSec,
  RESEARCH,
  RESOURCE_TYPES,
  scaleCost,
  trainTimeSec,
  troopResearch,
  TROOPS,
  troopUnlocked,
  tutorialJobSec,
  tutorialStep,
  type Effects,
  type Resources,
  type TroopType,
} from "@/rules";
import { firstShort } from "@/ui/popups/needs";

/** What keeps a kind of babies from being trained, and the lesson that would change it. */
export type TrainLock = { text: string; button: string; lesson?: string };

export function trainLock(
  kind: TroopType,
  { buildings, research }: Pick<PlayerState, "buildings" | "research">,
): TrainLock | null {
  const camp = buildings.barracks ?? 0;
  const { barracksLevel, upgradeFrom } = TROOPS[kind];
  if (camp < barracksLevel) {
    const before = upgradeFrom ? `, promoted from ${TROOPS[upgradeFrom].name}s` : "";
    return {
      text: `🔒 Unlocks at Training Camp Lv ${barracksLevel}${before}`,
      button: `🔒 CAMP LV ${barracksLevel}`,
    };
  }
  const lesson = troopResearch(kind);
  if (!lesson || troopUnlocked(kind, camp, research)) return null;
  const text = `🔒 Learn ${RESEARCH[lesson].name} in the Research Lab to train them`;
  return { text, button: "📚 RESEARCH", lesson };
}

/** Whom new babies of a kind are made of: those of a lower kind, or (null) nobody yet. */
export type Source = TroopType | null;

type Home = Pick<PlayerState, "troops">;

/** All sources that a kind has now. Big Kids are always promoted. */
export function sourcesOf(kind: TroopType, { troops }: Home): Source[] {
  const { upgradeFrom } = TROOPS[kind];
  const lower = promoteSources(kind).filter(
    (source) => troops[source] > 0 || source === upgradeFrom,
  );
  return upgradeFrom ? lower : [null, ...lower];
}

/** The chosen source, or the usual one when nothing fitting is chosen. */
export function sourceInEffect(kind: TroopType, home: Home, chosen: Source | undefined): Source {
  if (chosen !== undefined && sourcesOf(kind, home).includes(chosen)) return chosen;
  return TROOPS[kind].upgradeFrom ?? null;
}

export type Trainer = Home & Pick<PlayerState, "buildings" | "gameSpeed" | "tutorial">;

function mostAtOnce(from: Source, { buildings, troops }: Trainer, fx: Effects): number {
  const batch = maxTrainBatch(buildings.barracks ?? 0, fx);
  return Math.max(0, from ? Math.min(batch, troops[from]) : batch);
}

function priceOfOne(kind: TroopType, from: Source): Resources {
  return from ? promoteCost(from, kind, 1) : scaleCost(TROOPS[kind].cost, 1);
}

const FIRST_BATCH = 10;

/** The number picked for the player at first: as many as they can pay for. */
export function startAmount(
  kind: TroopType,
  from: Source,
  me: Trainer,
  have: Resources,
  fx: Effects,
): number {
  const price = priceOfOne(kind, from);
  const payable = RESOURCE_TYPES.filter((resource) => price[resource] > 0).map((resource) =>
    Math.floor(have[resource] / price[resource]),
  );
  const amount = Math.max(1, Math.min(mostAtOnce(from, me, fx), ...payable));
  return tutorialStep(me.tutorial)?.key === "train" ? Math.min(FIRST_BATCH, amount) : amount;
}

/** What training so many babies takes; none still shows the price of one. */
export function trainPlan(
  kind: TroopType,
  from: Source,
  wanted: number,
  me: Trainer,
  have: Resources,
  fx: Effects,
) {
  const max = mostAtOnce(from, me, fx);
  const amount = Math.max(0, Math.min(wanted, max));
  const count = Math.max(1, amount);
  const needs = scaleCost(priceOfOne(kind, from), count);
  const camp = me.buildings.barracks ?? 0;
  const seconds = from
    ? promoteTimeSec(from, kind, count, camp, me.gameSpeed, fx)
    : trainTimeSec(kind, count, camp, me.gameSpeed, fx);
  return {
    max,
    amount,
    needs,
    short: firstShort(needs, have),
    seconds: tutorialJobSec(seconds, me.tutorial?.step),
    note: from && !me.troops[from] ? `No ${TROOPS[from].name}s at home to grow up` : "",
  };
}
