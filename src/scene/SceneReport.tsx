import { useEffect } from "react";
import { useImagesSettled } from "@/ui/pictures/SceneImage";
import { useInFront } from "@/ui/ways/inFront";
import { sceneGone, sceneReady, type Scene } from "@/ui/ways/travel";

/**
 * Tells the curtain and the loader, a frame after the pictures are in, that a scene stands; and when it
 * no longer does. A leaf: what it watches must not draw the scene anew.
 */
export function SceneReport({ scene }: { scene: Scene }) {
  const focused = useInFront();
  const settled = useImagesSettled();
  const shown = focused && settled;
  useEffect(() => {
    if (!shown) return;
    const frame = requestAnimationFrame(() => sceneReady(scene));
    return () => {
      cancelAnimationFrame(frame);
      sceneGone(scene);
    };
  }, [scene, shown]);
  return null;
}
