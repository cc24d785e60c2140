import { useEffectEvent, useLayoutEffect } from "react";
import { useEnlarged } from "./useEnlarged";
import { zoomOn, type Point, type Size } from "./zoom";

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
  const { enlarged, enlarge, shrink } = useEnlarged();
  const zoomTo = useEffectEvent((point: Point | null) => {
    if (!point || !view.width) return shrink();
    const zoomed = zoomOn(point, view, content, reveal(point.y));
    enlarge(zoomed.shift);
    onZoomed(zoomed.point);
  });
  const x = target?.x;
  const y = target?.y;
  // before the next picture is drawn: a bubble must not first show at the last building
  useLayoutEffect(() => {
    zoomTo(x == null || y == null ? null : { x, y });
  }, [x, y, content.width, content.height]);

  return enlarged;
}
