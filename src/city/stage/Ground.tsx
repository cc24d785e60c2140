import { memo } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { SceneImage } from "@/ui/pictures/SceneImage";
import { CITY_SPRITES } from "@/ui/pictures/sprites";
import type { CityLayout } from "../plan/cityLayout";

type Props = { layout: CityLayout };

const sameGround = (a: Props, b: Props) =>
  a.layout.W === b.layout.W && a.layout.rows === b.layout.rows;

/** The islands, the lowest first. */
export const GroundView = memo(function GroundView({ layout: { W, tiles } }: Props) {
  return tiles.map(({ key, source, top, height }) => (
    <SceneImage key={key} source={source} style={[s.tile, { top, width: W, height }]} />
  ));
}, sameGround);

/** They hide where the City ends, also beside it on windows that are wider than the City. */
export const Clouds = memo(function Clouds({ layout: { W, cloudsTop } }: Props) {
  const { width } = useWindowDimensions();
  const { source, aspect } = CITY_SPRITES.clouds;
  const places = width > W ? [-W, 0, W] : [0];
  return (
    <View style={s.clouds}>
      {places.map((left) => (
        <SceneImage
          key={left}
          source={source}
          style={[
            s.tile,
            { top: cloudsTop, left, width: W, height: W / aspect },
            // turned round, they join at the sides
            left !== 0 && s.mirrored,
          ]}
        />
      ))}
    </View>
  );
}, sameGround);

const s = StyleSheet.create({
  tile: { position: "absolute", left: 0 },
  mirrored: { transform: [{ scaleX: -1 }] },
  clouds: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
});
