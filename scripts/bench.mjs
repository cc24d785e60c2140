// `npm run bench [name…]`: figures of plain code (bench/) and of the running app (bench/app/).
import { spawnSync } from "node:child_process";
import fs from "node:fs";

import { ensureChromium } from "./chromium.mjs";
import "./packages.mjs";

const { buildSync } = await import("esbuild");

/**
 * Modules that lie among the benches without being one. Any other .ts file in the two folders
 * counts as a bench and can be called by name.
 */
const HELPERS = ["reference.ts", "frames.ts", "memory.ts", "reactWork.ts", "slowApp.ts"];
const chosen = process.argv.slice(2);
let failures = 0;

function run(args) {
  // Each script gets its own process, so one that fails is counted and the rest still run. A
  // process ended by a signal has the status null and counts as failed too.
  const { status } = spawnSync(process.execPath, args, { stdio: "inherit" });
  if (status !== 0) failures++;
}

function benches(folder) {
  const files = fs.readdirSync(folder).filter((file) => /\.ts$/.test(file));
  return files.filter((file) => !HELPERS.includes(file)).map((file) => file.slice(0, -3));
}
const ofCode = benches("bench");
const ofApp = benches("bench/app");
const known = [...ofCode, ...ofApp];
/**
 * Names are checked before anything is compiled, so a typing error costs no build.
 */
const unknown = chosen.filter((name) => !known.includes(name));
if (unknown.length > 0) {
  console.error(`No bench is called ${unknown.join(", ")}. There are: ${known.join(", ")}`);
  process.exit(1);
}
const wanted = (name) => chosen.length === 0 || chosen.includes(name);

function compile(source, options) {
  // "bench/app/start.ts" becomes "build/bench/app/start.cjs".
  const outfile = `build/bench/${source.slice("bench/".length, -3)}.cjs`;
  buildSync({ entryPoints: [source], outfile, bundle: true, platform: "node", ...options });
  return outfile;
}

for (const name of ofCode.filter(wanted)) {
  // the map's things know their pictures, and the colours of the theme
  const outfile = compile(`bench/${name}.ts`, {
    loader: { ".webp": "empty" },
    alias: { "react-native": "react-native-web" },
  });
  // the phone's script engine has no just-in-time compiler
  run(["--jitless", "--no-expose-wasm", outfile]);
}

if (ofApp.some(wanted)) {
  // Set on this process's own environment, which the builds and benches started below inherit.
  process.env.CHROMIUM_PATH = ensureChromium();
  for (const build of ["web", "android", "phone", "bare"]) run(["scripts/build.mjs", build]);
  for (const name of ofApp.filter(wanted))
    run([compile(`bench/app/${name}.ts`, { packages: "external" })]);
}
process.exit(failures ? 1 : 0);
