/*
 * Measures the room it gets and fits a cake podium and a hero into it. The layout event stores
 * width and height, from which the cake's width, the standing height and the hero's height follow
 * in turn. An owned, unveiled hero is wrapped in the cheering motion; otherwise the mystery figure
 * takes its place. The same cheer also goes to the effects layer, so that motion and effects start
 * together.
 */
import { useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import type { Hero } from "@/client/records/player";
import { HEROES, RARITY_INFO, type HeroKey } from "@/rules";
import { Bob } from "@/ui/motion/anim";
import { useAnimate, useSpin } from "@/ui/motion/motion";
import { Drawn } from "@/ui/pictures/Drawn";
import { HeroPicture } from "@/ui/pictures/HeroPicture";
import { centred, Rays, SoftGlow } from "@/ui/rewards/glow";
import { MysteryStage } from "@/ui/rewards/Mystery";
import type { Cheer } from "./cheer";
import { CheeringHero } from "./CheeringHero";
import { HeroCheerFx } from "./HeroCheerFx";
import { HeroTitle } from "./HeroTitle";
import { podium, PODIUM_STAND } from "./podium";

type Props = {
  template: HeroKey;
  hero?: Hero;
  /** Keeps the hero under its blanket. */
  veiled: boolean;
  cheer: Cheer | null;
};

/** In low windows the stage has no room at all, and nobody stands there. */
const LEAST_HEIGHT = 60;

/** A hero in the light of its rarity; who has yet to join hides under a blanket. */
export function HeroStage({ template, hero, veiled, cheer }: Props) {
  // Zero until the first layout, which counts as too low, so nothing shows at a wrong size before
  // the room is known.
  const [{ width, height }, setRoom] = useState({ width: 0, height: 0 });
  const { rarity } = HEROES[template];
  const { color } = RARITY_INFO[rarity];
  const cake = useMemo(() => podium(color), [color]);
  // The tighter side decides: a room of 300 by 400 gives min(216, 312) = 216.
  const cakeWidth = Math.min(0.72 * width, 0.78 * height);
  // The standing height is a share of the cake's width: about 0.297 of 216 is 64, which leaves the
  // hero 0.97 * 336, or about 326.
  const stand = PODIUM_STAND * cakeWidth;
  // Hides by opacity, so the figures stay mounted and keep their place in the layout.
  const hidden = height < LEAST_HEIGHT && s.hidden;
  return (
    <View style={s.fill} testID={`stage:${template}`}>
      <View style={s.stage} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}>
        <StageLight color={color} />
        <View style={[s.cake, hidden]}>
          <Drawn drawing={cake} width={cakeWidth} />
        </View>
        <View style={[StyleSheet.absoluteFill, { bottom: stand }, hidden]}>
          {hero && !veiled ? (
            <CheeringHero cheer={cheer}>
              <Bob amount={5} duration={1600}>
                <HeroPicture hero={hero} height={0.97 * (height - stand)} />
              </Bob>
            </CheeringHero>
          ) : (
            <MysteryStage rarity={rarity} />
          )}
        </View>
      </View>
      <HeroTitle template={template} hero={hero} />
      {/* last, since the cakes fly in over the hero's name */}
      <View style={[s.cheer, { height }]}>
        <HeroCheerFx cheer={cheer} />
      </View>
    </View>
  );
}

/**
 * The drawn size; the rays are enlarged to 600 and the glow to 450.
 */
const LIGHT = 150;

/** Rays that turn slowly behind the hero. Drawn small and enlarged: on Android a drawing is a bitmap. */
function StageLight({ color }: { color: string }) {
  const turns = useSpin(useAnimate(), 60_000);
  // The scale belongs in here with the rotation: a `transform` in `s.rays` would be replaced by
  // this one, not merged.
  const turning = useAnimatedStyle(() => ({
    transform: [{ rotate: `${360 * turns.value}deg` }, { scale: 4 }],
  }));
  return (
    <View style={s.light}>
      <Animated.View style={[centred(LIGHT), s.rays, turning]}>
        <Rays color={color} size={LIGHT} count={12} spread={0.13} />
      </Animated.View>
      <View style={[centred(LIGHT), s.glow]}>
        <SoftGlow color={color} size={LIGHT} />
      </View>
    </View>
  );
}

/**
 * The stage asks for a height of 150, then grows or shrinks with the room that the title leaves.
 */
const s = StyleSheet.create({
  fill: { flexGrow: 1, flexShrink: 1 },
  stage: { flexGrow: 1, flexShrink: 1, flexBasis: 150 },
  light: { ...StyleSheet.absoluteFill, top: "30%", pointerEvents: "none" },
  rays: { opacity: 0.3 },
  glow: { opacity: 0.45, transform: [{ scale: 3 }] },
  cheer: { position: "absolute", top: 0, left: 0, right: 0, pointerEvents: "none" },
  hidden: { opacity: 0 },
  cake: { position: "absolute", left: 0, right: 0, bottom: 0, alignItems: "center" },
});
