import { useEffect, type ReactNode } from "react";
import { StyleSheet } from "react-native";
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
} from "react-native-reanimated";
import { playSound } from "@/client/phone/sounds";
import { spring, walk } from "@/ui/motion/motion";
import type { Cheer } from "./cheer";

/** When the first cake reaches the mouth. */
const BITE_MS = 450;
const outQuad = Easing.out(Easing.quad);

type Props = { cheer: Cheer | null; children: ReactNode };

/** Moves the hero on the stage: it chews its cakes, and leaps and spins at a new rank. */
export function CheeringHero({ cheer, children }: Props) {
  const lift = useSharedValue(0);
  const spin = useSharedValue(0);
  const scale = useSharedValue(1);

  useEffect(() => {
    if (!cheer) return;
    if (cheer.kind === "feed") {
      // never cleared: a second helping soon after the first is heard as well
      setTimeout(() => playSound("reward"), BITE_MS);
      const chew = walk([1.1, 0.94, 1.08].map((to) => ({ to, ms: 120 })));
      scale.set(withDelay(BITE_MS, withSequence(chew, withSpring(1, spring(10, 100)))));
      return;
    }
    playSound("levelup");
    const leap = walk([{ to: -40, ms: 260, easing: outQuad }]);
    lift.set(withSequence(leap, withSpring(0, spring(6, 100))));
    // back at 0, where the next spin starts
    spin.set(
      walk([
        { to: 360, ms: 520 },
        { to: 0, ms: 0 },
      ]),
    );
    scale.set(withSequence(walk([{ to: 1.2, ms: 260 }]), withSpring(1, spring(5, 100))));
  }, [cheer, lift, spin, scale]);

  const moved = useAnimatedStyle(() => ({
    transform: [
      { translateY: lift.value },
      { rotateY: `${spin.value}deg` },
      { scale: scale.value },
    ],
  }));
  return <Animated.View style={[s.slot, moved]}>{children}</Animated.View>;
}

const s = StyleSheet.create({
  slot: { height: "100%", alignItems: "center", justifyContent: "flex-end" },
});
