/*
 * Starts the game server from the command-line options, prints its URL, and closes it on SIGINT or
 * SIGTERM before the process exits.
 */
import { parseArgs } from "node:util";
import { startDevServer } from "./server";

const { values } = parseArgs({
  options: {
    port: { type: "string", default: "4600" },
    host: { type: "string" },
    files: { type: "string" },
    seed: { type: "string" },
  },
});

async function main() {
  const server = await startDevServer({
    port: Number(values.port),
    host: values.host,
    files: values.files,
    seed: values.seed == null ? undefined : Number(values.seed),
    at: Date.now(),
  });
  server.game.quiet = false;
  process.stdout.write(`Game server on ${server.url}\n`);
  const stop = () => void server.close().then(() => process.exit(0));
  // With `once`, a second Ctrl+C ends the process at once, even if closing hangs.
  process.once("SIGINT", stop);
  process.once("SIGTERM", stop);
}

void main();
