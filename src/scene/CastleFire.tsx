/*
 * Draws smoke and flames over a Playhouse's picture until a given moment. CastleFire decides
 * whether there is a fire at all, and Fire lays out one view for each entry of SMOKE and FLAMES,
 * smoke first so that the flames cover it. Each view hands Posed a function of time from
 * fireMotion, and all of them share the one clock passed in.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { useBefore } from "@/client/live";
import type { Clock } from "@/ui/motion/clock";
import { Posed } from "@/ui/motion/Posed";
import { Drawn } from "@/ui/pictures/Drawn";
import {
  FLAME,
  FLAME_MS,
  FLAMES,
  flameAt,
  SMOKE,
  SMOKE_COLOR,
  SMOKE_MS,
  smokeAt,
} from "./fireMotion";

type Props = {
  /** On the server's clock. */
  until: number;
  /** Width of the Playhouse's picture, whose box the fire fills. */
  size: number;
  clock: Clock;
};

/** A Playhouse burns after a lost pillow fight. The fire goes out by itself. */
export function CastleFire({ until, size, clock }: Props) {
  return useBefore(until) && <Fire size={size} clock={clock} />;
}

/**
 * Memoized without the end time, so moving the end does not draw the parts again while size and
 * clock stay the same.
 */
const Fire = memo(function Fire({ size, clock }: Omit<Props, "until">) {
  return (
    <View style={s.fire} testID="fire">
      {SMOKE.map((_, i) => (
        <Puff key={i} clock={clock} i={i} size={size} />
      ))}
      {FLAMES.map((_, i) => (
        <Flame key={i} clock={clock} i={i} size={size} />
      ))}
    </View>
  );
});

type PartProps = { clock: Clock; i: number; size: number };

function Puff({ clock, i, size }: PartProps) {
  const puff = SMOKE[i];
  const side = puff.width * size;
  const disc = { width: side, height: side, borderRadius: side / 2 };
  // Pulls the disc back by half its side, so its middle lies on the puff's place: at size 200 a
  // width of 0.16 gives a side of 32 and margins of -16.
  const corner = { marginLeft: -side / 2, marginTop: -side / 2 };
  const pose = (ms: number) => {
    "worklet";
    return smokeAt(ms, puff, size);
  };
  const style = [s.smoke, disc, corner, placeOf(puff)];
  return <Posed clock={clock} pose={pose} lapMs={SMOKE_MS} style={style} />;
}

function Flame({ clock, i, size }: PartProps) {
  const flame = FLAMES[i];
  const width = flame.width * size;
  // The same 20 to 30 proportion as the FLAME drawing. The full height becomes the negative top
  // margin, which puts the flame's foot on its place, and scaling and tilting start from there
  // too.
  const height = 1.5 * width;
  const pose = (ms: number) => {
    "worklet";
    return flameAt(ms, flame);
  };
  return (
    <Posed
      clock={clock}
      pose={pose}
      lapMs={FLAME_MS + flame.delayMs}
      style={[s.flame, { marginLeft: -width / 2, marginTop: -height }, placeOf(flame)]}
    >
      <Drawn drawing={FLAME} width={width} />
    </Posed>
  );
}

/**
 * Turns shares of the box into percentages, so x 0.48 becomes "48%".
 */
const placeOf = ({ x, y }: { x: number; y: number }) =>
  ({ left: `${100 * x}%`, top: `${100 * y}%` }) as const;

const s = StyleSheet.create({
  fire: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  smoke: { position: "absolute", backgroundColor: SMOKE_COLOR },
  flame: { position: "absolute", transformOrigin: "bottom" },
});
