import { useEffectEvent, useLayoutEffect } from "react";
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { ZOOM, zoomOn, type Point, type Size } from "./zoom";

const ease = Easing.out(Easing.cubic);

type Zoom = {
  /** What the player deals with, in the content. */
  target: Point | null;
  view: Size;
  content: Size;
  /** Sees to it that a height of the content is on screen, and tells how far that is scrolled down. */
  reveal: (y: number) => number;
  /** Told where on screen the target comes to stand. */
  onZoomed: (point: Point) => void;
};

/** The style of a view that comes closer to a point of its content, and goes back when there is none. */
export function useZoom({ target, view, content, reveal, onZoomed }: Zoom) {
  const enlarged = useSharedValue(0);
  const shift = useSharedValue<Point>({ x: 0, y: 0 });
  const zoomTo = useEffectEvent((point: Point | null) => {
    if (!point || !view.width) {
      enlarged.set(withTiming(0, { duration: 300, easing: ease }));
      return;
    }
    const zoomed = zoomOn(point, view, content, reveal(point.y));
    shift.set(zoomed.shift);
    enlarged.set(withTiming(1, { duration: 350, easing: ease }));
    onZoomed(zoomed.point);
  });
  const x = target?.x;
  const y = target?.y;
  // before the next picture is drawn: a bubble must not first show at the last building
  useLayoutEffect(() => {
    zoomTo(x == null || y == null ? null : { x, y });
  }, [x, y, content.width, content.height]);

  return useAnimatedStyle(() => ({
    transform: [
      { translateX: shift.value.x * enlarged.value },
      { translateY: shift.value.y * enlarged.value },
      { scale: 1 + (ZOOM - 1) * enlarged.value },
    ],
  }));
}
