/*
 * Opens a Mixpanel client that callers must be able to do without: a missing token or a throwing
 * constructor yields null, while a failed `init` only warns, as the client is returned before it
 * settles.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { Mixpanel } from "mixpanel-react-native";
import { CONFIG } from "../server/config";
import type { AnalyticsClient } from "./twinTypes";

/** Starts the analytics service, or yields null where the build has none. */
export function openAnalytics(): AnalyticsClient | null {
  if (!CONFIG.mixpanelToken) return null;
  try {
    const client = new Mixpanel(CONFIG.mixpanelToken, false, false, AsyncStorage);
    client.init(false, {}, CONFIG.mixpanelUrl).catch(warn);
    return client;
  } catch (error) {
    warn(error);
    return null;
  }
}

function warn(error: unknown) {
  console.warn("usage stats are off", error);
}
