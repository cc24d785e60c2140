import { spawnSync } from "node:child_process";
import fs from "node:fs";
import path from "node:path";

/** The first one has no window around the page, and leaves twice the time to it. */
const NAMES = [
  "chromium-headless-shell",
  "chromium",
  "chromium-browser",
  "google-chrome",
  "google-chrome-stable",
  "chrome",
];
const MAC = "/Applications/Google Chrome.app/Contents/MacOS/Google Chrome";

export function findChromium() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  const folders = (process.env.PATH ?? "").split(path.delimiter);
  const places = [
    ...NAMES.flatMap((name) => folders.map((folder) => path.join(folder, name))),
    MAC,
  ];
  return places.find((place) => fs.existsSync(place));
}

/** Jest calls it before the first browser test. */
export default function provideChromium() {
  process.env.CHROMIUM_PATH = ensureChromium();
}

/** The path of a Chromium, installed through the system's package manager where that is possible. */
export function ensureChromium() {
  const found = findChromium();
  if (found) return found;
  if (process.getuid?.() === 0 && spawnSync("apt-get", ["--version"]).status === 0) {
    console.log("Installing Chromium…");
    const env = { ...process.env, DEBIAN_FRONTEND: "noninteractive" };
    const apt = (...args) => spawnSync("apt-get", [...args, "-qq"], { stdio: "ignore", env });
    apt("update");
    // Ubuntu knows only the second
    for (const name of NAMES.slice(0, 2)) {
      apt("install", "-y", name, "fonts-noto-color-emoji");
      const installed = findChromium();
      if (installed) return installed;
    }
  }
  console.error(
    "The browser tests need Chromium or Chrome. Install it (Debian, Ubuntu: sudo apt install chromium; " +
      "macOS: brew install --cask google-chrome) or set CHROMIUM_PATH to its program file.",
  );
  process.exit(1);
}
