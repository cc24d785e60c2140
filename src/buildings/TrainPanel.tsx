/*
 * Draws the training panel in one of three states: a running job, a locked kind, or the form that
 * starts a training. TrainPanel picks the state from the player's record and waits for the live
 * stocks before it draws anything. In the form, the chosen source and the wanted amount go through
 * trainPlan, which returns the limit, amount, cost, time and any shortage that the panel shows.
 * Starting calls the store's train, and onDone follows when that succeeds.
 */
import { useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useLiveResources, useNow, useResearch } from "@/client/live";
import type { PlayerState, TrainJob } from "@/client/player";
import { ownRow, RESOURCE_TYPES, TROOPS, type Resources, type TroopType } from "@/rules";
import { Chunky } from "@/ui/buttons";
import { CoachSpot } from "@/ui/coach";
import { formatCompact, formatDuration, formatNumber } from "@/ui/format";
import { Icon } from "@/ui/Glyph";
import { openScreen } from "@/ui/goTo";
import { AmountSlider } from "@/ui/popups/AmountSlider";
import { RefillPopup, type NeedKey } from "@/ui/popups/refill";
import { T } from "@/ui/Text";
import { colors } from "@/ui/theme";
import { ButtonText, Clock, PanelRows, Sub, TRAIN_INK } from "./training/PanelRows";
import { SourceChips } from "./training/SourceChips";
import { SpeedupSheet } from "./speedups";
import {
  sourceInEffect,
  sourcesOf,
  startAmount,
  trainLock,
  trainPlan,
  type Source,
  type TrainLock,
} from "./training/trainRules";
import { useBusy } from "./useBusy";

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
  if (!me || !live) return null;
  // A running training comes before the lock and the form, whatever kind the panel was opened for.
  // The row then shows the kind in the job, which may differ from troop.
  if (me.trainQueue) return <RunningJob job={me.trainQueue} />;
  const lock = trainLock(troop, me);
  if (lock) return <Locked troop={troop} lock={lock} onDone={onDone} />;
  return (
    <TrainForm
      troop={troop}
      initialFrom={initialFrom}
      onDone={onDone}
      me={me}
      have={live.resources}
    />
  );
}

function RunningJob({ job }: { job: TrainJob }) {
  const { troop, from, count, startedAt, completesAt } = job;
  const now = useNow(1000);
  const [hurrying, setHurrying] = useState(false);
  // The kind may be missing from the table, so its fields are read with care below and the job's
  // raw troop key serves as the name.
  const kind = ownRow(TROOPS, troop);
  // The share of the time that has passed: 50 seconds into a job of 200 gives 0.25. The floor of 1
  // ms avoids dividing by zero when a job starts and ends at the same moment.
  const progress = (now - startedAt) / Math.max(1, completesAt - startedAt);
  // Held between 4 and 100 percent, so a new job still shows a sliver of the bar and one past its
  // end does not overflow the track. A progress of 0.01 is drawn as 4%, 0.25 as 25%.
  const width = `${Math.max(4, Math.min(100, 100 * progress))}%` as const;
  // The title reads PROMOTING when the job names a source kind, and also when the table gives the
  // trained kind one to be promoted from.
  return (
    <>
      <PanelRows
        title={from || kind?.upgradeFrom ? "PROMOTING" : "TRAINING"}
        sub={
          <Sub name={kind?.name ?? troop}>
            <T bold size={14} style={s.ink}>
              {formatNumber(count)}
            </T>
          </Sub>
        }
        right={<Clock text={formatDuration((completesAt - now) / 1000)} color="#f0a020" />}
        middle={
          <View style={s.track}>
            <View style={[s.done, { width }]} testID="progress" />
          </View>
        }
        button={
          <Chunky
            variant="primary"
            label="SPEEDUP"
            style={s.button}
            onPress={() => setHurrying(true)}
          >
            <ButtonText text="⏩ SPEEDUP" />
          </Chunky>
        }
      />
      {hurrying && <SpeedupSheet queue="train" onClose={() => setHurrying(false)} />}
    </>
  );
}

type LockedProps = Pick<Props, "troop" | "onDone"> & { lock: TrainLock };

function Locked({ troop, lock: { text, button, lesson }, onDone }: LockedProps) {
  // Tells the owner that the panel is done before the university opens on the lesson. It is wired
  // up just for a lock that names a lesson; other locks get a disabled button with the same kind
  // of text.
  const learn = () => {
    onDone();
    openScreen({ pathname: "/university", params: { lesson } });
  };
  return (
    <PanelRows
      title="LOCKED"
      sub={<Sub name={TROOPS[troop].name} />}
      middle={
        <T bold center size={14} numberOfLines={2} style={s.lock}>
          {text}
        </T>
      }
      button={
        lesson ? (
          <Chunky variant="primary" label="RESEARCH" style={s.button} onPress={learn}>
            <ButtonText text={button} />
          </Chunky>
        ) : (
          <Chunky disabled dim={false} variant="white" label="LOCKED" style={s.button}>
            <ButtonText dark text={button} />
          </Chunky>
        )
      }
    />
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
  // Three cases matter: undefined leaves the choice to the rules, null means new babies, and a
  // kind means promoting it. The prop is read at mount, so a later initialFrom has no effect here.
  const [chosen, setChosen] = useState(initialFrom);
  // The choice is settled again on each render against the player's present record, so the code
  // below uses from, not chosen.
  const from = sourceInEffect(troop, me, chosen);
  // Worked out once, when the form mounts. After that the slider owns the number, and changing the
  // source does not reset it.
  const [wanted, setWanted] = useState(() => startAmount(troop, from, me, have, fx));
  const [busy, run] = useBusy();
  const [refill, setRefill] = useState<NeedKey | null>(null);

  // The wanted number is a wish; amount is what the plan makes of it, and that is what the slider
  // shows and train receives.
  const { max, amount, needs, short, seconds, note } = trainPlan(troop, from, wanted, me, have, fx);
  // A note or an amount below 1 means there is nothing to start. The button is then disabled and
  // dimmed, whereas during a running request it is disabled but keeps its full colour behind the
  // spinner.
  const idle = !!note || amount < 1;
  const start = async () => {
    // A shortage does not disable the button. The press opens the refill popup and returns before
    // anything is sent.
    if (short) return setRefill(short);
    const { train } = useGame.getState();
    // Here null, for new babies, becomes undefined, so train gets no source at all. The panel
    // stays open when the call does not succeed, and the player's choices remain in place.
    if (await run(() => train(troop, amount, from ?? undefined))) onDone();
  };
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
        right={<Clock text={formatDuration(seconds)} color={TRAIN_INK} />}
        middle={<AmountSlider value={amount} max={max} onChange={setWanted} />}
        note={note}
        button={
          <CoachSpot id="train:go" when={!idle && !short}>
            <Chunky
              label={from ? "PROMOTE" : "TRAIN"}
              testID="train"
              style={s.button}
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

/**
 * Shows the price on the button's face and leaves out resources that cost nothing.
 */
function Price({ needs, have }: { needs: Resources; have: Resources }) {
  return (
    <View style={s.price}>
      {RESOURCE_TYPES.filter((resource) => needs[resource] > 0).map((resource) => {
        // Having exactly enough is not short: 500 of 500 passes, 499 of 500 is marked.
        const short = have[resource] < needs[resource];
        return (
          <View key={resource} style={[s.cost, short && s.costShort]}>
            <Icon name={resource} size={24} />
            <T display size={18} light={!short} style={short && s.short}>
              {formatCompact(needs[resource])}
            </T>
          </View>
        );
      })}
    </View>
  );
}

const s = StyleSheet.create({
  ink: { color: TRAIN_INK },
  button: { minWidth: 210 },
  track: {
    height: 22,
    padding: 3,
    borderRadius: 11,
    borderWidth: 2,
    borderColor: "#b9c4d8",
    backgroundColor: colors.white,
  },
  done: { height: "100%", borderRadius: 7, backgroundColor: colors.gold },
  lock: { color: colors.redDark },
  price: { flexDirection: "row", alignItems: "center", gap: 10 },
  cost: { flexDirection: "row", alignItems: "center", gap: 4 },
  // red alone is hard to read on the green face
  costShort: { paddingHorizontal: 10, borderRadius: 14, backgroundColor: "#fff1dc" },
  short: { color: "#e2392f" },
});
