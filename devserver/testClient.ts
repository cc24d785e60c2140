/*
 * Runs tests against a real dev server, with fetch for calls and socket.io for pushes. testWorld
 * starts and closes a server around each test through the runner's global hooks, and testClient
 * wraps one server. Opened sockets are remembered, so that hangUp can drop them before the server
 * closes.
 */
import { io } from "socket.io-client";
import type { PlayerState } from "@/client/records/player";
import { startDevServer } from "./server";

type Server = Awaited<ReturnType<typeof startDevServer>>;
type SignIn = { token: string; deviceKey: string; state: PlayerState };
type Heard = { event: string; data: unknown };

const PATIENCE_MS = 3000;

/** Talks to a server as an app does, over real HTTP and a real channel. */
export function testClient(server: Server) {
  const sockets: ReturnType<typeof io>[] = [];

  // Gives back the status as it is, so a test can look at a refusal, while call throws on anything
  // but 200. The answer must be JSON even then, or reading it fails.
  async function ask(method: string, path: string, token?: string, body?: unknown) {
    const response = await fetch(server.url + path, {
      method,
      headers: {
        ...(body === undefined ? {} : { "Content-Type": "application/json" }),
        ...(token ? { Authorization: `Bearer ${token}` } : {}),
      },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    return { status: response.status, body: await response.json() };
  }

  // Answer only names the type the test expects; nothing checks it at run time.
  async function call<Answer = PlayerState>(
    method: string,
    path: string,
    token?: string,
    body?: unknown,
  ): Promise<Answer> {
    const answer = await ask(method, path, token, body);
    if (answer.status !== 200) throw new Error(`${path}: ${answer.status} ${answer.body.error}`);
    return answer.body;
  }

  return {
    ask,
    call,
    guest: () => call<SignIn>("POST", "/auth/guest"),
    dev: (name: string, body: object = {}) => call("POST", `/dev/${name}`, undefined, body),

    /** Opens the channel and keeps what it brings. */
    async listen(token: string, view: [number, number][] = []) {
      const socket = io(server.url, {
        transports: ["websocket"],
        auth: { token, app: "2" },
      });
      sockets.push(socket);
      const heard: Heard[] = [];
      // Holds one look function for each hear that is still waiting.
      const waiting = new Set<() => void>();
      // Set up before the wait for the connection, so that pushes sent right after connecting are
      // kept too.
      socket.onAny((event, data) => {
        heard.push({ event, data });
        for (const wake of waiting) wake();
      });
      await new Promise<void>((done) => socket.on("connect", done));
      // Waits until the server has acknowledged the view, and fails after PATIENCE_MS without an
      // answer.
      await socket.timeout(PATIENCE_MS).emitWithAck("view", view);

      /** The first push of this kind that fits, whether it has come already or will come. */
      function hear<Data>(event: string, fits: (data: Data) => boolean = () => true) {
        return new Promise<Data>((done, fail) => {
          const late = () => fail(new Error(`No fitting "${event}" among: ${told(heard)}`));
          const timer = setTimeout(late, PATIENCE_MS);
          const look = () => {
            // Searches from the oldest push and takes nothing out of heard, so a second hear of
            // the same event can get the same push again. Use fits to ask for a later one.
            const found = heard.find((one) => one.event === event && fits(one.data as Data));
            if (!found) return;
            clearTimeout(timer);
            waiting.delete(look);
            done(found.data as Data);
          };
          waiting.add(look);
          look();
        });
      }
      return { heard, hear, socket };
    },

    hangUp: () => sockets.forEach((socket) => socket.disconnect()),
  };
}

const told = (heard: Heard[]) => heard.map(({ event }) => event).join(", ");

/** A client for the tests of one file. Each begins in the same new, quiet world, on a server of its own. */
export function testWorld() {
  // Stays one object for all tests while its methods are replaced before each. It is empty until
  // the first hook has run, so read methods from it inside a test, not while the file loads.
  const client = {} as ReturnType<typeof testClient>;
  let server: Server;
  beforeEach(async () => {
    // Port 0 lets the system pick a free port, so servers of several test files do not collide.
    server = await startDevServer({ port: 0, seed: 8 });
    Object.assign(client, testClient(server));
  });
  afterEach(async () => {
    client.hangUp();
    await server.close();
  });
  return client;
}
