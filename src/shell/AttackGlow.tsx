/*
 * Lays four red gradients along the screen's edges while the player's list of incoming trips is
 * not empty. The game state decides whether the layer exists, and one shared value drives the
 * opacity of all four bands together. The beat also needs the app to be active, so it rests in the
 * background.
 */
import { LinearGradient } from "expo-linear-gradient";
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
} from "react-native-reanimated";
import { useGame } from "@/client/game";
import { useAppActive } from "@/client/live";
import { pulse } from "@/ui/motion/motion";

const RED = "rgba(255, 40, 30, 0.75)";
/**
 * The same red at zero alpha, so the fade keeps its hue all the way to the inner edge.
 */
const CLEAR = "rgba(255, 40, 30, 0)";
const DEPTH = 56;

/**
 * Gradient directions in shares of the band. Opposite edges share one direction and swap the
 * colours, which keeps the red on the outside.
 */
const down = { start: { x: 0, y: 0 }, end: { x: 0, y: 1 } };
const right = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

/** The edges of the screen glow red while somebody is on the way to the player's Playhouse. */
export function AttackGlow() {
  const incoming = useGame((game) => !!game.me?.incoming.length);
  const beating = useAppActive() && incoming;
  const strength = useSharedValue(0);

  useEffect(() => {
    if (!beating) return;
    pulse(strength, 0.35, 1, 700);
    // Stops the beat when the attack ends, the app goes inactive or the component unmounts;
    // otherwise the animation would run on unseen.
    return () => cancelAnimation(strength);
  }, [beating, strength]);

  const glow = useAnimatedStyle(() => ({ opacity: strength.value }));
  // Stands after the hooks, which must run in the same order on every render.
  if (!incoming) return null;
  return (
    <Animated.View style={[styles.layer, glow]} testID="attack-glow">
      <LinearGradient colors={[RED, CLEAR]} {...down} style={[styles.band, styles.top]} />
      <LinearGradient colors={[CLEAR, RED]} {...down} style={[styles.band, styles.bottom]} />
      <LinearGradient colors={[RED, CLEAR]} {...right} style={[styles.band, styles.left]} />
      <LinearGradient colors={[CLEAR, RED]} {...right} style={[styles.band, styles.right]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  band: { position: "absolute" },
  top: { top: 0, left: 0, right: 0, height: DEPTH },
  bottom: { bottom: 0, left: 0, right: 0, height: DEPTH },
  left: { top: 0, bottom: 0, left: 0, width: DEPTH },
  right: { top: 0, bottom: 0, right: 0, width: DEPTH },
});
