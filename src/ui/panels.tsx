import { LinearGradient } from "expo-linear-gradient";
import { useState, type ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";
import { T } from "./text/Text";
import { colors, radius, shadows, space } from "./theme";

const PANELS = {
  parchment: { face: colors.parchment, ledge: colors.parchmentDark, border: colors.outline },
  wood: { face: colors.woodLight, ledge: colors.wood, border: colors.outline },
  danger: { face: "#ffd4c4", ledge: "#f2a48d", border: colors.redDark },
};

type PanelProps = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  variant?: keyof typeof PANELS;
};

/** A framed box on a ledge, for use inside screens. */
export function Panel({ children, style, variant = "parchment" }: PanelProps) {
  const { face, ledge, border } = PANELS[variant] ?? PANELS.parchment;
  return (
    <View style={[s.panel, { backgroundColor: face, borderColor: border }, style]}>
      <View pointerEvents="none" style={[s.ledge, { backgroundColor: ledge }]} />
      {children}
    </View>
  );
}

/** The light box that groups what belongs together, on parchment or on a window's pale ground. */
export function Paper({ style, ...view }: ViewProps) {
  return <View {...view} style={[s.paper, style]} />;
}

const PLANKS = Array.from({ length: 14 }, (_, i) => i);

/** Wooden planks behind a whole screen. */
export function ScreenBg({ children }: { children?: ReactNode }) {
  return (
    <LinearGradient colors={[colors.wood, colors.woodDark]} style={s.fill}>
      <View pointerEvents="none" style={s.planks}>
        {PLANKS.map((i) => (
          <View key={i} style={s.plank} />
        ))}
      </View>
      {children}
    </LinearGradient>
  );
}

type RibbonProps = { title: string; color?: string; dark?: string; size?: number };

/** A title on a banner with a tail at either side. */
export function Ribbon({
  title,
  color = colors.red,
  dark = colors.redDark,
  size = 20,
}: RibbonProps) {
  const [height, setHeight] = useState(0);
  return (
    <View style={s.ribbon} onLayout={(event) => setHeight(event.nativeEvent.layout.height)}>
      <RibbonTails height={height} color={dark} />
      <View style={[s.ribbonBand, { backgroundColor: color }]}>
        <View style={s.ribbonShine} />
        <T display light size={size} numberOfLines={1}>
          {title}
        </T>
      </View>
    </View>
  );
}

const TAIL = 30;
/** How far each side of a tail is moved up or down: a slant of 12 degrees. */
const SLANT = (TAIL / 2) * Math.tan((12 * Math.PI) / 180);

/**
 * The two ends that hang out behind a ribbon's band; they stand before it in a box that is `height` high.
 * Drawn as shapes, since Android does not skew views.
 */
function RibbonTails({ height, color }: { height: number; color: string }) {
  if (!height) return null;
  const top = 10 + 1.5;
  const bottom = height + 6 - 1.5;
  const [left, right] = [1.5, TAIL - 1.5];
  const shape = `M${left} ${top + SLANT}L${right} ${top - SLANT}V${bottom - SLANT}L${left} ${bottom + SLANT}Z`;
  return [s.tailLeft, s.tailRight].map((side, i) => (
    <Svg key={i} width={TAIL} height={height + 12} style={[s.tail, side]}>
      <Path d={shape} fill={color} stroke={colors.outline} strokeWidth={3} strokeLinejoin="round" />
    </Svg>
  ));
}

const s = StyleSheet.create({
  panel: {
    borderRadius: radius.md,
    borderWidth: 3,
    padding: space.md,
    paddingBottom: 16,
    gap: space.sm,
    overflow: "hidden",
    ...shadows.raised,
  },
  ledge: { position: "absolute", left: 0, right: 0, bottom: 0, height: 5 },
  paper: {
    gap: 6,
    padding: space.sm,
    borderRadius: radius.md,
    borderWidth: 2.5,
    borderColor: colors.parchmentDeep,
    backgroundColor: colors.paper,
  },
  fill: { flex: 1 },
  planks: { ...StyleSheet.absoluteFill, overflow: "hidden" },
  plank: {
    height: 70,
    borderTopWidth: 1,
    borderTopColor: "rgba(255,255,255,0.06)",
    borderBottomWidth: 2,
    borderBottomColor: "rgba(0,0,0,0.18)",
  },
  ribbon: { alignItems: "center", paddingHorizontal: 18 },
  tail: { position: "absolute", top: 0 },
  tailLeft: { left: 4 },
  tailRight: { right: 4, transform: [{ scaleX: -1 }] },
  ribbonBand: {
    alignSelf: "stretch",
    alignItems: "center",
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderRadius: radius.sm,
    borderWidth: 3,
    borderColor: colors.outline,
    overflow: "hidden",
    ...shadows.raised,
  },
  ribbonShine: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    height: "45%",
    backgroundColor: "rgba(255,255,255,0.18)",
  },
});
