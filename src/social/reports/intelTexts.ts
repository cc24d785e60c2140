/*
 * Puts what a peeker saw into short lines of text, and works out the strongest march from a set of
 * troops. Lists skip kinds with no babies and read "None" when nothing is left, while the defence
 * line is null when there is nothing to tell.
 */
import { serverNow } from "@/client/game";
import type { ScoutIntel } from "@/client/records/reports";
import {
  attackStrength,
  maxMarchSize,
  ownRow,
  strongestMarch,
  troopCount,
  TROOPS,
  type Effects,
  type TroopDef,
  type Troops,
} from "@/rules";
import { formatCompact, formatDuration, formatNumber, wholePercent } from "@/ui/text/format";
import { babyKinds } from "./sides";

/** The strongest trip that could set out against a Playhouse right now. */
export function bestMarch(troops: Partial<Troops>, fx: Effects) {
  // The march is capped by the size that the given effects allow, and both results describe this
  // capped march, not all the troops.
  const march = strongestMarch(troops, maxMarchSize(fx), "castle");
  return { babies: troopCount(march), strength: attackStrength(march) };
}

/** What else defends the babies: the Wall, or the Royal Crib and its Vampire. */
export function defenceText({ crib, defense, wall, power }: ScoutIntel): string | null {
  const strength = `⚡ ${formatCompact(power)} power`;
  // Comes before the check of `defense`: at the crib the Wall is not mentioned even if both are
  // present.
  if (crib) {
    // The times are in milliseconds, the formatter takes seconds.
    const sec = (ms: number) => formatDuration(ms / 1000);
    const { lullaby, since, vampireAt } = crib;
    const held = `held for ${sec(serverNow() - since)}`;
    const text = `${strength} against the Vampire · 🍼 pacifiers ${wholePercent(lullaby)} · ${held}`;
    return vampireAt ? `${text} · Vampire in ${sec(vampireAt - serverNow())}` : text;
  }
  if (!defense) return null;
  return [
    `🧱 Wall Lv ${wall} ${wholePercent(defense.wall)}`,
    `🦸 Wall heroes ${wholePercent(defense.heroes)}`,
    `🩹 ${formatNumber(defense.hospitalRoom)} hospital beds free`,
    strength,
  ].join(" · ");
}

export function babiesText({ troops }: ScoutIntel): string {
  const kinds = babyKinds(troops).map(([kind, count]) => {
    // A kind without a row in the rules still shows its count, behind a bullet.
    const emoji = ownRow<TroopDef>(TROOPS, kind)?.emoji ?? "•";
    return `${emoji} ${formatCompact(count)}`;
  });
  return kinds.join("   ") || "None";
}

export function heroesText({ heroes = [] }: ScoutIntel): string {
  const texts = heroes.map(({ emoji, name, level, away, wall }) => {
    // Being away wins over guarding the wall, so an absent guard gets no shield.
    const place = away ? " (away)" : wall ? " 🛡️" : "";
    return `${emoji} ${name} Lv ${level}${place}`;
  });
  return texts.join(" · ") || "None";
}
