import { useState, type ReactNode } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { CoachScrollView } from "../coach";
import { useLow, useShort } from "../scale";
import { Glyph } from "../text/Glyph";
import { colors, shadows, space } from "../theme";
import { GameWindow } from "./GameWindow";
import { WindowCard } from "./WindowCard";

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
  iconSize?: number;
  /** A tap beside the card does not close it. */
  firm?: boolean;
};

/** The standard dialog: a card over a dimmed screen. Closing is up to its owner. */
export function Sheet({ visible, onClose, ...card }: CardProps & { visible: boolean }) {
  return (
    <GameWindow visible={visible} onClose={onClose}>
      <Card {...card} onClose={onClose} />
    </GameWindow>
  );
}

/** The medal's disc where the window is low. */
const LOW_MEDAL = 84;

export function Card({
  title,
  onClose,
  children,
  footer,
  icon,
  bareIcon,
  iconSize = 104,
  firm,
}: CardProps) {
  const { height } = useWindowDimensions();
  const low = useLow();
  const size = useShort() && !bareIcon ? LOW_MEDAL : iconSize;
  // an empty value still asks for the medal
  const medal = icon !== undefined && !low && (
    <View style={[s.medal, { width: size, height: size }, !bareIcon && s.disc]}>
      {typeof icon === "string" ? <Glyph icon={icon} size={0.56 * size} /> : icon}
    </View>
  );
  return (
    <WindowCard
      title={title}
      medal={medal}
      medalSize={size}
      firm={firm}
      style={!low && { maxHeight: 0.76 * height }}
      onClose={onClose}
    >
      <CardBody>{children}</CardBody>
      {footer && <View style={s.footer}>{footer}</View>}
    </WindowCard>
  );
}

/** The parchment well in which a card's body scrolls. */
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
  footer: { padding: space.md, gap: space.sm, backgroundColor: colors.mist },
  medal: { alignItems: "center", justifyContent: "center" },
  disc: {
    borderRadius: 52,
    borderWidth: 6,
    borderColor: "#f2c230",
    backgroundColor: "#3c4c63",
    overflow: "hidden",
    ...shadows.raised,
  },
});
