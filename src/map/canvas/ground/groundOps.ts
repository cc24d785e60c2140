import {
  ClipOp,
  FillType,
  Skia,
  StrokeCap,
  StrokeJoin,
  type SkCanvas,
  type SkPath,
} from "@shopify/react-native-skia";
import type { GroundOp } from "@/rules/world/groundDecor";
import { fillPaint, linePaint } from "../paint";

function pathOf(d: string, evenOdd = false): SkPath | null {
  const path = Skia.Path.MakeFromSVGString(d);
  if (evenOdd) path?.setFillType(FillType.EvenOdd);
  return path;
}

/** A part of the ground frame. */
type Area = { x0: number; y0: number; x1: number; y1: number };

type Oval = Extract<GroundOp, { k: "oval" }>;

/** Those dashes of a very large circle that an area shows. The library would first dash all of it. */
function drawDashes(canvas: SkCanvas, { cx, cy, rx, stroke, sw = 1, dash }: Oval, area: Area) {
  const [on, off] = dash!;
  const step = (on + off) / rx;
  const corners = [
    [area.x0, area.y0],
    [area.x1, area.y0],
    [area.x1, area.y1],
    [area.x0, area.y1],
  ].map(([x, y]) => Math.atan2(y - cy, x - cx));
  const [first] = corners;
  // angles beside the first one, so that none jumps from half a turn to minus half a turn
  const near = corners.map(
    (angle) => first + Math.atan2(Math.sin(angle - first), Math.cos(angle - first)),
  );
  const path = Skia.Path.Make();
  const last = Math.max(...near);
  for (let i = Math.floor(Math.min(...near) / step); i * step < last; i++) {
    const [from, to] = [i * step, i * step + on / rx];
    path.moveTo(cx + rx * Math.cos(from), cy + rx * Math.sin(from));
    path.lineTo(cx + rx * Math.cos(to), cy + rx * Math.sin(to));
  }
  canvas.drawPath(path, linePaint(stroke!, sw));
}

function drawOval(canvas: SkCanvas, op: Oval, area: Area) {
  const { cx, cy, rx, ry, fill, stroke, sw = 1, o, dash } = op;
  const oval = Skia.XYWHRect(cx - rx, cy - ry, 2 * rx, 2 * ry);
  if (fill) canvas.drawOval(oval, fillPaint(fill, o));
  if (dash) drawDashes(canvas, op, area);
  else if (stroke) canvas.drawOval(oval, linePaint(stroke, sw, o));
}

function drawPath(canvas: SkCanvas, op: Extract<GroundOp, { k: "path" }>) {
  const path = pathOf(op.d, op.evenodd);
  if (!path) return;
  const { fill, stroke, sw = 1, o = 1, so = 1, dx = 0, round } = op;
  canvas.save();
  canvas.translate(dx, dx);
  if (fill) canvas.drawPath(path, fillPaint(fill, o));
  if (stroke) {
    const line = linePaint(stroke, sw, o * so);
    if (round) line.setStrokeCap(StrokeCap.Round);
    if (round) line.setStrokeJoin(StrokeJoin.Round);
    canvas.drawPath(path, line);
  }
  canvas.restore();
}

/** Plays the drawing steps of the ground, of which the canvas shows an area. */
export function drawGround(canvas: SkCanvas, ops: GroundOp[], area: Area) {
  for (const op of ops) {
    if (op.k === "rect") {
      canvas.drawRect(Skia.XYWHRect(op.x, op.y, op.w, op.h), fillPaint(op.fill));
    } else if (op.k === "oval") {
      drawOval(canvas, op, area);
    } else if (op.k === "path") {
      drawPath(canvas, op);
    } else {
      const path = pathOf(op.d, true);
      if (!path) continue;
      canvas.save();
      canvas.clipPath(path, ClipOp.Intersect, true);
      drawGround(canvas, op.ops, area);
      canvas.restore();
    }
  }
}
