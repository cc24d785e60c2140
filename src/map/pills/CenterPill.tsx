import { StyleSheet } from "react-native";
import { HudTile } from "@/ui/hud/HudTile";
import { T } from "@/ui/text/Text";
import { useMapCenter } from "./mapCenter";

/** Where the map looks. */
export function CenterPill({ onPress }: { onPress: () => void }) {
  return (
    <HudTile
      label="Go to"
      testID="map:goto"
      width={118}
      height={40}
      style={s.pill}
      onPress={onPress}
    >
      <Place />
    </HudTile>
  );
}

/** By itself: it changes many times a second while the map moves. */
function Place() {
  const { x = "–", y = "–" } = useMapCenter(({ tile }) => tile) ?? {};
  return (
    <T display size={14} numberOfLines={1}>
      {`X: ${x}  Y: ${y}`}
    </T>
  );
}

const s = StyleSheet.create({ pill: { flexShrink: 1 } });
