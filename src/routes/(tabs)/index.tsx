import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { CityScene } from "@/city/CityScene";
import { useGame } from "@/client/game";
import { BUILDINGS, type BuildingType } from "@/rules";
import { CityTimersButton } from "@/shell/CityTimers";
import { CribBubble } from "@/shell/CribBubble";
import { HUD_LEFT, HUD_RIGHT } from "@/shell/HudTile";
import { QuestBanner } from "@/shell/QuestBanner";
import { ShopButton } from "@/shell/ShopButton";
import { Sheet } from "@/ui/Sheet";
import { T } from "@/ui/Text";
import { space } from "@/ui/theme";

export default function CityScreen() {
  const [building, setBuilding] = useState<BuildingType | null>(null);
  const request = useGame((game) => game.buildingRequest);
  const [answered, setAnswered] = useState(request);
  if (request !== answered) {
    setAnswered(request);
    if (request) setBuilding(request.type);
  }

  return (
    <View style={s.screen}>
      <CityScene onBuilding={setBuilding} />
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
      {building && (
        <Sheet visible title={BUILDINGS[building].name} onClose={() => setBuilding(null)}>
          <T center>{BUILDINGS[building].name}</T>
        </Sheet>
      )}
    </View>
  );
}

const s = StyleSheet.create({
  screen: { flex: 1 },
  bubbles: {
    position: "absolute",
    top: space.sm,
    left: space.sm,
    gap: space.sm,
    pointerEvents: "box-none",
  },
});
