import { useNow } from "@/client/live";
import type { BuildJob } from "@/client/records/player";
import { Countdown } from "@/ui/meters";
import { colors } from "@/ui/theme";

export function BuildersAtWork({ job }: { job: BuildJob }) {
  const now = useNow(1000);
  return (
    <Countdown
      label="🔨 Builders at work"
      startedAt={job.startedAt}
      endsAt={job.completesAt}
      now={now}
      color={colors.gold}
    />
  );
}
