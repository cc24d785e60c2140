import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { Pressy } from "@/ui/motion/anim";
import { Icon } from "@/ui/text/Glyph";
import { colors, shadows } from "@/ui/theme";
import { standOn, toScreen, type ScreenPoint, type Size, type TilePoint } from "./geometry";
import { viewOf, type Camera } from "./useCamera";

const HOME_SIZE = 58;
/** Room for the HUD between the pointer and the view's edges. */
const HOME_EDGE = { left: 34, right: 34, top: 150, bottom: 130 };

function isInView({ x, y }: ScreenPoint, { width, height }: Size): boolean {
  "worklet";
  return x >= 0 && x <= width && y >= 0 && y <= height;
}

/** Where the ray from the middle of the free part of the view towards home leaves that part. */
export function pointerTo(home: ScreenPoint, { width, height }: Size) {
  "worklet";
  const { left, top } = HOME_EDGE;
  const middle = {
    x: (left + width - HOME_EDGE.right) / 2,
    y: (top + height - HOME_EDGE.bottom) / 2,
  };
  const [dx, dy] = [home.x - middle.x, home.y - middle.y];
  const reach = Math.min(
    1,
    Math.abs((middle.x - left) / dx) || Infinity,
    Math.abs((middle.y - top) / dy) || Infinity,
  );
  return { x: middle.x + dx * reach, y: middle.y + dy * reach, angle: Math.atan2(dy, dx) };
}

type Props = { home: TilePoint; camera: Camera; onPress: () => void };

/** Leads back to the player's own Playhouse while that is out of sight. */
export function HomePointer({ home, camera, onPress }: Props) {
  const { x, y } = home;
  const [away, setAway] = useState(false);
  const place = useDerivedValue(() => toScreen(standOn({ x, y }), viewOf(camera)));
  useAnimatedReaction(
    () => camera.size.value.width > 0 && !isInView(place.value, camera.size.value),
    (now, before) => {
      if (now !== (before ?? false)) scheduleOnRN(setAway, now);
    },
  );
  const moved = useAnimatedStyle(() => {
    const pointer = pointerTo(place.value, camera.size.value);
    return {
      transform: [
        { translateX: pointer.x - HOME_SIZE / 2 },
        { translateY: pointer.y - HOME_SIZE / 2 },
      ],
    };
  });
  const turned = useAnimatedStyle(() => ({
    transform: [{ rotate: `${pointerTo(place.value, camera.size.value).angle}rad` }],
  }));
  if (!away) return null;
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
