/*
 * Draws the row of round buttons under the chart. Two of them lead to a place and look lit all the
 * time; the others switch a layer and dim while it is hidden. The legend keeps no state: it reads
 * the hidden set and reports presses, and the owner of the set passes down a new one. Tile width
 * follows from the window's width and the number of tiles, which depends on whether the player is
 * in a clan.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { Pressy } from "@/ui/motion/anim";
import { Glyph, Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { RING } from "./ChartPicture";
import type { Layer } from "./markers";

type Props = {
  hidden: ReadonlySet<Layer>;
  onToggle: (layer: Layer) => void;
  onHome: () => void;
  onCrib: () => void;
  inClan: boolean;
  pins: number;
};

const WIDEST = 100;
/** "My Playhouse" just fits. */
const SLIMMEST = 78;
const EDGE = space.xs;

/** All tiles side by side where they fit; else the last one in sight is cut, to show that there are more. */
function tileWidth(room: number, count: number): number {
  const fit = room / SLIMMEST;
  // With 5 tiles, a room of 400 fits 5.1, so they share it at 80 each. A room of 360 fits only
  // 4.6, so 4.5 tiles are shown, again 80 wide; at 340 it is 3.5 tiles of about 97. Rounding down
  // to a half keeps tiles from getting slimmer than SLIMMEST.
  return Math.min(WIDEST, room / (fit >= count ? count : Math.floor(fit - 0.5) + 0.5));
}

/** Leads to the two great places, and shows or hides what is marked on the chart. */
export function Legend({ hidden, onToggle, onHome, onCrib, inClan, pins }: Props) {
  // Gives a tile its state and its press together, so both are sure to speak of the same layer.
  const layer = (name: Layer) => ({ on: !hidden.has(name), onPress: () => onToggle(name) });
  const numeral = (
    <T display size={18} style={s.level}>
      IV
    </T>
  );
  const tiles: TileProps[] = [
    { label: "Royal Crib", face: <Icon name="crib" size={34} />, on: true, onPress: onCrib },
    { label: "My Playhouse", face: <Icon name="castle" size={32} />, on: true, onPress: onHome },
    { label: "Levels", face: numeral, ...layer("levels") },
    ...(inClan ? [{ label: "Clan", face: <Glyph icon="🐝" size={24} />, ...layer("clan") }] : []),
    { label: `My Pins ${pins}`, face: <Glyph icon="📍" size={26} />, ...layer("pins") },
  ];
  // The row's padding on both sides is taken off first; without that, tiles meant to fit would
  // overflow by 2 * EDGE.
  const width = tileWidth(useWindowDimensions().width - 2 * EDGE, tiles.length);
  return (
    <View style={s.legend}>
      <T display light center size={14}>
        LEGEND
      </T>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={s.row}>
        {tiles.map((tile, i) => (
          <View key={i} style={{ width }}>
            <Tile {...tile} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

type TileProps = { label: string; face: ReactNode; on: boolean; onPress: () => void };

const Tile = ({ label, face, on, onPress }: TileProps) => (
  <Pressy
    accessibilityRole="button"
    accessibilityState={{ selected: on }}
    accessibilityLabel={label}
    style={s.tile}
    onPress={onPress}
  >
    <View style={[s.face, on && s.on]}>{face}</View>
    <T bold center size={12} numberOfLines={1} style={on ? s.lit : s.dark}>
      {label}
    </T>
  </Pressy>
);

/**
 * flexGrow lets the row fill the screen, so tiles capped at WIDEST sit in the middle. The
 * transparent border holds the place of the green one, so a face doesn't change size when
 * switched.
 */
const s = StyleSheet.create({
  legend: { gap: 4, paddingVertical: space.sm, backgroundColor: colors.woodDark },
  row: { flexGrow: 1, justifyContent: "center", paddingHorizontal: EDGE },
  tile: { alignItems: "center", gap: 3 },
  face: {
    width: 46,
    height: 46,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 23,
    borderWidth: 3,
    borderColor: "transparent",
    backgroundColor: colors.white,
  },
  on: { borderColor: "#3fbf7f" },
  lit: { color: "#8ef0a8" },
  dark: { color: colors.inkSoft },
  level: { color: RING },
});
