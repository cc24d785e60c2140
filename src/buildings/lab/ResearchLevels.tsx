/*
 * Lists every level of one lesson from 1 to its maximum, with the power gathered up to that level
 * and the bonus it gives. Levels already learned are dimmed, and the one after them is marked and
 * reports its vertical place after layout, so that the parent can scroll to it.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { RESEARCH, researchLevelPower } from "@/rules";
import { formatCompact } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { bonusLabel, bonusValue } from "./lessonNeeds";
import { Line } from "./Line";
import { SkillMedal } from "./SkillIcon";

type Props = {
  skill: string;
  level: number;
  /** Called with the place of the next level, once it is known. */
  onNext: (y: number) => void;
};

/** What a lesson gives in all at each of its levels. */
export const ResearchLevels = memo(function ResearchLevels({ skill, level, onNext }: Props) {
  // A running sum over the rows, which works because Array.from calls back in rising order: row 3
  // shows the power of levels 1, 2 and 3 together.
  let power = 0;
  return Array.from({ length: RESEARCH[skill].maxLevel }, (_, index) => {
    const at = index + 1;
    const done = at <= level;
    // With `level` 2 of 5, rows 1 and 2 are done, row 3 is next and rows 4 and 5 carry no word. At
    // the highest level no row is next, so `onNext` is not called.
    const next = at === level + 1;
    power += researchLevelPower(skill, at);
    return (
      <View
        key={at}
        style={s.level}
        testID={`level:${at}`}
        onLayout={next ? ({ nativeEvent }) => onNext(nativeEvent.layout.y) : undefined}
      >
        <View style={[s.head, done && s.dim]}>
          <T display size={17} style={s.ink}>
            {`LEVEL ${at}:`}
          </T>
          <T display size={13} style={done ? s.ink : s.next}>
            {done ? "COMPLETED" : next ? "NEXT" : ""}
          </T>
        </View>
        <Line
          dim={done}
          icon={<Glyph icon="👑" size={24} />}
          label="Power"
          value={formatCompact(power)}
        />
        <Line
          dim={done}
          icon={<SkillMedal skill={skill} size={30} />}
          label={bonusLabel(skill)}
          value={bonusValue(skill, at)}
        />
      </View>
    );
  });
});

const s = StyleSheet.create({
  level: { gap: 6 },
  head: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  dim: { opacity: 0.55 },
  ink: { color: colors.heading },
  next: { color: colors.greenDark },
});
