import * as Haptics from "expo-haptics";
import type { Buzz } from "./twinTypes";

/** Touches use the phone's own clicks: many phones can only play the library's light impact at full strength. */
export async function vibrate(buzz: Buzz): Promise<void> {
  switch (buzz) {
    case "light":
      return Haptics.performAndroidHapticsAsync(Haptics.AndroidHaptics.Virtual_Key);
    case "tick":
      return Haptics.performAndroidHapticsAsync(Haptics.AndroidHaptics.Context_Click);
    case "success":
      return Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success);
    case "warning":
      return Haptics.notificationAsync(Haptics.NotificationFeedbackType.Warning);
  }
}
