/*
 * Lays out a panel with a title row, a fixed head, a scrolling middle and a fixed action below.
 * Window size decides two things: whether the panel's height is capped, and whether the fine print
 * stays in sight or scrolls with the content. The panel keeps no state of its own and hands the
 * back press to its caller.
 */
import type { ReactNode } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { CoachScrollView } from "@/ui/coach";
import { Pressy } from "@/ui/motion/anim";
import { useLow, useShort } from "@/ui/scale";
import { T } from "@/ui/text/Text";
import { space } from "@/ui/theme";
import { accents, ground } from "./look";

type Props = {
  title: string;
  onBack: () => void;
  /** What never scrolls away, above and below the rest. */
  head?: ReactNode;
  action?: ReactNode;
  /** Fine print. */
  footer?: string;
  children?: ReactNode;
};

/** The frame of feeding, ranks and rattles below the stage, of which it leaves enough in sight where it can. */
export function SubPanel({ title, onBack, head, action, footer, children }: Props) {
  // The cap follows the window: at a height of 800 the panel gets at most 448. Low windows have no
  // cap.
  const { height } = useWindowDimensions();
  const low = useLow();
  const short = useShort();
  // Built once and placed in one of two spots: at the end of the scrolling part in short windows,
  // otherwise below the action.
  const note = footer && <PanelNote>{footer}</PanelNote>;
  return (
    <View style={[s.panel, !low && { maxHeight: 0.56 * height }]}>
      <View style={s.titleRow}>
        <View style={s.corner} />
        <T display light center size={22} numberOfLines={1} style={s.title}>
          {title}
        </T>
        <Pressy
          accessibilityRole="button"
          accessibilityLabel="Back"
          testID="back"
          hitSlop={8}
          style={[s.corner, s.back]}
          onPress={onBack}
        >
          <T display light size={26} style={s.chevron}>
            ‹
          </T>
        </Pressy>
      </View>
      {head}
      <CoachScrollView bounces={false} style={s.scroll} contentContainerStyle={s.body}>
        {children}
        {short && note}
      </CoachScrollView>
      {action}
      {!short && note}
    </View>
  );
}

export const PanelNote = ({ children }: { children: string }) => (
  <T center size={14} style={s.note}>
    {children}
  </T>
);

/**
 * The empty corner on the left is as wide as the back button on the right, which keeps the title
 * in the middle.
 */
const CORNER = 40;

/**
 * Only the scrolling part gives way when the panel reaches its cap; it never grows beyond its
 * content, so a short panel stays short.
 */
const s = StyleSheet.create({
  panel: { flexShrink: 1, gap: 6, paddingHorizontal: space.md },
  titleRow: { flexDirection: "row", alignItems: "center" },
  title: { flex: 1 },
  corner: { width: CORNER, height: CORNER },
  back: {
    alignItems: "center",
    justifyContent: "center",
    borderRadius: CORNER / 2,
    borderWidth: 2,
    borderColor: ground.dark,
    backgroundColor: ground.button,
  },
  // the sign sits low in its line
  chevron: { top: -2 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  body: { gap: 6, paddingBottom: 2 },
  note: { color: accents.quiet, fontStyle: "italic" },
});
