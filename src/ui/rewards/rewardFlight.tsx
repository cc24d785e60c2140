/*
 * Flies collected medals off their tiles along a curve into a bag that counts them. `launch`
 * stores a flight, each medal's animation reports its landing back to React state, and that count
 * makes the bag gulp. Once the count reaches the number of items, the bag shrinks away and clears
 * the flight. Tiles and overlay are both measured in window coordinates, and the difference
 * between them places the medals inside the overlay.
 */
import { useEffect, useRef, useState, type ReactNode } from "react";
import { AccessibilityInfo, StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";
import type { Reward } from "@/rules";
import { measureInWindow, type WindowRect } from "../measure";
import { spring } from "../motion/motion";
import { Icon } from "../text/Glyph";
import { T } from "../text/Text";
import { colors } from "../theme";
import { centred } from "./glow";
import { rewardTiles } from "./RewardTiles";

/**
 * Always relative to the overlay, except as a flight's `origin`, which is the overlay's own corner
 * in the window.
 */
type Point = { x: number; y: number };

/** A medal on its way, and the tile in the window that it leaves. */
export type FlightItem = { key: string; medal: ReactNode; from: WindowRect };
type Flight = { id: number; items: FlightItem[]; origin: Point };

/** A reward's medals where `RewardTiles` shows them: `views` holds its tiles. */
export async function medalsInPlace(
  reward: Reward,
  views: Map<string, View>,
): Promise<FlightItem[]> {
  // Tiles are measured in parallel, yet `Promise.all` keeps the reward's order, which later sets
  // the order of take-off. A tile without a measurement gives an empty list, so its medal is left
  // out.
  const medals = await Promise.all(
    rewardTiles(reward).map(async ({ key, medal }) => {
      const from = await measureInWindow(views.get(key));
      return from ? [{ key, medal, from }] : [];
    }),
  );
  return medals.flat();
}

/**
 * Medal number i pops at i * 90 ms, takes off 230 ms later and lands 620 ms after that. Three
 * medals therefore land at 850, 940 and 1030 ms.
 */
const POP_MS = 230;
const FLIGHT_MS = 620;
const STEP_MS = 90;
const LIFT = 140;
const BAG = 76;

/** Where the bag's centre stands in an overlay of this size. */
export const bagCentre = (size: { width: number; height: number }, bottomInset: number): Point => ({
  x: size.width - 18 - BAG / 2,
  y: size.height - bottomInset - 14 - BAG / 2,
});

/** Lets collected medals leap off their tiles into a bag. Draw `overlay` above the tiles. */
export function useRewardFlight() {
  const { bottom } = useSafeAreaInsets();
  const layer = useRef<View>(null);
  const flights = useRef(0);
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [flight, setFlight] = useState<Flight | null>(null);
  const [landed, setLanded] = useState(0);

  async function launch(items: FlightItem[]) {
    // An empty flight would count as done at once, since 0 landed is already 0 of 0.
    if (!items.length || (await AccessibilityInfo.isReduceMotionEnabled())) return;
    const origin = (await measureInWindow(layer.current)) ?? { x: 0, y: 0 };
    setLanded(0);
    // The new id is part of the keys below, so a launch during an older flight mounts a fresh bag
    // and fresh medals whose shared values start at 0.
    setFlight({ id: ++flights.current, items, origin });
  }

  const to = bagCentre(size, bottom);
  const overlay = (
    <View
      ref={layer}
      collapsable={false}
      style={styles.layer}
      onLayout={({ nativeEvent: { layout } }) =>
        setSize({ width: layout.width, height: layout.height })
      }
    >
      {flight && (
        <Bag
          key={`bag${flight.id}`}
          landed={landed}
          done={landed >= flight.items.length}
          style={{ left: to.x - BAG / 2, top: to.y - BAG / 2 }}
          onGone={() => setFlight((now) => (now === flight ? null : now))}
        />
      )}
      {flight?.items.map(({ key, medal, from }, index) => (
        <Flyer
          key={`${flight.id}:${key}`}
          medal={medal}
          from={{ ...from, x: from.x - flight.origin.x, y: from.y - flight.origin.y }}
          to={to}
          delay={index * STEP_MS}
          onLand={() => setLanded((count) => count + 1)}
        />
      ))}
    </View>
  );
  return { overlay, launch };
}

type FlyerProps = {
  medal: ReactNode;
  from: WindowRect;
  to: Point;
  delay: number;
  onLand: () => void;
};

function Flyer({ medal, from, to, delay, onLand }: FlyerProps) {
  const pop = useSharedValue(0);
  const flight = useSharedValue(0);
  // The ref keeps the first callback, so a new function on each render doesn't restart the effect.
  // That is enough, because the callback adds to the latest count.
  const land = useRef(onLand);
  useEffect(() => {
    const landed = () => land.current();
    pop.set(
      withDelay(delay, withTiming(1, { duration: POP_MS, easing: Easing.out(Easing.back(2.2)) })),
    );
    flight.set(
      withDelay(
        delay + POP_MS,
        withTiming(1, { duration: FLIGHT_MS, easing: Easing.inOut(Easing.cubic) }, (finished) => {
          // Runs on the UI thread, so the landing has to be scheduled over to React's. A cancelled
          // animation isn't counted.
          if (finished) scheduleOnRN(landed);
        }),
      ),
    );
  }, [pop, flight, delay]);

  const x0 = from.x + from.width / 2;
  const y0 = from.y + from.height / 2;
  const flown = useAnimatedStyle(() => {
    const t = flight.value;
    // Before take-off only the pop moves the medal, ending 16 up and at scale 1.3. The flight
    // below starts from these same values, so there is no jump between the two.
    if (t === 0) {
      return {
        opacity: 1,
        transform: [
          { translateX: 0 },
          { translateY: -16 * pop.value },
          { scale: 1 + 0.3 * pop.value },
          { rotate: "0deg" },
        ],
      };
    }
    // A quadratic Bézier curve: the bend pulls the medal upwards without being reached. Since
    // transforms move it from its own place, the tile's centre is subtracted at the end. At t = 1
    // the medal is on the bag at scale 0.35.
    const u = 1 - t;
    const start = y0 - 16;
    const bendX = x0 + 0.25 * (to.x - x0);
    const bendY = Math.min(y0, to.y) - LIFT;
    return {
      opacity: t > 0.92 ? u / 0.08 : 1,
      transform: [
        { translateX: u * u * x0 + 2 * u * t * bendX + t * t * to.x - x0 },
        { translateY: u * u * start + 2 * u * t * bendY + t * t * to.y - y0 },
        { scale: 1.3 - 0.95 * t },
        { rotate: `${-18 * t}deg` },
      ],
    };
  });
  const burst = useAnimatedStyle(() => {
    // `pop` overshoots 1 and is capped. The burst is 1 / 1.4, about 71%, through when the medal
    // takes off, and gone when `flight` reaches 0.4.
    const f = Math.min(1.4, Math.min(1, pop.value) + flight.value) / 1.4;
    return {
      opacity: f === 0 ? 0 : 1 - f,
      transform: [{ scale: 0.6 + 1.2 * f }, { rotate: `${40 * f}deg` }],
    };
  });

  const box = { left: from.x, top: from.y, width: from.width, height: from.height };
  const burstSize = 1.5 * from.width;
  return (
    <View style={[styles.flyer, box]}>
      <Animated.View style={[centred(burstSize), burst]}>
        <Icon name="burst" size={burstSize} />
      </Animated.View>
      <Animated.View style={flown}>{medal}</Animated.View>
    </View>
  );
}

type BagProps = {
  landed: number;
  /** Every medal is in. */
  done: boolean;
  style: StyleProp<ViewStyle>;
  onGone: () => void;
};

function Bag({ landed, done, style, onGone }: BagProps) {
  const show = useSharedValue(0);
  const gulp = useSharedValue(0);
  const gone = useRef(onGone);
  useEffect(() => {
    show.set(withSpring(1, spring(11, 180)));
  }, [show]);
  useEffect(() => {
    // Skips the gulp on mounting, before a medal is in.
    if (!landed) return;
    gulp.set(withSequence(withTiming(1, { duration: 70 }), withSpring(0, spring(6, 260))));
  }, [gulp, landed]);
  // The bag waits 750 ms after the last landing so the total can be read, then shrinks for 260 ms
  // and removes the flight.
  useEffect(() => {
    if (!done) return;
    const left = () => gone.current();
    show.set(
      withDelay(
        750,
        withTiming(0, { duration: 260, easing: Easing.in(Easing.back(1.6)) }, (finished) => {
          if (finished) scheduleOnRN(left);
        }),
      ),
    );
  }, [show, done]);

  const body = useAnimatedStyle(() => ({
    opacity: Math.min(1, 1.5 * show.value),
    transform: [
      { scale: show.value * (1 + 0.22 * gulp.value) },
      { scaleY: 1 - 0.12 * gulp.value },
      { rotate: `${-8 * gulp.value}deg` },
    ],
  }));
  const ring = useAnimatedStyle(() => ({
    opacity: 0.9 * gulp.value,
    transform: [{ scale: 0.8 + 0.7 * gulp.value }],
  }));
  return (
    <View style={[styles.bag, style]}>
      <Animated.View style={[styles.bagBody, body]}>
        <Icon name="bag" size={0.86 * BAG} />
        {landed > 0 && (
          <View style={styles.badge}>
            <T display light size={14}>
              {`+${landed}`}
            </T>
          </View>
        )}
      </Animated.View>
      <Animated.View style={[centred(94), styles.ring, ring]} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  flyer: { position: "absolute", alignItems: "center", justifyContent: "center" },
  bag: { position: "absolute", width: BAG, height: BAG },
  bagBody: {
    width: BAG,
    height: BAG,
    borderRadius: BAG / 2,
    borderWidth: 3,
    borderColor: "#f2c230",
    backgroundColor: "rgba(21, 28, 39, 0.85)",
    alignItems: "center",
    justifyContent: "center",
  },
  ring: { borderRadius: 47, borderWidth: 4, borderColor: "#ffe27a" },
  badge: {
    position: "absolute",
    top: -8,
    right: -10,
    minWidth: 28,
    alignItems: "center",
    paddingHorizontal: 5,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: colors.outline,
    backgroundColor: colors.green,
  },
});
