import { spawnSync } from "node:child_process";
import { createHash } from "node:crypto";
import fs from "node:fs";

const MARK = "node_modules/.installed-lock";

/** Installs the packages when they are missing, or others than the lock file names. */
export function ensurePackages() {
  const lock = createHash("sha256").update(fs.readFileSync("package-lock.json")).digest("hex");
  if (fs.existsSync(MARK) && fs.readFileSync(MARK, "utf8") === lock) return;
  console.log("Installing packages…");
  const { status } = spawnSync("npm", ["ci", "--no-audit", "--no-fund", "--loglevel=error"], {
    stdio: "inherit",
    shell: process.platform === "win32",
  });
  if (status !== 0) process.exit(status ?? 1);
  fs.writeFileSync(MARK, lock);
}
