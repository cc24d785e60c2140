// `npm run bench [name…]`: figures of the rules (bench/) and of the running app (bench/app/).
import { spawnSync } from "node:child_process";
import fs from "node:fs";

import { ensureChromium } from "./chromium.mjs";
import { ensurePackages } from "./packages.mjs";

ensurePackages();
const { buildSync } = await import("esbuild");

const HELPERS = ["reference.ts", "slowApp.ts"];
const chosen = process.argv.slice(2);
let failures = 0;

function run(args) {
  const { status } = spawnSync(process.execPath, args, { stdio: "inherit" });
  if (status !== 0) failures++;
}

function benches(folder) {
  const files = fs
    .readdirSync(folder)
    .filter((file) => /\.ts$/.test(file) && !HELPERS.includes(file));
  const names = files.map((file) => file.slice(0, -3));
  return names.filter((name) => chosen.length === 0 || chosen.includes(name));
}

function compile(source, options) {
  const outfile = `build/bench/${source.slice("bench/".length, -3)}.cjs`;
  buildSync({ entryPoints: [source], outfile, bundle: true, platform: "node", ...options });
  return outfile;
}

for (const name of benches("bench")) {
  const outfile = compile(`bench/${name}.ts`);
  // the phone's script engine has no just-in-time compiler
  run(["--jitless", "--no-expose-wasm", outfile]);
}

const ofApp = benches("bench/app");
if (ofApp.length > 0) {
  process.env.CHROMIUM_PATH = ensureChromium();
  for (const build of ["web", "android", "bare"]) run(["scripts/build.mjs", build]);
  for (const name of ofApp) run([compile(`bench/app/${name}.ts`, { packages: "external" })]);
}
process.exit(failures ? 1 : 0);
