import { View } from "react-native";
import { Picture } from "./Picture";
import type { Sprite } from "./pictures";

const WHOLE = { left: 0, top: 0, width: 1, height: 1 };

/** A picture that stands alone, as large as fits a square: without the air that surrounds buildings. */
export function LonePicture({ sprite, size }: { sprite: Sprite; size: number }) {
  const { source, aspect, solid = WHOLE } = sprite;
  const height = size / Math.max(solid.width * aspect, solid.height);
  const width = height * aspect;
  const left = (size - solid.width * width) / 2 - solid.left * width;
  const top = size - (solid.top + solid.height) * height;
  return (
    <View style={{ width: size, height: size }}>
      <Picture source={source} style={{ position: "absolute", left, top, width, height }} />
    </View>
  );
}
