/*
 * Draws a list of ground steps in their order, so later ones cover earlier ones. Each colour
 * passes through `ink` before it becomes paint. Outlines are parsed from SVG text, and the last
 * one is kept for the steps that follow. A step that is neither rect, oval nor path clips to its
 * outline and plays its own list through `drawGround` again.
 */
import {
  ClipOp,
  FillType,
  Skia,
  StrokeCap,
  StrokeJoin,
  type SkCanvas,
  type SkPath,
} from "@shopify/react-native-skia";
import type { GroundOp, GroundOval } from "@/rules/world/groundDecor";
import { fillPaint, linePaint } from "../paint";
import type { Ink } from "./rings";

/** An outline comes several times in a row: as a rim, as an area, round what lies in it. */
let last: { d: string; path: SkPath | null } = { d: "", path: null };

function pathOf(d: string): SkPath | null {
  if (d !== last.d) {
    const outline = Skia.Path.MakeFromSVGString(d);
    const path =
      outline && Skia.PathBuilder.MakeFromPath(outline).setFillType(FillType.EvenOdd).detach();
    // A text that does not parse is kept as null, so its repeats skip the parser and draw nothing.
    last = { d, path };
  }
  return last.path;
}

function drawOval(canvas: SkCanvas, op: GroundOval, ink: Ink) {
  const { cx, cy, rx, ry, fill, stroke, sw = 1, o } = op;
  const oval = Skia.XYWHRect(cx - rx, cy - ry, 2 * rx, 2 * ry);
  if (fill) canvas.drawOval(oval, fillPaint(ink(fill), o));
  if (stroke) canvas.drawOval(oval, linePaint(ink(stroke), sw, o));
}

function drawPath(canvas: SkCanvas, op: Extract<GroundOp, { k: "path" }>, ink: Ink) {
  const path = pathOf(op.d);
  if (!path) return;
  const { fill, stroke, sw = 1, o = 1, so = 1, dx = 0, round } = op;
  canvas.save();
  // `dx` shifts right and down alike: 3 moves area and line by (3, 3).
  canvas.translate(dx, dx);
  if (fill) canvas.drawPath(path, fillPaint(ink(fill), o));
  if (stroke) {
    // `o` counts for area and line, `so` for the line alone: 0.5 and 0.5 give it 0.25.
    const line = linePaint(ink(stroke), sw, o * so);
    if (round) line.setStrokeCap(StrokeCap.Round);
    if (round) line.setStrokeJoin(StrokeJoin.Round);
    canvas.drawPath(path, line);
  }
  canvas.restore();
}

/** Plays the drawing steps of the ground. */
export function drawGround(canvas: SkCanvas, ops: GroundOp[], ink: Ink) {
  for (const op of ops) {
    if (op.k === "rect") {
      canvas.drawRect(Skia.XYWHRect(op.x, op.y, op.w, op.h), fillPaint(ink(op.fill)));
    } else if (op.k === "oval") {
      drawOval(canvas, op, ink);
    } else if (op.k === "path") {
      drawPath(canvas, op, ink);
    } else {
      const path = pathOf(op.d);
      if (!path) continue;
      canvas.save();
      // Narrows the clip already set, so nested outlines intersect; without the `restore` below,
      // later steps would be cut too.
      canvas.clipPath(path, ClipOp.Intersect, true);
      drawGround(canvas, op.ops, ink);
      canvas.restore();
    }
  }
}
