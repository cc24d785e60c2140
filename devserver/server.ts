import { type IncomingMessage, type ServerResponse, createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { jobsDue } from "./city/jobs";
import { countUp } from "./city/wealth";
import { devPlayer, devRoutes } from "./dev";
import { type Game, type Player, now } from "./game";
import { openChannel } from "./link/channel";
import { staleAnswer, takeFault } from "./link/faults";
import { sendFile, sendSeasonArt } from "./link/files";
import {
  type Body,
  type Handler,
  Refusal,
  allowLocalOrigins,
  readBody,
  refuse,
  router,
  sendJson,
} from "./link/http";
import { sendPage } from "./link/pages";
import { playerChanged } from "./link/changes";
import { pushChanges } from "./link/push";
import { terse } from "./link/terse";
import { ideasDue } from "./neighbours/ideas";
import { bedtimeDue } from "./quests/bedtime";
import { cribDue } from "./quests/cribFight";
import { newRealm } from "./realm";
import { openCalls, playerCalls } from "./routes";
import { snapshot } from "./snapshot";
import { QUIET_MOMENT } from "./time/clock";
import { type DueSource, settle } from "./time/due";
import { agendaDue, hourDue } from "./time/turns";
import { tripsDue } from "./trips/phases";

export type DevServerOptions = {
  port: number;
  host?: string;
  /** A folder with a browser build of the app, served beside the game. */
  files?: string;
  /** The same seed gives the same world and the same luck. */
  seed?: number;
  /** The moment at which the world begins; else a quiet one, so that no test depends on the day it runs. */
  at?: number;
  /** The game of an earlier server, to go on with as after a restart. */
  game?: Game;
};

const DUE: DueSource[] = [agendaDue, hourDue, jobsDue, tripsDue, cribDue, bedtimeDue, ideasDue];
/** Longer waits overflow the timer. */
const LONGEST_WAIT_MS = 3_600_000;

const devCalls = router(devRoutes);

type Asked = {
  handler: Handler;
  player: Player | undefined;
  part: Record<string, string>;
};

/** Who asks, and what for. Yields null for a path that is none of the game's. */
function find(game: Game, method: string, path: string, token: string, body: Body): Asked | null {
  const dev = devCalls(method, path);
  if (dev) return { ...dev, player: devPlayer(game, body) };
  const open = openCalls(method, path);
  if (open) return { ...open, player: undefined };
  const own = playerCalls(method, path);
  if (!own) return null;
  const session = game.sessions.get(token) ?? refuse("Please sign in again", 401);
  const player = game.players.get(session.playerId) ?? refuse("This player is gone", 404);
  return { ...own, player };
}

/** Starts the stand-in game server. */
export async function startDevServer(options: DevServerOptions) {
  const {
    port,
    host = "127.0.0.1",
    files,
    seed = Date.now() % 1_000_000,
    at = QUIET_MOMENT,
  } = options;
  const game = options.game ?? newRealm(seed, at);
  const say = (value: unknown) => (game.terse ? terse(value) : value);
  let timer: ReturnType<typeof setTimeout> | undefined;

  /** Does what has fallen due, tells the apps, and sleeps until the next moment. */
  function catchUp(answeredToken: string | null) {
    const nextAt = settle(game, DUE);
    pushChanges(game, answeredToken);
    clearTimeout(timer);
    const wait = Math.min(LONGEST_WAIT_MS, Math.max(1, nextAt - now(game)));
    timer = setTimeout(() => catchUp(null), wait);
  }

  function answer(
    { handler, player, part }: Asked,
    reads: boolean,
    query: URLSearchParams,
    token: string,
    body: Body,
  ) {
    settle(game, DUE);
    if (player) countUp(game, player);
    let answersState = false;
    try {
      const result = handler({ game, player: player!, token, part, query, body });
      settle(game, DUE);
      answersState = result === undefined || typeof result === "function";
      // the player's other phones hear of it by push
      if (player && !reads) playerChanged(game, player);
      if (typeof result === "function") return result();
      return result === undefined ? snapshot(game, player!) : result;
    } finally {
      catchUp(answersState ? token : null);
    }
  }

  async function respond(request: IncomingMessage, response: ServerResponse) {
    allowLocalOrigins(request, response);
    const { method = "GET", url = "/" } = request;
    const { pathname: path, searchParams } = new URL(url, "http://local");
    if (method === "OPTIONS") return void response.writeHead(204).end();

    const body = await readBody(request);
    const token = request.headers.authorization?.replace(/^Bearer /, "") ?? "";
    // some screens of the app have the path of a call
    const opensPage = files && request.headers.accept?.includes("text/html");
    const asked = opensPage ? null : find(game, method, path, token, body);
    if (!asked) {
      const sent =
        sendPage(path, response) ||
        sendSeasonArt(path, response) ||
        (files && sendFile(files, path, response));
      return sent || refuse("There is nothing here", 404);
    }
    const fault = path.startsWith("/dev/") ? undefined : takeFault(game.faults, path);
    const late = () => new Promise((done) => setTimeout(done, fault?.delayMs ?? 0));
    if (fault?.drop) return request.socket.destroy();
    if (fault?.status) {
      await late();
      return sendJson(response, fault.status, fault.error == null ? {} : { error: fault.error });
    }
    const value = answer(asked, method === "GET", searchParams, token, body);
    await late();
    sendJson(response, 200, say(fault?.stale ? staleAnswer(value) : value));
  }

  const http = createServer((request, response) => {
    respond(request, response).catch((error: unknown) => {
      if (error instanceof Refusal)
        return sendJson(response, error.status, { error: error.message });
      if (error instanceof URIError)
        return sendJson(response, 400, { error: "That address makes no sense" });
      process.stderr.write(`${request.method} ${request.url}: ${(error as Error).stack}\n`);
      sendJson(response, 500, { error: "The game server tripped over its own feet" });
    });
  });
  const channel = openChannel(http, game.connections, say);
  await new Promise<void>((done, fail) => http.once("error", fail).listen(port, host, done));
  catchUp(null);

  const { port: openPort } = http.address() as AddressInfo;
  return {
    url: `http://${host}:${openPort}`,
    port: openPort,
    game,
    /** Ends all timers and connections. */
    async close() {
      clearTimeout(timer);
      http.closeAllConnections();
      await channel.close();
    },
  };
}
