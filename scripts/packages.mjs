// Installs the packages when they are missing, or others than the lock file names.
// Whatever needs them runs or imports this first.
import { spawnSync } from "node:child_process";
import { createHash } from "node:crypto";
import fs from "node:fs";

const MARK = "node_modules/.installed-lock";

const lock = createHash("sha256").update(fs.readFileSync("package-lock.json")).digest("hex");
if (!fs.existsSync(MARK) || fs.readFileSync(MARK, "utf8") !== lock) {
  console.log("Installing packages…");
  const { status } = spawnSync("npm", ["ci", "--no-audit", "--no-fund", "--loglevel=error"], {
    stdio: "inherit",
    shell: process.platform === "win32",
  });
  if (status !== 0) process.exit(status ?? 1);
  // a gigabyte of the drawing library's parts for another maker's devices
  for (const name of fs.readdirSync("node_modules"))
    if (name.startsWith("react-native-skia-apple"))
      fs.rmSync(`node_modules/${name}`, { recursive: true, force: true });
  fs.writeFileSync(MARK, lock);
}
