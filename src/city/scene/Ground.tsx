/*
 * Draws the City's island tiles and, in a layer of its own, the clouds, both placed by the layout.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { SceneImage } from "@/ui/SceneImage";
import { CITY_SPRITES } from "@/ui/sprites";
import type { CityLayout } from "../plan/cityLayout";

type Props = { layout: CityLayout };

/**
 * A new layout object with the same width and rows draws nothing anew. This holds as long as the
 * tiles and the clouds' top depend on those two values alone.
 */
const sameGround = (a: Props, b: Props) =>
  a.layout.W === b.layout.W && a.layout.rows === b.layout.rows;

/** The islands, the lowest first. */
export const GroundView = memo(function GroundView({ layout: { W, tiles } }: Props) {
  return tiles.map(({ key, source, top, height }) => (
    <SceneImage key={key} source={source} style={[s.tile, { top, width: W, height }]} />
  ));
}, sameGround);

/** They hide where the City ends. */
export const Clouds = memo(function Clouds({ layout: { W, cloudsTop } }: Props) {
  // The height comes from the sprite's aspect, so the clouds keep their shape at any City width.
  const { source, aspect } = CITY_SPRITES.clouds;
  return (
    <View style={s.clouds}>
      <SceneImage
        source={source}
        style={[s.tile, { top: cloudsTop, width: W, height: W / aspect }]}
      />
    </View>
  );
}, sameGround);

const s = StyleSheet.create({
  tile: { position: "absolute", left: 0 },
  clouds: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
});
