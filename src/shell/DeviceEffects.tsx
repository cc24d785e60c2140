import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";
import { useEffect } from "react";
import { useSettings } from "@/client/phone/deviceSettings";
import { useGame } from "@/client/game";
import { notificationKind } from "@/client/phone/push";
import { openScreen } from "@/ui/goTo";
import { forgetNotification, useLastNotification } from "./lastNotification";

const TAG = "game";

const openReports = () => useGame.getState().setReportsOpen(true);

/** What a tapped notification opens; the other kinds only bring the app to the front. */
const OPENS: Record<string, () => void> = {
  attacks: openReports,
  scouts: openReports,
  marches: openReports,
  monsters: openReports,
  letters: () => openScreen("/letters"),
  quests: () => openScreen("/tasks"),
  research: () => openScreen("/university"),
  training: () => useGame.getState().openTrain(),
};

/** Ties the game to the phone: keeps the screen awake, opens what a notification is about. */
export function DeviceEffects() {
  const keepAwake = useSettings((settings) => settings.keepAwake);
  useEffect(() => {
    if (!keepAwake) return;
    activateKeepAwakeAsync(TAG).catch(() => {});
    return () => {
      deactivateKeepAwake(TAG).catch(() => {});
    };
  }, [keepAwake]);

  const tapped = useLastNotification();
  useEffect(() => {
    if (!tapped) return;
    const kind = notificationKind(tapped);
    if (kind) OPENS[kind]?.();
    try {
      forgetNotification();
    } catch {
      // it would only open once more
    }
  }, [tapped]);
  return null;
}
