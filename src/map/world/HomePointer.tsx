/*
 * Follows the middle of the home tile across the screen and, while it is out of view, shows a
 * button on a frame inside the view. The place comes from the camera on the UI thread, and React
 * hears only when home leaves or enters the view. React works out the frame's free stretches when
 * the size or the taken boxes change; the button then slides along them without a render.
 */
import { useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  type SharedValue,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useStore } from "zustand";
import { Pressy } from "@/ui/motion/anim";
import { Icon } from "@/ui/text/Glyph";
import { colors, shadows } from "@/ui/theme";
import { standOn, toScreen, type ScreenPoint, type Size, type TilePoint } from "./geometry";
import { isInView, pointerTo, wayAround } from "./pointer";
import { taken } from "./taken";
import { viewOf, type Camera } from "./useCamera";

/**
 * Twice the 29 points by which wayAround widens the taken boxes; a larger button would reach over
 * them.
 */
const HOME_SIZE = 58;

type Props = { home: TilePoint; camera: Camera; size: Size; onPress: () => void };

/** Leads back to the player's own Playhouse while that is out of sight. */
export function HomePointer(props: Props) {
  const { home, camera } = props;
  const { x, y } = home;
  const [away, setAway] = useState(false);
  const place = useDerivedValue(() => toScreen(standOn({ x, y }), viewOf(camera)));
  // Until the map is laid out its width is 0, and home would count as out of sight.
  useAnimatedReaction(
    () => camera.size.value.width > 0 && !isInView(place.value, camera.size.value),
    (now, before) => {
      // The first run has no earlier value, so it is held against the state's initial false.
      if (now !== (before ?? false)) scheduleOnRN(setAway, now);
    },
  );
  return away && <Pointer {...props} place={place} />;
}

function Pointer({ place, size, onPress }: Props & { place: SharedValue<ScreenPoint> }) {
  const boxes = useStore(taken);
  const way = useMemo(() => wayAround(size, Object.values(boxes)), [size, boxes]);
  const pointer = useDerivedValue(() => pointerTo(place.value, way));
  const moved = useAnimatedStyle(() => ({
    transform: [
      { translateX: pointer.value.x - HOME_SIZE / 2 },
      { translateY: pointer.value.y - HOME_SIZE / 2 },
    ],
  }));
  // Angle 0 points right, where the tip sits; a home straight above gives -π/2, a quarter turn
  // anticlockwise. The castle lies outside this view and stays upright.
  const turned = useAnimatedStyle(() => ({
    transform: [{ rotate: `${pointer.value.angle}rad` }],
  }));
  // With nothing free, pointerTo would fall back on a taken place. This comes after the hooks,
  // which must run in each render.
  if (way.free.length === 0) return null;
  return (
    <Animated.View style={[s.box, moved]}>
      <Animated.View style={[s.arrow, turned]}>
        <View style={s.tip} />
      </Animated.View>
      <Pressy
        accessibilityRole="button"
        accessibilityLabel="Back to your Playhouse"
        testID="map:home"
        style={s.badge}
        onPress={onPress}
      >
        <Icon name="castle" size={34} />
      </Pressy>
    </Animated.View>
  );
}

const s = StyleSheet.create({
  box: {
    position: "absolute",
    left: 0,
    top: 0,
    width: HOME_SIZE,
    height: HOME_SIZE,
    pointerEvents: "box-none",
  },
  arrow: { ...StyleSheet.absoluteFill, justifyContent: "center", pointerEvents: "none" },
  tip: {
    position: "absolute",
    right: -5,
    borderLeftWidth: 14,
    borderTopWidth: 10,
    borderBottomWidth: 10,
    borderLeftColor: colors.outline,
    borderTopColor: "transparent",
    borderBottomColor: "transparent",
  },
  badge: {
    position: "absolute",
    left: 4,
    top: 4,
    width: 50,
    height: 50,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 25,
    borderWidth: 3,
    borderColor: colors.outline,
    backgroundColor: colors.parchment,
    ...shadows.small,
  },
});
