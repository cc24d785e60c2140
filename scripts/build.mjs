// `node scripts/build.mjs web|android|phone|bare` builds into build/<name>.
import { spawnSync } from "node:child_process";
import fs from "node:fs";

import "./packages.mjs";

const BUILDS = {
  // Without a server address it talks to the server it came from. The browser serves development and
  // tests, so it keeps the gallery; players get the phone's build.
  web: { platform: "web", env: { EXPO_PUBLIC_API_URL: "", WITH_GALLERY: "1" } },
  // the bundle of a release, compiled to bytecode
  android: { platform: "android", env: {} },
  // the same as a script that Node can run, with the stand-in server
  phone: {
    platform: "android",
    env: { APP_VARIANT: "development" },
    options: ["--no-bytecode", "--no-minify"],
  },
  // an empty page on the same toolkit, to measure the game's start against
  bare: { platform: "web", env: { ROUTES: "bench/bare" } },
};

function fail(reason) {
  console.error(reason);
  process.exit(1);
}

const name = process.argv[2];
const { platform, env, options = [] } = BUILDS[name];
const folder = `build/${name}`;

fs.rmSync(folder, { recursive: true, force: true });
const { status } = spawnSync(
  process.execPath,
  [
    "node_modules/expo/bin/cli",
    "export",
    "--platform",
    platform,
    "--output-dir",
    folder,
    ...options,
  ],
  {
    stdio: process.env.VERBOSE ? "inherit" : ["ignore", "ignore", "inherit"],
    env: { ...env, ...process.env, EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", CI: "1" },
  },
);
if (status !== 0) process.exit(status ?? 1);

if (name === "android") {
  const files = fs.readdirSync(folder, { recursive: true });
  const bundle = files.find((file) => file.endsWith(".hbc"));
  if (!bundle) fail("The Android bundle was not compiled to bytecode.");
  // crash reports name it, and so find the source map of their bundle
  if (!fs.readFileSync(`${folder}/${bundle}`).includes("sentry-dbid-"))
    fail("The Android bundle has no debug id: crash reports could not be read.");
}
