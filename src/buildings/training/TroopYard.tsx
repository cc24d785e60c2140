/*
 * Draws a strip of pages that a finger or the parent can turn, with two slower layers behind it
 * for depth. The position is the sum of two shared values, `x` for the settled or gliding place
 * and `drag` for the finger's pull, and each layer multiplies that sum by its own factor. A drag
 * ends by picking a page, gliding there and reporting it through `onIndex`; a new `index` from the
 * parent starts the same glide. `page` keeps the two ways from answering each other.
 */
import { LinearGradient } from "expo-linear-gradient";
import { memo, useEffect, useState, type ReactNode } from "react";
import { StyleSheet, View, type LayoutChangeEvent } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import type { TroopType } from "@/rules";
import { Bob } from "@/ui/motion/anim";
import { Picture } from "@/ui/pictures/Picture";
import { TROOP_SPRITES, type Sprite } from "@/ui/pictures/sprites";
import { draggedTo, restingPage } from "./yardMotion";
import { FAR, hills, HORIZON, MID, props, YARD_HEIGHT } from "./yardPlan";

/**
 * Must stay a worklet, since the pan calls it on the UI thread while the effect and `measure` call
 * it from React. The timing starts from whatever value `x` holds when it is assigned.
 */
function glideTo(x: number) {
  "worklet";
  return withTiming(x, { duration: 280, easing: Easing.out(Easing.cubic) });
}

/**
 * `index` belongs to the parent, which has to store what `onIndex` reports. The kinds in `order`
 * must be unique because they serve as keys. `children` lie over the layers and don't move with
 * them.
 */
type YardProps = {
  order: TroopType[];
  index: number;
  barracks: Sprite;
  wall: Sprite;
  onIndex: (index: number) => void;
  children?: ReactNode;
};

/** Where the babies stand in a row, each on a page of its own, before the player's Training Camp. */
export function TroopYard({ order, index, barracks, wall, onIndex, children }: YardProps) {
  const [width, setWidth] = useState(0);
  // In pixels, 0 on the first page and `-last * width` on the last.
  const x = useSharedValue(0);
  // Kept apart from `x` because `translationX` counts from the start of the gesture, so `x` has to
  // stand still while the finger moves.
  const drag = useSharedValue(0);
  // the page that the yard glides to; after quick flings `index` lags behind it
  const page = useSharedValue(index);
  const last = order.length - 1;

  useEffect(() => {
    // after a drag it glides already; starting again would brake it
    if (page.value === index) return;
    page.set(index);
    // Before the first layout `width` is 0 and this leads nowhere; `measure` then puts the yard in
    // its place.
    x.set(glideTo(-index * width));
  }, [index, width, page, x]);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const wide = nativeEvent.layout.width;
    if (wide === width) return;
    // The first layout jumps straight to the page, later ones glide there.
    x.set(width ? glideTo(-index * wide) : -index * wide);
    setWidth(wide);
  };

  // Runs a moment after the fling that scheduled it. If another fling has moved `page` on from 3
  // to 4 by then, the late call for 3 is dropped.
  const turn = (next: number) => {
    if (page.value === next) onIndex(next);
  };

  // Twelve points sideways start the pan and fifteen up or down give it up, which leaves vertical
  // scrolling to the surroundings. Stopping the glide at the start lets a finger catch the yard in
  // motion.
  const pan = Gesture.Pan()
    .withTestId("yard")
    .activeOffsetX([-12, 12])
    .failOffsetY([-15, 15])
    .onStart(() => cancelAnimation(x))
    .onUpdate(({ translationX }) =>
      drag.set(draggedTo(x.value, translationX, width, last) - x.value),
    )
    .onEnd(({ velocityX }, finished) => {
      const at = x.value + drag.value;
      // A gesture that was cancelled goes back to the page it came from.
      const next = finished ? restingPage(at, velocityX, page.value, width, last) : page.value;
      // Moves the pull into `x` before clearing `drag`, so the sum stays the same and the glide
      // starts under the finger.
      x.set(at);
      drag.set(0);
      x.set(glideTo(-next * width));
      if (next === page.value) return;
      page.set(next);
      scheduleOnRN(turn, next);
    });

  const layer = { x, drag, width, last };
  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View style={s.yard} collapsable={false} testID="yard" onLayout={measure}>
        <LinearGradient
          colors={["#8fd3f4", "#c8ecff", "#7cc35a", "#9bd16f"]}
          locations={[0, 0.42, 0.58, 1]}
          style={StyleSheet.absoluteFill}
        />
        {width > 0 && (
          <>
            <Layer {...layer} factor={FAR}>
              <Hills width={width * (1 + last * FAR)} />
            </Layer>
            <Layer {...layer} factor={MID}>
              <Scenery width={width * (1 + last * MID)} barracks={barracks} wall={wall} />
            </Layer>
            <Layer {...layer} factor={1}>
              {order.map((kind, i) => (
                <Baby key={kind} kind={kind} width={width} current={i === index} />
              ))}
            </Layer>
          </>
        )}
        {children}
      </View>
    </GestureDetector>
  );
}

type LayerProps = {
  x: SharedValue<number>;
  drag: SharedValue<number>;
  width: number;
  last: number;
  factor: number;
  children: ReactNode;
};

/**
 * The width is just enough to fill the yard on the last page: with width 300, `last` 7 and factor
 * 0.12 the layer is 552 wide and shifts by 252, which leaves 300.
 */
function Layer({ x, drag, width, last, factor, children }: LayerProps) {
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: (x.value + drag.value) * factor }],
  }));
  return (
    <Animated.View style={[s.layer, { width: width * (1 + last * factor) }, moved]}>
      {children}
    </Animated.View>
  );
}

/**
 * Memoized on a plain number, so turning a page doesn't build the hills again.
 */
const Hills = memo(function Hills({ width }: { width: number }) {
  return (
    <View style={[s.aboveHorizon, { width }]}>
      {hills(width).map((hill) => (
        <View key={hill.left} style={[s.hill, hill]} />
      ))}
    </View>
  );
});

type SceneryProps = { width: number; barracks: Sprite; wall: Sprite };

const Scenery = memo(function Scenery({ width, barracks, wall }: SceneryProps) {
  return props(width, barracks, wall).map(({ source, ...place }) => (
    <Picture key={place.left} source={source} style={[s.prop, place]} />
  ));
});

/**
 * The shadow stays outside `Bob` and keeps to the ground while the baby moves. Babies on other
 * pages are held still.
 */
function Baby({ kind, width, current }: { kind: TroopType; width: number; current: boolean }) {
  const { source, aspect } = TROOP_SPRITES[kind];
  return (
    <View style={[s.page, { width }]}>
      <View style={s.shadow} />
      <Bob still={!current} amount={5} duration={1100}>
        <Picture source={source} style={{ width: 140 * aspect, height: 140 }} />
      </Bob>
    </View>
  );
}

/**
 * Layers let touches through to the yard. `aboveHorizon` cuts off the lower half of the hill
 * ellipses.
 */
const s = StyleSheet.create({
  yard: { height: YARD_HEIGHT, overflow: "hidden" },
  layer: {
    position: "absolute",
    left: 0,
    top: 0,
    bottom: 0,
    flexDirection: "row",
    pointerEvents: "none",
  },
  aboveHorizon: { height: HORIZON, overflow: "hidden" },
  hill: { position: "absolute", borderRadius: "50%" },
  prop: { position: "absolute", opacity: 0.95 },
  page: { alignItems: "center", justifyContent: "flex-end", paddingBottom: 16 },
  shadow: {
    position: "absolute",
    bottom: 10,
    width: 90,
    height: 18,
    borderRadius: "50%",
    backgroundColor: "rgba(0,0,0,0.25)",
  },
});
