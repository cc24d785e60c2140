/*
 * Draws the mystery picture of a rarity, either still at a given height or as an animated stage.
 * On the stage `Bob` moves an outer view and the looped `shake` turns an inner one, so the two
 * motions do not compete for one transform. The four marks have different delays and durations,
 * which keeps them from drifting in step.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";
import Animated, { Easing, useAnimatedStyle } from "react-native-reanimated";
import type { HeroRarity } from "@/rules";
import { Bob } from "../motion/anim";
import { useLoop, type Leg } from "../motion/motion";
import { Picture } from "../pictures/Picture";
import { MYSTERY_SPRITES } from "../pictures/sprites";
import { FloatingMark } from "./celebration";

type FigureProps = { rarity: HeroRarity; height: number; style?: StyleProp<ViewStyle> };

/** A hero who still sleeps under a blanket. */
export function MysteryFigure({ rarity, height, style }: FigureProps) {
  // `aspect` is width over height: at 0.8, a figure 200 high is 160 wide.
  const { source, aspect } = MYSTERY_SPRITES[rarity];
  return (
    <View style={[{ height, width: height * aspect }, style]}>
      <Picture source={source} resizeMode="contain" style={styles.fill} />
    </View>
  );
}

/**
 * Swings that die down; the closing 0 leaves the figure upright for the rest that follows.
 */
const SHAKES = [1, -1, 0.8, -0.8, 0.4, 0];
/**
 * The first leg goes from 0 to 0 and is simply a pause. One lap is 2800 + 6 × 90 = 3340 ms.
 */
const LAP: Leg[] = [
  { to: 0, ms: 2800 },
  ...SHAKES.map((to) => ({ to, ms: 90, easing: Easing.linear })),
];

/** The sleeping hero alive: it bobs, shakes now and then, and question marks drift round it. */
export function MysteryStage({ rarity }: { rarity: HeroRarity }) {
  const shake = useLoop(0, LAP);
  // Turns the unitless swings into degrees: 1 becomes 3.5 and 0.4 becomes 1.4.
  const shaken = useAnimatedStyle(() => ({ transform: [{ rotate: `${3.5 * shake.value}deg` }] }));

  const { source, aspect } = MYSTERY_SPRITES[rarity];
  return (
    <View style={styles.stage}>
      <Bob amount={5} duration={1600} style={styles.bob}>
        <Animated.View style={[styles.figure, { aspectRatio: aspect }, shaken]}>
          <Picture source={source} resizeMode="contain" style={styles.fill} />
        </Animated.View>
      </Bob>
      <FloatingMark left="16%" top="28%" size={34} delay={0} duration={2600} />
      <FloatingMark left="78%" top="20%" size={44} delay={900} duration={3000} />
      <FloatingMark left="24%" top="58%" size={26} delay={1700} duration={2400} />
      <FloatingMark left="72%" top="55%" size={30} delay={2300} duration={2800} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { width: "100%", height: "100%" },
  stage: { flex: 1, alignItems: "center", justifyContent: "flex-end" },
  bob: { height: "82%", justifyContent: "flex-end", alignItems: "center" },
  figure: { height: "100%" },
});
