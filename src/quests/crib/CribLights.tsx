/*
 * Draws the moving lights around the crib: turning rays, a beam, ripples, stars and snores. The
 * components start a clock and hand it to Posed together with a function from milliseconds to a
 * pose, while the drawings themselves stay still. Elements of one group share a clock and differ
 * by an offset, which keeps their spacing fixed. The curves come from the motion module; here they
 * are scaled to the size of the picture.
 */
import { useMemo } from "react";
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from "react-native";
import { useClock, type Clock } from "@/ui/motion/clock";
import { Posed } from "@/ui/motion/Posed";
import { Drawn } from "@/ui/pictures/Drawn";
import { fonts } from "@/ui/theme";
import { beamDrawing, PLAIN_RAYS, RIPPLE, ROYAL_RAYS, SNORE_COLORS, STAR } from "./cribDrawings";
import {
  BEAM_MS,
  beamAt,
  RAYS_MS,
  RIPPLE_MS,
  rippleAt,
  ROYAL_RAYS_MS,
  SNORE,
  SNORE_MS,
  snoreAt,
  STARS,
  starAt,
  THIRDS,
  TWINKLE_MS,
} from "./cribMotion";

type Placed = { style?: StyleProp<ViewStyle> };
type Timed = { clock: Clock };

/** A halo with slowly turning rays, `size` wide and high. */
export function CribRays({ size, royal, style }: Placed & { size: number; royal?: boolean }) {
  const clock = useClock(true);
  const lapMs = royal ? ROYAL_RAYS_MS : RAYS_MS;
  const { halo, wheel } = royal ? ROYAL_RAYS : PLAIN_RAYS;
  // The halo stays still and the wheel alone turns. A quarter of the lap gives 90 degrees, and a
  // full lap gives 360, which looks like 0, so the turn repeats without a jump.
  const pose = (ms: number) => {
    "worklet";
    return { x: 0, y: 0, tilt: (360 * ms) / lapMs, wide: 1, tall: 1, opacity: 1 };
  };
  return (
    <View style={[s.light, { width: size, height: size }, style]}>
      <Drawn drawing={halo} width={size} />
      <Posed clock={clock} pose={pose} lapMs={lapMs} style={StyleSheet.absoluteFill}>
        <Drawn drawing={wheel} width={size} />
      </Posed>
    </View>
  );
}

/**
 * Needs nothing from the props, so it stands outside the component and stays the same function at
 * each render.
 */
const beamPose = (ms: number) => {
  "worklet";
  return beamAt(ms / BEAM_MS);
};

/** The column of light that rises from a won crib. */
export function RoyalBeam({ width, height, style }: Placed & { width: number; height: number }) {
  const clock = useClock(true);
  // The drawing depends on the size alone and is built again only when that changes.
  const drawing = useMemo(() => beamDrawing(width, height), [width, height]);
  return (
    <Posed
      clock={clock}
      pose={beamPose}
      lapMs={BEAM_MS}
      style={[s.light, { width, height }, style]}
    >
      <Drawn drawing={drawing} width={width} />
    </Posed>
  );
}

/** Rings that spread on the ground around a won crib. */
export function RoyalRipples({ width, style }: Placed & { width: number }) {
  // One clock for all rings. They are drawn half as high as wide, 180 for a width of 360, so they
  // seem to lie on the ground.
  const clock = useClock(true);
  return (
    <View style={[s.light, { width, height: width / 2 }, style]}>
      {THIRDS.map((offset) => (
        <Ripple key={offset} clock={clock} offset={offset} width={width} />
      ))}
    </View>
  );
}

function Ripple({ clock, offset, width }: Timed & { offset: number; width: number }) {
  const pose = (ms: number) => {
    "worklet";
    return rippleAt(ms / RIPPLE_MS, offset);
  };
  return (
    <Posed clock={clock} pose={pose} lapMs={RIPPLE_MS} style={StyleSheet.absoluteFill}>
      <Drawn drawing={RIPPLE} width={width} />
    </Posed>
  );
}

/** Stars that twinkle round a won crib, and the snores of who sleeps in it. Covers the crib's picture. */
export function CribWonFx({ width, height }: { width: number; height: number }) {
  // Stars and snores run on this one clock, though with laps of different length. Positions and
  // sizes are fractions of the picture, so they keep their places at any size.
  const clock = useClock(true);
  return (
    <View style={[s.light, { left: 0, top: 0, width, height }]}>
      {STARS.map(({ x, y, size }, i) => (
        <Sparkle
          key={i}
          clock={clock}
          offset={i / STARS.length}
          x={x * width}
          y={y * height}
          size={size * width}
        />
      ))}
      {THIRDS.map((offset) => (
        <Zee key={offset} clock={clock} offset={offset} width={width} height={height} />
      ))}
    </View>
  );
}

type SparkleProps = Timed & { offset: number; x: number; y: number; size: number };

function Sparkle({ clock, offset, x, y, size }: SparkleProps) {
  const pose = (ms: number) => {
    "worklet";
    // The offset is added to the share of the lap, so within one lap the sum can pass 1, and
    // starAt has to cope with that.
    return starAt(ms / TWINKLE_MS + offset);
  };
  // Moving back by half the size puts the star's centre on its point: at x 100 with size 20 it
  // starts at 90.
  return (
    <Posed
      clock={clock}
      pose={pose}
      lapMs={TWINKLE_MS}
      style={[s.light, { left: x - size / 2, top: y - size / 2 }]}
    >
      <Drawn drawing={STAR} width={size} />
    </Posed>
  );
}

type ZeeProps = Timed & { offset: number; width: number; height: number };

function Zee({ clock, offset, width, height }: ZeeProps) {
  const pose = (ms: number) => {
    "worklet";
    return snoreAt(ms / SNORE_MS + offset, width);
  };
  // The letter grows with the picture and ignores the system's text size, which would break that
  // proportion.
  return (
    <Posed
      clock={clock}
      pose={pose}
      lapMs={SNORE_MS}
      style={[s.light, { left: SNORE.x * width, top: SNORE.y * height }]}
    >
      <Text allowFontScaling={false} style={[s.snore, { fontSize: SNORE.size * width }]}>
        Z
      </Text>
    </Posed>
  );
}

/**
 * Lights lie over other content without taking room, and touches pass through them to what is
 * beneath.
 */
const s = StyleSheet.create({
  light: { position: "absolute", pointerEvents: "none" },
  snore: {
    fontFamily: fonts.display,
    color: SNORE_COLORS.letter,
    textShadowColor: SNORE_COLORS.shadow,
    textShadowOffset: { width: 0, height: 2 },
    textShadowRadius: 4,
  },
});
