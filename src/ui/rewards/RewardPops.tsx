/*
 * Shows the game's pending reward as discs that fly in an arc to the target view, then clears the
 * request. When a request arrives, the effect measures the layer and the target, stores both end
 * points in `flight`, and starts the timer that clears the request. Discs are rendered only when
 * `flight` belongs to the current request. Each `Disc` then runs by its own delays, derived from
 * its index, and reports nothing back.
 */
import { useEffect, useRef, useState, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from "react-native-reanimated";
import { useGame } from "@/client/game";
import { playSound } from "@/client/phone/sounds";
import { measureInWindow } from "../measure";
import { soft, useRun } from "../motion/motion";
import { lootLines } from "../popups/medals";
import { formatExact } from "../text/format";
import { T } from "../text/Text";
import { shadows } from "../theme";

type Point = { x: number; y: number };

/** Where rewards fly to; the resource bar puts the frame of the player's face here. */
export const rewardTarget: { view: View | null } = { view: null };
/**
 * Used when the target is not there to be measured; already in the layer's own coordinates.
 */
const NO_TARGET: Point = { x: 40, y: 60 };

const STEP_MS = 140;
const HOLD_MS = 150;
const FLIGHT_MS = 650;
const FADE_MS = 120;
const SIZE = 60;
const RIM = 3;
const ART = 48;
const ARC = 60;

/**
 * `of` is the request the points were measured for. Comparing it by identity keeps a new request
 * from flying along the old one's path while its own measurement is pending.
 */
type Flight = { of: object; from: Point; to: Point };

/** Flies what was collected outside a popup into the player's face on the resource bar. */
export function RewardPops() {
  const request = useGame((game) => game.rewardPops);
  const clear = useGame((game) => game.clearRewards);
  const layer = useRef<View>(null);
  const [flight, setFlight] = useState<Flight | null>(null);
  // Computed before the effect because the number of lines sets how long the request must live.
  const entries = request ? lootLines(request.reward.items ?? {}, request.reward.gems) : [];
  const count = entries.length;

  useEffect(() => {
    if (!request) return;
    // A measurement cannot be cancelled, so its late answer is ignored once the request has
    // changed or the component is gone.
    let current = true;
    Promise.all([layer.current, rewardTarget.view].map(measureInWindow)).then(([ground, face]) => {
      if (!current) return;
      // Android measures from below its status bar, where the layer does not begin
      const onLayer = ({ x, y }: Point) => ({ x: x - (ground?.x ?? 0), y: y - (ground?.y ?? 0) });
      // Aims at the centre of the target: a face at x 10 and 40 wide gives 30, less the layer's
      // own offset.
      const to = face
        ? onLayer({ x: face.x + face.width / 2, y: face.y + face.height / 2 })
        : NO_TARGET;
      // Without a starting point the discs begin 140 to the right of the target, at a fixed
      // height.
      const from = request.from ? onLayer(request.from) : { x: to.x + 140, y: 320 };
      setFlight({ of: request, from, to });
    });
    // The last disc lands 660 + count × 140 ms after mounting, so this leaves 440 ms for the
    // measurement that comes first. With three lines the discs take 1080 ms and the request is
    // cleared at 1520. A reward with no lines is cleared as well, after 1100 ms.
    const timer = setTimeout(clear, 1100 + count * STEP_MS);
    return () => {
      current = false;
      clearTimeout(timer);
    };
  }, [request, count, clear]);

  return (
    <View ref={layer} collapsable={false} style={styles.layer}>
      {request &&
        flight?.of === request &&
        entries.map(({ key, count, art }, index) => (
          <Disc
            key={`${request.id}:${key}`}
            index={index}
            count={count}
            from={flight.from}
            to={flight.to}
          >
            {art(ART)}
          </Disc>
        ))}
    </View>
  );
}

type DiscProps = { index: number; count: number; from: Point; to: Point; children: ReactNode };

const inCubic = Easing.in(Easing.cubic);

function Disc({ index, count, from, to, children }: DiscProps) {
  // The disc with index 2 pops up at 280 ms, sets off at 430 and lands at 1080.
  const start = index * STEP_MS;
  const scale = useRun(120, soft, start);
  const flight = useRun(FLIGHT_MS, inCubic, start + HOLD_MS);
  const fade = useSharedValue(1);
  useEffect(() => {
    const landsAt = start + HOLD_MS + FLIGHT_MS;
    // Ends exactly at the landing, so the disc vanishes on the target and does not rest there.
    fade.set(withDelay(landsAt - FADE_MS, withTiming(0, { duration: FADE_MS })));
    const chime = setTimeout(() => playSound("reward"), start);
    return () => clearTimeout(chime);
  }, [fade, start]);

  // The sine lifts the straight path by up to 60, halfway along, and adds nothing at either end,
  // so the disc still starts and lands on the given points. It shrinks to a quarter of its size on
  // the way.
  const flown = useAnimatedStyle(() => {
    const p = flight.value;
    return {
      opacity: fade.value,
      transform: [
        { translateX: from.x + (to.x - from.x) * p },
        { translateY: from.y + (to.y - from.y) * p - Math.sin(Math.PI * p) * ARC },
        { scale: scale.value * (1 - 0.75 * p) },
      ],
    };
  });
  return (
    <Animated.View testID="reward:flying" style={[styles.disc, flown]}>
      {children}
      <View style={styles.badge}>
        <T display light size={13}>
          {`×${formatExact(count)}`}
        </T>
      </View>
    </Animated.View>
  );
}

/**
 * The negative `left` and `top` put the centre of a disc on the layer's origin, so its translation
 * is simply the point it should be at.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  disc: {
    position: "absolute",
    left: -SIZE / 2,
    top: -SIZE / 2,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: RIM,
    borderColor: "#ffc83d",
    backgroundColor: "#fffaf0",
    alignItems: "center",
    // medals are higher than they look
    paddingTop: (SIZE - ART) / 2 - RIM,
    ...shadows.raised,
  },
  badge: {
    position: "absolute",
    top: -9,
    right: -12,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: "#fff",
    backgroundColor: "#3a3470",
    paddingHorizontal: 5,
  },
});
