import type { View } from "react-native";
import { takes, useWalls, type Wall } from "./settle";

/** A browser tells of a window only when it has faded in. */
export const windowShown = () => {};

/** The latest walls: a busy browser hands out a touch when they have gone. The touch itself knows when it was made. */
let latest: Wall[] = [];
useWalls.subscribe(({ walls }) => {
  latest = [...new Set([...walls, ...latest])].slice(0, 9);
});

function stopHasty(event: PointerEvent | TouchEvent) {
  const { clientX: x, clientY: y } = "changedTouches" in event ? event.changedTouches[0] : event;
  if (!latest.some((wall) => event.timeStamp < wall.until && takes(wall, { x, y }))) return;
  event.stopPropagation();
  // no click will follow
  event.preventDefault();
}

export function wallShown(wall: View | null) {
  const ground = (wall as unknown as HTMLElement | null)?.parentElement;
  // the same listener is added only once
  for (const type of ["pointerdown", "touchstart"] as const)
    ground?.addEventListener(type, stopHasty, { capture: true });
}
