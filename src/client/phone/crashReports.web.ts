import type { ComponentType } from "react";

/** In the browser the developer is there to read it, and a test to fail: it counts as an error that nobody caught. */
export function reportError(error: unknown, extra?: Record<string, unknown>): void {
  if (extra) console.error(extra);
  globalThis.reportError(error);
}

export function setCrashUser(_id: string | null): void {}

export function withCrashReports(Root: ComponentType): ComponentType {
  return Root;
}
