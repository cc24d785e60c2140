import { reportError } from "../phone/crashReports";
import { showToast } from "../screenRequests";
import { ApiError } from "./api";
import { SessionLost, renewIfRefused } from "./renewal";

/** The server may have done what was asked, and only its answer got lost. */
export const mayBeDone = (error: unknown) =>
  !(error instanceof ApiError) || error.status === 0 || error.status >= 500;

export function showFailure(error: unknown): void {
  // the login screen says enough
  if (error instanceof SessionLost) return;
  const status = error instanceof ApiError ? error.status : null;
  if (status === null || status >= 500) reportError(error);
  showToast(error instanceof Error ? error.message : "Something went wrong");
}

/** The end of every failed load; `token` is the one that it was asked for with. */
export function fail(error: unknown, token: string | null): void {
  if (!renewIfRefused(error, token)) showFailure(error);
}
