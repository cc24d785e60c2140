/*
 * Draws a lesson's picture at any size, either bare or clipped to a round medal. All measures are
 * shares of `size`, so the callers need to choose just one number.
 */
import { StyleSheet, View } from "react-native";
import { RESEARCH } from "@/rules";
import { Picture } from "@/ui/pictures/Picture";
import { TROOP_SPRITES } from "@/ui/pictures/sprites";
import { Glyph } from "@/ui/text/Glyph";

/** A lesson's picture: the babies that it unlocks, or its symbol. */
export function SkillIcon({ skill, size }: { skill: string; size: number }) {
  // Only the first unlocked troop is pictured. At size 100 its sprite is 86 high, 86 times its
  // aspect wide and pushed down by 10; a symbol gets size 56.
  const { unlocksTroops, emoji } = RESEARCH[skill];
  if (!unlocksTroops?.length) return <Glyph icon={emoji} size={0.56 * size} />;
  const { source, aspect } = TROOP_SPRITES[unlocksTroops[0]];
  const height = 0.86 * size;
  return (
    <Picture source={source} style={{ width: height * aspect, height, marginTop: 0.1 * size }} />
  );
}

/** The picture on a pale disc. */
export function SkillMedal({ skill, size }: { skill: string; size: number }) {
  return (
    <View style={[s.medal, { width: size, height: size, borderRadius: size / 2 }]}>
      <SkillIcon skill={skill} size={size} />
    </View>
  );
}

const s = StyleSheet.create({
  medal: {
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#e9edf1",
    overflow: "hidden",
  },
});
