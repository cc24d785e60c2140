import { useLayoutEffect, useRef, useSyncExternalStore } from "react";
import type { ImageProps, ImageSourcePropType } from "react-native";
import { Picture } from "./Picture";

/** How many scene pictures of the whole app are still loading. */
let pending = 0;
const listeners = new Set<() => void>();

function addPending(change: 1 | -1) {
  pending += change;
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** True while no scene picture is loading: the scene may be shown. */
export function useImagesSettled() {
  return useSyncExternalStore(
    subscribe,
    () => pending === 0,
    () => true,
  );
}

function hasPicture(source: ImageSourcePropType | undefined) {
  if (!source) return false;
  return typeof source === "number" || Array.isArray(source) || !!(source as { uri?: string }).uri;
}

/** A picture of the City or the map, which the scene waits for before it shows itself. */
export function SceneImage({ onLoadEnd, ...props }: ImageProps) {
  const counted = useRef(false);
  const ended = useRef(false);
  const waits = useRef(hasPicture(props.source));

  function settle() {
    if (!counted.current) return;
    counted.current = false;
    addPending(-1);
  }

  useLayoutEffect(() => {
    // runs again when a screen comes back from its rest; the picture doesn't load a second time
    if (!waits.current || ended.current) return;
    counted.current = true;
    addPending(1);
    return settle;
  }, []);

  return (
    <Picture
      fadeDuration={0}
      {...props}
      onLoadEnd={() => {
        ended.current = true;
        settle();
        onLoadEnd?.();
      }}
    />
  );
}
