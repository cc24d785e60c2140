import type { IncomingMessage, ServerResponse } from "node:http";
import type { Game, Player } from "../game";

export type Body = Record<string, unknown>;

/** One request, as the handlers see it. `player` is whoever the token belongs to. */
export type Call = {
  game: Game;
  player: Player;
  token: string;
  /** The `:name` parts of the path. */
  part: Record<string, string>;
  query: URLSearchParams;
  body: Body;
};
export type Handler = (call: Call) => unknown;
/** Handlers by method and path, such as "POST /heroes/:id/feed". */
export type Routes = Record<string, Handler>;

/** An answer that the player reads: shown by the app as it stands. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly status: number,
  ) {
    super(message);
  }
}

export function refuse(message: string, status = 400): never {
  throw new Refusal(message, status);
}

/** Refuses for the reason that the rules give, if they give one. */
export function refuseFor(reason: string | null) {
  if (reason) refuse(reason);
}

type Route = { method: string; parts: string[]; handler: Handler };

/** Finds the handler of a path; a fixed path wins over one with a `:name` part. */
export function router(routes: Routes) {
  const table: Route[] = Object.entries(routes).map(([key, handler]) => {
    const [method, path] = key.split(" ");
    return { method, parts: path.split("/").slice(1), handler };
  });
  table.sort((a, b) => names(a) - names(b));

  return (method: string, path: string) => {
    const parts = path.split("/").slice(1);
    for (const route of table) {
      if (route.method !== method || route.parts.length !== parts.length) continue;
      if (!route.parts.every((part, i) => part.startsWith(":") || part === parts[i])) continue;
      const named = route.parts.flatMap((part, i) =>
        part.startsWith(":") ? [[part.slice(1), decodeURIComponent(parts[i])]] : [],
      );
      return { handler: route.handler, part: Object.fromEntries(named) as Record<string, string> };
    }
    return null;
  };
}

const names = (route: Route) => route.parts.filter((part) => part.startsWith(":")).length;

const LOCAL_ORIGIN = /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

export const isLocalOrigin = (origin: string | undefined) =>
  origin != null && LOCAL_ORIGIN.test(origin);

/** The app in a browser comes from another port than the server. */
export function allowLocalOrigins(request: IncomingMessage, response: ServerResponse) {
  const { origin } = request.headers;
  if (!isLocalOrigin(origin)) return;
  response.setHeader("Access-Control-Allow-Origin", origin!);
  response.setHeader("Vary", "Origin");
  response.setHeader("Access-Control-Allow-Headers", "Authorization, Content-Type, x-app");
  response.setHeader("Access-Control-Allow-Methods", "GET, POST, DELETE");
  response.setHeader("Access-Control-Max-Age", "600");
}

const BODY_LIMIT = 100_000;

export async function readBody(request: IncomingMessage): Promise<Body> {
  let text = "";
  for await (const chunk of request.setEncoding("utf8")) {
    text += chunk;
    if (text.length > BODY_LIMIT) refuse("That is too long", 413);
  }
  if (!text) return {};
  try {
    const body: unknown = JSON.parse(text);
    if (body && typeof body === "object" && !Array.isArray(body)) return body as Body;
  } catch {
    // refused below, like any other text that is no record
  }
  return refuse("That request makes no sense");
}

export function sendJson(response: ServerResponse, status: number, value: unknown) {
  const text = JSON.stringify(value ?? null);
  response.writeHead(status, {
    "Content-Type": "application/json; charset=utf-8",
  });
  response.end(text);
}
