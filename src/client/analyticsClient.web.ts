import type { AnalyticsClient } from "./analyticsClient";

/** What developers do in a browser is no use of the game. */
export function openAnalytics(): AnalyticsClient | null {
  return null;
}
