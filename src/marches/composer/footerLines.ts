/*
 * Works out what stands in the way of a trip and puts it into words for the player. blockersOf
 * turns the draft and the moment into flags; canSend and footerLines both read these, so the
 * refusal to send and its warning rest on the same tests. tripLine reads no flags and only
 * describes the trip.
 */
import type { WorldObject } from "@/client/records/world";
import { missesRally, monsterName } from "@/rules";
import { formatDuration, formatNumber } from "@/ui/text/format";
import type { Draft, Errand } from "./draft";
import { bringsHeroes } from "./tripMode";

/** What changes while the composer is open and nobody touches it. */
export type Moment = {
  /**
   * In milliseconds, on the same clock as a rally's launchAt.
   */
  now: number;
  milk: { brew: number; cap: number };
  shielded: boolean;
  heroesHome: boolean;
};

export type FooterLine = {
  text: string;
  tone: "info" | "warning";
  /** Where a tap on the line helps. */
  opens?: "milk" | "heroes";
};

/** Why the trip cannot set out now, each with its own line. */
export function blockersOf({ purpose, rally }: Errand, draft: Draft, { now, milk }: Moment) {
  const { total, heroes, needed, damage, travelSec, slotsFull } = draft;
  // `needed` is 0 for all but monsters, so tooWeak cannot hold back a trip elsewhere. An empty
  // trip is not called late, as it has its own flag.
  return {
    empty: total === 0,
    slotsFull,
    tooWeak: needed > 0 && damage === 0,
    thirsty: draft.milk > milk.brew,
    leaderless: bringsHeroes(purpose) && heroes.length === 0,
    late:
      purpose === "rallyJoin" && rally != null && total > 0 && missesRally(rally, travelSec, now),
  };
}

/**
 * A flag added to blockersOf stops the trip here without further change, but only a strict true
 * counts; a truthy number would not.
 */
export const canSend = (blockers: ReturnType<typeof blockersOf>) =>
  !Object.values(blockers).includes(true);

export function tripLine({ target }: Errand, draft: Draft, { milk, shielded }: Moment): string {
  const { total, travelSec, gatherSec } = draft;
  const parts = [`Trip Time 🚩 ${total > 0 ? formatDuration(travelSec) : "—"}`];
  if (gatherSec > 0) parts.push(`⛏️ Gathering ${formatDuration(gatherSec)}`);
  if (target.kind === "castle" && shielded) parts.push("🛡️ drops your shield!");
  if (draft.milk > 0) parts.push(`🍼 ${formatNumber(milk.brew)}/${formatNumber(milk.cap)}`);
  return parts.join("  ·  ");
}

/** What the player should know or mend before the babies set out. */
export function footerLines(errand: Errand, draft: Draft, moment: Moment): FooterLine[] {
  const { target, purpose, rally } = errand;
  const { empty, slotsFull, tooWeak, thirsty, leaderless, late } = blockersOf(
    errand,
    draft,
    moment,
  );
  const { milk, now, heroesHome } = moment;
  const lines: FooterLine[] = [];
  const tell = (text: string) => lines.push({ text, tone: "info" });
  const warn = (text: string, opens?: FooterLine["opens"]) =>
    lines.push({ text, tone: "warning", opens });

  if (purpose === "reinforce") {
    tell("🛡️ They stay to help guard until you call them back from your trips");
  }
  // Being late takes the place of the rally's head count. With launchAt 100,000 and now 99,000,
  // the division by 1000 gives 1 second left.
  if (late && rally) {
    const left = formatDuration((rally.launchAt - now) / 1000);
    warn(`⏰ The rally sets off in ${left}: these babies wouldn't make it in time`);
  } else if (purpose === "rallyJoin" && rally) {
    const { babies, cap, leaderName, targetName } = rally;
    tell(
      `🤝 ${formatNumber(babies)} / ${formatNumber(cap)} babies in ${leaderName}'s rally on ${targetName}`,
    );
  }
  if (thirsty) {
    // Rounded down, so 24.9 against a need of 25 reads 24/25 and not 25/25.
    const have = Math.floor(milk.brew);
    warn(`Not enough milk (${have}/${draft.milk}). Tap for milk cartons 🍼`, "milk");
  }
  if (leaderless) {
    warn(
      heroesHome
        ? "🦸 Every trip needs a hero to lead it: tap to pick one"
        : "🦸 Every trip needs a hero, and all of yours are out on trips",
      "heroes",
    );
  }
  if (slotsFull) warn("All trip slots are in use. Learn Trips at Once for more.");
  if (empty) warn("Pick some babies to send");
  // An empty trip can fail the strength test too; the line above is then enough.
  if (tooWeak && !empty) warn(weaknessOf(target, draft));
  return lines;
}

function weaknessOf({ subtype }: WorldObject, { needed, strength, total, room }: Draft): string {
  // More babies are advised only while places are free; at total = room, only stronger ones or a
  // lower level are left to suggest.
  const advice =
    total < room
      ? "Add more babies"
      : "Send stronger babies, a stronger hero, or try a lower level";
  return `💪 Too weak: ${monsterName(subtype)} needs ${formatNumber(needed)} Baby Strength, you have ${formatNumber(strength)}. ${advice}`;
}
