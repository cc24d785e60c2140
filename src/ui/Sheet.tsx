import { useState, type ReactNode } from "react";
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { PopIn } from "./anim";
import { CloseMark } from "./CloseMark";
import { CoachScrollView } from "./coach";
import { GameWindow } from "./GameWindow";
import { Glyph } from "./Glyph";
import { T } from "./Text";
import { TouchWall } from "./TouchWall";
import { colors, shadows, space } from "./theme";

type CardProps = {
  title: string;
  onClose: () => void;
  children?: ReactNode;
  /** Buttons under the body; they never scroll away. */
  footer?: ReactNode;
  /** A symbol or picture in a medal on the card's top edge. */
  icon?: ReactNode;
  /** Leaves out the medal's disc. */
  bareIcon?: boolean;
};

const MEDAL = 104;
/** The medal sits half over the card's top edge. */
const OVERLAP = MEDAL / 2;

/** The height that a card may reach, in points. */
export function cardHeight(windowHeight: number, insets: number, medal: boolean): number {
  const free = windowHeight - insets - 2 * space.md - (medal ? OVERLAP : 0);
  return Math.min(0.76 * windowHeight, free);
}

/** The standard dialog: a card over a dimmed screen. Closing is up to its owner. */
export function Sheet({ visible, onClose, ...card }: CardProps & { visible: boolean }) {
  return (
    <GameWindow coach visible={visible} onClose={onClose}>
      <Card {...card} onClose={onClose} />
    </GameWindow>
  );
}

export function Card({ title, onClose, children, footer, icon, bareIcon }: CardProps) {
  // an empty value still asks for the medal
  const medal = icon !== undefined;
  return (
    <CardBackdrop onClose={onClose}>
      <PopIn pointerEvents="box-none" style={[s.column, medal && s.columnWithMedal]}>
        <CardFrame medal={medal}>
          <View style={[s.head, medal && s.headWithMedal]}>
            <T display center size={20} numberOfLines={2} style={s.title}>
              {title}
            </T>
          </View>
          <CardBody>{children}</CardBody>
          {footer && <View style={s.footer}>{footer}</View>}
        </CardFrame>
        {medal && (
          <View pointerEvents="box-none" style={s.medalLayer}>
            <View style={[s.medal, !bareIcon && s.disc]}>
              {typeof icon === "string" ? <Glyph icon={icon} size={58} /> : icon}
            </View>
          </View>
        )}
        <CloseMark coach size={34} style={[s.close, medal && s.closeWithMedal]} onPress={onClose} />
      </PopIn>
    </CardBackdrop>
  );
}

type BackdropProps = { onClose: () => void; style?: StyleProp<ViewStyle>; children: ReactNode };

/** The dimmed screen behind a card, which keeps clear of the phone's bars. A tap beside it closes. */
export function CardBackdrop({ onClose, style, children }: BackdropProps) {
  const insets = useSafeAreaInsets();
  const edges = { paddingTop: insets.top + space.md, paddingBottom: insets.bottom + space.md };
  return (
    <View style={[s.backdrop, edges, style]}>
      <TouchWall onPress={onClose} />
      {children}
    </View>
  );
}

/** The card itself: as high as its content, up to most of the screen. */
export function CardFrame({ medal = false, children }: { medal?: boolean; children: ReactNode }) {
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const maxHeight = cardHeight(window.height, insets.top + insets.bottom, medal);
  return <View style={[s.card, { maxHeight }]}>{children}</View>;
}

export function CardBody({ children }: { children: ReactNode }) {
  const [visibleHeight, setVisibleHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const scrolls = visibleHeight > 0 && contentHeight > visibleHeight + 2;
  return (
    <View style={s.band}>
      <View style={[s.well, scrolls && s.clipped]}>
        <CoachScrollView
          testID="card body"
          scrollEnabled={scrolls}
          showsVerticalScrollIndicator={scrolls}
          bounces={false}
          overScrollMode="never"
          keyboardShouldPersistTaps="handled"
          style={[s.scroll, !scrolls && s.unclipped]}
          contentContainerStyle={s.body}
          onLayout={(event) => setVisibleHeight(event.nativeEvent.layout.height)}
          onContentSizeChange={(_, height) => setContentHeight(height)}
        >
          {children}
        </CoachScrollView>
      </View>
    </View>
  );
}

const s = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: "center",
    paddingHorizontal: 28,
    backgroundColor: "rgba(0,0,0,0.5)",
  },
  column: { width: "100%", maxWidth: 480, alignSelf: "center", flexShrink: 1 },
  columnWithMedal: { paddingTop: OVERLAP },
  card: {
    flexShrink: 1,
    borderRadius: 16,
    borderWidth: 3,
    borderColor: colors.maroonDark,
    backgroundColor: "#d9ecfb",
    overflow: "hidden",
    ...shadows.float,
  },
  head: { padding: space.md, backgroundColor: "#fbfbfe" },
  headWithMedal: { paddingTop: OVERLAP + space.sm },
  title: { color: "#3b3a7c", paddingHorizontal: 36 },
  band: { flexShrink: 1, padding: space.sm, backgroundColor: "#7a3a4c" },
  well: {
    flexShrink: 1,
    borderRadius: 12,
    borderWidth: 3,
    borderColor: "#d9c58f",
    backgroundColor: colors.parchment,
    ...shadows.sunken,
  },
  clipped: { overflow: "hidden" },
  // a scroll view would grow to fill its parent
  scroll: { flexGrow: 0, flexShrink: 1 },
  unclipped: { overflow: "visible" },
  // the well's padding scrolls with the body, so that shadows at the edges are not cut
  body: { padding: space.md, gap: space.md },
  footer: { padding: space.md, gap: space.sm, backgroundColor: "#d9ecfb" },
  medalLayer: { position: "absolute", top: 0, left: 0, right: 0, alignItems: "center" },
  medal: { width: MEDAL, height: MEDAL, alignItems: "center", justifyContent: "center" },
  disc: {
    borderRadius: MEDAL / 2,
    borderWidth: 6,
    borderColor: "#f2c230",
    backgroundColor: "#3c4c63",
    overflow: "hidden",
    ...shadows.raised,
  },
  close: { top: 10, zIndex: 10, elevation: 10 },
  closeWithMedal: { top: OVERLAP + 8 },
});
