import type { ComponentType } from "react";

/** In the browser the developer is there to read it. */
export function reportError(error: unknown, extra?: Record<string, unknown>): void {
  if (extra) console.error(error, extra);
  else console.error(error);
}

export function setCrashUser(_id: string | null): void {}

export function withCrashReports(Root: ComponentType): ComponentType {
  return Root;
}
