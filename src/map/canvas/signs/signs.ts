/*
 * Turns texts and bars into sketches: a size that is known at once, and a draw function that
 * paints later on a given canvas. For signs the text is laid out first by write, because the width
 * of the ground follows from the width of the words, and the same laid-out words are then drawn in
 * its centre. The bars need no text, so they stand outside the painter as plain functions of a
 * width.
 */
import { Skia, type SkTypefaceFontProvider } from "@shopify/react-native-skia";
import { colors } from "@/ui/theme";
import { PLATES, type PlateLook } from "../../things/plates";
import { fillPaint, linePaint } from "../paint";
import type { Sketch } from "../sheets/sheet";
import { write, type Icons } from "./letters";

const rounded = (x: number, y: number, width: number, height: number, corner: number) =>
  Skia.RRectXY(Skia.XYWHRect(x, y, width, height), corner, corner);

const PADDING = 8;
export const TIP = 9;

/** The signs of the map, drawn once for each text. */
export function signPainter(provider: SkTypefaceFontProvider, icons: Icons) {
  return {
    plate(look: PlateLook, text: string): Sketch {
      // The defaults come first, so whatever a look sets in PLATES wins over them.
      const plate = { width: 0, ink: undefined, tip: false, ...PLATES[look] };
      const { height, size, color, border, line, corner, ink, tip } = plate;
      const shadow = ink ? undefined : colors.outline;
      const words = write(text, { size, color: ink ?? colors.white, shadow }, provider, icons);
      // Words 40 wide need 40 + 2 * 8 = 56; a look with a larger width of its own keeps that one.
      const width = Math.max(plate.width, words.width + 2 * PADDING);
      return {
        width,
        height: height + (tip ? TIP : 0),
        draw(canvas) {
          // A line is painted half to each side of its path. Moving the box in by half a line
          // keeps the border within the sketch: with a line of 2 it starts at 1 and is 2 narrower.
          const box = rounded(line / 2, line / 2, width - line, height - line, corner);
          canvas.drawRRect(box, fillPaint(color));
          if (line > 0) canvas.drawRRect(box, linePaint(border, line));
          if (tip) {
            const middle = width / 2;
            // The tip starts 1 above the lower edge, so no gap shows between it and the plate, and
            // ends 8 below that edge, within the TIP added to the height.
            const path = `M${middle - 7} ${height - 1}h14l-7 ${TIP}Z`;
            canvas.drawPath(Skia.Path.MakeFromSVGString(path)!, fillPaint(border));
          }
          words.draw(canvas, (width - words.width) / 2, (height - words.height) / 2);
        },
      };
    },
    badge(text: string, color: string): Sketch {
      const words = write(
        text,
        { size: 13, color: colors.white, shadow: colors.outline },
        provider,
        icons,
      );
      // Short texts keep the badge as wide as it is high: words 10 wide give 19, raised to 22,
      // while words 20 wide give 29.
      const width = Math.max(22, words.width + 9);
      return {
        width,
        height: 22,
        draw(canvas) {
          const box = rounded(1, 1, width - 2, 20, 10);
          canvas.drawRRect(box, fillPaint(color));
          canvas.drawRRect(box, linePaint(colors.outline, 2));
          words.draw(canvas, (width - words.width) / 2, (22 - words.height) / 2);
        },
      };
    },
    /** Words without a ground. They stand on their base line. */
    words(text: string, size: number, color: string, shadow: string): Sketch {
      // The words are drawn 2 in and 1 down, so their base line lies at baseline + 1, and foot is
      // what remains below it. A height of 20 with a baseline of 15 gives 24 - 15 - 1 = 8.
      const words = write(text, { size, color, shadow }, provider, icons);
      return {
        width: words.width + 4,
        height: words.height + 4,
        foot: words.height + 4 - words.baseline - 1,
        draw: (canvas) => words.draw(canvas, 2, 1),
      };
    },
  };
}

/** How high the bars over monsters and nodes are. */
const BAR = 8;
export const BAR_BORDER = 1.5;

export const barTrack = (width: number): Sketch => ({
  width,
  height: BAR,
  draw(canvas) {
    canvas.drawRRect(rounded(0, 0, width, BAR, 4), fillPaint(colors.outline));
    const inner = rounded(
      BAR_BORDER,
      BAR_BORDER,
      width - 2 * BAR_BORDER,
      BAR - 2 * BAR_BORDER,
      2.5,
    );
    canvas.drawRRect(inner, fillPaint("#5a2a1a"));
  },
});

/** A full bar, of which the left part is shown. */
export const barFill = (width: number, color: string): Sketch => ({
  width: width - 2 * BAR_BORDER,
  height: BAR - 2 * BAR_BORDER,
  draw(canvas) {
    // The same size as the inner field of barTrack, so the fill fits inside the border: a width of
    // 60 gives 57 by 5.
    const [w, h] = [width - 2 * BAR_BORDER, BAR - 2 * BAR_BORDER];
    canvas.drawRRect(rounded(0, 0, w, h, 2.5), fillPaint(color));
    const shine = rounded(1, 0.8, w - 2, 1.2, 0.6);
    canvas.drawRRect(shine, fillPaint("#ffffff", 0.4));
  },
});
