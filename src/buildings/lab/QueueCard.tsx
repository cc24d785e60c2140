/*
 * Shows the state of the research queue: a medal beside either the running lesson's progress or an
 * idle hint. The choice hangs on whether the job's lesson has a row in RESEARCH, not on the job
 * alone, and the picture and the text follow the same test. The running half works out its bar and
 * countdown from the clock and the job's two timestamps, while the idle half needs just the lab's
 * level.
 */
import { StyleSheet, View } from "react-native";
import { useNow } from "@/client/live";
import type { ResearchJob } from "@/client/records/player";
import { ownRow, RESEARCH } from "@/rules";
import { ProgressBar } from "@/ui/meters";
import { Disc } from "@/ui/pictures/Disc";
import { formatDuration } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { SpeedupButton } from "../jobs/speedups";
import { SkillMedal } from "./SkillIcon";

type Props = { job?: ResearchJob | null; labLevel: number };

/** The lesson that is being learned, or what there is to do instead. */
export function QueueCard({ job, labLevel }: Props) {
  // a server newer than this app may teach unknown lessons
  const lesson = job && ownRow(RESEARCH, job.research);
  // `job.research` is read below only where `lesson` is set, which also proves that there is a
  // job.
  return (
    <View style={s.card}>
      <Disc size={58} color="#e8b64c" rim="#a8741f" rimWidth={3}>
        {lesson ? <SkillMedal skill={job.research} size={46} /> : <Glyph icon="🏛️" size={24} />}
      </Disc>
      <View style={s.rows}>
        {lesson ? <Running job={job} name={lesson.name} /> : <Idle labLevel={labLevel} />}
      </View>
    </View>
  );
}

function Running({ job, name }: { job: ResearchJob; name: string }) {
  const { toLevel, startedAt, completesAt } = job;
  // All three times are in milliseconds: a job of 600,000 with 150,000 gone gives a progress of
  // 0.25 and, divided by 1000, 450 seconds left. `Math.max(1, ...)` keeps a job of no length from
  // dividing by zero.
  const now = useNow(1000);
  return (
    <>
      <View style={s.row}>
        <View style={s.grow}>
          <ProgressBar
            color={colors.gold}
            progress={(now - startedAt) / Math.max(1, completesAt - startedAt)}
          />
        </View>
        <T display size={14} style={s.time}>
          {`🕓 ${formatDuration((completesAt - now) / 1000)}`}
        </T>
      </View>
      <View style={s.row}>
        <T display light size={14} numberOfLines={3} style={s.grow}>
          {`${name.toUpperCase()} LV. ${toLevel}`}
        </T>
        <SpeedupButton small queue="research" />
      </View>
    </>
  );
}

/**
 * Level 0 stands for a lab that is not built yet and gets the hint to build one; from level 1 on
 * the hint asks for a lesson.
 */
function Idle({ labLevel }: { labLevel: number }) {
  return (
    <>
      <T display light size={16}>
        {`🏛️ RESEARCH LAB LV. ${labLevel}`}
      </T>
      <T size={13} style={s.hint}>
        {labLevel
          ? "Your teachers are idle — pick a branch and learn something!"
          : "Build a Research Lab next to your Playhouse (needs Playhouse 2) to start learning."}
      </T>
    </>
  );
}

const s = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: space.md, padding: space.sm },
  rows: { flex: 1, gap: 6 },
  row: { flexDirection: "row", alignItems: "center", gap: space.sm },
  grow: { flex: 1 },
  time: { color: "#c9a2ff" },
  hint: { color: colors.dim },
});
