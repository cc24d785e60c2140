import { StyleSheet, View } from "react-native";
import type { SharedValue } from "react-native-reanimated";
import { useBefore } from "@/client/live";
import { useAnimate } from "@/ui/motion/motion";
import { Posed } from "@/ui/motion/Posed";
import { Drawn } from "@/ui/pictures/Drawn";
import { FLAME, FLAMES, flameAt, SMOKE, SMOKE_COLOR, smokeAt } from "./fireMotion";
import { useClock } from "./useClock";

type Props = {
  /** On the server's clock. */
  until: number;
  /** Width of the Playhouse's picture, whose box the fire fills. */
  size: number;
};

/** A Playhouse burns after a lost pillow fight. The fire goes out by itself. */
export function CastleFire({ until, size }: Props) {
  return useBefore(until) && <Fire size={size} />;
}

function Fire({ size }: { size: number }) {
  const ms = useClock(useAnimate());
  return (
    <View style={s.fire} testID="fire">
      {SMOKE.map((_, i) => (
        <Puff key={i} ms={ms} i={i} size={size} />
      ))}
      {FLAMES.map((_, i) => (
        <Flame key={i} ms={ms} i={i} size={size} />
      ))}
    </View>
  );
}

type PartProps = { ms: SharedValue<number>; i: number; size: number };

function Puff({ ms, i, size }: PartProps) {
  const puff = SMOKE[i];
  const side = puff.width * size;
  const disc = { width: side, height: side, borderRadius: side / 2 };
  const corner = { marginLeft: -side / 2, marginTop: -side / 2 };
  const pose = () => {
    "worklet";
    return smokeAt(ms.value, puff, size);
  };
  return <Posed pose={pose} style={[s.smoke, disc, corner, placeOf(puff)]} />;
}

function Flame({ ms, i, size }: PartProps) {
  const flame = FLAMES[i];
  const width = flame.width * size;
  const height = 1.5 * width;
  const pose = () => {
    "worklet";
    return flameAt(ms.value, flame);
  };
  return (
    <Posed
      pose={pose}
      style={[s.flame, { marginLeft: -width / 2, marginTop: -height }, placeOf(flame)]}
    >
      <Drawn drawing={FLAME} width={width} />
    </Posed>
  );
}

const placeOf = ({ x, y }: { x: number; y: number }) =>
  ({ left: `${100 * x}%`, top: `${100 * y}%` }) as const;

const s = StyleSheet.create({
  fire: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  smoke: { position: "absolute", backgroundColor: SMOKE_COLOR },
  flame: { position: "absolute", transformOrigin: "bottom" },
});
