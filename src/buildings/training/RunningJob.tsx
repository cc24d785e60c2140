/*
 * Shows a training job in the panel's frame, with the bar and the countdown worked out from the
 * job's two times and the current time. It does nothing when the job ends; the caller stops
 * drawing it.
 */
import { StyleSheet } from "react-native";
import { useNow } from "@/client/live";
import type { TrainJob } from "@/client/records/player";
import { ownRow, TROOPS } from "@/rules";
import { ProgressBar } from "@/ui/meters";
import { formatDuration, formatNumber } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { SpeedupButton } from "../jobs/speedups";
import { BUTTON_WIDTH, Clock, PanelRows, Sub } from "./PanelRows";

/** The babies in training, and the way to hurry them. */
export function RunningJob({ job }: { job: TrainJob }) {
  const { troop, from, count, startedAt, completesAt } = job;
  const now = useNow(1000);
  // Where no row is found, the job's own key serves as the name and only from decides between the
  // two titles.
  const kind = ownRow(TROOPS, troop);
  // The divisor is at least 1, so equal start and end times do not divide by zero. In a job of
  // 90,000 ms, 45,000 ms after the start give 0.5; the bar itself starts at 0.04 so that a new job
  // is visible.
  const progress = (now - startedAt) / Math.max(1, completesAt - startedAt);
  return (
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
        <ProgressBar
          progress={Math.max(0.04, progress)}
          color={colors.gold}
          track={colors.white}
          height={22}
        />
      }
      button={<SpeedupButton queue="train" style={BUTTON_WIDTH} />}
    />
  );
}

const s = StyleSheet.create({
  ink: { color: colors.navy },
});
