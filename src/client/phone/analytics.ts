import type { PlayerState } from "../records/player";
import { openAnalytics } from "./analyticsClient";
import { setCrashUser } from "./crashReports";

const client = openAnalytics();

/**
 * The player's consent for this run. The service's own opt-out is not used: its opt-in sends an
 * event by itself.
 */
let sharing = true;
let player: PlayerState | null = null;

export type Properties = Record<string, string | number | boolean | null | undefined>;

export function track(event: string, properties: Properties = {}): void {
  if (sharing) client?.track(event, properties);
}

export function trackScreen(path: string): void {
  track("screen_viewed", { screen: path.replace(/\/\d+(?=\/|$)/g, "/[id]") });
}

/** Tells analytics and crash reports who plays. */
export function identifyPlayer(me: PlayerState): void {
  player = me;
  if (sharing) sendProfile(me);
  setCrashUser(String(me.id));
}

export function forgetPlayer(): void {
  player = null;
  client?.reset();
  setCrashUser(null);
}

export function setUsageStats(on: boolean): void {
  const resumed = on && !sharing;
  sharing = on;
  if (resumed && player) sendProfile(player);
}

function sendProfile(me: PlayerState) {
  if (!client) return;
  client.identify(String(me.id)).catch(() => {});
  client.getPeople().set({
    playhouse_level: me.buildings.keep,
    power: me.power,
    guest: me.account.guest,
    tutorial_step: me.tutorial?.step ?? null,
    sparkles: Math.floor(me.resources.gems),
  });
}
