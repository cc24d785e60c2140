/** What the phone and the browser offer alike, each in its own twin file. */
import type { NotificationResponse } from "expo-notifications";
import type { Mixpanel } from "mixpanel-react-native";

export type AnalyticsClient = Pick<Mixpanel, "track" | "identify" | "getPeople" | "reset">;

export type Track = { play(): void; pause(): void; restart(): void };

export type Buzz = "light" | "tick" | "success" | "warning";

export type Permission = "granted" | "denied" | "undetermined";

/** The phone's record of a tapped notification. */
export type Tap = NotificationResponse | null | undefined;
