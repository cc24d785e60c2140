/*
 * Lays out the training panel as a stack of slots that the locked view, the running job and the
 * order form fill with their own content. Sub, Clock and ButtonText are ready-made texts for those
 * slots, so a change here shows in the views that use them.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";

/** The least width of the panel's button. */
export const BUTTON_WIDTH = { minWidth: 210 };

type Props = {
  chips?: ReactNode;
  title: string;
  sub: ReactNode;
  right?: ReactNode;
  middle: ReactNode;
  note?: string;
  button: ReactNode;
};

/** The training panel's frame. Each row keeps its height, so that nothing jumps from page to page. */
export function PanelRows({ chips, title, sub, right, middle, note, button }: Props) {
  // The chips and note slots are drawn even when nothing is passed for them: they still take 32
  // and 18, so a note that appears does not push the button down.
  return (
    <View style={s.panel}>
      <View style={s.chips}>{chips}</View>
      <View style={s.head}>
        <View style={s.titles}>
          <T display style={s.ink}>
            {title}
          </T>
          {sub}
        </View>
        {right}
      </View>
      <View style={s.middle}>{middle}</View>
      <T bold center size={13} numberOfLines={1} style={s.note}>
        {note}
      </T>
      <View style={s.button}>{button}</View>
    </View>
  );
}

/** Babies of a kind. Where both do not fit, the name is cut and not the number. */
export function Sub({ name, children }: { name: string; children?: ReactNode }) {
  // The colon comes only when something follows the name, so a locked kind shows its bare name.
  return (
    <View style={s.sub}>
      <T bold size={14} numberOfLines={1} style={[s.ink, s.name]}>
        {children ? `${name}:` : name}
      </T>
      {children}
    </View>
  );
}

export function Clock({ text, color }: { text: string; color: string }) {
  return (
    <T display size={16} numberOfLines={1} style={{ color }}>
      {`🕓 ${text}`}
    </T>
  );
}

/**
 * Light text is the default, for coloured faces; dark is for the white one.
 */
export function ButtonText({ text, dark }: { text: string; dark?: boolean }) {
  return (
    <T display size={18} light={!dark} style={dark && s.dark}>
      {text}
    </T>
  );
}

/**
 * The middle's 46 has to hold the tallest thing put there, such as two lines of lock text; taller
 * content would spill over its neighbours.
 */
const s = StyleSheet.create({
  panel: { paddingBottom: 6 },
  chips: { height: 32 },
  head: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    paddingTop: 2,
    paddingHorizontal: space.md,
  },
  titles: { flex: 1 },
  ink: { color: colors.navy },
  sub: { flexDirection: "row", alignItems: "center", gap: space.xs },
  name: { flexShrink: 1 },
  middle: { height: 46, justifyContent: "center", paddingHorizontal: space.md },
  note: { height: 18, color: colors.redDark },
  button: { alignItems: "center" },
  dark: { color: "#5a6278" },
});
