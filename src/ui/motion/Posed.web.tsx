import { useEffect, useMemo, useRef, type ReactNode } from "react";
import { View, type StyleProp, type ViewStyle } from "react-native";
import type { Clock } from "./clock.web";
import type { Motion, Pose } from "./pose";
import { toldPoses, type Told } from "./toldPoses";

type Props = Motion & {
  clock: Clock;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * Whenever a script moves something, a browser puts the whole page together anew. What it moves by itself
 * costs it nothing: so it is told beforehand how the figure will stand.
 */
export function Posed({ clock, pose, lapMs, once, style, children }: Props) {
  const view = useRef<View>(null);
  // no layout effect: those begin anew when a scene returns, and a lap takes long to describe
  useEffect(() => {
    const figure = view.current as unknown as HTMLElement;
    let motion: Animation;
    const move = (from: number, iterations: number) => {
      const timing = { duration: lapMs, iterations, fill: "forwards" } as const;
      motion = figure.animate(toldPoses(pose, from, lapMs).map(frameOf), timing);
      clock.figures.add(motion);
      if (!clock.on) motion.pause();
    };
    const stop = () => {
      clock.figures.delete(motion);
      motion.cancel();
    };
    move(0, 1);
    // the first lap may begin with a wait
    motion!.onfinish = () => {
      if (once) return void clock.figures.delete(motion);
      stop();
      move(lapMs, Infinity);
    };
    return stop;
  }, [clock, pose, lapMs, once]);
  const start = useMemo(() => look(pose(0)) as ViewStyle, [pose]);
  return (
    <View ref={view} style={[style, start]}>
      {children}
    </View>
  );
}

const look = ({ x, y, tilt, wide, tall, opacity }: Pose) => ({
  transform: `translate(${x}px, ${y}px) rotate(${tilt}deg) scale(${wide}, ${tall})`,
  opacity,
});
const frameOf = ({ at, pose }: Told): Keyframe => ({ offset: at, ...look(pose) });
