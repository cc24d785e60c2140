// Builds the app for the browser into build/web. Without a server address it talks to the server it came from.
import { spawnSync } from "node:child_process";
import fs from "node:fs";

import { ensurePackages } from "./packages.mjs";

ensurePackages();
fs.rmSync("build/web", { recursive: true, force: true });
const { status } = spawnSync(
  process.execPath,
  ["node_modules/expo/bin/cli", "export", "--platform", "web", "--output-dir", "build/web"],
  {
    stdio: process.env.VERBOSE ? "inherit" : ["ignore", "ignore", "inherit"],
    env: {
      EXPO_PUBLIC_API_URL: "",
      ...process.env,
      EXPO_OFFLINE: "1",
      EXPO_NO_TELEMETRY: "1",
      CI: "1",
    },
  },
);
process.exit(status ?? 1);
