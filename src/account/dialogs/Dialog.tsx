/*
 * Gives the account dialogs their shared frame, a titled popup with a scrolling body, and the line
 * that shows what went wrong in them.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { GamePopup } from "@/ui/popups/GamePopup";
import { popupStyles } from "@/ui/popups/popupStyles";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { CREAM } from "../settingsParts";

type Props = { title: string; onClose: () => void; children: ReactNode };

/** A small window over the settings. Its body scrolls where the keyboard leaves little room. */
export function Dialog({ title, onClose, children }: Props) {
  // `handled` lets a tap on a button count while the keyboard is open; otherwise the first tap
  // would just close the keyboard.
  return (
    <GamePopup title={title} onClose={onClose}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={[popupStyles.list, s.ground]}
        contentContainerStyle={s.body}
      >
        {children}
      </ScrollView>
    </GamePopup>
  );
}

export function ErrorText({ error }: { error: string | null }) {
  // Without an error nothing is rendered, so the body's `gap` leaves no empty row for it.
  if (!error) return null;
  return (
    <T bold center size={14} style={s.error}>
      {error}
    </T>
  );
}

const s = StyleSheet.create({
  ground: { backgroundColor: CREAM },
  body: { gap: space.md, padding: space.lg },
  error: { color: colors.redDark },
});
