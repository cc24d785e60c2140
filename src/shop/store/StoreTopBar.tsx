/*
 * Draws the bar at the top of the shop: one pill per resource with its current amount, then a
 * close button that goes back. The amounts come from a live hook inside the purse, so a change
 * there redraws the pills and not the button.
 */
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useLiveResources } from "@/client/live";
import { RESOURCE_TYPES } from "@/rules";
import { CoachSpot } from "@/ui/coach";
import { StockFigure } from "@/ui/hud/StockFigure";
import { Pressy } from "@/ui/motion/anim";
import { useScaled } from "@/ui/scale";
import { formatCompact } from "@/ui/text/format";
import { Icon, Mark } from "@/ui/text/Glyph";
import { colors, shadows, space } from "@/ui/theme";
import { goBack } from "@/ui/ways/goTo";

/** What the player can pay with, and the way out. */
export function StoreTopBar() {
  // The inset keeps the bar's contents out from under the status bar or a notch, while its
  // background still reaches the top of the screen.
  const { top } = useSafeAreaInsets();
  // The coach spot fills the close button, so it has the same bounds as what the player should
  // press.
  return (
    <View style={[s.bar, { paddingTop: top + 6 }]}>
      <Purse />
      <Pressy
        accessibilityRole="button"
        accessibilityLabel="Close"
        testID="close"
        style={s.close}
        onPress={goBack}
      >
        <Mark mark="close" size={28} color={colors.red} />
        <CoachSpot id="close" style={StyleSheet.absoluteFill} />
      </Pressy>
    </View>
  );
}

/**
 * Returns a bare array, which makes each pill a direct child of the bar: they share the width left
 * beside the button equally.
 */
function Purse() {
  const live = useLiveResources();
  const scaled = useScaled();
  // Before there is live data each pill shows an ellipsis, so the bar has its full shape from the
  // start.
  return RESOURCE_TYPES.map((resource) => (
    <View key={resource} style={s.pill}>
      <Icon name={resource} size={scaled(28)} style={s.icon} />
      <StockFigure text={live ? formatCompact(live.resources[resource]) : "…"} />
    </View>
  ));
}

/**
 * The icons hang out of their pills on the left by a negative offset. The bar's left padding of 16
 * and gap of 13 leave room for them, so these numbers belong together.
 */
const s = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: 13,
    paddingLeft: 16,
    paddingRight: space.sm,
    paddingBottom: 6,
    backgroundColor: colors.woodDeep,
  },
  pill: {
    flex: 1,
    height: 30,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    paddingRight: 5,
    borderRadius: 15,
    borderWidth: 2,
    borderColor: colors.outline,
    backgroundColor: "rgba(0,0,0,0.6)",
    ...shadows.sunken,
  },
  icon: { position: "absolute", left: -14 },
  close: {
    width: 48,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 12,
    borderWidth: 2.5,
    borderBottomWidth: 5,
    borderColor: colors.outline,
    backgroundColor: "#dfe3ec",
  },
});
