import { store } from "../state";
import { ApiError } from "./api";
import { isEnding } from "./sessionNumber";

/** The session could not be renewed, and the player has been signed out. */
export class SessionLost extends ApiError {
  /** With `keyRefused` the server no longer knows this device either. */
  constructor(readonly keyRefused: boolean) {
    super("Please sign in again", 401);
  }
}

let renewSession = async () => {};
/** The last one, by the token that was refused. */
let renewal: { token: string; ended: Promise<void> } | undefined;

/** Says how a session is renewed whose token the server no longer takes; throws `SessionLost`. */
export function onRefusedToken(renew: () => Promise<void>): void {
  renewSession = renew;
}

export const isRefused = (error: unknown) => error instanceof ApiError && error.status === 401;

/** Ends once the session whose `token` was refused has a new one. All who are refused at one time share a renewal. */
export async function renew(token: string): Promise<void> {
  if (token === store.getState().token && token !== renewal?.token && !isEnding()) {
    renewal = { token, ended: renewSession() };
  }
  await renewal?.ended;
}

/** For loads, which wait for nothing: the connection that a renewal opens asks for them again. */
export function renewIfRefused(error: unknown, token: string | null): boolean {
  const refused = isRefused(error);
  if (refused && token) renew(token).catch(() => {});
  return refused;
}
