/*
 * Shows the hospital: how many babies are hurt, which kinds, the free heals left, and below that
 * either the running heal or the controls to start one. Ward computes one healPlan per render from
 * the player, the resources, the research effects, the picked number and the time. Picker shows
 * that plan and hands a new number back up, which leads to the next plan. Once a heal job is in
 * the queue, Healing takes Picker's place.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useLiveResources, useNow, useResearch } from "@/client/live";
import type { HealJob, PlayerState } from "@/client/records/player";
import { TROOP_TYPES, TROOPS, troopTotal } from "@/rules";
import { useRevealed } from "@/ui/coach";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { CostList, Countdown, Stepper } from "@/ui/meters";
import { type NeedKey } from "@/ui/popups/needs";
import { RefillPopup } from "@/ui/popups/refill";
import { formatDuration, formatNumber, unbroken } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { SpeedupButton } from "../jobs/speedups";
import { healPlan } from "./healing";

/** The hurt babies, and their healing. */
export function HospitalPanel() {
  // Ward is a component of its own so that its hooks can rely on a player; until there is one,
  // nothing is drawn.
  const me = useGame((game) => game.me);
  return me && <Ward me={me} />;
}

function Ward({ me }: { me: PlayerState }) {
  // Falls back on the stored resources while there are no live ones.
  const have = useLiveResources()?.resources ?? me.resources;
  const effects = useResearch();
  const now = useNow(1000);
  // Starts with all the hurt babies picked. The function runs at mount only, so later changes to
  // the injured don't move the pick; healPlan caps it at what can be healed now.
  const [picked, setPicked] = useState(() => troopTotal(me.injured));
  const plan = healPlan(me, have, effects, picked, now);
  const { hurt, capacity, free, freeInMs } = plan;
  // More hurt than the capacity counts as full too, and so does exactly as many.
  const full = hurt >= capacity;
  // whoever opens the hospital with hurt babies has come to heal them
  const panel = useRevealed(hurt > 0);
  const wait = unbroken(formatDuration(freeInMs / 1000));
  const back = ` · back to ${formatNumber(capacity)} in ${wait}`;
  return (
    <View ref={panel} style={s.panel}>
      <T display center size={16} style={full ? s.full : s.navy}>
        {`🩹 ${formatNumber(hurt)} / ${formatNumber(capacity)} hurt babies${full ? " · FULL: more are lost!" : ""}`}
      </T>
      {hurt > 0 && (
        <>
          <View style={s.kinds}>
            {TROOP_TYPES.filter((kind) => me.injured[kind] > 0).map((kind) => (
              <T key={kind} bold size={14}>
                {`${TROOPS[kind].emoji} ${formatNumber(me.injured[kind])} ${TROOPS[kind].name}`}
              </T>
            ))}
          </View>
          <T bold center size={13} style={free > 0 ? s.free : s.grey}>
            {`🎁 ${formatNumber(free)} more heal for free${freeInMs > 0 ? back : ""}`}
          </T>
        </>
      )}
      {me.healQueue ? (
        <Healing job={me.healQueue} now={now} />
      ) : hurt > 0 ? (
        <Picker plan={plan} have={have} onPick={setPicked} />
      ) : (
        <T center size={13} style={s.grey}>
          Nobody is hurt. Babies hurt in pillow fights with other lords come here to be healed:
          every 4 hours, as many as the hospital holds heal for free.
        </T>
      )}
    </View>
  );
}

/**
 * Shown in place of the picker while a heal job runs. The clock comes from Ward, so the countdown
 * moves with the rest of the panel.
 */
function Healing({ job, now }: { job: HealJob; now: number }) {
  const babies = formatNumber(troopTotal(job.troops));
  return (
    <>
      <Countdown
        label={`🩹 Healing ${babies} babies`}
        startedAt={job.startedAt}
        endsAt={job.completesAt}
        now={now}
        color={colors.gold}
      />
      <View style={s.centered}>
        <SpeedupButton queue="heal" title="Speed up" />
      </View>
    </>
  );
}

type PickerProps = {
  plan: ReturnType<typeof healPlan>;
  have: PlayerState["resources"];
  /**
   * Takes the wanted number. The plan may still lower it.
   */
  onPick: (count: number) => void;
};

/**
 * Works from the plan's count, not the raw pick, so the stepper, the price and the button agree.
 * With most 0 the count is 0, but cost and time are those of one baby, which tells the player what
 * is needed.
 */
function Picker({ plan, have, onPick }: PickerProps) {
  const { free, most, count, cost, timeSec, short } = plan;
  // The resource whose refill popup is open, or null. Both the cost list and the heal button set
  // it.
  const [refill, setRefill] = useState<NeedKey | null>(null);
  const [busy, run] = useBusy();
  // With 20 free heals, a count of 20 reads as free and 21 doesn't.
  const title = `Heal ${formatNumber(count)}${count <= free ? " for FREE" : ""}`;
  return (
    <>
      <Stepper value={count} max={most} onChange={onPick} />
      <View style={s.price}>
        <View style={s.cost}>
          <CostList cost={cost} have={have} onShort={setRefill} />
        </View>
        <T display style={s.navy}>{`⏱ ${formatDuration(timeSec)}`}</T>
      </View>
      <Button
        icon="🩹"
        title={most === 0 ? "Not enough resources" : title}
        testID="heal"
        disabled={count < 1 && !short}
        busy={busy}
        onPress={() => {
          // short is set only if not even one baby can be healed. The button then stays enabled at
          // count 0 and leads to the refill popup instead of sending a heal.
          if (short) setRefill(short);
          else run(() => useGame.getState().heal(count));
        }}
      />
      {refill && <RefillPopup resource={refill} needs={cost} onClose={() => setRefill(null)} />}
    </>
  );
}

const s = StyleSheet.create({
  panel: { gap: space.sm },
  navy: { color: colors.navy },
  full: { color: colors.redDark },
  free: { color: colors.greenDark },
  grey: { color: colors.slate },
  kinds: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", columnGap: 10 },
  centered: { alignSelf: "center" },
  price: { flexDirection: "row", alignItems: "center", gap: space.sm },
  cost: { flex: 1 },
});
