import * as Device from "expo-device";
import * as Notifications from "expo-notifications";
import { NOTIFY_KINDS } from "@/rules";
import type { Permission } from "./twinTypes";

// who is playing sees the news in the game
Notifications.setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: false,
    shouldShowList: false,
    shouldPlaySound: false,
    shouldSetBadge: false,
  }),
});

/** Emulators get no push notifications. */
export function isPhone(): boolean {
  return Device.isDevice;
}

/** Android says "denied" before it has ever asked; what counts is whether it still would. */
export async function readPermission(): Promise<Permission> {
  const { status, canAskAgain } = await Notifications.getPermissionsAsync();
  if (status === "granted") return status;
  return canAskAgain ? "undetermined" : "denied";
}

export async function askPermission(): Promise<boolean> {
  return (await Notifications.requestPermissionsAsync()).granted;
}

/** One channel for each kind, so that the phone's settings can tell them apart. */
export async function setUpChannels(): Promise<void> {
  const { MAX, DEFAULT } = Notifications.AndroidImportance;
  await Promise.all(
    NOTIFY_KINDS.map(({ key, name, about }) =>
      Notifications.setNotificationChannelAsync(key, {
        name,
        description: about,
        importance: key === "attacks" ? MAX : DEFAULT,
        lightColor: "#ffc93c",
      }),
    ),
  );
}

export async function fetchPushToken(projectId: string): Promise<string> {
  return (await Notifications.getExpoPushTokenAsync({ projectId })).data;
}
