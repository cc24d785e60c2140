import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";
import { CountBadge } from "../CountBadge";
import { Pressy } from "../motion/anim";
import { useScaled } from "../scale";
import { Icon } from "../text/Glyph";
import type { IconName } from "../text/icons";
import { colors, shadows, space } from "../theme";

/** Before scaling. */
export const HUD_TILE_WIDTH = 56;
export const HUD_TILE_HEIGHT = 50;

/** The face of everything in the HUD that can be pressed, top to bottom. */
export const TILE_FACE = {
  colors: ["#ffffff", "#e6ebf4", "#c9d3e4"],
  locations: [0, 0.55, 1],
} as const;

type Props = {
  onPress?: () => void;
  label?: string;
  /** How much waits behind the tile; 0 and "" show nothing. */
  badge?: number | string;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
};

/** The square button of the HUD: a domed face on a darker lip. */
export function HudTile({
  onPress,
  label,
  badge,
  width = HUD_TILE_WIDTH,
  height = HUD_TILE_HEIGHT,
  style,
  testID,
  children,
}: Props) {
  const scaled = useScaled();
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={label}
      testID={testID}
      onPress={onPress}
      style={[s.body, { width: scaled(width), height: scaled(height) }, style]}
    >
      <LinearGradient {...TILE_FACE} style={s.face}>
        <View style={s.shine} />
        {children}
      </LinearGradient>
      <CountBadge count={badge} style={s.badge} />
    </Pressy>
  );
}

/** The picture on most tiles. */
export function HudIcon({ name }: { name: IconName }) {
  return <Icon name={name} size={useScaled()(38)} />;
}

const column: ViewStyle = {
  position: "absolute",
  bottom: space.sm,
  gap: space.sm + 2,
  pointerEvents: "box-none",
};

/** The columns in the corners of the City and the Map: bubbles in the upper left one, tiles in the lower ones. */
export const hudColumns = StyleSheet.create({
  bubbles: {
    alignItems: "flex-start",
    gap: space.sm,
    paddingVertical: space.sm,
    paddingLeft: space.sm,
    pointerEvents: "box-none",
  },
  left: { ...column, left: space.sm, alignItems: "flex-start" },
  right: { ...column, right: space.sm, alignItems: "flex-end" },
});

const s = StyleSheet.create({
  body: {
    paddingBottom: 4,
    borderRadius: 13,
    borderWidth: 2,
    borderColor: colors.outline,
    backgroundColor: "#7f8db0",
    ...shadows.small,
  },
  face: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 10,
    overflow: "hidden",
  },
  shine: {
    position: "absolute",
    top: 2,
    left: 5,
    right: 5,
    height: 5,
    borderRadius: 3,
    backgroundColor: colors.white,
    opacity: 0.9,
    pointerEvents: "none",
  },
  badge: { top: -8, right: -6 },
});
