import type { NotificationResponse } from "expo-notifications";
import { create } from "zustand";

/** The browser has no push notifications; tests send one as an event of the window. */
const useTapped = create<{ response: NotificationResponse | null }>(() => ({ response: null }));

globalThis.addEventListener?.("notification-tapped", (event) => {
  const data = (event as CustomEvent).detail;
  const response = { notification: { request: { content: { data } } } };
  useTapped.setState({ response: response as unknown as NotificationResponse });
});

export const useLastNotification = () => useTapped((tapped) => tapped.response);

export const forgetNotification = () => useTapped.setState({ response: null });
