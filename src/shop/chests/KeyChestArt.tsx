/*
 * Draws a key chest from its theme and size: the theme picks the badge, the size how much of the
 * box the chest fills. The same table of looks also holds the card colours that the shelf uses.
 */
import { StyleSheet, View } from "react-native";
import type { KeyChestSize, KeyChestTheme } from "@/rules";
import type { IconName } from "@/ui/text/icons";
import type { CardPaint } from "../store/ShelfCard";
import { ChestArt } from "./ChestArt";

export const KEY_CHEST_LOOKS: Record<KeyChestTheme, CardPaint & { badge: IconName }> = {
  troops: { face: "#e0662a", edge: "#b04814", badge: "sword" },
  research: { face: "#9b5fe0", edge: "#6c3aae", badge: "research" },
  buildings: { face: "#3fbf7a", edge: "#23874f", badge: "build" },
  monsters: { face: "#d0559a", edge: "#a3366f", badge: "ogre" },
};

/**
 * Shares of the box. In a box of 140 a medium chest is drawn at 120.4 and a big one at the full
 * 140.
 */
const KEY_CHEST_ART_SCALE: Record<KeyChestSize, number> = { small: 0.72, medium: 0.86, big: 1 };

type Props = { theme: KeyChestTheme; size: KeyChestSize; px: number };

export function KeyChestArt({ theme, size, px }: Props) {
  // The box keeps the full `px` whatever the size, and its style sets the art at the bottom, so
  // chests of different sizes stand on one line. `out` follows the box and not the scaled chest.
  return (
    <View style={[s.box, { width: px, height: px }]}>
      <ChestArt
        icon="reward"
        badge={KEY_CHEST_LOOKS[theme].badge}
        size={px * KEY_CHEST_ART_SCALE[size]}
        out={0.04 * px}
      />
    </View>
  );
}

const s = StyleSheet.create({ box: { alignItems: "center", justifyContent: "flex-end" } });
