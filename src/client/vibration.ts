/*
 * Turns each kind of buzz into one expo-haptics call and hands back its promise, so a caller can
 * wait for it or catch its failure.
 */
import * as Haptics from "expo-haptics";
import type { Buzz } from "./twinTypes";

export async function vibrate(buzz: Buzz): Promise<void> {
  switch (buzz) {
    case "light":
      return Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light);
    case "tick":
      return Haptics.selectionAsync();
    case "success":
      return Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success);
    case "warning":
      return Haptics.notificationAsync(Haptics.NotificationFeedbackType.Warning);
  }
}
