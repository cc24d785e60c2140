import { View } from "react-native";
import { Picture } from "@/ui/Picture";
import type { Sprite } from "@/ui/sprites";

/** The square of a picture that the building fills; the rest is room for towers and shadows in the City. */
const FILLED = { left: 0.125, top: 0.07, side: 0.75 };

/** A building without the empty edges of its picture. */
export function BuildingPicture({ sprite, size }: { sprite: Sprite; size: number }) {
  const height = size / FILLED.side;
  const width = height * sprite.aspect;
  const edges = { marginLeft: -FILLED.left * width, marginTop: -FILLED.top * height };
  return (
    <View style={{ width: size * sprite.aspect, height: size }}>
      <Picture source={sprite.source} style={[{ width, height }, edges]} />
    </View>
  );
}
