/*
 * Draws the top of a lesson's sheet: its medal in a ring, its name, the level reached and a close
 * button. Both the ring's colours and the level text switch when the lesson is at its maximum.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { RESEARCH } from "@/rules";
import { CloseMark } from "@/ui/CloseMark";
import { T } from "@/ui/Text";
import { colors, isShort, space } from "@/ui/theme";
import { SkillMedal } from "./SkillIcon";

type Props = { skill: string; level: number; onClose: () => void };

/** Which lesson a sheet is about, and how far the player has come in it. */
export function LessonHead({ skill, level, onClose }: Props) {
  // `skill` must be a key of `RESEARCH`, as an unknown one would throw here.
  const { name, maxLevel } = RESEARCH[skill];
  const max = level >= maxLevel;
  // on a low screen the list below needs the room more
  const [ring, medal] = isShort() ? [76, 62] : [104, 86];
  // Half the ring's size as radius makes it a circle, 52 for 104 or 38 for 76. `ringMax` follows
  // `ring` in the style list so that its gold colours win.
  return (
    <LinearGradient colors={["#2d4268", "#22324f"]} style={s.head}>
      <View
        style={[s.ring, max && s.ringMax, { width: ring, height: ring, borderRadius: ring / 2 }]}
      >
        <SkillMedal skill={skill} size={medal} />
      </View>
      <T display light center size={24}>
        {name.toUpperCase()}
      </T>
      <T bold size={14} style={s.level}>
        {max ? "MAX LEVEL" : `Level ${level} / ${maxLevel}`}
      </T>
      <CloseMark coach size={30} style={s.close} onPress={onClose} />
    </LinearGradient>
  );
}

const s = StyleSheet.create({
  head: { alignItems: "center", gap: 2, paddingVertical: 10, paddingHorizontal: space.md },
  ring: {
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 4,
    borderColor: "#a8741f",
    backgroundColor: "#e8b64c",
    marginBottom: space.xs,
  },
  ringMax: { borderColor: "#c98a12", backgroundColor: "#ffd84a" },
  level: { color: colors.pale },
  close: { top: 10, right: 10 },
});
