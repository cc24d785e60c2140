import { useEffect } from "react";
import { createStore } from "zustand/vanilla";
import { useGame } from "@/client/game";
import { useInFront } from "@/ui/ways/inFront";
import { sceneGone, sceneReady } from "@/ui/ways/travel";

/** Whether all that is in view is drawn. */
const view = createStore(() => ({ drawn: false }));

export const tellDrawn = (drawn: boolean) => view.setState({ drawn });

function stands(): boolean {
  const { worldLoaded, biomes, areaLoading } = useGame.getState();
  return view.getState().drawn && worldLoaded && !!biomes && areaLoading === 0;
}

/** Tells the curtain when the map stands, and when it has left. The screen itself is not drawn anew for it. */
export function useMapReady() {
  const focused = useInFront();
  useEffect(() => {
    if (!focused) return;
    let frame = 0;
    const check = () => {
      cancelAnimationFrame(frame);
      if (stands()) frame = requestAnimationFrame(() => sceneReady("map"));
    };
    check();
    const leaveGame = useGame.subscribe(check);
    const leaveView = view.subscribe(check);
    return () => {
      leaveGame();
      leaveView();
      cancelAnimationFrame(frame);
      sceneGone("map");
    };
  }, [focused]);
}
