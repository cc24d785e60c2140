import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { PopIn } from "../motion/anim";
import { useLow } from "../scale";
import { T } from "../text/Text";
import { colors, narrowScale, shadows, space } from "../theme";
import { BackMark, CloseMark } from "./CloseMark";
import { useKeyboardUp } from "./KeyboardRoom";
import { TouchWall } from "./TouchWall";

type Props = {
  title: string;
  /** Keeps the title on one line: first it shrinks, then it is cut. */
  oneLine?: boolean;
  /** Below the title. */
  subtitle?: ReactNode;
  /** Stands half above the card, on the middle of its upper edge, and goes while the keyboard is up. */
  medal?: ReactNode;
  medalSize?: number;
  /** Light letters on night blue, and more room at the sides. */
  dark?: boolean;
  /** In the head's left corner. */
  left?: ReactNode;
  /** Reaches over the card's edges, such as arrows to its neighbours. */
  over?: ReactNode;
  onBack?: () => void;
  /** Where the way back leads, for those who hear the screen. */
  backLabel?: string;
  onClose: () => void;
  /** A tap beside the card does not close it. */
  firm?: boolean;
  maxWidth?: number;
  /** The card itself. */
  style?: StyleProp<ViewStyle>;
  backdropStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * A card over the dimmed screen, as high as its content: a head with title and ✖, and below it whatever
 * its owner lays out. It fills a `GameWindow`, or a route that the router shows as a window.
 */
export function WindowCard({
  title,
  oneLine,
  subtitle,
  medal,
  medalSize = 104,
  dark,
  left,
  over,
  onBack,
  backLabel,
  onClose,
  firm,
  maxWidth = 480,
  style,
  backdropStyle,
  children,
}: Props) {
  const { width } = useWindowDimensions();
  const typing = useKeyboardUp();
  const rise = medal && !typing ? medalSize / 2 : 0;
  const largest = dark ? 24 : 20;
  const lineSize = sizeFor(title, Math.min(width - 2 * (dark ? space.md : SIDE), maxWidth));
  return (
    <CardBackdrop
      onClose={firm ? undefined : onClose}
      style={[dark && s.darkBackdrop, backdropStyle]}
    >
      <PopIn style={[s.column, { maxWidth, paddingTop: rise }]}>
        <View style={[s.card, dark && s.darkCard, style]}>
          <LinearGradient
            colors={dark ? NIGHT : DAY}
            style={[s.head, oneLine && s.lowHead, rise > 0 && { paddingTop: rise + space.sm }]}
          >
            <T
              display
              center
              light={dark}
              size={oneLine ? Math.min(largest, lineSize) : largest}
              numberOfLines={oneLine ? 1 : 2}
              style={[s.title, !dark && s.ink]}
            >
              {title}
            </T>
            {subtitle}
          </LinearGradient>
          {children}
        </View>
        {rise > 0 && (
          <View pointerEvents="box-none" style={s.medal}>
            {medal}
          </View>
        )}
        <View pointerEvents="box-none" style={[s.corners, { top: rise }]}>
          {onBack && <BackMark light={dark} label={backLabel} onPress={onBack} />}
          {left && <View style={s.left}>{left}</View>}
          <CloseMark style={s.close} onPress={onClose} />
          {over}
        </View>
      </PopIn>
    </CardBackdrop>
  );
}

/** Beside a title is room for a mark in each corner. */
const SIDE_ROOM = 46;
const SIDE = 28;

/** The size at which a title fills its line. */
function sizeFor(title: string, cardWidth: number): number {
  const room = cardWidth - 2 * SIDE_ROOM - 6;
  return Math.max(14, room / (0.57 * title.length * narrowScale()));
}

const DAY = ["#fbfbfe", "#fbfbfe"] as const;
const NIGHT = ["#2d4268", "#22324f"] as const;

type BackdropProps = { onClose?: () => void; style?: StyleProp<ViewStyle>; children: ReactNode };

/** The dimmed screen behind a card, which keeps clear of the phone's bars. A tap beside it closes. */
export function CardBackdrop({ onClose, style, children }: BackdropProps) {
  const insets = useSafeAreaInsets();
  // the keyboard stands where the lower bar was
  const bottom = useKeyboardUp() ? 0 : insets.bottom;
  const edge = useLow() ? space.xs : space.md;
  const edges = { paddingTop: insets.top + edge, paddingBottom: bottom + edge };
  return (
    <View testID="card backdrop" style={[s.backdrop, edges, style]}>
      <TouchWall onPress={onClose} />
      {children}
    </View>
  );
}

const s = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: "center",
    paddingHorizontal: SIDE,
    backgroundColor: "rgba(0,0,0,0.5)",
  },
  darkBackdrop: { paddingHorizontal: space.md, backgroundColor: "rgba(8,12,20,0.6)" },
  column: { width: "100%", alignSelf: "center", flexShrink: 1, pointerEvents: "box-none" },
  card: {
    flexShrink: 1,
    borderRadius: 16,
    borderWidth: 3,
    borderColor: colors.maroonDark,
    // that of most bodies: any other shows as a hairline in the lower corners
    backgroundColor: "#7a3a4c",
    overflow: "hidden",
    ...shadows.float,
  },
  darkCard: { borderRadius: 18, borderColor: colors.outline },
  head: { alignItems: "center", gap: 2, padding: space.md },
  lowHead: { paddingVertical: 9 },
  title: { paddingHorizontal: SIDE_ROOM - space.md },
  ink: { color: colors.heading },
  medal: { position: "absolute", top: 0, left: 0, right: 0, alignItems: "center" },
  corners: { position: "absolute", left: 0, right: 0, bottom: 0 },
  close: { right: 8 },
  left: { position: "absolute", top: 10, left: 10, flexDirection: "row", gap: 6 },
});
