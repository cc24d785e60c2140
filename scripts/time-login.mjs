// Prints how many milliseconds the Android app's script takes until the login screen stands. Run it with
// `node --jitless`: the phone's script engine has no just-in-time compiler either.
import fs from "node:fs";
import path from "node:path";

import { startPaperPhone } from "./paper-phone.mjs";

const scripts = "build/phone/_expo/static/js/android";
const phone = await startPaperPhone(path.join(scripts, fs.readdirSync(scripts)[0]), "");
await phone.find("PLAY NOW!");
console.log((performance.now() - phone.startedAt).toFixed(0));
process.exit();
