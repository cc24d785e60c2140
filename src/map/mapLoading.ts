import { useEffect } from "react";
import { useGame } from "@/client/game";

/** Has the world loaded whenever it is missing. */
export function useLoadedWorld(focused: boolean) {
  const signedIn = useGame((game) => !!game.token);
  const connected = useGame((game) => game.connected);
  const complete = useGame((game) => game.worldLoaded && !!game.biomes);
  useEffect(() => {
    if (signedIn && !complete) useGame.getState().loadWorld();
  }, [signedIn, connected, complete, focused]);
}

const RALLIES_EVERY_MS = 20_000;

/** Asks for the clan's rallies again and again while the map is in front. */
export function useRallies(inFront: boolean) {
  const clan = useGame(({ me }) => me?.clan?.id);
  const loaded = useGame((game) => game.worldLoaded);
  useEffect(() => {
    if (!inFront || clan == null || !loaded) return;
    const { loadRallies } = useGame.getState();
    loadRallies();
    const timer = setInterval(loadRallies, RALLIES_EVERY_MS);
    return () => clearInterval(timer);
  }, [inFront, clan, loaded]);
}
