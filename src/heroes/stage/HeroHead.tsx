/*
 * Draws two separate parts of the hero screen: a top row with the strength and two buttons, and a
 * line that names the rarity. Both get what they show through props and keep no state. The grid
 * button calls back to the parent, while the close button leaves by the app's own navigation.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { RARITY_INFO, type HeroRarity } from "@/rules";
import { CoachSpot } from "@/ui/coach";
import { HudTile } from "@/ui/hud/HudTile";
import { Glyph, Mark } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { goBack } from "@/ui/ways/goTo";
import { accents } from "../parts/look";

/** How strong the hero on the stage is, the way to all heroes, and the way out. */
export function HeroHead({ strength, onGrid }: { strength: number; onGrid: () => void }) {
  // `strength` is a share, not a percentage: 0.256 reads as 25.6%. The coach spot fills the same
  // box as the close button, so it matches the button's place and size.
  return (
    <View style={s.head}>
      <Glyph icon="⚔️" size={34} />
      <View style={s.strength}>
        <T display light size={32} style={s.number}>
          {`${(100 * strength).toFixed(1)}%`}
        </T>
        <T bold light size={14}>
          Hero Strength
        </T>
      </View>
      <HudTile label="All heroes" testID="all-heroes" width={50} height={46} onPress={onGrid}>
        <Glyph icon="🧸" size={28} />
      </HudTile>
      <View>
        <HudTile label="Close" testID="close" width={50} height={46} onPress={goBack}>
          <Mark mark="close" size={28} color={colors.red} />
        </HudTile>
        <CoachSpot id="close" style={StyleSheet.absoluteFill} />
      </View>
    </View>
  );
}

export function RarityLine({ rarity }: { rarity: HeroRarity }) {
  const { name, color } = RARITY_INFO[rarity];
  // Appends an alpha of zero, which needs a colour in the form #rrggbb. The line thus fades out at
  // both ends within its own hue.
  const clear = `${color}00`;
  return (
    <View style={s.rarity}>
      <LinearGradient colors={[clear, color, clear]} start={LEFT} end={RIGHT} style={s.line} />
      <View style={s.name}>
        <Glyph icon="🔥" size={18} />
        <T display light size={17} style={{ color }}>
          {name.toUpperCase()}
        </T>
      </View>
    </View>
  );
}

/**
 * Equal `y` values make the gradient run straight across. These constants stand below their
 * component, which works as they are read only when it renders.
 */
const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

const s = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", gap: space.sm, paddingHorizontal: space.md },
  strength: { flex: 1 },
  number: { color: accents.green },
  rarity: { alignItems: "center" },
  line: { alignSelf: "stretch", height: 2 },
  name: { flexDirection: "row", alignItems: "center", gap: 4, paddingTop: 3 },
});
