/*
 * Turns drawings made of SVG paths into calls on a Skia canvas. A drawing's shapes are painted in
 * their order, later ones over earlier ones, and within a shape the stroke comes after the fill
 * and so covers its edge. The paints take their colours through `colorOf`, where opacity goes into
 * the alpha.
 */
import {
  PaintStyle,
  Skia,
  StrokeCap,
  StrokeJoin,
  TileMode,
  type Color,
  type SkCanvas,
  type SkColor,
  type SkPaint,
} from "@shopify/react-native-skia";
import type { Drawing, Fade, Shape } from "@/ui/pictures/Drawn";

export function colorOf(color: Color, opacity = 1): SkColor {
  const [r, g, b, a] = Skia.Color(color);
  // Multiplied, not replaced: a colour with alpha 0.25 at opacity 0.5 ends at 0.125.
  return Float32Array.of(r, g, b, a * opacity);
}

export function fillPaint(color: Color, opacity = 1): SkPaint {
  const paint = Skia.Paint();
  paint.setAntiAlias(true);
  paint.setColor(colorOf(color, opacity));
  return paint;
}

export function linePaint(color: Color, width: number, opacity = 1): SkPaint {
  const paint = fillPaint(color, opacity);
  paint.setStyle(PaintStyle.Stroke);
  paint.setStrokeWidth(width);
  return paint;
}

function fadePaint(fade: Fade, opacity = 1): SkPaint {
  const colors = fade.stops.map(([, color, strength]) => colorOf(color, strength * opacity));
  const places = fade.stops.map(([at]) => at);
  const paint = Skia.Paint();
  paint.setAntiAlias(true);
  // With `r` the fade itself serves as the centre point, so it must carry x and y; without, it
  // runs straight down.
  const shader =
    "r" in fade
      ? Skia.Shader.MakeRadialGradient(fade, fade.r, colors, places, TileMode.Clamp)
      : Skia.Shader.MakeLinearGradient(
          { x: 0, y: fade.top },
          { x: 0, y: fade.bottom },
          colors,
          places,
          TileMode.Clamp,
        );
  paint.setShader(shader);
  return paint;
}

function drawShape(canvas: SkCanvas, { d, fill, stroke, strokeWidth = 1, dash, opacity }: Shape) {
  const path = Skia.Path.MakeFromSVGString(d);
  // A path that Skia cannot parse gives null: that shape is left out, the rest are still drawn.
  if (!path) return;
  if (fill) {
    const paint = typeof fill === "string" ? fillPaint(fill, opacity) : fadePaint(fill, opacity);
    canvas.drawPath(path, paint);
  }
  if (!stroke) return;
  const line = linePaint(stroke, strokeWidth, opacity);
  line.setStrokeJoin(StrokeJoin.Round);
  line.setStrokeCap(StrokeCap.Round);
  if (dash) line.setPathEffect(Skia.PathEffect.MakeDash(dash));
  canvas.drawPath(path, line);
}

export function paintDrawing(canvas: SkCanvas, { shapes }: Drawing) {
  for (const shape of shapes) drawShape(canvas, shape);
}
