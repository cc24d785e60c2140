import { spawnSync } from "node:child_process";
import fs from "node:fs";

/** Installs the packages when they are missing or older than the lock file. */
export function ensurePackages() {
  const installed = "node_modules/.package-lock.json";
  const fresh =
    fs.existsSync(installed) &&
    fs.statSync(installed).mtimeMs >= fs.statSync("package-lock.json").mtimeMs;
  if (fresh) return;
  console.log("Installing packages…");
  const { status } = spawnSync("npm", ["ci", "--no-audit", "--no-fund", "--loglevel=error"], {
    stdio: "inherit",
    shell: process.platform === "win32",
  });
  if (status !== 0) process.exit(status ?? 1);
  // an unchanged install keeps its old date
  fs.utimesSync(installed, new Date(), new Date());
}
