/*
 * Draws one lesson of the chart as a pressable box: a ringed medal, a name plate and a pill with
 * its state. The parent gives the place and the measures, `lessonLook` turns level, blocker and
 * queue state into colours and text, and a coach spot over the whole box lets other code find the
 * lesson by its id.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { RESEARCH } from "@/rules";
import { CoachSpot } from "@/ui/coach";
import { Pressy } from "@/ui/motion/anim";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, shadows } from "@/ui/theme";
import { keepNumber } from "./keepNumber";
import { lessonLook } from "./lessonLook";
import { SkillIcon } from "./SkillIcon";

type Props = {
  id: string;
  level: number;
  /** What keeps the next level away. */
  blocker: string | null;
  queued: boolean;
  /**
   * The middle of the box, which is moved left by half of its width.
   */
  x: number;
  /**
   * The box starts 14 above this, so the ring's middle lies at `y + medal / 2 - 7`. The connectors
   * between neighbours aim at that same height; change both together.
   */
  y: number;
  medal: number;
  column: number;
  /**
   * Takes the id, so one unchanging function can serve all nodes and `memo` can skip those whose
   * props stay equal.
   */
  onPress: (id: string) => void;
};

/** On common phones long names take smaller letters to stand on two lines. */
const isLong = (name: string, width: number) => name.length > 20 && width < 108;

/**
 * Half the size as radius makes a square box round.
 */
const circle = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

/** One lesson of the chart. */
export const SkillNode = memo(function SkillNode({
  id,
  level,
  blocker,
  queued,
  x,
  y,
  medal,
  column,
  onPress,
}: Props) {
  const { name, milestone } = RESEARCH[id];
  const look = lessonLook(id, level, blocker, queued);
  // Leaves a gap of 6 between neighbours but stays within 80 and 130: a column of 100 gives 94,
  // one of 60 gives 80 and one of 150 gives 130.
  const width = Math.min(130, Math.max(80, column - 6));
  // a bigger ring keeps its centre and moves nothing below it
  const more = milestone ? 6 : 0;
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={`${name}, ${look.text}`}
      testID={`skill:${id}`}
      style={[s.box, { left: x - width / 2, top: y - 14, width }]}
      onPress={() => onPress(id)}
    >
      <View style={[s.ring, look.ring, circle(medal + 14 + more), { marginVertical: -more / 2 }]}>
        <View style={[s.medal, circle(medal + more), look.locked && s.medalLocked]}>
          <View style={look.locked && s.faded}>
            <SkillIcon skill={id} size={medal + more} />
          </View>
        </View>
        {look.sign && (
          <View style={s.sign}>
            <Glyph icon={look.sign} size={20} />
          </View>
        )}
      </View>
      <View style={[s.plate, look.plate]}>
        <T
          display
          center
          size={isLong(name, width) ? 10 : 12}
          numberOfLines={2}
          style={[s.name, look.max && s.ink]}
        >
          {keepNumber(name)}
        </T>
      </View>
      <View style={[s.pill, look.pill]}>
        <T display light center size={13}>
          {look.text}
        </T>
      </View>
      <CoachSpot id={`research:skill:${id}`} style={StyleSheet.absoluteFill} />
    </Pressy>
  );
});

const s = StyleSheet.create({
  box: { position: "absolute", alignItems: "center" },
  ring: {
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 3,
    ...shadows.small,
  },
  medal: {
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#e9edf1",
    overflow: "hidden",
  },
  medalLocked: { backgroundColor: "#9aa1aa" },
  faded: { opacity: 0.45 },
  sign: { position: "absolute", right: 9, bottom: 7 },
  pill: {
    position: "absolute",
    top: -6,
    minWidth: 46,
    paddingHorizontal: 6,
    borderRadius: 10,
    borderWidth: 2,
  },
  plate: {
    alignSelf: "stretch",
    minHeight: 36,
    marginTop: -10,
    paddingHorizontal: 2,
    justifyContent: "center",
    borderRadius: 10,
    borderWidth: 2,
    ...shadows.small,
  },
  name: { color: colors.white, letterSpacing: 0 },
  ink: { color: colors.ink },
});
