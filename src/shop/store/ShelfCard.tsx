/*
 * Builds the card that shop goods are shown on: a coloured head with the title, a body with the
 * picture, and an optional foot for the price, all inside one pressable. The caller sets the
 * width, usually from a measured grid, and the text size follows from it unless given. Two helpers
 * derive sizes from the same width, so that cards and their pictures shrink together.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Pressy } from "@/ui/motion/anim";
import { T } from "@/ui/text/Text";
import { colors, shadows } from "@/ui/theme";

/**
 * The face fills a band, and the edge colours the line between that band and the body.
 */
export type CardPaint = { face: string; edge: string };

type Props = {
  /**
   * In points. A card of 99 gets a title of size 12 by default, one of 100 gets 14. Pictures sized
   * with artSize take 62 at a width of 100 and stop growing at 78, from a width of about 126 on.
   */
  width: number;
  paint: CardPaint;
  title: string;
  titleSize?: number;
  /** Above the goods, on the right. */
  tag?: string;
  /** A mark on the upper left corner, which may hang over the edge. */
  mark?: ReactNode;
  /** The price. */
  foot?: ReactNode;
  /**
   * Falls back to `paint`, so head and foot match unless the price needs its own colours.
   */
  footPaint?: CardPaint;
  /** The ground behind the goods. */
  ground?: string;
  /**
   * Fades the whole card, mark included. It does not block presses: `onPress` is passed on at any
   * opacity.
   */
  opacity?: number;
  testID?: string;
  onPress: () => void;
  children: ReactNode;
};

/** Goods on a shelf: name, picture and price. */
export function ShelfCard({
  width,
  paint,
  title,
  titleSize = isSmall(width) ? 12 : 14,
  tag,
  mark,
  foot,
  footPaint = paint,
  ground = colors.paper,
  opacity = 1,
  testID,
  onPress,
  children,
}: Props) {
  // The mark is a sibling of the card and not a child, because the card hides its overflow to
  // round off its bands and would cut off what hangs over the edge. The label keeps the title's
  // own spelling, while the head shows it in capitals.
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={title}
      testID={testID}
      squish={0.95}
      style={{ width, opacity }}
      onPress={onPress}
    >
      <View style={s.card}>
        <View style={[s.head, { backgroundColor: paint.face, borderColor: paint.edge }]}>
          <T display light center size={titleSize} numberOfLines={2}>
            {title.toUpperCase()}
          </T>
        </View>
        <View style={[s.body, { backgroundColor: ground }]}>
          {children}
          {tag && (
            <View style={s.tag}>
              <T bold size={10} style={s.tagText}>
                {tag}
              </T>
            </View>
          )}
        </View>
        {foot && (
          <View style={[s.foot, { backgroundColor: footPaint.face, borderColor: footPaint.edge }]}>
            {foot}
          </View>
        )}
      </View>
      {mark && <View style={s.mark}>{mark}</View>}
    </Pressy>
  );
}

/** Cards this narrow have smaller texts. */
export const isSmall = (width: number) => width < 100;

/** How large a chest stands on a card of that width. */
export const artSize = (width: number) => Math.min(78, 0.62 * width);

/**
 * The body takes up spare height, which keeps the foot at the bottom when a card is stretched
 * beyond its content. The mark sits 5 outside the left edge and ignores touches, so a press on it
 * still reaches the card.
 */
const s = StyleSheet.create({
  card: {
    flex: 1,
    borderRadius: 12,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: colors.outline,
    overflow: "hidden",
    ...shadows.small,
  },
  head: {
    minHeight: 54,
    alignItems: "center",
    justifyContent: "center",
    padding: 4,
    borderBottomWidth: 3,
  },
  body: { flexGrow: 1, alignItems: "center", justifyContent: "center", paddingVertical: 18 },
  tag: {
    position: "absolute",
    top: 3,
    right: 3,
    paddingHorizontal: 5,
    borderRadius: 8,
    backgroundColor: "rgba(255,255,255,0.8)",
  },
  tagText: { color: "#3a3470" },
  foot: {
    minHeight: 36,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    borderTopWidth: 3,
  },
  mark: { position: "absolute", top: 50, left: -5, pointerEvents: "none" },
});
