import type { NotificationResponse } from "expo-notifications";
import { create } from "zustand";

/**
 * The browser has no push notifications. Tests leave the data of one in `tappedNotification`, where it also
 * waits for a game that still loads, and tell with an event.
 */
const page = globalThis as { tappedNotification?: object };

function lastResponse() {
  const data = page.tappedNotification;
  const response = data && { notification: { request: { content: { data } } } };
  return (response ?? null) as NotificationResponse | null;
}

const useTapped = create(() => ({ response: lastResponse() }));

globalThis.addEventListener?.("notification-tapped", () =>
  useTapped.setState({ response: lastResponse() }),
);

export const useLastNotification = () => useTapped((tapped) => tapped.response);

export const forgetNotification = () => useTapped.setState({ response: null });
