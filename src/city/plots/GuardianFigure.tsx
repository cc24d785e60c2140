import { useState } from "react";
import { Easing, type SharedValue } from "react-native-reanimated";
import { StyleSheet, View } from "react-native";
import { useRun } from "@/ui/motion/motion";
import { Posed } from "@/ui/motion/Posed";
import { SceneImage } from "@/ui/pictures/SceneImage";
import { MAP_GROUND, monsterSprite } from "@/ui/pictures/sprites";
import { paceAt } from "../stage/motion";

type Props = {
  kind: string;
  titan: boolean;
  width: number;
  /** Fades in, since its row has just opened. */
  fresh: boolean;
  /** Its place among its neighbours, who neither come nor walk in step. */
  order: number;
  /** The group's clock. */
  ms: SharedValue<number>;
};

const easeOut = Easing.out(Easing.quad);

/** A monster that holds a plot paces on it. */
export function GuardianFigure({ kind, titan, width, fresh, order, ms }: Props) {
  // it only comes once, whatever is said of it later
  const [comes] = useState(fresh);
  const rise = useRun(600, easeOut, 200 + 120 * order);
  const { source, aspect } = monsterSprite(kind);
  const height = width / aspect;
  const pose = () => {
    "worklet";
    const pace = paceAt(ms.value, order, titan, width, height);
    return comes ? { ...pace, opacity: rise.value } : pace;
  };
  return (
    <View style={{ width, height }}>
      {titan && (
        <SceneImage
          source={MAP_GROUND.titanGlow.source}
          resizeMode="stretch"
          style={[s.glow, { bottom: -0.12 * height, width: 1.5 * width, height: 0.5 * height }]}
        />
      )}
      <Posed pose={pose} style={s.figure}>
        <SceneImage source={source} style={{ width, height }} />
      </Posed>
    </View>
  );
}

const s = StyleSheet.create({
  glow: { position: "absolute", left: "-25%" },
  figure: { transformOrigin: "bottom" },
});
