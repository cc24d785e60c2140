// Compiles the app's Android bundle to bytecode, into build/android.
import { spawnSync } from "node:child_process";
import fs from "node:fs";

import { ensurePackages } from "./packages.mjs";

ensurePackages();
// An older bundle left here could be found and measured in place of the new one.
fs.rmSync("build/android", { recursive: true, force: true });
const { status } = spawnSync(
  process.execPath,
  ["node_modules/expo/bin/cli", "export", "--platform", "android", "--output-dir", "build/android"],
  {
    stdio: process.env.VERBOSE ? "inherit" : ["ignore", "ignore", "inherit"],
    env: { ...process.env, EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", CI: "1" },
  },
);
// The status is null when a signal ended the export; that must count as a failure as well.
if (status !== 0) process.exit(status ?? 1);

const folder = "build/android/_expo/static/js/android";
const bundle = fs.readdirSync(folder).find((name) => name.endsWith(".hbc"));
if (!bundle) {
  console.error("The Android bundle was not compiled to bytecode.");
  process.exit(1);
}
/**
 * Counts a million bytes to the megabyte: 4,200,000 bytes print as 4.2 MB.
 */
const megabytes = fs.statSync(`${folder}/${bundle}`).size / 1e6;
console.log(`Android bytecode: ${megabytes.toFixed(1)} MB`);
