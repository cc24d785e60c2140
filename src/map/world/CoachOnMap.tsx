import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { useStore } from "zustand";
import { CoachSpot } from "@/ui/coach";
import { toScreen, type Box, type TilePoint } from "./geometry";
import type { SceneStore } from "./scene";
import { viewOf, type Camera } from "./useCamera";

type Props = { scene: SceneStore; camera: Camera; tile: TilePoint; spot: string };

/** Lets the guide point at a thing on the map. The canvas has no views of its own. */
export function CoachOnMap({ scene, camera, tile: { x, y }, spot }: Props) {
  const thing = useStore(scene, ({ things }) =>
    things.find(({ tile, key }) => key.startsWith("o") && tile.x === x && tile.y === y),
  );
  return thing && <Spot box={thing.box} camera={camera} spot={spot} />;
}

function Spot({ box, camera, spot }: { box: Box; camera: Camera; spot: string }) {
  const { left, top, width, height } = box;
  const moved = useAnimatedStyle(() => {
    const view = viewOf(camera);
    const corner = toScreen({ x: left, y: top }, view);
    return {
      transform: [{ translateX: corner.x }, { translateY: corner.y }, { scale: view.scale }],
    };
  });
  return (
    <Animated.View style={[s.spot, { width, height }, moved]}>
      <CoachSpot id={spot} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

const s = StyleSheet.create({
  spot: {
    position: "absolute",
    left: 0,
    top: 0,
    transformOrigin: "top left",
    pointerEvents: "none",
  },
});
