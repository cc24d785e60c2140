/*
 * Turns the result of a trip's fight into the banner's text, colour and small print. Monsters go
 * by `slain` and `damage`, all other targets by the troops left and `won`.
 */
import type { March } from "@/client/records/trips";
import { toTenth, troopCount } from "@/rules";
import { formatNumber } from "@/ui/text/format";
import { colors } from "@/ui/theme";

const PALE = "#c9c9d6";

type Outcome = { text: string; color: string; small?: string };

/** How a trip's fight went, in big letters, and in smaller ones what it cost. */
export function outcomeOf({ kind, troops, battle }: Pick<March, "kind" | "troops" | "battle">) {
  const { won, slain, damage, lost = 0, killed = 0 } = battle ?? {};
  if (kind === "monster") return tickleOutcome(slain, damage);
  // One count is enough to show both: 4 lost and none killed gives "4 cried home · 0 toppled".
  const small =
    lost || killed
      ? `😭 ${formatNumber(lost)} cried home · ${formatNumber(killed)} toppled`
      : undefined;
  // Comes before `won`, so a victory that left no troops is not cheered.
  if (troopCount(troops) === 0) return { text: "ALL CRIED HOME!", color: PALE, small };
  return won
    ? { text: "HOORAY!", color: colors.gold, small }
    : { text: "OH NO!", color: colors.red, small };
}

function tickleOutcome(slain?: boolean, damage?: number): Outcome {
  if (slain) return { text: "SNOOZLE!", color: colors.gold };
  // A damage of 0 counts as none and falls through.
  if (damage) return { text: `-${toTenth(damage)}%`, color: colors.red, small: "HIT!" };
  return { text: "TOO WEAK!", color: PALE };
}
