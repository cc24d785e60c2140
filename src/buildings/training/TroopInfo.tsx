/*
 * Draws the card of one kind, with its trained count, tier and stats, and a dot for each page. It
 * does not know how pages turn: a swipe and the arrows call the same two handlers, and the new
 * page comes back through troop and index. Notch is placed under the card by the window and takes
 * the card's ground colour, so that the two look like one shape.
 */
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { useResearch } from "@/client/live";
import type { PlayerState } from "@/client/records/player";
import { TROOPS, type TroopType } from "@/rules";
import { Swipe } from "@/ui/controls/Swipe";
import { Pressy } from "@/ui/motion/anim";
import { formatNumber } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { trainedCount, troopStats } from "./troopPages";

/**
 * Used by both the frame and the notch; if they differed, the notch would look detached.
 */
const GROUND = colors.night;

type Props = {
  troop: TroopType;
  me: PlayerState;
  /**
   * The number of dots. index counts from 0, so with 5 pages an index of 2 makes the third dot the
   * big one.
   */
  pages: number;
  index: number;
  onNext: () => void;
  onPrev: () => void;
};

/** What a kind of babies can do, and the ways to the next kinds. */
export function TroopInfo({ troop, me, pages, index, onNext, onPrev }: Props) {
  // Passed on to troopStats, so the numbers take the player's research into account.
  const fx = useResearch();
  const { name, tier } = TROOPS[troop];
  // The arrows come after the swipe area and are positioned over it, so they lie on top and get
  // their own presses.
  return (
    <View style={s.frame}>
      <Swipe onNext={onNext} onPrev={onPrev} style={s.card}>
        <T display light center size={18} numberOfLines={1}>
          {name.toUpperCase()}
        </T>
        <T bold center size={13} style={s.line}>
          {`${formatNumber(trainedCount(troop, me))} trained · Tier ${tier}`}
        </T>
        <View style={s.stats}>
          {troopStats(troop, fx).map((stat) => (
            <Stat key={stat.label} {...stat} />
          ))}
        </View>
        <View style={s.dots}>
          {Array.from({ length: pages }, (_, page) => (
            <View key={page} style={[s.dot, page === index && s.here]} />
          ))}
        </View>
      </Swipe>
      <Arrow side="left" onPress={onPrev} />
      <Arrow side="right" onPress={onNext} />
    </View>
  );
}

/**
 * The value is drawn as it stands, so any rounding has to happen in troopStats; up only turns it
 * green.
 */
type StatProps = { icon: string; label: string; value: number; up: boolean };

function Stat({ icon, label, value, up }: StatProps) {
  return (
    <View style={s.stat}>
      <Glyph icon={icon} size={18} />
      <T display light size={14} style={up && s.up}>
        {value}
      </T>
      <T bold size={10} numberOfLines={1} style={s.label}>
        {label.toUpperCase()}
      </T>
    </View>
  );
}

function Arrow({ side, onPress }: { side: "left" | "right"; onPress: () => void }) {
  const left = side === "left";
  // The two triangles are mirror images in a box 28 wide: each x becomes 28 - x, so 20, 6, 20 turn
  // into 8, 22, 8. The stroke reaches 2 beyond the path, and the left tip at 6 therefore ends at
  // 4, inside the box.
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={left ? "Previous babies" : "Next babies"}
      testID={`page:${side}`}
      hitSlop={10}
      style={[s.arrow, left ? s.left : s.right]}
      onPress={onPress}
    >
      <Svg width={28} height={34} viewBox="0 0 28 34">
        <Path
          d={left ? "M20 6L6 17L20 28Z" : "M8 6L22 17L8 28Z"}
          fill={colors.white}
          stroke={colors.outline}
          strokeWidth={4}
          strokeLinejoin="round"
        />
      </Svg>
    </Pressy>
  );
}

/** Points from the frame at the panel under it. */
export function Notch() {
  // A triangle made of borders: the view has no content, and only its top border has a colour. The
  // clear side borders of 18 each cut the slants, which gives a base of 36 and a height of 16,
  // pointing down.
  return <View style={s.notch} />;
}

/**
 * The current dot is 10 high and the others 6; centring them keeps the row in line and equally
 * high from page to page.
 */
const s = StyleSheet.create({
  frame: { backgroundColor: GROUND, overflow: "hidden" },
  card: { paddingVertical: 6, paddingHorizontal: 4, gap: 2 },
  line: { color: colors.pale },
  stats: { flexDirection: "row", marginTop: 4, paddingHorizontal: 20 },
  // long words get more room than short ones
  stat: { flexGrow: 1, alignItems: "center" },
  up: { color: "#7dd87a" },
  label: { color: "#aab6cf" },
  dots: {
    flexDirection: "row",
    justifyContent: "center",
    alignItems: "center",
    gap: 6,
    marginTop: 6,
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: "rgba(255,255,255,0.35)" },
  here: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.white },
  arrow: { position: "absolute", top: "32%" },
  left: { left: 2 },
  right: { right: 2 },
  notch: {
    alignSelf: "center",
    borderLeftWidth: 18,
    borderRightWidth: 18,
    borderTopWidth: 16,
    borderLeftColor: "transparent",
    borderRightColor: "transparent",
    borderTopColor: GROUND,
  },
});
