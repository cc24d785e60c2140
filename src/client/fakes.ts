/** For tests: all that lies outside the store. Nothing happens until the test makes it happen. */
import type { GameState } from "./game";
import type { PlayerState } from "./records/player";

const reports: unknown[] = [];
const tracked: [string, unknown][] = [];
let appState = "active";
let appListeners: ((state: string) => void)[] = [];

function replaceTheOutside() {
  jest.doMock("./phone/storage", () => ({ tokenStorage: storage }));
  jest.doMock("./phone/appState", () => ({
    appState: () => appState,
    onAppState: (listener: (state: string) => void) => {
      appListeners.push(listener);
      return () => {
        appListeners = appListeners.filter((other) => other !== listener);
      };
    },
  }));
  jest.doMock("./phone/crashReports", () => ({
    reportError: (error: unknown) => reports.push(error),
    setCrashUser: () => {},
  }));
  jest.doMock("./phone/analyticsClient", () => ({
    openAnalytics: () => ({
      track: (event: string, properties: unknown) => void tracked.push([event, properties]),
      identify: async () => {},
      getPeople: () => ({ set: () => {} }),
      reset: () => void tracked.push(["(forgotten)", {}]),
    }),
  }));
  jest.doMock("socket.io-client", () => ({
    io: (_url: string, options: { auth: { token: string } }) => {
      channel = new FakeSocket(options.auth.token);
      return channel;
    },
  }));
  global.fetch = fakeFetch as typeof fetch;
}

/** Lets everything run that waits for nothing outside. */
export async function settle(): Promise<void> {
  for (let round = 0; round < 5; round++) await new Promise((done) => setImmediate(done));
}

export async function pass(ms: number): Promise<void> {
  await jest.advanceTimersByTimeAsync(ms);
  await settle();
}

type Call = {
  name: string;
  token: string | null;
  body: unknown;
  end(status: number, reply: unknown): void;
  breakOff(): void;
};

/** The calls that wait for an answer, oldest first, and the names of all that were made. */
export const server = {
  waiting: [] as Call[],
  heard: [] as string[],

  /** Answers the oldest waiting call of this name, such as "GET /me". */
  async answer(name: string, reply: unknown = {}, status = 200): Promise<Call> {
    const call = this.take(name);
    call.end(status, reply);
    await settle();
    return call;
  },

  async loseConnection(name: string): Promise<void> {
    this.take(name).breakOff();
    await settle();
  },

  /** The oldest waiting call of this name, to be answered by hand. */
  take(name: string): Call {
    const call = this.waiting.find((one) => one.name === name);
    if (!call) throw new Error(`${name} was not asked; waiting: ${this.names().join(", ")}`);
    this.waiting = this.waiting.filter((one) => one !== call);
    return call;
  },

  names(): string[] {
    return this.waiting.map(({ name }) => name);
  },
};

async function fakeFetch(url: string, request: RequestInit): Promise<Response> {
  const name = `${request.method} ${new URL(url).pathname}${new URL(url).search}`;
  const headers = request.headers as Record<string, string>;
  server.heard.push(name);
  return new Promise((resolve, reject) => {
    const breakOff = () => reject(new TypeError("fetch failed"));
    request.signal?.addEventListener("abort", () => {
      server.waiting = server.waiting.filter((other) => other !== call);
      breakOff();
    });
    const call: Call = {
      name,
      token: headers.Authorization?.replace("Bearer ", "") ?? null,
      body: request.body === undefined ? undefined : JSON.parse(String(request.body)),
      end: (status, reply) => resolve(new Response(JSON.stringify(reply), { status })),
      breakOff,
    };
    server.waiting.push(call);
  });
}

/** The realtime connection as the client opened it last. */
class FakeSocket {
  connected = false;
  active = true;
  views: unknown[] = [];
  private listeners: [string, (payload: unknown) => void][] = [];

  constructor(readonly token: string) {}

  on(event: string, listener: (payload: unknown) => void) {
    this.listeners.push([event, listener]);
  }
  off() {
    this.listeners = [];
  }
  connect() {
    this.active = true;
  }
  disconnect() {
    this.active = false;
    if (this.connected) this.drop("io client disconnect");
  }
  timeout() {
    return { emitWithAck: async (_event: string, payload: unknown) => this.views.push(payload) };
  }

  /** The server sends an event. */
  push(event: string, payload?: unknown) {
    for (const [name, listener] of [...this.listeners]) if (name === event) listener(payload);
  }
  /** The connection comes up. */
  async open() {
    this.connected = true;
    this.push("connect");
    await settle();
  }
  /** The server lets the phone in no more. */
  async refuse() {
    this.active = false;
    this.push("connect_error");
    await settle();
  }
  drop(reason: string) {
    this.connected = false;
    if (reason === "io server disconnect") this.active = false;
    this.push("disconnect", reason);
  }
}

export let channel: FakeSocket;

const stored = new Map<string, string>();
let gate: Promise<void> = Promise.resolve();
let full = false;

const storage = {
  async get(key: string) {
    await gate;
    return stored.get(key) ?? null;
  },
  async set(key: string, value: string) {
    await gate;
    if (full) throw new Error("SQLITE_FULL (code 13)");
    stored.set(key, value);
  },
  async remove(key: string) {
    await gate;
    stored.delete(key);
  },
};

export const phone = {
  stored,
  tracked,
  reports,

  /** From now on the storage answers only when the returned function is called. */
  holdStorage(): () => Promise<void> {
    let release = () => {};
    gate = new Promise((done) => {
      release = done;
    });
    return async () => {
      release();
      await settle();
    };
  },
  fillStorage() {
    full = true;
  },
  freeStorage() {
    full = false;
  },
  breakStorage() {
    gate = Promise.reject(new Error("keystore lost"));
    gate.catch(() => {});
  },
  async show(state: string) {
    appState = state;
    for (const listener of [...appListeners]) listener(state);
    await settle();
  },
};

/** What a server sends that leaves out whatever is empty. */
export function player(id: number, more: Partial<PlayerState> = {}): PlayerState {
  return {
    id,
    serverTime: Date.now(),
    username: `Baby${id}`,
    castleX: 10,
    castleY: 10,
    buildings: { keep: 1 },
    resources: { food: 0, ore: 0, gold: 0, gems: 0 },
    freeHeal: { left: 0, resetsAt: 0 },
    keyChestFree: false,
    account: { guest: true },
    ...more,
  } as PlayerState;
}

/** A phone before the app starts: modules loaded from now on are new ones that know only fakes. */
export function newPhone(saved: Record<string, string> = {}): void {
  jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] });
  jest.resetModules();
  replaceTheOutside();
  server.waiting = [];
  server.heard = [];
  stored.clear();
  for (const [key, value] of Object.entries(saved)) stored.set(key, value);
  gate = Promise.resolve();
  full = false;
  tracked.length = 0;
  reports.length = 0;
  appListeners = [];
  appState = "active";
}

/** The store of an app that has just started, before its first sign-in. */
export function startApp(saved: Record<string, string> = {}): () => GameState {
  newPhone(saved);
  return jest.requireActual<typeof import("./game")>("./game").useGame.getState;
}

/** Signs a player in, seasons included, and opens the channel. */
export async function signIn(game: () => GameState, me: PlayerState, token = `token-${me.id}`) {
  const done = game().login(me.username, "secret");
  await server.answer("POST /auth/login", { token, deviceKey: `key-${me.id}`, state: me });
  await done;
  await channel.open();
  await server.answer("GET /me", me);
  if (server.names().includes("GET /seasons")) {
    await server.answer("GET /seasons", []);
    await server.answer("GET /season-art", { avatars: {}, icons: {} });
  }
}
