import { type Socket, io } from "socket.io-client";
import { onAppState } from "../phone/appState";
import type { Pushes } from "../records/pushes";
import { API_URL, APP_VERSION } from "./api";
import { withoutNulls } from "./withoutNulls";

const RETRY_MS = 3000;
const ACKNOWLEDGE_MS = 3000;

export type Listeners = { connect(): void; disconnect(): void } & {
  [Event in keyof Pushes]: (pushed: Pushes[Event]) => void;
};

let socket: Socket | null = null;
let retry: ReturnType<typeof setTimeout> | undefined;
let connects = 0;

/** How often the app has come back to the server. What was loaded before may be out of date. */
export function reconnections(): number {
  return Math.max(0, connects - 1);
}

/**
 * Replaces the one connection. It opens itself again for as long as it is not closed. `onRefused` hears of the first
 * refusal in a row: a dead line is none.
 */
export function openChannel(token: string, listeners: Listeners, onRefused: () => void): void {
  closeChannel();
  const opened = io(API_URL, {
    transports: ["websocket"],
    auth: { token, app: APP_VERSION },
    forceNew: true,
  });
  socket = opened;
  let refusals = 0;
  opened.on("connect", () => {
    connects++;
    refusals = 0;
  });
  for (const [event, listener] of Object.entries(listeners)) {
    opened.on(event, (payload: unknown) => listener(withoutNulls(payload) as never));
  }

  // the library gives up when the server itself ended the connection or refused it
  const retryLater = () => {
    clearTimeout(retry);
    if (!opened.active) retry = setTimeout(() => reopen(opened), RETRY_MS);
  };
  opened.on("connect_error", () => {
    if (!opened.active && ++refusals === 1) onRefused();
    retryLater();
  });
  opened.on("disconnect", (reason) => {
    if (reason !== "io client disconnect") retryLater();
  });
}

/** To connect twice during one handshake would make two connections. */
function reopen(closed: Socket) {
  clearTimeout(retry);
  if (!closed.active) closed.connect();
}

export function closeChannel(): void {
  clearTimeout(retry);
  // its late "disconnect" must not speak for the next connection
  socket?.off();
  socket?.disconnect();
  socket = null;
}

/** Sends a request and waits for the acknowledgement, but not for long. */
export async function tellServer(event: string, payload: unknown): Promise<void> {
  if (!socket?.connected) return;
  await socket
    .timeout(ACKNOWLEDGE_MS)
    .emitWithAck(event, payload)
    .catch(() => {});
}

onAppState((state) => {
  if (state === "background") {
    clearTimeout(retry);
    socket?.disconnect();
  } else if (state === "active" && socket) {
    reopen(socket);
  }
});
