/*
 * Draws one tile of the hero overview: a head with title and count, an icon, a value, the caller's
 * own gauge and a caption. The whole tile is a single button and holds no state of its own. Sizes
 * shrink when `useShort` says so, to save height.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { CoachSpot } from "@/ui/coach";
import { CountBadge } from "@/ui/CountBadge";
import { Pressy } from "@/ui/motion/anim";
import { useShort } from "@/ui/scale";
import { Glyph } from "@/ui/text/Glyph";
import { oneLineSize } from "@/ui/text/oneLine";
import { T } from "@/ui/text/Text";
import { accents, boxes } from "../parts/look";

type Props = {
  /**
   * Also builds the ids in lower case: "Rank" gives `tile:rank` and `hero:rankTile`. A new wording
   * changes both, so whatever looks them up has to follow.
   */
  title: string;
  /** How much can be done behind the tile. */
  alert: number;
  /** An emoji, or a picture of the caller's own. */
  icon: ReactNode;
  /**
   * Kept to one line, with its text size fitted by `oneLineSize`; it is read out after the title
   * as the button's label.
   */
  value: string;
  color: string;
  caption: string;
  onPress: () => void;
  children: ReactNode;
};

/** One way for a hero to grow, and the door to it. */
export function Stat({ title, alert, icon, value, color, caption, onPress, children }: Props) {
  // Sets the height of the icon box and the size of an emoji. A picture passed as `icon` isn't
  // resized, so the caller has to choose a fitting size.
  const short = useShort();
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={`${title}: ${value}`}
      testID={`tile:${title.toLowerCase()}`}
      style={[boxes.card, s.tile]}
      onPress={onPress}
    >
      <CoachSpot id={`hero:${title.toLowerCase()}Tile`} style={StyleSheet.absoluteFill} />
      <View style={s.head}>
        <T bold size={15} style={s.title}>
          {title}
        </T>
        {alert ? (
          <CountBadge inline count={alert} most={99} />
        ) : (
          <T display size={18} style={s.chevron}>
            ›
          </T>
        )}
      </View>
      <View style={[s.icon, { height: short ? 36 : 50 }]}>
        {typeof icon === "string" ? <Glyph icon={icon} size={short ? 30 : 44} /> : icon}
      </View>
      <T
        display
        light
        size={oneLineSize(value, 88, short ? 15 : 18)}
        numberOfLines={1}
        style={{ color }}
      >
        {value}
      </T>
      {children}
      <T bold center size={12} numberOfLines={2} style={s.caption}>
        {caption}
      </T>
    </Pressy>
  );
}

const s = StyleSheet.create({
  tile: { flex: 1, alignItems: "center", gap: 4, padding: 8 },
  head: {
    alignSelf: "stretch",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: 22,
  },
  title: { color: accents.text },
  icon: { justifyContent: "center" },
  chevron: { color: accents.quiet },
  caption: { color: accents.text },
});
