import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";
import { useEffect } from "react";
import { useSettings } from "@/client/phone/deviceSettings";
import { notificationKind } from "@/client/phone/push";
import { ownRow, type GuidePlace } from "@/rules";
import { useReading } from "@/tutorial/store";
import { openPlace } from "@/ui/ways/places";
import { forgetNotification, useLastNotification } from "./lastNotification";

const TAG = "game";

/** What a tapped notification opens; the other kinds only bring the app to the front. */
const OPENS: Record<string, GuidePlace> = {
  attacks: "reports",
  scouts: "reports",
  marches: "reports",
  monsters: "reports",
  letters: "letters",
  quests: "quests",
  research: "university",
  training: "training",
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
  const reading = useReading();
  useEffect(() => {
    if (!tapped || reading) return;
    const kind = notificationKind(tapped);
    const place = kind && ownRow(OPENS, kind);
    if (place) openPlace(place);
    try {
      forgetNotification();
    } catch {
      // it would only open once more
    }
  }, [tapped, reading]);
  return null;
}
