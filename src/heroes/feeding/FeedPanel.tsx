/*
 * Runs the feeding of one hero, from choosing cakes to the cheer on the stage. The raw choice is
 * the state here; offers are computed from it together with the hero, the bag and the bonus, and
 * both the header and the rows read those offers.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import type { Hero, PlayerState } from "@/client/records/player";
import { HERO_MAX_LEVEL, HERO_RELIC_SLOTS, heroCanLearn, heroLevelCap, ITEMS } from "@/rules";
import { useBusy } from "@/ui/controls/useBusy";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { PanelNote, SubPanel } from "../parts/SubPanel";
import type { Cheer } from "../stage/cheer";
import { CakeRow } from "./CakeRow";
import { cakeOffers, feedChosen, useCakeBonus, type Choice } from "./cakes";
import { FeedHeader } from "./FeedHeader";

type Props = { hero: Hero; me: PlayerState; onBack: () => void; onCheer: (cheer: Cheer) => void };

export function FeedPanel({ hero, me, onBack, onCheer }: Props) {
  const bonus = useCakeBonus();
  // Holds wishes by kind of cake, and a row replaces its own entry only. A wish may exceed what
  // fits, as cakeOffers trims it.
  const [chosen, setChosen] = useState<Choice>({});
  const [busy, run] = useBusy();
  const offers = cakeOffers(hero, me.items, bonus, chosen);
  // Asks the trimmed counts, not the wishes: one cake chosen for a full hero counts as 0 and
  // leaves the button off.
  const any = offers.some(({ count }) => count > 0);

  const feed = async () => {
    const cheer = await run(() => feedChosen(hero, chosen, bonus));
    // There is no cheer if nothing was eaten. The choice is cleared in that case too, so the rows
    // start from zero again.
    if (cheer) onCheer(cheer);
    setChosen({});
  };
  return (
    <SubPanel
      title="HERO FEEDING (XP)"
      onBack={onBack}
      head={<FeedHeader hero={hero} offers={offers} any={any} busy={busy} onFeed={feed} />}
      action={<PanelNote>{feedingNote(hero)}</PanelNote>}
    >
      {offers.length === 0 && (
        <T center size={13} style={s.hint}>
          {`${ITEMS.heroFeast.emoji} Tickling monsters and gathering on the map brings cakes home, mostly in that land’s flavour. Heroes eat their own land’s cakes, general ones and the golden super cakes.`}
        </T>
      )}
      {offers.map((offer, index) => (
        <CakeRow
          key={offer.cake}
          offer={offer}
          coach={index === 0 && !any}
          onChange={(count) => setChosen((others) => ({ ...others, [offer.cake]: count }))}
        />
      ))}
    </SubPanel>
  );
}

function feedingNote(hero: Hero): string {
  const { level, tier } = hero;
  // Comes first, because a higher tier would bring such a hero no further levels. Below that, a
  // hero who cannot learn is told to raise the tier; the tests have tier 1 end at level 10.
  if (level >= HERO_MAX_LEVEL) return "Your hero has reached the highest level";
  const top = heroLevelCap(tier);
  return heroCanLearn(hero)
    ? `Feed cakes to Level Up · Tier ${tier} goes up to Lv ${top}`
    : `Lv ${top} is the top of Tier ${tier}: clip on ${HERO_RELIC_SLOTS} rattles to raise the tier`;
}

const s = StyleSheet.create({ hint: { color: colors.pale } });
