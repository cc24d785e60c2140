import { CONFIG } from "./config";
import { HOME_SERVER } from "./homeServer";
import { withoutNulls } from "./withoutNulls";

export const API_URL = (CONFIG.apiUrl || HOME_SERVER).replace(/\/$/, "");

/** The protocol that this client speaks, not the app's version name. */
export const APP_VERSION = "2";

const TIMEOUT_MS = 15_000;

/** A failed call. `status` is 0 when the server gave no whole answer. */
export class ApiError extends Error {
  constructor(
    message: string,
    readonly status: number,
  ) {
    super(message);
    this.name = "ApiError";
  }
}

export type Method = "GET" | "POST" | "DELETE";

/** One exchange with the game server. Without a `body` none is sent. */
export async function api<Reply = unknown>(
  method: Method,
  path: string,
  token?: string | null,
  body?: unknown,
): Promise<Reply> {
  const { ok, status, text } = await exchange(path, {
    method,
    headers: {
      ...(body !== undefined && { "Content-Type": "application/json" }),
      ...(token && { Authorization: `Bearer ${token}` }),
      "x-app": APP_VERSION,
    },
    body: JSON.stringify(body),
  });
  const reply = parse(text);
  if (ok) return reply as Reply;
  throw new ApiError(errorText(reply) ?? `Request failed (${status})`, status);
}

/** Sends the request and reads the whole answer within the time limit. */
async function exchange(path: string, request: RequestInit) {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), TIMEOUT_MS);
  try {
    const response = await fetch(API_URL + path, { ...request, signal: abort.signal });
    return { ok: response.ok, status: response.status, text: await response.text() };
  } catch {
    const message = abort.signal.aborted
      ? "The server is taking too long to answer"
      : `Cannot reach the server at ${API_URL}`;
    throw new ApiError(message, 0);
  } finally {
    clearTimeout(timer);
  }
}

/** What an answer that is no JSON counts as. */
const NO_JSON = Object.freeze({});

function parse(text: string): unknown {
  try {
    return withoutNulls(JSON.parse(text));
  } catch {
    return NO_JSON;
  }
}

function errorText(reply: unknown): string | undefined {
  const error = (reply as { error?: unknown } | null)?.error;
  return error == null ? undefined : String(error);
}

/** For an answer that is not what was asked for, such as the sign-in page of a public network. */
export function strangeAnswer(): Error {
  return new Error("The server sent a strange answer. Please try again.");
}

/** For whoever reads the answer. An empty record may be a true one. */
export function expectJson<Reply>(reply: Reply): Reply {
  if (reply === NO_JSON) throw strangeAnswer();
  return reply;
}

export function expectList<Item>(reply: Item[]): Item[] {
  if (!Array.isArray(reply)) throw strangeAnswer();
  return reply;
}
