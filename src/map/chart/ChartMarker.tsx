/*
 * Draws one sign on the chart: a round bubble with a face, a small tip under it and perhaps a
 * label. The kind of the marker picks both the border colour and the face. The caller gives the
 * point on the chart and an animated style that undoes the chart's zoom; the box is laid out so
 * that this scaling leaves its bottom centre on the point.
 */
import { StyleSheet, View } from "react-native";
import Animated, { type AnimatedStyle } from "react-native-reanimated";
import type { ViewStyle } from "react-native";
import { Avatar } from "@/ui/pictures/Avatar";
import { Glyph, Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, shadows } from "@/ui/theme";
import { BUBBLE, type Marker } from "./markers";

/**
 * Keyed by the marker's kind, so a new kind doesn't compile until it has a colour here.
 */
const BORDERS: Record<Marker["kind"], string> = {
  home: colors.outline,
  crib: "#ffc83a",
  hive: "#d9a400",
  mate: colors.green,
  pin: "#2a9d8f",
};

/**
 * The icon is used for pins alone, with 📍 when none is given; the other kinds have fixed faces or
 * an avatar.
 */
function MarkerFace({ marker: { kind, avatar, icon = "📍" } }: { marker: Marker }) {
  if (kind === "home") return <Icon name="castle" size={30} />;
  if (kind === "crib") return <Icon name="crib" size={34} />;
  if (kind === "mate") return <Avatar avatar={avatar} size={34} />;
  return <Glyph icon={kind === "hive" ? "🐝" : icon} size={24} />;
}

type Props = {
  marker: Marker;
  /** The point of the chart on which it stands. */
  x: number;
  y: number;
  /** Keeps its size while the chart grows. */
  upright: AnimatedStyle<ViewStyle>;
};

/** A bubble that points at its tile. */
export function ChartMarker({ marker, x, y, upright }: Props) {
  const color = BORDERS[marker.kind];
  return (
    <Animated.View style={[s.marker, { left: x - WIDTH / 2, top: y - HEIGHT }, upright]}>
      <View style={[s.bubble, { borderColor: color }]}>
        <MarkerFace marker={marker} />
      </View>
      <View style={[s.tip, { borderTopColor: color }]} />
      {marker.label && (
        <T light center size={10} numberOfLines={1} style={s.label}>
          {marker.label}
        </T>
      )}
    </Animated.View>
  );
}

/**
 * Half of it is taken from x, which centres the box: a point at x 200 gives left 150.
 */
const WIDTH = 100;
/**
 * Taken from y as a whole, so the box ends at the point. Bubble and tip need 44 + 10 - 1 = 53,
 * which leaves 27 for the label.
 */
const HEIGHT = 80;

/**
 * Content is pushed to the bottom and scaled from there; with another transformOrigin the signs
 * would drift off their tiles during a zoom. Touches pass through to the sheet, which finds the
 * marker itself.
 */
const s = StyleSheet.create({
  marker: {
    position: "absolute",
    width: WIDTH,
    height: HEIGHT,
    alignItems: "center",
    justifyContent: "flex-end",
    transformOrigin: "bottom",
    pointerEvents: "none",
  },
  bubble: {
    width: BUBBLE,
    height: BUBBLE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BUBBLE / 2,
    borderWidth: 3,
    backgroundColor: colors.white,
    ...shadows.small,
  },
  tip: {
    marginTop: -1,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderTopWidth: 10,
    borderLeftColor: "transparent",
    borderRightColor: "transparent",
  },
  label: { maxWidth: WIDTH },
});
