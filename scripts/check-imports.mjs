// Imports run one way (rules < client < ui < everything else), and never in a circle.
import fs from "node:fs";
import path from "node:path";
import ts from "typescript";

const ROOTS = ["src", "devserver", "art", "bench", "e2e"];
const ENDINGS = [".ts", ".tsx", ".web.ts", ".web.tsx", "/index.ts", "/index.tsx"];

/** What each layer may import besides itself; folders that are not named may import all of src. */
const MAY_IMPORT = {
  "src/rules": [],
  "src/client": ["src/rules"],
  "src/ui": ["src/rules", "src/client"],
};

const files = ROOTS.flatMap((root) =>
  fs
    .readdirSync(root, { recursive: true })
    .filter((name) => /\.tsx?$/.test(name))
    .map((name) => path.join(root, name)),
);
const known = new Set(files);

function resolve(from, target) {
  if (target.startsWith("@/")) target = path.join("src", target.slice(2));
  else if (target.startsWith(".")) target = path.join(path.dirname(from), target);
  else return [];
  return ["", ...ENDINGS].map((ending) => target + ending).filter((file) => known.has(file));
}

function packagesAndFiles(file) {
  const names = ts.preProcessFile(fs.readFileSync(file, "utf8"), true, true).importedFiles;
  return names.map(({ fileName }) => ({ fileName, targets: resolve(file, fileName) }));
}

const isTest = (file) => /\.test\.tsx?$|\/testing(\/|\.)/.test(file);
const layerOf = (file) => Object.keys(MAY_IMPORT).find((layer) => file.startsWith(layer + "/"));
const faults = [];
const graph = new Map();

for (const file of files) {
  const imports = packagesAndFiles(file);
  graph.set(
    file,
    imports.flatMap(({ targets }) => targets),
  );
  const layer = layerOf(file);
  if (!layer || isTest(file)) continue;
  for (const { fileName, targets } of imports) {
    if (layer === "src/rules" && !/^[.@]/.test(fileName))
      faults.push(`${file} imports ${fileName}: the rules import nothing outside themselves`);
    for (const target of targets)
      if (
        !target.startsWith(layer + "/") &&
        !MAY_IMPORT[layer].some((low) => target.startsWith(low + "/"))
      )
        faults.push(`${file} imports ${target}, which lies above it`);
  }
}

const done = new Set();
function walk(file, trail) {
  const start = trail.indexOf(file);
  if (start >= 0) {
    faults.push(`circle: ${[...trail.slice(start), file].join(" > ")}`);
    return;
  }
  if (done.has(file)) return;
  for (const target of graph.get(file)) walk(target, [...trail, file]);
  done.add(file);
}
for (const file of files) walk(file, []);

for (const fault of faults) console.error(fault);
console.log(`${files.length} files, ${faults.length} import faults`);
process.exit(faults.length ? 1 : 0);
