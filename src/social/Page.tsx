import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { CoachScrollView } from "@/ui/coach";
import { popupStyles } from "@/ui/popups/popupStyles";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";

/** The scrolling column in which a popup's page stands. Its buttons work while the keyboard is up. */
export function Page({ children }: { children: ReactNode }) {
  return (
    <CoachScrollView
      keyboardShouldPersistTaps="handled"
      style={popupStyles.fill}
      contentContainerStyle={s.column}
    >
      {children}
    </CoachScrollView>
  );
}

/** What stands in place of a list or a card that is empty, on its way, or gone. */
export function Notice({ children }: { children: string }) {
  return (
    <T bold center style={s.notice}>
      {children}
    </T>
  );
}

const s = StyleSheet.create({
  column: { gap: space.sm, padding: space.sm, paddingBottom: space.lg },
  notice: { paddingVertical: space.xl, paddingHorizontal: space.lg, color: colors.pale },
});
