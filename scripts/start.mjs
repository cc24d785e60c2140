// `npm start`: the stand-in game server and the app in the browser, ended together.
import { spawn } from "node:child_process";
import fs from "node:fs";
import net from "node:net";
import { parseEnv } from "node:util";

import "./packages.mjs";

async function freePort(port) {
  const free = await new Promise((resolve) => {
    const probe = net.createServer().once("error", () => resolve(false));
    probe.listen(port, () => probe.close(() => resolve(true)));
  });
  return free ? port : freePort(port + 1);
}

const children = [];
let ending = false;
function end(code) {
  if (ending) return;
  ending = true;
  for (const child of children) {
    try {
      process.kill(-child.pid, "SIGTERM");
    } catch {
      // it has ended by itself
    }
  }
  setTimeout(() => process.exit(code), 300);
}
for (const signal of ["SIGINT", "SIGTERM", "SIGHUP"]) process.on(signal, () => end(0));

/** Runs a program in a process group of its own, so that all it starts ends with it. */
function run(name, args, env) {
  const child = spawn(process.execPath, args, {
    detached: true,
    env: { ...process.env, ...env },
    stdio: ["ignore", "pipe", "pipe"],
  });
  children.push(child);
  child.on("exit", (code) => {
    if (!ending) console.error(`The ${name} has stopped (${code}).`);
    end(code ?? 1);
  });
  return child;
}

function ownServer() {
  const settings = fs.existsSync(".env") ? parseEnv(fs.readFileSync(".env", "utf8")) : {};
  return process.env.EXPO_PUBLIC_API_URL || settings.EXPO_PUBLIC_API_URL;
}

let apiUrl = ownServer();
if (!apiUrl) {
  const port = await freePort(4600);
  apiUrl = `http://localhost:${port}`;
  const server = run("stand-in server", [
    "node_modules/tsx/dist/cli.mjs",
    "devserver/main.ts",
    "--port",
    port,
  ]);
  server.stderr.pipe(process.stderr);
}

const appPort = await freePort(8081);
const app = run("app", ["node_modules/expo/bin/cli", "start", "--port", appPort], {
  EXPO_PUBLIC_API_URL: apiUrl,
  EXPO_OFFLINE: "1",
  EXPO_NO_TELEMETRY: "1",
  // else it downloads tools for a debugger
  EXPO_UNSTABLE_HEADLESS: "1",
  BROWSER: "none",
});

const url = `http://localhost:${appPort}`;
let ready = false;
// the bundler's greeting says where it listens and more; what it says later is about our code
for (const stream of [app.stdout, app.stderr])
  stream.on("data", (text) => {
    if (ready) process.stdout.write(text);
  });

while (!ready && !ending) {
  await new Promise((resolve) => setTimeout(resolve, 300));
  ready = await fetch(`${url}/status`).then(
    (reply) => reply.ok,
    () => false,
  );
}

/** The first build takes a while, and would be an empty page in the browser. */
async function buildFirstPage() {
  const page = await (await fetch(url)).text();
  for (const [, script] of page.matchAll(/<script src="([^"]+)"/g))
    await (await fetch(new URL(script, url))).arrayBuffer();
}
if (!ending) {
  console.log("Building the app for the browser…");
  await buildFirstPage().catch(() => {});
}
if (!ending)
  console.log(`Snoozle Burrowlands is open at ${url} (server: ${apiUrl}). Ctrl-C ends both.`);
