import { NOTIFY_KINDS, type NotifyKind } from "@/rules";
import { api } from "../server/api";
import { CONFIG } from "../server/config";
import {
  askPermission,
  fetchPushToken,
  isPhone,
  readPermission,
  setUpChannels,
} from "./phoneNotifications";
import { tokenStorage } from "./storage";
import type { Permission, Tap } from "./twinTypes";

export type PushStatus = Permission | "unavailable";
/** "never" asks the player for permission, "once" does at most once per installation. */
export type PushMode = "never" | "once" | "now";

const ASKED = "push-asked";

let pushToken: string | null = null;
let warned = false;

/** The push token registered last in this run. */
export function currentPushToken(): string | null {
  return pushToken;
}

export async function pushStatus(): Promise<PushStatus> {
  return isPhone() ? readPermission() : "unavailable";
}

/** Hands this device's push token to the game server, where the player allows it. */
export async function registerForPush(token: string, mode: PushMode): Promise<PushStatus> {
  try {
    let status = await pushStatus();
    if (status === "undetermined" && mode !== "never") {
      if (mode === "once") {
        if (await tokenStorage.get(ASKED)) return status;
        await tokenStorage.set(ASKED, "1");
      }
      status = (await askPermission()) ? "granted" : "denied";
    }
    if (status !== "granted") return status;

    await setUpChannels();
    if (!CONFIG.pushProjectId) {
      warnOfBuild();
      return "unavailable";
    }
    pushToken = await fetchPushToken(CONFIG.pushProjectId);
    await api("POST", "/push/token", token, { token: pushToken, platform: "android" });
    return "granted";
  } catch (error) {
    console.warn("push sign-up failed", error);
    return "unavailable";
  }
}

function warnOfBuild() {
  if (warned) return;
  warned = true;
  console.warn(
    "Push notifications need a project id: `npx eas init` makes one; " +
      "build with it as EXPO_PUBLIC_PUSH_PROJECT_ID.",
  );
}

/** What a tapped notification was about. */
export function notificationKind(tap: Tap): NotifyKind | null {
  const kind = tap?.notification.request.content.data?.kind;
  return NOTIFY_KINDS.find(({ key }) => key === kind)?.key ?? null;
}
