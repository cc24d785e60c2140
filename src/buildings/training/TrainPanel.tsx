/*
 * Decides what the lower part of the training window shows, and runs the order form. A running job
 * comes before a lock, and a lock before the form. The form keeps only the player's wishes, source
 * and amount, as state; trainPlan works out the limit, price, time and note from them on each
 * render. A press then either opens the refill popup or sends the order, and a success calls
 * onDone.
 */
import { useState } from "react";
import { ActivityIndicator, StyleSheet } from "react-native";
import { useGame } from "@/client/game";
import { useLiveResources, useResearch } from "@/client/live";
import type { PlayerState } from "@/client/records/player";
import { TROOPS, type Resources, type TroopType } from "@/rules";
import { CoachSpot } from "@/ui/coach";
import { Chunky } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { AmountSlider } from "@/ui/popups/AmountSlider";
import { type NeedKey } from "@/ui/popups/needs";
import { RefillPopup } from "@/ui/popups/refill";
import { formatCompact, formatDuration, formatNumber } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { LockedKind } from "./LockedKind";
import { BUTTON_WIDTH, Clock, PanelRows, Sub } from "./PanelRows";
import { Price } from "./Price";
import { RunningJob } from "./RunningJob";
import { SourceChips } from "./SourceChips";
import {
  sourceInEffect,
  sourcesOf,
  startAmount,
  trainLock,
  trainPlan,
  type Source,
} from "./trainRules";

type Props = {
  troop: TroopType;
  /** Whom to promote at first: a kind, null for new babies; absent for what is usual. */
  initialFrom?: Source;
  onDone: () => void;
};

/** The running training, what keeps a kind locked, or the way to train it. */
export function TrainPanel({ troop, initialFrom, onDone }: Props) {
  const me = useGame((game) => game.me);
  const live = useLiveResources();
  // TrainForm is a component of its own because its first amount needs both of these: its hooks
  // run only once player and resources are there.
  if (!me || !live) return null;
  // Checked before the kind is looked at, so the job shows on whichever page is open. The form is
  // not mounted meanwhile and starts afresh when the job ends.
  if (me.trainQueue) return <RunningJob job={me.trainQueue} />;
  const lock = trainLock(troop, me);
  if (lock) return <LockedKind troop={troop} lock={lock} onDone={onDone} />;
  return (
    <CoachSpot id="train:pick">
      <TrainForm
        troop={troop}
        initialFrom={initialFrom}
        onDone={onDone}
        me={me}
        have={live.resources}
      />
    </CoachSpot>
  );
}

function TrainForm({
  troop,
  initialFrom,
  onDone,
  me,
  have,
}: Props & { me: PlayerState; have: Resources }) {
  const fx = useResearch();
  // Read on mount only; another initialFrom takes effect because the window changes the panel's
  // key. Undefined means that nothing was picked, null means new babies.
  const [chosen, setChosen] = useState(initialFrom);
  // Worked out again on each render, as the player's troops can change after the pick. What
  // follows uses from and not chosen.
  const from = sourceInEffect(troop, me, chosen);
  // Holds the wish, not the capped amount: with 14 wanted, eight recruits show 8/8, and new babies
  // show 14 again. Storing the capped value would lose the 14.
  const [wanted, setWanted] = useState(() => startAmount(troop, from, me, have, fx));
  const [busy, run] = useBusy();
  const [refill, setRefill] = useState<NeedKey | null>(null);

  const { max, amount, needs, short, seconds, note } = trainPlan(troop, from, wanted, me, have, fx);
  // A shortage is left out on purpose of this test, since the button must stay live to lead to the
  // refill.
  const idle = !!note || amount < 1;
  const start = async () => {
    // Has to come before the order, so that nothing is sent while something is short.
    if (short) return setRefill(short);
    const { train } = useGame.getState();
    // The action takes undefined for new babies, where the form uses null. A falsy result leaves
    // the window open for another try.
    if (await run(() => train(troop, amount, from ?? undefined))) onDone();
  };
  // While an order is on its way the button is disabled but not dimmed, and a spinner takes the
  // place of the price; only an idle one is dimmed.
  return (
    <>
      <PanelRows
        chips={
          <SourceChips
            sources={sourcesOf(troop, me)}
            value={from}
            troops={me.troops}
            onChange={setChosen}
          />
        }
        title={from ? "PROMOTE" : "TRAIN"}
        sub={
          <Sub name={TROOPS[troop].name}>
            <T bold size={14} style={s.ink}>
              <T display size={14} style={s.ink}>
                {formatNumber(amount)}
              </T>
              {`/${formatCompact(max)}`}
            </T>
          </Sub>
        }
        right={<Clock text={formatDuration(seconds)} color={colors.navy} />}
        middle={<AmountSlider value={amount} max={max} onChange={setWanted} />}
        note={note}
        button={
          <CoachSpot id="train:go" when={!note} short={idle || !!short}>
            <Chunky
              label={from ? "PROMOTE" : "TRAIN"}
              testID="train"
              style={BUTTON_WIDTH}
              disabled={idle || busy}
              dim={idle}
              onPress={start}
            >
              {busy ? (
                <ActivityIndicator color={colors.white} />
              ) : (
                <Price needs={needs} have={have} />
              )}
            </Chunky>
          </CoachSpot>
        }
      />
      {refill && <RefillPopup resource={refill} needs={needs} onClose={() => setRefill(null)} />}
    </>
  );
}

const s = StyleSheet.create({
  ink: { color: colors.navy },
});
