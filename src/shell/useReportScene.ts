import { useIsFocused } from "expo-router";
import { useEffect } from "react";
import { sceneGone, sceneReady, type Scene } from "./travel";

/** Tells the curtain and the loader, a frame after drawing, that a scene stands; and when it no longer does. */
export function useReportScene(scene: Scene, drawn: boolean) {
  const shown = useIsFocused() && drawn;
  useEffect(() => {
    if (!shown) return;
    const frame = requestAnimationFrame(() => sceneReady(scene));
    return () => {
      cancelAnimationFrame(frame);
      sceneGone(scene);
    };
  }, [scene, shown]);
}
