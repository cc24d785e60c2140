import { reportError } from "../phone/crashReports";
import { showToast } from "../screenRequests";
import { ApiError } from "./api";
import { SessionLost, renewIfRefused } from "./renewal";

/** The server may have done what was asked, and only its answer got lost. */
export const mayBeDone = (error: unknown) =>
  !(error instanceof ApiError) || error.status === 0 || error.status >= 500;

/** Crash reports hear of what is a fault, and not of bad lines. */
export function reportFault(error: unknown): void {
  if (!(error instanceof ApiError) || error.status >= 500) reportError(error);
}

export function tellFailure(error: unknown): void {
  // the login screen says enough
  if (error instanceof SessionLost) return;
  showToast(error instanceof Error ? error.message : "Something went wrong");
}

export function showFailure(error: unknown): void {
  reportFault(error);
  tellFailure(error);
}

/** The end of every failed load; `token` is the one that it was asked for with. */
export function fail(error: unknown, token: string | null): void {
  if (!renewIfRefused(error, token)) showFailure(error);
}
