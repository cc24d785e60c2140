import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { space } from "@/ui/theme";
import { CityTimersButton } from "@/buildings/jobs/CityTimers";
import { CribBubble } from "@/quests/crib/CribBubble";
import { HUD_LEFT, HUD_RIGHT } from "@/ui/hud/HudTile";
import { QuestBanner } from "@/quests/QuestBanner";
import { ShopButton } from "@/shop/ShopButton";

/** The bubbles and tiles in the corners of City and Map. `children` stand above the shop. */
export function SceneHud({ children }: { children?: ReactNode }) {
  return (
    <>
      <View style={s.bubbles}>
        <QuestBanner />
        <CribBubble />
      </View>
      <View style={HUD_LEFT}>
        <CityTimersButton />
      </View>
      <View style={HUD_RIGHT}>
        {children}
        <ShopButton />
      </View>
    </>
  );
}

const s = StyleSheet.create({
  bubbles: {
    position: "absolute",
    top: space.sm,
    left: space.sm,
    gap: space.sm,
    pointerEvents: "box-none",
  },
});
