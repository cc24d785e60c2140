import { useEffect, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated";
import { soft, spring, useRun } from "@/ui/motion/motion";
import { shadows } from "@/ui/theme";
import { Fitted } from "@/ui/windows/Fitted";
import { TouchWall } from "@/ui/windows/TouchWall";
import { GUIDE_DIM, GUIDE_PINK } from "../colors";
import { Rodivaru } from "../words/Rodivaru";

/** The size of the guide's face on a card. */
export const FACE = 84;

/** A card in the middle of a dimmed screen, with the guide's face on its edge. */
export function CenterCard({ children }: { children: ReactNode }) {
  const t = useRun(260, soft);
  const faded = useAnimatedStyle(() => ({ opacity: t.value }));
  return (
    <Middle>
      <Animated.View style={[s.dim, faded]} />
      <CardIn face={<Rodivaru size={FACE} wiggle />}>{children}</CardIn>
    </Middle>
  );
}

/** The middle of a screen that takes no touches meanwhile. */
export function Middle({ children }: { children: ReactNode }) {
  return (
    <View style={s.center}>
      <TouchWall testID="guide:wall" />
      {children}
    </View>
  );
}

/** The card by itself, which springs in once. */
export function CardIn({ face, children }: { face: ReactNode; children: ReactNode }) {
  const t = useSharedValue(0);
  useEffect(() => {
    t.set(withSpring(1, spring(13, 170)));
  }, [t]);
  const sprung = useAnimatedStyle(() => ({
    opacity: Math.min(1, 1.6 * t.value),
    transform: [{ translateY: 18 * (1 - t.value) }, { scale: 0.82 + 0.18 * t.value }],
  }));
  return (
    <Fitted style={s.middle}>
      <Animated.View style={[s.card, sprung]}>
        {children}
        <View style={s.face}>{face}</View>
      </Animated.View>
    </Fitted>
  );
}

const s = StyleSheet.create({
  center: { ...StyleSheet.absoluteFill, padding: 20 },
  // room for the face
  middle: { alignItems: "center", paddingVertical: 28 },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: GUIDE_DIM, pointerEvents: "none" },
  card: {
    width: "100%",
    maxWidth: 400,
    padding: 18,
    paddingTop: 56,
    gap: 12,
    borderRadius: 24,
    borderWidth: 4,
    borderColor: GUIDE_PINK,
    backgroundColor: "#fffaf5",
    ...shadows.float,
  },
  face: { position: "absolute", top: -FACE / 2 - 2, left: 0, right: 0, alignItems: "center" },
});
