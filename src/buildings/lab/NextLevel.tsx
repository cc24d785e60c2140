/*
 * Lists what a lesson's next level brings, then the running job's progress if there is one, then
 * the needs with a check or a cross each. At the maximum level it shows the bonus reached instead
 * and leaves out the power row.
 */
import { StyleSheet } from "react-native";
import { useNow } from "@/client/live";
import type { ResearchJob } from "@/client/records/player";
import { RESEARCH, researchLevelPower, type ResourceType } from "@/rules";
import { ProgressBar } from "@/ui/meters";
import { formatCompact, formatDuration } from "@/ui/text/format";
import { Glyph, Mark } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { Plus } from "../sheet/rows";
import { bonusLabel, bonusValue, type Need } from "./lessonNeeds";
import { Line } from "./Line";
import { SkillMedal } from "./SkillIcon";

type Props = {
  skill: string;
  /**
   * The level already reached, so 0 before the first one is learned.
   */
  level: number;
  /** The job that studies this lesson. */
  job: ResearchJob | null;
  /**
   * An empty list also hides the heading. Icon and label together are the row's React key, so no
   * two needs may share both.
   */
  needs: Need[];
  onRefill: (resource: ResourceType) => void;
};

/** What a lesson's next level adds, and what it takes or how long it still needs. */
export function NextLevel({ skill, level, job, needs, onRefill }: Props) {
  const next = level + 1;
  // Decides what the bonus row means. Below the maximum it shows the gain of a single level,
  // `bonusValue(skill, 1)`, and at the maximum the value for all levels learned.
  const max = level >= RESEARCH[skill].maxLevel;
  // An unmet need turns red unless it is mere information, but it has a cross either way. The plus
  // button is only for resources that fall short.
  return (
    <>
      <T display size={17} style={s.ink}>
        {max ? `LEVEL ${level}: MAX` : `LEVEL ${next}:`}
      </T>
      {!max && (
        <Line
          gain
          icon={<Glyph icon="👑" size={24} />}
          label="Power"
          value={`+${formatCompact(researchLevelPower(skill, next))}`}
        />
      )}
      <Line
        gain={!max}
        icon={<SkillMedal skill={skill} size={30} />}
        label={bonusLabel(skill)}
        value={bonusValue(skill, max ? level : 1)}
      />
      {job && <Running job={job} />}
      {needs.length > 0 && (
        <T display size={17} style={s.ink}>
          WHAT YOU NEED:
        </T>
      )}
      {needs.map(({ icon, label, ok, information, resource }) => (
        <Line
          key={icon + label}
          icon={<Glyph icon={icon} size={26} />}
          label={label}
          missing={!ok && !information}
        >
          {resource && !ok && <Plus onPress={() => onRefill(resource)} />}
          <Mark mark={ok ? "check" : "close"} size={26} color={ok ? colors.green : colors.red} />
        </Line>
      ))}
    </>
  );
}

/**
 * A component of its own, so that the clock is read only while a job runs and its ticks don't
 * render the whole list again.
 */
function Running({ job: { toLevel, startedAt, completesAt } }: { job: ResearchJob }) {
  const now = useNow(1000);
  return (
    <>
      <ProgressBar
        color={colors.purple}
        height={16}
        progress={(now - startedAt) / Math.max(1, completesAt - startedAt)}
      />
      <T display center size={16} style={s.ink}>
        {`Researching Lv ${toLevel} · ${formatDuration((completesAt - now) / 1000)} left`}
      </T>
    </>
  );
}

const s = StyleSheet.create({ ink: { color: colors.heading } });
