/*
 * Keeps one connection record for each open socket in the shared set, where pushes find it by its
 * token and view. A record enters on connect and leaves on disconnect; in between, `view` events
 * replace the areas that the app is looking at.
 */
import type { Server as HttpServer } from "node:http";
import { Server } from "socket.io";
import type { Connection } from "../game";
import { isLocalOrigin } from "./http";

/** Opens the realtime channel. Every handshake is accepted: `GET /me` judges the token. */
export function openChannel(
  http: HttpServer,
  connections: Set<Connection>,
  say: (data: unknown) => unknown,
) {
  const channel = new Server(http, {
    cors: { origin: (origin, answer) => answer(null, isLocalOrigin(origin)) },
    serveClient: false,
  });

  channel.on("connection", (socket) => {
    const connection: Connection = {
      token: String(socket.handshake.auth.token ?? ""),
      view: new Set(),
      send: (event, data) => void socket.emit(event, say(data)),
      drop: () => socket.conn.close(),
    };
    connections.add(connection);
    socket.on("disconnect", () => connections.delete(connection));
    socket.on("view", (areas: unknown, acknowledge: unknown) => {
      // The list replaces the former view as a whole. Anything but a list leaves the view alone,
      // yet is acknowledged all the same.
      if (Array.isArray(areas)) connection.view = new Set(areas.map((area) => String(area)));
      if (typeof acknowledge === "function") acknowledge();
    });
  });
  return channel;
}
