// What a player downloads, and how long a slow phone takes to the City.
import { spawnSync } from "node:child_process";
import fs from "node:fs";
import path from "node:path";
import { gzipSync } from "node:zlib";
import { bestOf, print, slowApp } from "./slowApp";

function scripts(folder: string, ending: string): Buffer[] {
  const files = fs.readdirSync(folder, { recursive: true }) as string[];
  return files
    .filter((file) => file.endsWith(ending))
    .map((file) => fs.readFileSync(path.join(folder, file)));
}

const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`;

/** Milliseconds from opening the page until `testId` shows and `gone` has left. */
async function timeTo(files: string, testId: string, prepare?: "signed in") {
  const { app, close } = await slowApp(files);
  if (prepare) {
    await app.playAsGuest();
    await app.page.goto("about:blank");
  }
  const started = performance.now();
  await app.page.goto(app.url);
  await app.page.getByTestId(testId).waitFor();
  await app.page.getByTestId("game-loader").waitFor({ state: "detached" });
  const ms = performance.now() - started;
  await close();
  return ms;
}

/** Milliseconds from the app's first line to the login screen, on a phone of paper. */
function timeToLogin() {
  const args = ["--jitless", "--no-expose-wasm", "scripts/time-login.mjs"];
  return Number(spawnSync(process.execPath, args, { encoding: "utf8" }).stdout);
}

async function main() {
  const [bytecode] = scripts("build/android", ".hbc");
  const [first] = scripts("build/web/_expo", ".js").sort((a, b) => b.length - a.length);
  print("Android bytecode", megabytes(bytecode.length));
  const login = await bestOf(5, async () => timeToLogin());
  print("login in sight on a phone of paper", `${login} ms (at most 500)`);
  print("browser's first script, gzipped", megabytes(gzipSync(first).length));
  const city = await bestOf(3, () => timeTo("build/web", "keep", "signed in"));
  const bare = await bestOf(3, () => timeTo("build/bare", "bare"));
  print(
    "opening to the City, 4 × slower",
    `${city.toFixed(0)} ms, a bare page ${bare.toFixed(0)} ms`,
  );
}

void main();
