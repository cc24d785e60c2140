/*
 * Serves the browser, where nothing can be pushed: `isPhone` is false, so `pushStatus` in push.ts
 * answers "unavailable" and registration ends there.
 */
import type { Permission } from "./twinTypes";

export function isPhone(): boolean {
  return false;
}

export async function readPermission(): Promise<Permission> {
  return "denied";
}

export async function askPermission(): Promise<boolean> {
  return false;
}

export async function setUpChannels(): Promise<void> {}

export async function fetchPushToken(_projectId: string): Promise<string> {
  throw new Error("A browser has no push token.");
}
