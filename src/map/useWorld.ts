import { useEffect, useState } from "react";
import { serverNow, useGame, type GameState } from "@/client/game";
import type { WorldObject } from "@/client/records/world";
import { MOVE_MS } from "./things/moves";
import { makeScene, showWorld, type SceneStore, type WorldNow } from "./world/scene";

function worldOf(
  { me, objects, marches, rallies, biomes }: GameState,
  crib: WorldObject,
  now: number,
): WorldNow {
  return {
    // the map puts the crib there itself, with how things stand in it
    objects: [...Object.values(objects).filter(({ kind }) => kind !== "crib"), crib],
    marches: Object.values(marches),
    rallies,
    biomes,
    me: { id: me?.id ?? 0, clan: me?.clan },
    now,
  };
}

/**
 * The scene of the map, kept up to date with the game while the map is in front. It comes past React: a push
 * from the server draws a few pictures, not the screen.
 */
export function useWorld(inFront: boolean, crib: WorldObject, now: number): SceneStore {
  const [scene] = useState(() => makeScene(worldOf(useGame.getState(), crib, now)));
  useEffect(() => {
    if (!inFront) return;
    let landing: ReturnType<typeof setTimeout> | undefined;
    const show = (game: GameState, last?: GameState) => {
      const same =
        last &&
        game.objects === last.objects &&
        game.marches === last.marches &&
        game.rallies === last.rallies &&
        game.biomes === last.biomes &&
        game.me?.clan?.id === last.me?.clan?.id;
      if (same) return;
      showWorld(scene, worldOf(game, crib, now), serverNow());
      clearTimeout(landing);
      // a Playhouse that has popped up stands like all others from then on
      if (scene.getState().moves.length > 0) {
        landing = setTimeout(() => show(useGame.getState()), MOVE_MS + 50);
      }
    };
    show(useGame.getState());
    const unsubscribe = useGame.subscribe(show);
    return () => {
      clearTimeout(landing);
      unsubscribe();
    };
  }, [scene, inFront, crib, now]);
  return scene;
}
