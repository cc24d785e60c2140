/*
 * Lays out one line of text in which emoji may be replaced by pictures. The text is split at its
 * emoji, those with a picture leave a placeholder in the paragraph, and `draw` paints the
 * paragraph first and then the pictures into the gaps.
 */
import {
  PlaceholderAlignment,
  Skia,
  TextBaseline,
  type SkCanvas,
  type SkTypefaceFontProvider,
} from "@shopify/react-native-skia";
import { iconFor } from "@/ui/text/icons";
import { fonts } from "@/ui/theme";
import { colorOf } from "../paint";

export type Writing = {
  width: number;
  height: number;
  /** Down from its top. */
  baseline: number;
  draw: (canvas: SkCanvas, x: number, y: number) => void;
};

type Ink = { size: number; color: string; shadow?: string };

/** The game's own pictures for emoji. */
export type Icons = {
  has: (picture: string) => boolean;
  draw: (canvas: SkCanvas, picture: string, x: number, y: number, size: number) => void;
};

/**
 * The group makes `split` keep the emoji as pieces of their own. Without a `g` flag, `test`
 * carries no position from one piece to the next.
 */
const EMOJI = /(\p{Extended_Pictographic}\uFE0F?)/u;

/**
 * A line in the display font. Players write their names in any script: what the font lacks comes from the
 * phone's own ones.
 */
export function write(
  text: string,
  { size, color, shadow }: Ink,
  provider: SkTypefaceFontProvider,
  icons: Icons,
): Writing {
  const style = {
    color: colorOf(color),
    fontFamilies: [fonts.display],
    fontSize: size,
    letterSpacing: 0.3,
    shadows: shadow
      ? [{ color: colorOf(shadow), offset: { x: 0, y: Math.max(1.5, size / 10) }, blurRadius: 0 }]
      : [],
  };
  const builder = Skia.ParagraphBuilder.Make({ maxLines: 1, textStyle: style }, provider);
  builder.pushStyle(style);
  // Pictures are taller than their gaps, so as not to claim more height than the size: at size 20
  // they measure 25 in a gap 20 high, and start 2.5 above it.
  const side = 1.25 * size;
  const drawn: string[] = [];
  for (const piece of text.split(EMOJI)) {
    const picture = EMOJI.test(piece) && `icons/${iconFor(piece)}`;
    if (picture && icons.has(picture)) {
      // Pushed together with its placeholder, as `draw` pairs the two by index.
      drawn.push(picture);
      builder.addPlaceholder(side, size, PlaceholderAlignment.Middle, TextBaseline.Alphabetic, 0);
    } else if (piece) {
      builder.addText(piece);
    }
  }
  const paragraph = builder.build();
  paragraph.layout(10_000);
  const places = paragraph.getRectsForPlaceholders();
  return {
    width: paragraph.getLongestLine(),
    height: paragraph.getHeight(),
    baseline: paragraph.getLineMetrics()[0]?.baseline ?? size,
    draw(canvas, x, y) {
      paragraph.paint(canvas, x, y);
      places.forEach(({ rect }, i) => {
        const top = y + rect.y + (rect.height - side) / 2;
        icons.draw(canvas, drawn[i], x + rect.x, top, side);
      });
    },
  };
}
