import { useEffect, useEffectEvent } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { useStore } from "zustand";
import { CoachSpot, useCoach } from "@/ui/coach";
import { standOn, toScreen, type Box, type TilePoint } from "./geometry";
import type { SceneStore } from "./scene";
import { thingOn } from "./tapped";
import { viewOf, type Camera } from "./useCamera";
import { leadsBack } from "./wayBack";

/** How often the guide looks whether the map rests. */
const LOOK_MS = 300;

type Props = {
  scene: SceneStore;
  camera: Camera;
  tile: TilePoint;
  spot: string;
  /** The player follows a trip, and the guide keeps quiet. */
  quiet: boolean;
  /** The map rests, and the thing is out of sight. */
  onLost: () => void;
};

/** Lets the guide point at a thing on the map. The canvas has no views of its own. */
export function CoachOnMap({ scene, camera, tile, spot, quiet, onLost }: Props) {
  const thing = useStore(scene, ({ things }) => thingOn(things, tile));
  const { x: left, y: top } = standOn(tile);
  // far away it has no box, but the guide still means it
  const box = thing?.box ?? { left, top, width: 0, height: 0 };

  useEffect(() => {
    scene.setState({ ringed: quiet ? null : tile });
    return () => scene.setState({ ringed: null });
  }, [scene, tile, quiet]);

  const look = useEffectEvent((before: ReturnType<typeof viewOf>) => {
    const view = viewOf(camera);
    const busy = quiet || camera.held.get() || useCoach.getState().hosts.length > 1;
    if (leadsBack(box, { view, size: camera.size.get(), busy }, before)) onLost();
    return view;
  });
  useEffect(() => {
    let seen = viewOf(camera);
    const timer = setInterval(() => (seen = look(seen)), LOOK_MS);
    return () => clearInterval(timer);
  }, [camera]);

  return <Spot box={box} camera={camera} spot={spot} quiet={quiet} />;
}

type SpotProps = Pick<Props, "camera" | "spot" | "quiet"> & { box: Box };

function Spot({ box, camera, spot, quiet }: SpotProps) {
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
      <CoachSpot id={spot} busy={quiet} style={StyleSheet.absoluteFill} />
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
