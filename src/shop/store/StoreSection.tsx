/*
 * Frames a group of shop goods in a dark panel with a ribbon banner across its top. The title and
 * a colour name go down to the banner, which looks up its gradient and the darker shade for the
 * two ribbon ends. Everything is placed by fixed offsets, so the banner's height, the section's
 * top padding and the panel's top padding have to change together.
 */
import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { T } from "@/ui/text/Text";
import { colors, shadows, space } from "@/ui/theme";

/**
 * `as const` keeps each face as a fixed pair of colours rather than a list of unknown length.
 */
const BANNER_COLORS = {
  blue: { face: ["#2f86c9", "#1d5f97"], tail: "#164b78" },
  purple: { face: ["#9b5fe0", "#6c3aae"], tail: "#4f2a85" },
  green: { face: ["#3fbf7a", "#23874f"], tail: "#1a6a3d" },
  yellow: { face: ["#f6d24a", "#e0a91c"], tail: "#a87a0c" },
} as const;

/**
 * Taken from the table, so a new entry there is at once a colour that sections accept.
 */
type BannerColor = keyof typeof BANNER_COLORS;

type Props = { title: string; color?: BannerColor; children: ReactNode };

/** One shelf under its banner. */
export function StoreSection({ title, color = "blue", children }: Props) {
  // The banner comes after the panel so that it is painted over the panel's upper edge.
  return (
    <View style={s.section}>
      <View style={s.panel}>{children}</View>
      <Banner title={title} color={color} />
    </View>
  );
}

const BANNER_HEIGHT = 44;

function Banner({ title, color }: { title: string; color: BannerColor }) {
  const { face, tail } = BANNER_COLORS[color];
  // The tails come first, so the face covers their inner ends. Each is 26 wide and starts 14
  // outside the face, which leaves 12 hidden behind it.
  return (
    <View style={s.banner}>
      <Tail color={tail} side={s.left} />
      <Tail color={tail} side={s.right} />
      <LinearGradient colors={face} style={s.face}>
        <T display light size={22} numberOfLines={1}>
          {title.toUpperCase()}
        </T>
      </LinearGradient>
    </View>
  );
}

/** Drawn, since Android does not skew views. */
function Tail({ color, side }: { color: string; side: object }) {
  // The shape is the left end, with its notch at x = 9 pointing inwards; the right end is the same
  // path mirrored by `scaleX: -1`.
  return (
    <Svg width={26} height={38} style={[s.tail, side]}>
      <Path
        d="M2 11L24 3V28L2 36L9 23Z"
        fill={color}
        stroke={colors.outline}
        strokeWidth={2.5}
        strokeLinejoin="round"
      />
    </Svg>
  );
}

/**
 * With 34 of padding above the panel and a banner 44 high, the banner overlaps the panel by 10.
 * The panel's own top padding of 20 keeps the children clear of it.
 */
const s = StyleSheet.create({
  // the banner stands half above its panel
  section: { paddingTop: 34, marginHorizontal: 4 },
  panel: {
    alignItems: "center",
    gap: 10,
    padding: space.sm,
    paddingTop: 20,
    paddingBottom: space.md,
    borderRadius: 16,
    borderWidth: 3,
    borderColor: colors.outline,
    backgroundColor: "#2b3450",
    ...shadows.raised,
  },
  banner: { position: "absolute", top: 0, left: -8, right: -8, paddingHorizontal: 10 },
  face: {
    height: BANNER_HEIGHT,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: space.md,
    borderRadius: 8,
    borderWidth: 3,
    borderColor: colors.outline,
  },
  tail: { position: "absolute", top: 14 },
  left: { left: -4 },
  right: { right: -4, transform: [{ scaleX: -1 }] },
});
