/*
 * Draws the game's raised buttons and its level badge. `Button` lays a title, icon or spinner on
 * `Chunky`, which supplies the ledge, the haptic tap and the rules for when a press counts;
 * `RoundButton` draws its own disc from the same paints. In both shapes, sinking shifts the face
 * down while the outer height stays the same, so the layout around a button doesn't jump when it
 * is pressed.
 */
import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from "react-native";
import { haptic } from "@/client/phone/haptics";
import { useHere } from "../KeptRow";
import { Pressy } from "../motion/anim";
import { Glyph } from "../text/Glyph";
import { T } from "../text/Text";
import { colors, radius, shadows, space, touchReach } from "../theme";

export type Variant = "primary" | "go" | "danger" | "info" | "secondary" | "white" | "purple";

/** Light top and full colour of a face, and the ledge that it stands on. */
type Paint = { top: string; face: string; base: string };

/**
 * Typed as a full record, so a new `Variant` doesn't compile until it has its paint here.
 */
const PAINTS: Record<Variant, Paint> = {
  primary: { top: "#ffe07a", face: colors.gold, base: colors.goldDark },
  go: { top: "#8ee06c", face: colors.green, base: colors.greenDark },
  danger: { top: "#ff8a6c", face: colors.red, base: colors.redDark },
  info: { top: "#7cc8f5", face: colors.blue, base: colors.blueDark },
  secondary: { top: "#5c6f92", face: colors.woodLight, base: colors.woodDeep },
  white: { top: "#ffffff", face: "#dfe5ef", base: "#8b95a8" },
  purple: { top: "#c7a6f7", face: colors.purple, base: "#6a44a8" },
};
/**
 * Takes the place of any variant's paint while a button is dimmed.
 */
const GREYED: Paint = { top: "#d6cbb8", face: "#bcae96", base: "#8c7f69" };

/**
 * The default `hitSlop` of small buttons; one given by the caller replaces it.
 */
const SMALL_REACH = touchReach(37);

type ChunkyProps = {
  variant?: Variant;
  onPress?: () => void;
  disabled?: boolean;
  /** Looks greyed out; follows `disabled` unless given. */
  dim?: boolean;
  small?: boolean;
  style?: StyleProp<ViewStyle>;
  faceStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
  hitSlop?: PressableProps["hitSlop"];
  /**
   * Required because the children may be just a picture or a spinner, which gives a screen reader
   * no name.
   */
  label: string;
  testID?: string;
};

/** A thick face on a coloured ledge that sinks under the finger. */
export function Chunky({
  variant = "go",
  onPress,
  disabled,
  dim = disabled,
  small,
  style,
  faceStyle,
  children,
  hitSlop = small ? SMALL_REACH : undefined,
  label,
  testID,
}: ChunkyProps) {
  // When this is false the button turns invisible and takes no presses, yet keeps its room in the
  // layout.
  const here = useHere();
  const paint = dim ? GREYED : PAINTS[variant];
  // Height of the visible ledge. Pressed, the padding above grows to `depth - 1` and the margin
  // below shrinks to 1: 4 + 1 equals the resting 0 + 5, and for small buttons 2 + 1 equals 0 + 3.
  const depth = small ? 3 : 5;
  // Handed on only if there is an `onPress`, so a button without a handler gives no haptic tap
  // either.
  const press = () => {
    haptic("tap");
    onPress?.();
  };
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={label}
      testID={testID}
      hitSlop={hitSlop}
      disabled={disabled || !here}
      onPress={onPress && press}
      style={[style, !here && styles.unseen]}
    >
      {({ pressed }) => (
        <View style={{ paddingTop: pressed ? depth - 1 : 0 }}>
          <View style={[styles.edge, small && styles.edgeSmall, { backgroundColor: paint.base }]}>
            <LinearGradient
              colors={[paint.top, paint.face]}
              style={[
                styles.face,
                small && styles.faceSmall,
                { marginBottom: pressed ? 1 : depth },
                faceStyle,
              ]}
            >
              <View style={styles.shine} />
              {children}
            </LinearGradient>
          </View>
        </View>
      )}
    </Pressy>
  );
}

type ButtonProps = {
  /**
   * Also serves as the accessibility label, which remains while the spinner is shown.
   */
  title: string;
  onPress?: () => void;
  disabled?: boolean;
  variant?: Variant;
  small?: boolean;
  /** Little room beside the title, for buttons that share a row. */
  slim?: boolean;
  /** Shows a spinner and takes no presses, in full colour. */
  busy?: boolean;
  style?: StyleProp<ViewStyle>;
  /** An icon name or an emoji. */
  icon?: string;
  testID?: string;
};

/**
 * The default of `disabled` matters: it reaches `Chunky` as `dim`, and an undefined `dim` would
 * fall back to `disabled || busy` there and grey out a busy button.
 */
export function Button({
  title,
  onPress,
  disabled = false,
  variant = "go",
  small,
  slim,
  busy,
  style,
  icon,
  testID,
}: ButtonProps) {
  // The white face is too light for white text or a white spinner, so both turn navy.
  const onWhite = variant === "white";
  return (
    <Chunky
      variant={variant}
      small={small}
      onPress={onPress}
      style={style}
      faceStyle={slim && styles.slim}
      disabled={disabled || busy}
      dim={disabled}
      label={title}
      testID={testID}
    >
      {busy ? (
        <ActivityIndicator color={onWhite ? colors.navy : colors.white} />
      ) : (
        <View style={styles.label}>
          {icon && <Glyph icon={icon} size={small ? 18 : 22} />}
          <T
            display
            center
            light={!onWhite}
            size={small ? 14 : 17}
            numberOfLines={2}
            style={[styles.title, onWhite && styles.titleOnWhite]}
          >
            {title}
          </T>
        </View>
      )}
    </Chunky>
  );
}

type RoundButtonProps = {
  icon: string;
  onPress?: () => void;
  /**
   * Diameter of the disc; the ledge adds 4 points to the height.
   */
  size?: number;
  variant?: Variant;
  label: string;
  testID?: string;
};

export function RoundButton({
  icon,
  onPress,
  size = 48,
  variant = "secondary",
  label,
  testID,
}: RoundButtonProps) {
  const paint = PAINTS[variant];
  // At size 48 the face is 43 wide while the disc's border leaves 42 inside. The disc clips the
  // excess, so no ledge shows at the sides.
  const faceSize = size - 5;
  return (
    <Pressy accessibilityRole="button" accessibilityLabel={label} testID={testID} onPress={onPress}>
      {({ pressed }) => {
        // Added above and taken from the disc's height, which keeps the total: 0 + 52 at rest, 3 +
        // 49 pressed. Inside the border that leaves 3 points of ledge below the face at rest and
        // none when pressed.
        const sunk = pressed ? 3 : 0;
        const disc = { width: size, height: size + 4 - sunk, borderRadius: size / 2 };
        const face = { width: faceSize, height: faceSize, borderRadius: faceSize / 2 };
        return (
          <View style={{ paddingTop: sunk }}>
            <View style={[styles.disc, disc, { backgroundColor: paint.base }]}>
              <LinearGradient colors={[paint.top, paint.face]} style={[styles.centered, face]}>
                <Glyph icon={icon} size={0.55 * size} />
              </LinearGradient>
            </View>
          </View>
        );
      }}
    </Pressy>
  );
}

export function LevelBadge({
  level,
  color = colors.gold,
  size = 26,
}: {
  level: number;
  color?: string;
  size?: number;
}) {
  // Half the size as radius makes it a circle. The number shrinks from three digits on so that it
  // fits: at size 26 it is about 14 points high below level 100 and about 11 from there.
  const circle = { width: size, height: size, borderRadius: size / 2, backgroundColor: color };
  return (
    <View style={[styles.centered, styles.badge, circle]}>
      <T display light size={(level < 100 ? 0.55 : 0.42) * size}>
        {level}
      </T>
    </View>
  );
}

/**
 * `edge` and `disc` need their hidden overflow to cut the gradient to the rounded outline. `disc`
 * centres its face only sideways, so the face stays at the top and the ledge shows below it.
 */
export const styles = StyleSheet.create({
  unseen: { opacity: 0 },
  row: { flexDirection: "row", alignItems: "center" },
  centered: { alignItems: "center", justifyContent: "center" },
  edge: {
    borderRadius: radius.md,
    borderWidth: 3,
    borderColor: colors.outline,
    overflow: "hidden",
    ...shadows.raised,
  },
  edgeSmall: { borderRadius: 10, borderWidth: 2.5 },
  face: {
    minHeight: 44,
    paddingHorizontal: space.lg,
    alignItems: "center",
    justifyContent: "center",
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
  },
  faceSmall: {
    minHeight: 30,
    paddingHorizontal: 10,
    borderBottomLeftRadius: 7,
    borderBottomRightRadius: 7,
  },
  slim: { paddingHorizontal: 4 },
  shine: {
    position: "absolute",
    top: 3,
    left: 8,
    right: 8,
    height: 6,
    borderRadius: 3,
    backgroundColor: "rgba(255,255,255,0.4)",
  },
  label: {
    maxWidth: "100%",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 5,
  },
  title: { flexShrink: 1 },
  titleOnWhite: { color: colors.navy },
  disc: {
    alignItems: "center",
    borderWidth: 3,
    borderColor: colors.outline,
    overflow: "hidden",
    ...shadows.raised,
  },
  badge: { borderWidth: 2.5, borderColor: colors.outline, ...shadows.small },
});
