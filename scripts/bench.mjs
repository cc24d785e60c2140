// `npm run bench [name…]`: the phone's script engine has no just-in-time compiler, so none runs here.
import { spawnSync } from "node:child_process";
import fs from "node:fs";

import { ensurePackages } from "./packages.mjs";

ensurePackages();
const { buildSync } = await import("esbuild");

const all = fs
  .readdirSync("bench")
  .filter((file) => file.endsWith(".ts") && file !== "reference.ts")
  .map((file) => file.slice(0, -3));
const chosen = process.argv.slice(2);
let failures = 0;

for (const name of chosen.length > 0 ? chosen : all) {
  const outfile = `build/bench/${name}.cjs`;
  buildSync({ entryPoints: [`bench/${name}.ts`], outfile, bundle: true, platform: "node" });
  const { status } = spawnSync(process.execPath, ["--jitless", "--no-expose-wasm", outfile], {
    stdio: "inherit",
  });
  if (status !== 0) failures++;
}
process.exit(failures ? 1 : 0);
