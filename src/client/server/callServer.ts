import { store } from "../state";
import { ApiError, type Method, api, expectJson } from "./api";
import { isRefused, renew } from "./renewal";
import { currentSession } from "./sessionNumber";

/** The reply stands in a record, since it may itself be null. */
type Answer<Reply> = { reply: Reply };

/**
 * Every call that is made for a session goes through here. Once that session has ended, neither
 * answer nor failure matters: the result is null.
 */
export async function callServer<Reply>(
  method: Method,
  path: string,
  body?: unknown,
  token = store.getState().token,
): Promise<Answer<Reply> | null> {
  const asking = currentSession();
  try {
    const reply = await api<Reply>(method, path, token, body);
    if (asking !== currentSession()) return null;
    if (method === "GET") expectJson(reply);
    return { reply };
  } catch (error) {
    if (asking !== currentSession()) return null;
    // a player who is gone, deleted by an earlier try or on another phone, has no session either
    const asksForPlayer = path === "/me" || path === "/account/delete";
    const gone = asksForPlayer && error instanceof ApiError && error.status === 404;
    throw gone ? new ApiError(error.message, 401) : error;
  }
}

/** The same for what a player does. */
export function callForPlayer<Reply>(
  method: Method,
  path: string,
  body?: unknown,
): Promise<Answer<Reply> | null> {
  return renewing(() => callServer<Reply>(method, path, body));
}

/**
 * What is refused with 401 was not carried out: the session is renewed, and the call repeated once. `hasEnded` is for
 * calls where a 401 may also mean something else.
 */
export async function renewing<Reply>(
  call: () => Promise<Reply | null>,
  hasEnded: (token: string) => Promise<boolean> = async () => true,
): Promise<Reply | null> {
  const asking = currentSession();
  const { token } = store.getState();
  try {
    return await call();
  } catch (error) {
    if (!token || !isRefused(error)) throw error;
    if (await hasEnded(token)) await renew(token);
    else if (asking === currentSession()) throw error;
    const renewed = asking === currentSession() && token !== store.getState().token;
    return renewed ? call() : null;
  }
}
