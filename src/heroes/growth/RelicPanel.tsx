/*
 * Leads a hero through its tier: rattles are clipped into slots, then a timed growth starts, which
 * can be sped up or finished for gems. Taps on a slot open the picker, whose choice is sent to the
 * game store. One busy flag is shared by all requests sent from this panel, and the growing card
 * replaces the tier button while the time runs.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { growthTimes } from "@/buildings/jobs/speedupRules";
import { SpeedupButton } from "@/buildings/jobs/speedups";
import { useGame } from "@/client/game";
import { useBefore, useNow } from "@/client/live";
import type { Hero, PlayerState } from "@/client/records/player";
import {
  HERO_LEVELS_PER_RELIC,
  HERO_LEVELS_PER_TIER,
  HERO_MAX_TIER,
  HERO_RELIC_SLOTS,
  heroEvolveGems,
  heroEvolveMs,
} from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { useShort } from "@/ui/scale";
import { formatDuration } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { Bar } from "../parts/Bar";
import { accents, boxes } from "../parts/look";
import { SubPanel } from "../parts/SubPanel";
import { AbilityRows } from "./AbilityRows";
import { RattlePicker } from "./RattlePicker";
import { growthBlocker, rattleBonus, rattleSlots } from "./rattles";
import { RattleSlots } from "./RattleSlots";

type Props = { hero: Hero; me: PlayerState; onBack: () => void };

/** Five rattles lead a hero into the next tier. */
export function RelicPanel({ hero, me, onBack }: Props) {
  const { id, template, rank, tier, relics, evolveUntil } = hero;
  // Slots count from 0, so the check for an open picker compares with null; a plain truth test
  // would never open the first slot.
  const [slot, setSlot] = useState<number | null>(null);
  const [busy, run] = useBusy();
  // A hero without `evolveUntil` gets 0, a moment long past, and so doesn't count as growing.
  const growing = useBefore(evolveUntil ?? 0);
  const max = tier >= HERO_MAX_TIER;
  const game = useGame.getState;

  // The picker closes only after a successful request; otherwise it stays open on the same slot.
  const clip = async (kind: string) => {
    if (await run(() => game().addHeroRelic(id, kind))) setSlot(null);
  };
  const blocker = growthBlocker(me.heroes, hero);
  const growMs = heroEvolveMs(tier, me.gameSpeed);
  // The rattle count has to be checked too, because `growthBlocker` also returns null for a hero
  // that still lacks some.
  const ready = relics >= HERO_RELIC_SLOTS && !blocker;
  return (
    <SubPanel
      title={max ? `TIER ${tier} · MAX` : `TIER ${tier} → ${tier + 1}`}
      onBack={onBack}
      footer={`A rattle slot opens every ${HERO_LEVELS_PER_RELIC} levels, each rattle ${rattleBonus()} strength. With all ${HERO_RELIC_SLOTS} on, grow into the next tier: their strength stays for good, with stronger abilities and ${HERO_LEVELS_PER_TIER} more levels`}
      action={
        growing ? (
          <Growing
            hero={hero}
            me={me}
            busy={busy}
            onFinish={() => run(() => game().evolveHeroNow(id))}
          />
        ) : (
          !max && (
            <Button
              variant={ready ? "go" : "primary"}
              icon="🌱"
              title={blocker ?? `Tier up · ${formatDuration(growMs / 1000)}`}
              testID="tier-up"
              disabled={!ready}
              busy={busy}
              onPress={() => run(() => game().startHeroEvolve(id))}
            />
          )
        )
      }
    >
      <RattleSlots
        slots={rattleSlots(hero, me.items, growing)}
        disabled={growing || busy}
        onPress={setSlot}
      />
      {!max && <AbilityRows template={template} from={hero} to={{ rank, tier: tier + 1 }} />}
      {slot !== null && (
        <RattlePicker
          hero={hero}
          me={me}
          slot={slot}
          busy={busy}
          onPick={clip}
          onClose={() => setSlot(null)}
        />
      )}
    </SubPanel>
  );
}

type GrowingProps = { hero: Hero; me: PlayerState; busy: boolean; onFinish: () => void };

function Growing({ hero, me, busy, onFinish }: GrowingProps) {
  // The clock is read in this small component rather than in the panel, so its ticks don't redraw
  // the slots and abilities.
  const now = useNow(1000);
  const small = useShort();
  const { startedAt, completesAt } = growthTimes(hero, me.gameSpeed);
  // Stops at 0, so a growth whose end has passed but is still on screen shows no negative time.
  const left = Math.max(0, completesAt - now);
  // Priced by the milliseconds left, so it is worked out anew on each render.
  const price = heroEvolveGems(left);
  // With 40 of 100 seconds left the bar gets 0.6. The floor of 1 ms under the division keeps a
  // growth of zero length from giving NaN.
  return (
    <View style={[boxes.card, s.growing]}>
      <T display light center size={16}>
        {`🌱 Growing into Tier ${hero.tier + 1} · ${formatDuration(left / 1000)}`}
      </T>
      <Bar
        striped
        progress={1 - left / Math.max(1, completesAt - startedAt)}
        color={accents.rattles}
      />
      <View style={s.buttons}>
        <SpeedupButton small={small} queue="hero" style={s.button} />
        <Button
          small={small}
          variant="purple"
          icon="💎"
          title={`Finish · ${price}`}
          testID="finish-growth"
          style={s.button}
          disabled={me.resources.gems < price}
          busy={busy}
          onPress={onFinish}
        />
      </View>
    </View>
  );
}

const s = StyleSheet.create({
  growing: { gap: 6 },
  buttons: { flexDirection: "row", gap: 8 },
  button: { flex: 1 },
});
