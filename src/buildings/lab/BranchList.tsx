/*
 * Shows the current research job on top and one card per visible research branch below it.
 * Pressing a card hands the branch's key to `onBranch`; the list keeps no state and leaves it to
 * the caller what opens.
 */
import { StyleSheet, View } from "react-native";
import type { PlayerState } from "@/client/records/player";
import { VISIBLE_RESEARCH_CATEGORIES, type LessonCategoryDef } from "@/rules";
import { CoachSpot } from "@/ui/coach";
import { Pressy } from "@/ui/motion/anim";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { QueueCard } from "./QueueCard";

type Props = { me: PlayerState; onBranch: (key: string) => void };

/** What is being learned, and the branches to learn more from. */
export function BranchList({ me, onBranch }: Props) {
  return (
    <View style={s.list}>
      <QueueCard job={me.researchQueue} labLevel={me.buildings.university ?? 0} />
      <View style={s.divider} />
      {VISIBLE_RESEARCH_CATEGORIES.map((branch, index) => (
        <BranchCard
          key={branch.key}
          branch={branch}
          cover={COVERS[index % COVERS.length]}
          onPress={() => onBranch(branch.key)}
        />
      ))}
    </View>
  );
}

/**
 * Colours go by position and start over after the last: with seven of them, the eighth branch has
 * the first colour again. Reordering the branches therefore recolours them.
 */
const COVERS = ["#d9574a", "#e0a02c", "#3f8fd6", "#8a5bd0", "#5aa83c", "#9a6a42", "#2f9c94"];

type CardProps = { branch: LessonCategoryDef; cover: string; onPress: () => void };

/**
 * The accessibility label is the plain name, while the card shows it in capitals. The coach spot
 * is stretched over the whole card, so the guide can point at it by the branch's key.
 */
function BranchCard({ branch: { key, name, emoji, tagline }, cover, onPress }: CardProps) {
  return (
    <Pressy
      squish={0.96}
      accessibilityRole="button"
      accessibilityLabel={name}
      testID={`branch:${key}`}
      style={s.card}
      onPress={onPress}
    >
      <View style={s.book}>
        <View style={s.pages} />
        <View style={[s.cover, { backgroundColor: cover }]}>
          <View style={s.spine} />
          <Glyph icon={emoji} size={33} />
        </View>
      </View>
      <View style={s.text}>
        <T display size={18} style={s.name}>
          {name.toUpperCase()}
        </T>
        <T size={14} style={s.white}>
          {tagline}
        </T>
      </View>
      <T display size={28} style={s.white}>
        ›
      </T>
      <CoachSpot id={`research:cat:${key}`} style={StyleSheet.absoluteFill} />
    </Pressy>
  );
}

/**
 * The book is two overlapping layers in a 52 × 60 box. The pages start 4 from the left and top,
 * and the cover stops 3 short of the right and 4 short of the bottom, so the pages peek out there.
 * These insets must come after the `absoluteFill` spread, which would otherwise reset them to 0.
 * The cover's `overflow` clips the spine to its rounded corners, and its left padding moves the
 * icon off the spine.
 */
const s = StyleSheet.create({
  list: { padding: space.sm, gap: space.sm },
  divider: {
    height: 2,
    marginHorizontal: space.sm,
    borderRadius: 1,
    backgroundColor: "rgba(255,255,255,0.15)",
  },
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.md,
    paddingVertical: 10,
    paddingHorizontal: space.md,
    borderRadius: 16,
    borderWidth: 2.5,
    borderBottomWidth: 5,
    borderColor: colors.outline,
    backgroundColor: "#3a4a70",
  },
  book: { width: 52, height: 60, transform: [{ rotate: "-6deg" }] },
  pages: {
    ...StyleSheet.absoluteFill,
    left: 4,
    top: 4,
    borderRadius: 5,
    borderWidth: 2,
    borderColor: colors.outline,
    backgroundColor: "#f7efdc",
  },
  cover: {
    ...StyleSheet.absoluteFill,
    right: 3,
    bottom: 4,
    alignItems: "center",
    justifyContent: "center",
    paddingLeft: 5,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: colors.outline,
    overflow: "hidden",
  },
  spine: {
    position: "absolute",
    left: 0,
    top: 0,
    bottom: 0,
    width: 7,
    backgroundColor: "rgba(0,0,0,0.22)",
  },
  text: { flex: 1 },
  name: { color: "#ffc93c" },
  white: { color: colors.white },
});
