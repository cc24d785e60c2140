import { memo, useCallback } from "react";
import { StyleSheet, View } from "react-native";
import { Posed } from "@/ui/motion/Posed";
import { Drawn, oval, type Drawing } from "@/ui/pictures/Drawn";
import { SceneImage } from "@/ui/pictures/SceneImage";
import type { Sprite } from "@/ui/pictures/sprites";
import { useTabHidden } from "@/ui/ways/travel";
import { SENTRY_MS, sentryAt } from "../stage/motion";
import { useSightClock } from "../view/useLifeClock";

type Props = {
  sprite: Sprite;
  x: number;
  base: number;
  height: number;
  /** Looks to the right. */
  flip: boolean;
  /** Keeps heroes from breathing in step. */
  seed: number;
};

/** A hero who guards the wall. Also breathes under an open screen, through which the City may be seen. */
export const SentryView = memo(function SentryView({ sprite, x, base, height, flip, seed }: Props) {
  const clock = useSightClock(base, !useTabHidden("index"));
  const pose = useCallback(
    (ms: number) => {
      "worklet";
      const standing = sentryAt(ms, seed, height);
      return flip ? { ...standing, wide: -standing.wide } : standing;
    },
    [seed, height, flip],
  );
  const width = height * sprite.aspect;
  return (
    <View style={[s.hero, { left: x - width / 2, top: base - height, width, height }]}>
      <View style={s.ground}>
        <Drawn drawing={GROUND} width={1.1 * width} height={0.12 * height} />
      </View>
      <Posed clock={clock} pose={pose} lapMs={SENTRY_MS} style={s.body}>
        <SceneImage source={sprite.source} style={{ width, height }} />
      </Posed>
    </View>
  );
});

/** A golden light and a shadow under the feet. */
const GROUND: Drawing = {
  width: 110,
  height: 12,
  shapes: [
    { d: oval(55, 6, 55, 6), fill: "rgba(255,214,90,0.55)" },
    { d: oval(55, 6, 40, 4.5), fill: "rgba(30,40,20,0.3)" },
  ],
};

const s = StyleSheet.create({
  hero: { position: "absolute", pointerEvents: "none" },
  ground: { position: "absolute", left: "-5%", bottom: "-6%" },
  body: { transformOrigin: "bottom" },
});
