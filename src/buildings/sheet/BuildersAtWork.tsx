import { StyleSheet, View } from "react-native";
import { useNow } from "@/client/live";
import type { BuildJob } from "@/client/records/player";
import { CoachSpot, useRevealed } from "@/ui/coach";
import { Countdown } from "@/ui/meters";
import { colors, space } from "@/ui/theme";
import { SpeedupButton } from "../jobs/speedups";

/** How long the builders still need, and the way to hurry them. */
export function BuildersAtWork({ job }: { job: BuildJob }) {
  const now = useNow(1000);
  // on small phones it begins below the sheet's edge
  const work = useRevealed(true);
  return (
    <View ref={work} style={s.work}>
      <Countdown
        label="🔨 Builders at work"
        startedAt={job.startedAt}
        endsAt={job.completesAt}
        now={now}
        color={colors.gold}
      />
      <CoachSpot id="sheet:speedup" when={job.little == null} style={s.centered}>
        <SpeedupButton queue="build" title="Speed up" />
      </CoachSpot>
    </View>
  );
}

const s = StyleSheet.create({
  work: { gap: space.sm },
  centered: { alignSelf: "center" },
});
