import type { CribState } from "@/client/records/crib";
import { balance, BEDTIME_PHASES, bedtimeDayLabels, type Decree } from "@/rules";
import { formatNumber } from "@/ui/text/format";

/** A player's or a clan's name with the clan's tag, if there is one. */
export const taggedName = (tag: string, name: string) => (tag ? `[${tag}] ${name}` : name);

/** The ruler's rule, once they have picked one that this app knows. */
export const decreeOf = ({ ruler }: CribState): Decree | undefined =>
  balance().crib.decrees.find(({ id }) => id === ruler?.decree);

/** The nights of the running or the next bedtime: "Days 1-3: Wake the Crib". */
export function phaseTexts({ running, next }: CribState): { title: string; text: string }[] {
  const days = bedtimeDayLabels((running ?? next)?.phaseHours);
  return BEDTIME_PHASES.map(({ name, blurb }, index) => ({
    title: days[index] ? `${days[index]}: ${name}` : name,
    text: blurb,
  }));
}

/** What the bedtime pays. */
export function cribPrizes(): { icon: string; text: string }[] {
  const { reignDays, rulerReward, clanReward, takingPartGems } = balance().crib;
  const gems = (amount = 0) => formatNumber(amount);
  return [
    {
      icon: "crown",
      text: `The ruler gets a crown, picks one rule for ${reignDays} days, and wins ${gems(rulerReward.gems)} sparkles and more.`,
    },
    {
      icon: "💎",
      text: `Their clan shares ${gems(clanReward.gems)} sparkles each. The top ticklers win more, and everyone who scored gets ${gems(takingPartGems)}.`,
    },
  ];
}
