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
  /** For how long it has moved. A new pose goes on from there, as it does with Android's clocks. */
  const age = useRef(0);
  // no layout effect: those begin anew when a scene returns, and a lap takes long to describe
  useEffect(() => {
    const figure = view.current as unknown as HTMLElement;
    let motion: Animation;
    let from = !once && age.current >= lapMs ? lapMs : 0;
    const move = () => {
      // the first lap may begin with a wait
      const iterations = from > 0 ? Infinity : 1;
      const timing = { duration: lapMs, iterations, fill: "forwards" } as const;
      motion = figure.animate(toldPoses(pose, from, lapMs).map(frameOf), timing);
      motion.currentTime = age.current - from;
      clock.figures.add(motion);
      if (!clock.on) motion.pause();
      motion.onfinish = () => {
        if (once) return void clock.figures.delete(motion);
        stop();
        from = lapMs;
        move();
      };
    };
    const stop = () => {
      age.current = from + Number(motion.currentTime);
      clock.figures.delete(motion);
      motion.cancel();
    };
    move();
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
