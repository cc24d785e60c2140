/** The server that sent the page also runs the game. */
export const HOME_SERVER = globalThis.location?.origin ?? "http://127.0.0.1:4600";
