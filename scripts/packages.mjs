// Installs the packages when some that the lock file names are missing.
// Whatever needs them runs or imports this first.
import { spawnSync } from "node:child_process";
import fs from "node:fs";

const listedIn = (file) => JSON.parse(fs.readFileSync(file, "utf8")).packages;

/** npm notes here what it has installed, whoever asked it to. */
const NOTES = "node_modules/.package-lock.json";

function isInstalled() {
  try {
    const there = listedIn(NOTES);
    return Object.entries(listedIn("package-lock.json")).every(
      // "" is this project; optional ones belong to other systems
      ([path, { version, optional }]) => !path || optional || there[path]?.version === version,
    );
  } catch {
    return false;
  }
}

if (!isInstalled()) {
  console.log("Installing packages…");
  // all of them, whatever npm is set to leave out here: else they would be missing again next time
  const all = ["--include=dev", "--legacy-peer-deps=false"];
  const quiet = ["--no-audit", "--no-fund", "--loglevel=error"];
  const { status } = spawnSync("npm", ["ci", ...all, ...quiet], {
    stdio: "inherit",
    shell: process.platform === "win32",
  });
  if (status !== 0) process.exit(status ?? 1);
  // a gigabyte of the drawing library's parts for another maker's devices
  for (const name of fs.readdirSync("node_modules"))
    if (name.startsWith("react-native-skia-apple"))
      fs.rmSync(`node_modules/${name}`, { recursive: true, force: true });
}
