/*
 * Passes errors and the player's id to Sentry, which starts when this module is first imported,
 * and only if a DSN is configured. Without that start, Sentry's calls do nothing, so callers need
 * no check of their own.
 */
import * as Sentry from "@sentry/react-native";
import Constants from "expo-constants";
import type { ComponentType } from "react";
import { CONFIG } from "../server/config";

if (CONFIG.sentryDsn) {
  Sentry.init({
    dsn: CONFIG.sentryDsn,
    enabled: true,
    environment: "production",
    release: Constants.expoConfig?.version,
    tracesSampleRate: 0.1,
    sendDefaultPii: false,
  });
}

export function reportError(error: unknown, extra?: Record<string, unknown>): void {
  if (extra) Sentry.captureException(error, { extra });
  else Sentry.captureException(error);
}

export function setCrashUser(id: string | null): void {
  Sentry.setUser(id === null ? null : { id });
}

/** Wraps the root component, so that errors thrown while drawing are reported too. */
export function withCrashReports(Root: ComponentType): ComponentType {
  // Without a DSN the root stays the very same component.
  return CONFIG.sentryDsn ? (Sentry.wrap(Root) as ComponentType) : Root;
}
