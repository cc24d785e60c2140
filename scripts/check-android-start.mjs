// Starts the Android app's own script on a phone of paper and plays its first minute.
import { spawn, spawnSync } from "node:child_process";
import fs from "node:fs";
import path from "node:path";

import { startPaperPhone } from "./paper-phone.mjs";

const { status } = spawnSync(process.execPath, ["scripts/build.mjs", "phone"], {
  stdio: "inherit",
});
if (status !== 0) process.exit(status ?? 1);
const scripts = "build/phone/_expo/static/js/android";

const server = spawn(process.execPath, ["--import", "tsx", "devserver/main.ts", "--port", "0"]);
// also when an error of the app ends this script
process.on("exit", () => server.kill());
const url = await new Promise((resolve) =>
  server.stdout.on("data", (line) => resolve(/http\S+/.exec(line)[0])),
);

const phone = await startPaperPhone(path.join(scripts, fs.readdirSync(scripts)[0]), url);
try {
  await phone.press("PLAY NOW!");
  await phone.press("keep");
  await phone.press("tab:levels");
  await phone.back();
  await phone.press("menu");
  await phone.press("menu:settings");
  await phone.press("Music");
  // the phone has not been asked yet, so the game may offer to
  await phone.find("Turn on");
  await phone.back();
  await phone.press("travel");
  // the curtain, which leads there, moves on the thread that this phone lacks
  phone.open("/map");
  await phone.find("map:search");
  // the ground, of painted squares
  await phone.draws("drawImageRectOptions");
  await phone.press("menu");
  await phone.press("menu:settings");
  await phone.press("Switch player");
  await phone.press("Leave this Playhouse forever");
  await phone.press("Really leave it forever?");
  await phone.find("PLAY NOW!");
} catch (error) {
  phone.faults.push(error.message);
}
for (const fault of phone.faults) console.error(fault);
if (phone.faults.length === 0)
  console.log(
    "Android app: starts, plays, opens windows and goes back, draws the map, and signs out",
  );
process.exit(phone.faults.length ? 1 : 0);
