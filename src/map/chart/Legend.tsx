import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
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

/** Leads to the two great places, and shows or hides what is marked on the chart. */
export function Legend({ hidden, onToggle, onHome, onCrib, inClan, pins }: Props) {
  const layer = (name: Layer) => ({ on: !hidden.has(name), onPress: () => onToggle(name) });
  return (
    <View style={s.legend}>
      <T display light center size={14}>
        LEGEND
      </T>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={s.row}>
        <Tile label="Royal Crib" on onPress={onCrib}>
          <Icon name="crib" size={34} />
        </Tile>
        <Tile label="My Playhouse" on onPress={onHome}>
          <Icon name="castle" size={32} />
        </Tile>
        <Tile label="Levels" {...layer("levels")}>
          <T display size={18} style={s.level}>
            IV
          </T>
        </Tile>
        {inClan && (
          <Tile label="Clan" {...layer("clan")}>
            <Glyph icon="🐝" size={24} />
          </Tile>
        )}
        <Tile label={`My Pins ${pins}`} {...layer("pins")}>
          <Glyph icon="📍" size={26} />
        </Tile>
      </ScrollView>
    </View>
  );
}

type TileProps = { label: string; on: boolean; onPress: () => void; children: ReactNode };

const Tile = ({ label, on, onPress, children }: TileProps) => (
  <Pressy
    accessibilityRole="button"
    accessibilityState={{ selected: on }}
    accessibilityLabel={label}
    style={s.tile}
    onPress={onPress}
  >
    <View style={[s.face, on && s.on]}>{children}</View>
    <T bold center size={12} numberOfLines={1} style={on ? s.lit : s.dark}>
      {label}
    </T>
  </Pressy>
);

const s = StyleSheet.create({
  legend: { gap: 4, paddingVertical: space.sm, backgroundColor: colors.woodDark },
  row: { flexGrow: 1, justifyContent: "center", paddingHorizontal: space.sm },
  tile: { width: 100, alignItems: "center", gap: 3 },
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
