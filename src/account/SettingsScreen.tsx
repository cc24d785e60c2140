/*
 * Stacks the settings sections in a scrolling popup and lays at most one account dialog over them.
 * The sections ask for a dialog through `setOpen`, and the dialog can replace itself through the
 * same setter or end through `close`.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import { useGame } from "@/client/game";
import { CoachScrollView } from "@/ui/coach";
import { GamePopup } from "@/ui/popups/GamePopup";
import { popupStyles } from "@/ui/popups/popupStyles";
import { space } from "@/ui/theme";
import { goBack } from "@/ui/ways/goTo";
import { AboutSection } from "./AboutSection";
import { AccountSection } from "./AccountSection";
import { BlockedSection } from "./BlockedSection";
import { AccountDialog, type OpenDialog } from "./dialogs/AccountDialog";
import { FeelSection } from "./FeelSection";
import { NotificationsSection } from "./NotificationsSection";

export function SettingsScreen() {
  const signedIn = useGame((game) => !!game.me);
  // The object's identity marks one opening: `close` works only while the very object it was
  // created with is still the open one.
  const [open, setOpen] = useState<OpenDialog | null>(null);
  // a call may end after its dialog was closed and another one opened
  const close = () => setOpen((now) => (now === open ? null : now));
  // Stands after the hooks, which must run in the same order on each render, also when the player
  // is gone.
  if (!signedIn) return null;
  return (
    <GamePopup
      screen
      tall
      title="Settings"
      onClose={goBack}
      overlay={open && <AccountDialog open={open} onOpen={setOpen} onClose={close} />}
    >
      <CoachScrollView style={popupStyles.fill} contentContainerStyle={s.column}>
        <AccountSection onOpen={setOpen} />
        <NotificationsSection />
        <FeelSection />
        <BlockedSection />
        <AboutSection onDelete={() => setOpen({ dialog: "delete" })} />
      </CoachScrollView>
    </GamePopup>
  );
}

const s = StyleSheet.create({
  column: { gap: space.md, padding: space.sm, paddingBottom: space.lg },
});
