import { type IncomingMessage, type ServerResponse, createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { authRoutes, openRoutes } from "./auth";
import { openChannel } from "./channel";
import { type DueSource, settle } from "./due";
import { sendFile } from "./files";
import { newGame, now } from "./game";
import { type Body, Refusal, allowLocalOrigins, readBody, refuse, router, sendJson } from "./http";
import { pushChanges } from "./push";
import { readingRoutes, seasonRoutes } from "./reading";

export type DevServerOptions = {
  port: number;
  host?: string;
  /** A folder with a browser build of the app, served beside the game. */
  files?: string;
  /** The same seed gives the same world and the same luck. */
  seed?: number;
};

const DUE: DueSource[] = [];
const openRoute = router({ ...openRoutes, ...seasonRoutes });
const playerRoute = router({ ...authRoutes, ...readingRoutes });

/** Longer waits than this overflow the timer. */
const LONGEST_WAIT_MS = 3_600_000;

/** Starts the stand-in game server. */
export async function startDevServer({ port, host = "127.0.0.1", files, seed }: DevServerOptions) {
  const game = newGame(seed ?? Date.now() % 1_000_000);
  let timer: ReturnType<typeof setTimeout> | undefined;

  /** One piece of work on the game: what fell due comes first, what changed is pushed after. */
  function turn<T>(work: () => T, answeredToken?: string): T {
    settle(game, DUE);
    try {
      return work();
    } finally {
      const nextAt = settle(game, DUE);
      pushChanges(game, answeredToken);
      clearTimeout(timer);
      const wait = Math.min(LONGEST_WAIT_MS, Math.max(1, nextAt - now(game)));
      timer = setTimeout(() => turn(() => {}), wait);
    }
  }

  function answer(method: string, path: string, query: URLSearchParams, token: string, body: Body) {
    const open = openRoute(method, path);
    const found = open ?? playerRoute(method, path);
    if (!found) return null;
    const playerId = game.sessions.get(token)?.playerId;
    if (!open && playerId == null) refuse("Please sign in again", 401);
    const player = game.players.get(playerId ?? NaN);
    if (!open && !player) refuse("This player is gone", 404);
    const call = { game, player: player!, token, part: found.part, query, body };
    return { value: turn(() => found.handler(call), token) };
  }

  async function respond(request: IncomingMessage, response: ServerResponse) {
    allowLocalOrigins(request, response);
    const method = request.method ?? "GET";
    const { pathname, searchParams } = new URL(request.url ?? "/", "http://local");
    if (method === "OPTIONS") return void response.writeHead(204).end();
    const token = request.headers.authorization?.replace(/^Bearer /, "") ?? "";
    const answered = answer(method, pathname, searchParams, token, await readBody(request));
    if (answered) return sendJson(response, 200, answered.value);
    if (method === "GET" && files && sendFile(files, pathname, response)) return;
    refuse("There is nothing here", 404);
  }

  const http = createServer((request, response) => {
    respond(request, response).catch((error: unknown) => {
      if (error instanceof Refusal) sendJson(response, error.status, { error: error.message });
      else sendJson(response, 500, { error: `The server tripped: ${String(error)}` });
    });
  });
  const channel = openChannel(http, () => game);
  await new Promise<void>((done, fail) => http.once("error", fail).listen(port, host, done));

  const { port: openPort } = http.address() as AddressInfo;
  return {
    url: `http://${host}:${openPort}`,
    port: openPort,
    /** Ends all timers and connections. */
    async close() {
      clearTimeout(timer);
      http.closeAllConnections();
      await channel.close();
    },
  };
}
