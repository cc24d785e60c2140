import { useEffect, useState } from "react";
import { serverNow } from "@/client/game";
import { marchSpot, tappedTrip } from "../trips/legs";
import { standOn, toScreen, type ContentPoint } from "./geometry";
import type { SceneStore } from "./scene";
import { viewOf, type Camera } from "./useCamera";

type Spot = { x: number; y: number };

/** What browser tests see of the map: the canvas itself tells them nothing. Places are those of the view. */
export type MapHandle = {
  view: () => Spot & { scale: number };
  /** What stands in view and around it, and where its picture is touched. */
  things: () => (Spot & { key: string; kind: string; subtype: string; tile: Spot })[];
  trips: () => (Spot & { id: number; kind: string; tappable: boolean })[];
  tile: (x: number, y: number) => Spot;
  /** How often another part of the world was drawn. */
  windows: () => number;
  /** Living things stand still: their beat keeps more than one processor busy. */
  hold: (held: boolean) => void;
};

/** Hands the map to tests; true while they hold its beat. */
export function useTestHandle(scene: SceneStore, camera: Camera): boolean {
  const [held, hold] = useState(false);
  useEffect(() => {
    let windows = 0;
    const forget = scene.subscribe((now, last) => {
      if (now.windows !== last.windows) windows++;
    });
    const view = () => viewOf(camera);
    const seen = (point: ContentPoint) => toScreen(point, view());
    const handle: MapHandle = {
      view,
      things() {
        const { things, world } = scene.getState();
        const objects = new Map(world.objects.map((object) => [`o${object.id}`, object]));
        return things.map(({ key, tile, box }) => {
          const { kind = "decor", subtype = "" } = objects.get(key) ?? {};
          const middle = { x: box.left + box.width / 2, y: box.top + 0.6 * box.height };
          return { key, kind, subtype, tile, ...seen(middle) };
        });
      },
      trips: () =>
        scene.getState().trips.map(({ march }) => {
          const now = serverNow();
          const { x, y } = marchSpot(march, now);
          const chest = { x, y: y - 14 };
          const tappable = tappedTrip(chest, [march], now) !== null;
          return { id: march.id, kind: march.kind, tappable, ...seen(chest) };
        }),
      tile: (x, y) => seen(standOn({ x, y })),
      windows: () => windows,
      hold,
    };
    Object.assign(globalThis, { mapHandle: handle });
    return forget;
  }, [scene, camera]);
  return held;
}
