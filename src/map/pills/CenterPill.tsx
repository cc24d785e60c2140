import { StyleSheet } from "react-native";
import { HudTile } from "@/ui/hud/HudTile";
import { T } from "@/ui/text/Text";
import { useMapCenter } from "./mapCenter";

/** Where the map looks. */
export function CenterPill({ onPress }: { onPress: () => void }) {
  const { x = "–", y = "–" } = useMapCenter(({ tile }) => tile) ?? {};
  return (
    <HudTile
      label="Go to"
      testID="map:goto"
      width={118}
      height={40}
      style={s.pill}
      onPress={onPress}
    >
      <T display size={14} numberOfLines={1}>
        {`X: ${x}  Y: ${y}`}
      </T>
    </HudTile>
  );
}

const s = StyleSheet.create({ pill: { flexShrink: 1 } });
