import type { AnalyticsClient } from "./twinTypes";

/** What developers do in a browser is no use of the game. */
export function openAnalytics(): AnalyticsClient | null {
  return null;
}
