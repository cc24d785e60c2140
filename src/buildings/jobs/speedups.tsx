/*
 * Shortens a running job, either by spending speedup items or by ending it free in its last
 * minutes. `SpeedupButton` picks between the two: it shows FREE once `useFreeFinish` allows it and
 * otherwise opens `SpeedupSheet`, which lists the same free finish above the owned items.
 * Everything is derived from the player in the game store and a clock read through `useNow(1000)`.
 * Actions go to the store, and the sheet closes itself when the store no longer holds a running
 * job.
 */
import { useEffect, useEffectEvent, useState, type ComponentProps } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useNow, useResearch } from "@/client/live";
import { canFinishFree, FREE_SPEEDUP_QUEUES, SPEED_INFO } from "@/rules";
import { CoachSpot } from "@/ui/coach";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { deafen } from "@/ui/fingers";
import { KeptRow, useKeptRows } from "@/ui/KeptRow";
import { ProgressBar } from "@/ui/meters";
import { Paper } from "@/ui/panels";
import { Disc } from "@/ui/pictures/Disc";
import { formatDuration } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, shadows, space } from "@/ui/theme";
import { openPlace } from "@/ui/ways/places";
import { Sheet } from "@/ui/windows/Sheet";
import {
  cutText,
  mostAtOnce,
  ownedSpeedups,
  runningJob,
  type OwnedSpeedup,
  type RunningJob,
  type SpeedupQueue,
} from "./speedupRules";

/** The end of a job that costs nothing once few enough minutes are left. */
export function useFreeFinish(queue: SpeedupQueue) {
  // Heroes have no queue record of their own, so they give undefined here, as does a queue without
  // a job. `can` is then false.
  const completesAt = useGame(({ me }) =>
    queue === "hero" ? undefined : me?.[`${queue}Queue`]?.completesAt,
  );
  const effects = useResearch();
  const now = useNow(1000);
  return {
    minutes: FREE_SPEEDUP_QUEUES.includes(queue) ? effects.freeSpeedMinutes : 0,
    can: completesAt !== undefined && canFinishFree(queue, completesAt - now, effects),
    // Resolves to false for a hero without calling the store.
    finish: async () => queue !== "hero" && useGame.getState().finishFree(queue),
  };
}

type SheetProps = { queue: SpeedupQueue; onClose: () => void };

export function SpeedupSheet({ queue, onClose }: SheetProps) {
  const me = useGame((game) => game.me);
  const job = me && runningJob(queue, me);
  // A missing player counts as over too, so a sheet opened without a job asks to be closed right
  // after it mounts.
  const over = !job;
  // Callers pass a new `onClose` on each render. The effect event calls the latest one without
  // making it a dependency, so the effect runs again only when `over` changes.
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (over) close();
  }, [over]);

  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!job) return null;
  return (
    <Sheet visible title="Speed up" icon={SPEED_INFO[queue].emoji} onClose={onClose}>
      <Job job={job} />
      <Offers queue={queue} job={job} items={me.items} />
      <Button
        small
        variant="purple"
        icon="💎"
        title="Buy speedups in your bag"
        style={s.centered}
        onPress={openBag}
      />
    </Sheet>
  );
}

/**
 * `onClose` is not called here, yet the sheet must close before the navigation, and a test pins
 * that order. Changes to `openPlace` or `Sheet` have to keep it.
 */
const openBag = () => openPlace("items", { pocket: "speedups" });

function Job({ job: { label, startedAt, completesAt } }: { job: RunningJob }) {
  // With 4 of 10 minutes gone the bar stands at 0.4. `Math.max(1, …)` keeps a job that starts and
  // ends at the same moment from dividing by zero.
  const now = useNow(1000);
  return (
    <Paper style={s.job}>
      <T display center size={17}>
        {label}
      </T>
      <ProgressBar
        color={colors.gold}
        progress={(now - startedAt) / Math.max(1, completesAt - startedAt)}
      />
      <T bold center>
        {`🕓 ${formatDuration((completesAt - now) / 1000)} left`}
      </T>
    </Paper>
  );
}

type OffersProps = { queue: SpeedupQueue; job: RunningJob; items: Record<string, number> };

function Offers({ queue, job, items }: OffersProps) {
  const { minutes, can, finish } = useFreeFinish(queue);
  // Falls as the clock ticks, so the amount offered by `mostAtOnce` is worked out anew and can
  // shrink while the sheet is open.
  const msLeft = job.completesAt - useNow(1000);
  const speedups = ownedSpeedups(queue, items);
  // Holds the owned speedups and also those just used up, until their rows have gone. The "no
  // speedups" text tests these rows rather than `speedups`, so it waits for the last one to leave.
  const rows = useKeptRows(speedups, ({ item }) => item);
  return (
    <>
      {minutes > 0 && (
        <Paper style={s.row}>
          <Disc size={44} color="#bfeaa6">
            <Glyph icon="⏩" size={26} />
          </Disc>
          <View style={s.text}>
            <T display size={16}>
              Free speedup
            </T>
            <T dim size={12}>
              {can
                ? "Quick Nap finishes it for free!"
                : `Free once ${minutes} min or less are left`}
            </T>
          </View>
          <ActionButton small title="FREE" disabled={!can} action={finish} />
        </Paper>
      )}
      {rows.length === 0 && !can && (
        <T dim center size={14}>
          {`You have no speedups for ${SPEED_INFO[queue].what}. They drop from monsters, come from daily quests, and the Shop sells them.`}
        </T>
      )}
      {rows.map(({ row, here }) => {
        // A leaving row still carries its old count, so it is set to 0 here. `first` compares the
        // untouched `row` with `speedups[0]`, which a leaving row can't be, so the guide points at
        // an item that is still owned.
        const speedup = here ? row : { ...row, count: 0 };
        return (
          <KeptRow key={row.item} here={here}>
            <SpeedupRow
              queue={queue}
              speedup={speedup}
              most={mostAtOnce(speedup, msLeft)}
              first={row === speedups[0]}
            />
          </KeptRow>
        );
      })}
    </>
  );
}

type RowProps = { queue: SpeedupQueue; speedup: OwnedSpeedup; most: number; first: boolean };

function SpeedupRow({ queue, speedup, most, first }: RowProps) {
  const { item, name, emoji, general, minutes, count } = speedup;
  // Returns the action instead of running it: `use(1)` during render spends nothing until the
  // button is pressed. The ×N button appears only when more than one fits.
  const use = (amount: number) => () => useGame.getState().useItem(item, { count: amount, queue });
  return (
    <Paper style={s.row} testID={`speedup:${item}`}>
      <Disc size={44} color={general ? "#ffe9a3" : "#cfeaff"}>
        <Glyph icon={emoji} size={26} />
      </Disc>
      <View style={s.text}>
        <View style={s.uses}>
          <T display size={18} style={s.cut}>
            {cutText(minutes)}
          </T>
          <View style={s.buttons}>
            <View>
              <ActionButton small title="Use" action={use(1)} />
              {first && <CoachSpot id="speedup:use" style={StyleSheet.absoluteFill} />}
            </View>
            <KeptRow here={most > 1}>
              <ActionButton small variant="primary" title={`×${most}`} action={use(most)} />
            </KeptRow>
          </View>
        </View>
        <T dim size={12}>{`${name} · ×${count}`}</T>
      </View>
    </Paper>
  );
}

/**
 * `ActionButton` sets these two props itself, so callers can't pass them.
 */
type ButtonProps = Omit<ComponentProps<typeof Button>, "onPress" | "busy">;

/** A button that is busy for as long as its action runs. */
function ActionButton({ action, ...button }: ButtonProps & { action: () => Promise<unknown> }) {
  // `run` starts the action, and `busy` goes to the button until the action's promise settles.
  const [busy, run] = useBusy();
  return <Button {...button} busy={busy} onPress={() => run(action)} />;
}

type SpeedupButtonProps = Pick<ButtonProps, "small" | "style"> & {
  queue: SpeedupQueue;
  title?: string;
};

/** Ends the queue's job for free when it can, and otherwise offers speedups. */
export function SpeedupButton({ queue, title = "SPEEDUP", ...look }: SpeedupButtonProps) {
  // `can` may turn true while the sheet is open. `open` is separate state, so only the button
  // changes and the sheet stays.
  const { can, finish } = useFreeFinish(queue);
  const [open, setOpen] = useState(false);
  // The work is in the cleanup, so it runs when the button unmounts or its queue changes, not when
  // it appears.
  useEffect(
    () => () => {
      // Read from the store at cleanup time, because a player captured at render could still have
      // the job that has just ended.
      const { me } = useGame.getState();
      // it goes as the job ends, and near by comes what pays for the next one
      if (me && !runningJob(queue, me)) deafen();
    },
    [queue],
  );
  return (
    <>
      {can ? (
        <ActionButton {...look} icon="⏩" title="FREE" action={finish} />
      ) : (
        <Button {...look} variant="primary" icon="⏩" title={title} onPress={() => setOpen(true)} />
      )}
      {open && <SpeedupSheet queue={queue} onClose={() => setOpen(false)} />}
    </>
  );
}

/**
 * `cut` grows to push the buttons to the right edge, and `uses` wraps them below when the row is
 * too narrow.
 */
const s = StyleSheet.create({
  job: { padding: space.md },
  row: { flexDirection: "row", alignItems: "center", ...shadows.small },
  text: { flex: 1, gap: 2 },
  uses: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: space.xs },
  cut: { flexGrow: 1 },
  buttons: { flexDirection: "row", gap: space.sm },
  centered: { alignSelf: "center" },
});
