import { useId } from "react";
import { Image, StyleSheet, View, type ViewStyle } from "react-native";
import Svg, { Circle, Defs, RadialGradient, Stop } from "react-native-svg";
import {
  buildingSprite,
  CITY_SPRITES,
  DECOR,
  monsterSprite,
  TROOP_SPRITES,
  type Sprite,
} from "@/ui/sprites";
import { Hill } from "./Hill";
import { HoppingBaby } from "./HoppingBaby";
import { Snore } from "./Snore";

/** Distances from the vignette's edges, in shares of its width. */
type Place = Partial<Record<"left" | "right" | "top" | "bottom", number>>;

/** The Playhouse in all its glory, with its babies and a monster that sleeps through everything. */
export function Playhouse({ width }: { width: number }) {
  const at = (place: Place) => ({
    position: "absolute" as const,
    ...Object.fromEntries(Object.entries(place).map(([edge, share]) => [edge, share * width])),
  });
  const picture = ({ source, aspect }: Sprite, share: number, place: Place, opacity = 1) => (
    <Image
      source={source}
      resizeMode="contain"
      fadeDuration={0}
      style={[at(place), { width: share * width, height: (share * width) / aspect, opacity }]}
    />
  );
  return (
    <View style={[s.vignette, { width, height: 0.86 * width }]}>
      <Glow
        style={{ ...at({ left: -0.3, top: -0.02 }), width: 1.6 * width, height: 0.95 * width }}
      />
      <Hill style={{ ...at({ left: -0.8, top: 0.38 }), width: 2.6 * width, height: 0.8 * width }} />
      {picture(DECOR.treeOak, 0.26, { left: -0.04, top: 0.12 })}
      {picture(CITY_SPRITES.treePine, 0.16, { right: 0.02, top: 0.06 })}
      {picture(DECOR.treeCone, 0.14, { right: -0.06, top: 0.2 })}
      {picture(buildingSprite("keep", 25), 1, { left: 0, top: -0.06 })}
      {picture(DECOR.flowers, 0.16, { left: 0.3, bottom: -0.02 })}
      {picture(DECOR.bush, 0.18, { right: 0.02, bottom: 0.06 })}
      <HoppingBaby
        sprite={TROOP_SPRITES.recruit}
        height={0.36 * width}
        delay={0}
        style={at({ left: 0.02, bottom: -0.04 })}
      />
      <HoppingBaby
        sprite={TROOP_SPRITES.soldier}
        height={0.3 * width}
        delay={900}
        flip
        style={at({ right: 0.16, bottom: -0.06 })}
      />
      <HoppingBaby
        sprite={TROOP_SPRITES.attacker}
        height={0.24 * width}
        delay={1600}
        flip
        style={at({ right: 0.36, top: 0.5 })}
      />
      {picture(monsterSprite("socks"), 0.2, { left: 0.2, top: 0.3 }, 0.95)}
      <Snore style={at({ left: 0.3, top: 0.18 })} />
    </View>
  );
}

/** The warm light of the windows. */
function Glow({ style }: { style: ViewStyle }) {
  const warm = useId().replace(/\W/g, "");
  return (
    <Svg viewBox="0 0 2 2" preserveAspectRatio="none" style={style}>
      <Defs>
        <RadialGradient id={warm}>
          <Stop offset="0.2" stopColor="#ffdf9a" stopOpacity="0.8" />
          <Stop offset="1" stopColor="#ffdf9a" stopOpacity="0" />
        </RadialGradient>
      </Defs>
      <Circle cx="1" cy="1" r="1" fill={`url(#${warm})`} />
    </Svg>
  );
}

const s = StyleSheet.create({
  vignette: { alignSelf: "center", pointerEvents: "none" },
});
