import { memo, useState, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { Easing, useAnimatedStyle } from "react-native-reanimated";
import type { Clock } from "@/ui/motion/clock";
import { useRun } from "@/ui/motion/motion";
import { Posed } from "@/ui/motion/Posed";
import { SceneImage } from "@/ui/pictures/SceneImage";
import { MAP_GROUND, monsterSprite } from "@/ui/pictures/sprites";
import { paceAt, paceMs } from "../stage/motion";

type Props = {
  kind: string;
  titan: boolean;
  width: number;
  /** Fades in, since its row has just opened. */
  fresh: boolean;
  /** Its place among its neighbours, who neither come nor walk in step. */
  order: number;
  /** The group's clock. */
  clock: Clock;
};

/** A monster that holds a plot paces on it. */
export const GuardianFigure = memo(function GuardianFigure(props: Props) {
  const { kind, titan, width, fresh, order, clock } = props;
  // it only comes once, whatever is said of it later
  const [comes] = useState(fresh);
  const { source, aspect } = monsterSprite(kind);
  const height = width / aspect;
  const pose = (ms: number) => {
    "worklet";
    return paceAt(ms, order, titan, width, height);
  };
  const picture = <SceneImage source={source} style={{ width, height }} />;
  return (
    <View style={{ width, height }}>
      {titan && (
        <SceneImage
          source={MAP_GROUND.titanGlow.source}
          resizeMode="stretch"
          style={[s.glow, { bottom: -0.12 * height, width: 1.5 * width, height: 0.5 * height }]}
        />
      )}
      <Posed clock={clock} pose={pose} lapMs={paceMs(titan)} style={s.figure}>
        {comes ? <Coming delay={200 + 120 * order}>{picture}</Coming> : picture}
      </Posed>
    </View>
  );
});

const easeOut = Easing.out(Easing.quad);

function Coming({ delay, children }: { delay: number; children: ReactNode }) {
  const rise = useRun(600, easeOut, delay);
  const risen = useAnimatedStyle(() => ({ opacity: rise.value }));
  return <Animated.View style={risen}>{children}</Animated.View>;
}

const s = StyleSheet.create({
  glow: { position: "absolute", left: "-25%" },
  figure: { transformOrigin: "bottom" },
});
