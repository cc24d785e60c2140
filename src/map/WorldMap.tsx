/*
 * Shows a still screen in place of the world: an icon and one line of text on a plain ground, with
 * the scene's HUD placed last so that it lies over them. It takes no props and keeps no state.
 */
import { StyleSheet, View } from "react-native";
import { SceneHud } from "@/scene/SceneHud";
import { SceneReport } from "@/scene/SceneReport";
import { Glyph } from "@/ui/Glyph";
import { T } from "@/ui/Text";
import { colors, space } from "@/ui/theme";

/** The Map tab. The world itself is not drawn yet. */
export function WorldMap() {
  return (
    <View style={s.ground} testID="map">
      <SceneReport scene="map" />
      <Glyph icon="map" size={120} />
      <T display light center size={20}>
        The Rizidevizur is still being painted.
      </T>
      <SceneHud />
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
});
