import { StyleSheet, View } from "react-native";
import { CityTimersButton } from "@/shell/CityTimers";
import { CribBubble } from "@/shell/CribBubble";
import { HUD_LEFT, HUD_RIGHT } from "@/shell/HudTile";
import { QuestBanner } from "@/shell/QuestBanner";
import { ShopButton } from "@/shell/ShopButton";
import { useReportScene } from "@/shell/useReportScene";
import { Glyph } from "@/ui/Glyph";
import { T } from "@/ui/Text";
import { colors, space } from "@/ui/theme";

export default function MapScreen() {
  useReportScene("map", true);
  return (
    <View style={s.ground} testID="map">
      <Glyph icon="map" size={120} />
      <T display light center size={20}>
        The Rizidevizur is still being painted.
      </T>
      <View style={s.bubbles}>
        <QuestBanner />
        <CribBubble />
      </View>
      <View style={HUD_LEFT}>
        <CityTimersButton />
      </View>
      <View style={HUD_RIGHT}>
        <ShopButton />
      </View>
    </View>
  );
}

const s = StyleSheet.create({
  ground: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: space.lg,
    padding: space.xl,
    backgroundColor: colors.grassDark,
  },
  bubbles: {
    position: "absolute",
    top: space.sm,
    left: space.sm,
    gap: space.sm,
    pointerEvents: "box-none",
  },
});
