import { useState } from "react";
import { StyleSheet } from "react-native";
import { useNow } from "@/client/live";
import type { TrainJob } from "@/client/records/player";
import { ownRow, TROOPS } from "@/rules";
import { Chunky } from "@/ui/controls/buttons";
import { ProgressBar } from "@/ui/meters";
import { formatDuration, formatNumber } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { SpeedupSheet } from "../jobs/speedups";
import { BUTTON_WIDTH, ButtonText, Clock, PanelRows, Sub } from "./PanelRows";

/** The babies in training, and the way to hurry them. */
export function RunningJob({ job }: { job: TrainJob }) {
  const { troop, from, count, startedAt, completesAt } = job;
  const now = useNow(1000);
  const [hurrying, setHurrying] = useState(false);
  const kind = ownRow(TROOPS, troop);
  const progress = (now - startedAt) / Math.max(1, completesAt - startedAt);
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
          <ProgressBar
            progress={Math.max(0.04, progress)}
            color={colors.gold}
            track={colors.white}
            height={22}
          />
        }
        button={
          <Chunky
            variant="primary"
            label="SPEEDUP"
            style={BUTTON_WIDTH}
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

const s = StyleSheet.create({
  ink: { color: colors.navy },
});
