/*
 * Composes the Playhouse scene from sprites, a glow, a hill and hopping babies. Places and sizes
 * are shares of `width`, so the scene scales with that one number; `at` and `picture` turn shares
 * into points. Children are painted in order: trees behind the house, then flowers, babies and
 * monster in front of it.
 */
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { Picture } from "@/ui/pictures/Picture";
import {
  buildingSprite,
  CITY_SPRITES,
  DECOR,
  monsterSprite,
  TROOP_SPRITES,
  type Sprite,
} from "@/ui/pictures/sprites";
import { Hill } from "./Hill";
import { HoppingBaby } from "./HoppingBaby";
import { Snore } from "./Snore";
import { WindowLight } from "./WindowLight";

/** Distances from the vignette's edges, in shares of its width. */
type Edges = Partial<Record<"left" | "right" | "top" | "bottom", number>>;

/** Its height in shares of its width. */
export const SHAPE = 0.86;

/** The Playhouse in all its glory, with its babies and a monster that sleeps through everything. */
export function Playhouse({ width }: { width: number }) {
  const screen = useWindowDimensions().width;
  // At `width` 300, `{ left: 0.02, bottom: -0.04 }` becomes left 6 and bottom -12; a negative
  // share reaches past the edge.
  const at = (place: Edges) => ({
    position: "absolute" as const,
    ...Object.fromEntries(Object.entries(place).map(([edge, share]) => [edge, share * width])),
  });
  // `share` sets the width and the sprite's aspect the height, so the box fits the picture.
  const picture = ({ source, aspect }: Sprite, share: number, place: Edges, opacity = 1) => (
    <Picture
      source={source}
      resizeMode="contain"
      fadeDuration={0}
      style={[at(place), { width: share * width, height: (share * width) / aspect, opacity }]}
    />
  );
  // The hill is as wide as the screen though it sits in the vignette: at `width` 300 on a screen
  // of 400 its left is -50, which reaches both screen edges as long as the vignette is centred.
  // The babies' delays of 0, 900 and 1600 ms lie within one hop lap of 2420 ms and keep them out
  // of step.
  return (
    <View style={[s.vignette, { width, height: SHAPE * width }]}>
      <WindowLight
        style={{ top: 0, left: -0.2 * width, width: 1.4 * width, height: 0.9 * width }}
      />
      <Hill
        style={{
          top: 0.38 * width,
          left: (width - screen) / 2,
          width: screen,
          height: 0.9 * width,
        }}
      />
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

const s = StyleSheet.create({
  vignette: { alignSelf: "center", pointerEvents: "none" },
});
