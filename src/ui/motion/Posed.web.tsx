import { useLayoutEffect, useRef, type ReactNode } from "react";
import { View, type StyleProp, type ViewStyle } from "react-native";
import type { Clock } from "./clock.web";
import type { Motion } from "./pose";

type Props = Motion & {
  clock: Clock;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * Whenever a script moves something, a browser puts the whole page together anew. What it moves by itself
 * costs it nothing: so it is told beforehand how the figure will stand.
 */
export function Posed({ clock, pose, lapMs, style, children }: Props) {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const figure = view.current as unknown as HTMLElement;
    let motion: Animation;
    const move = (from: number, iterations: number) => {
      const timing = { duration: lapMs, iterations, fill: "forwards" } as const;
      motion = figure.animate(lap(pose, from, lapMs), timing);
      clock.figures.add(motion);
      if (!clock.on) motion.pause();
    };
    const stop = () => {
      clock.figures.delete(motion);
      motion.cancel();
    };
    move(0, 1);
    // the first lap may begin with a wait, and a motion that ends has no other
    motion!.onfinish = () => {
      stop();
      move(lapMs, Infinity);
    };
    return stop;
  }, [clock, pose, lapMs]);
  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}

const STEP_MS = 1000 / 30;
const MOST_STEPS = 150;

/** The poses of a lap, without those of which the figure is sure to come by. */
function lap(pose: Motion["pose"], from: number, lapMs: number): Keyframe[] {
  const steps = Math.min(MOST_STEPS, Math.ceil(lapMs / STEP_MS));
  const frames = Array.from({ length: steps + 1 }, (_, i) => {
    const { x, y, tilt, wide, tall, opacity } = pose(from + (i / steps) * lapMs);
    const transform = `translate(${x}px, ${y}px) rotate(${tilt}deg) scale(${wide}, ${tall})`;
    return { offset: i / steps, transform, opacity };
  });
  const same = (a: Keyframe, b?: Keyframe) =>
    !b || (a.transform === b.transform && a.opacity === b.opacity);
  return frames.filter(
    (frame, i) =>
      i === 0 || i === steps || !same(frame, frames[i - 1]) || !same(frame, frames[i + 1]),
  );
}
