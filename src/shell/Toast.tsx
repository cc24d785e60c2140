import { StyleSheet, View } from "react-native";
import Animated, { FadeInUp, FadeOutUp, LayoutAnimationConfig } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useGame } from "@/client/game";
import { setCoachTop, useCoach } from "@/ui/coach";
import { Pressy } from "@/ui/motion/anim";
import { T } from "@/ui/text/Text";
import { colors, layers, radius, space } from "@/ui/theme";

/** The game's one short message, drawn in whichever window is on top. */
export function Toast({ host = "root" }: { host?: string }) {
  const toast = useGame((game) => game.toast);
  const onTop = useCoach(({ hosts }) => hosts[hosts.length - 1] === host);
  const { top } = useSafeAreaInsets();
  const error = toast?.kind === "error";

  return (
    // on Android, a toast that goes in its own time would hold up the window that closes around it
    <LayoutAnimationConfig skipExiting>
      {/* screen readers tell only what changes in a region that is there already */}
      <View accessibilityLiveRegion="polite" style={[styles.place, { top: top + 64 }]}>
        {toast && onTop && (
          <Animated.View key={toast.id} entering={FadeInUp} exiting={FadeOutUp}>
            <Pressy
              squish={1}
              testID="toast"
              onPress={() => useGame.setState({ toast: null })}
              style={[styles.label, { backgroundColor: error ? colors.red : colors.parchment }]}
            >
              <T display center light={error} size={15}>
                {toast.text}
              </T>
            </Pressy>
          </Animated.View>
        )}
      </View>
    </LayoutAnimationConfig>
  );
}

setCoachTop(Toast);

const styles = StyleSheet.create({
  place: {
    position: "absolute",
    left: space.lg,
    right: space.lg,
    alignItems: "center",
    ...layers.toast,
    pointerEvents: "box-none",
  },
  label: {
    borderWidth: 3,
    borderBottomWidth: 6,
    borderColor: colors.outline,
    borderRadius: radius.md,
    paddingHorizontal: space.lg,
    paddingVertical: space.sm,
    boxShadow: "0 4px 8px rgba(0,0,0,0.4)",
  },
});
