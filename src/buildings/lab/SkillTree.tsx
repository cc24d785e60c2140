/*
 * Draws a branch as a chart: lessons as nodes placed by row and column, over the lines that join
 * them. The layout depends on the branch alone, while the plan turns it into pixels and so has to
 * wait for the measured panel width. Once the nodes are there, the chart scrolls to the first
 * lesson through its coach spot.
 */
import { memo, useEffect, useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { PlayerState } from "@/client/records/player";
import { RESEARCH_CATEGORIES, researchBlocker } from "@/rules";
import { useCoach } from "@/ui/coach";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { chartPlan, connectors, layoutBranch, type Bar } from "./branchChart";
import { SkillNode } from "./SkillNode";

type Props = {
  branch: string;
  /**
   * Just the parts that decide how a node looks: levels, buildings for the blockers, and the
   * queue.
   */
  me: Pick<PlayerState, "research" | "buildings" | "researchQueue">;
  /** The lesson to scroll to at first. */
  first?: string;
  onLesson: (id: string) => void;
};

/** The lessons of a branch, and which leads to which. */
export function SkillTree({ branch, me, first, onLesson }: Props) {
  const { research, buildings, researchQueue } = me;
  // Zero means not measured yet. The first render shows the tagline alone, and `onLayout` then
  // brings the width.
  const [width, setWidth] = useState(0);
  const chart = useMemo(() => layoutBranch(branch), [branch]);
  const plan = chartPlan(chart, width);
  const drawn = width > 0;
  // Waits for `drawn`, since no node and hence no spot of this chart is mounted before. It depends
  // on the boolean and not on the width, so a later resize does not pull the player back to the
  // lesson.
  useEffect(() => {
    if (!drawn || !first) return;
    const { spots } = useCoach.getState();
    spots.find(({ id }) => id === `research:skill:${first}`)?.reveal?.();
  }, [drawn, first]);

  const category = RESEARCH_CATEGORIES.find(({ key }) => key === branch);
  return (
    <View
      testID="chart"
      style={s.panel}
      onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
    >
      <T center size={13} style={s.tagline}>
        {`${category?.emoji} ${category?.tagline}`}
      </T>
      {drawn && (
        <View style={[s.canvas, { width: plan.width, height: plan.height }]}>
          <Connectors branch={branch} width={width} levels={research} />
          {chart.nodes.map(({ key, row, col }) => (
            <SkillNode
              key={key}
              id={key}
              level={research[key] ?? 0}
              blocker={researchBlocker(key, research, buildings.university ?? 0)}
              queued={researchQueue?.research === key}
              x={plan.x(col)}
              y={plan.y(row)}
              medal={plan.medal}
              column={plan.column}
              onPress={onLesson}
            />
          ))}
        </View>
      )}
    </View>
  );
}

type ConnectorsProps = { branch: string; width: number; levels: Record<string, number> };

/** Plain views: as one drawing the long branches would take some 28 MB of an Android phone's memory. */
const Connectors = memo(function Connectors({ branch, width, levels }: ConnectorsProps) {
  // Layout and plan are worked out again here instead of being passed in: `chartPlan` returns a
  // new object on each call, which would defeat `memo`, whereas the branch name and the width
  // compare equal.
  const chart = layoutBranch(branch);
  const { met, unmet } = connectors(chart, chartPlan(chart, width), levels);
  return (
    <>
      {/* faded as one, or lines would shine where they meet */}
      <View needsOffscreenAlphaCompositing style={[s.lines, s.unmet]}>
        <Bars bars={unmet} color={colors.white} />
      </View>
      <View style={s.lines}>
        <Bars bars={met} color="#3fd46a" />
      </View>
    </>
  );
});

/**
 * Each bar's fields are themselves the style for its place and size. The views hold no state, so
 * the index is enough as key.
 */
function Bars({ bars, color }: { bars: Bar[]; color: string }) {
  return bars.map((bar, index) => (
    <View key={index} style={[s.bar, bar, { backgroundColor: color }]} />
  ));
}

/**
 * The lines let touches through, and their radius is half of a bar's thickness of 5, which rounds
 * the ends.
 */
const s = StyleSheet.create({
  panel: { paddingTop: 10, paddingBottom: 12 },
  tagline: { color: colors.dim },
  canvas: { alignSelf: "center" },
  lines: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  unmet: { opacity: 0.25 },
  bar: { position: "absolute", borderRadius: 2.5 },
});
