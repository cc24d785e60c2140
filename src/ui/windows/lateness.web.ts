import type { View } from "react-native";
import { isHasty } from "./settle";

/** A browser tells of a window only when it has faded in. */
export const windowShown = () => {};

function stopHasty(event: Event) {
  if (!isHasty(event.timeStamp)) return;
  event.stopPropagation();
  // no click will follow
  event.preventDefault();
}

/** A busy browser hands out a touch so late that the wall has gone. The touch itself knows when it was made. */
export function wallShown(wall: View | null) {
  const ground = (wall as unknown as HTMLElement | null)?.parentElement;
  // the same listener is added only once
  for (const type of ["pointerdown", "touchstart"])
    ground?.addEventListener(type, stopHasty, { capture: true });
}
