// Imports run one way, and never in a circle.
import fs from "node:fs";
import path from "node:path";
import ts from "typescript";

const ROOTS = ["src", "devserver", "art", "bench", "e2e"];
/**
 * What an import may leave out, tried after the bare path itself. All matches count, not just the
 * first: "./nap" yields both nap.ts and nap.web.ts if both exist.
 */
const ENDINGS = [".ts", ".tsx", ".web.ts", ".web.tsx", "/index.ts", "/index.tsx"];

/** The folders of src from the ground up: each imports only from those before it. */
const ORDER =
  "rules client ui tutorial buildings heroes bag marches quests shop scene city map social account shell routes".split(
    " ",
  );

const files = ROOTS.flatMap((root) =>
  fs
    .readdirSync(root, { recursive: true })
    .filter((name) => /\.tsx?$/.test(name))
    .map((name) => path.join(root, name)),
);
const known = new Set(files);

/**
 * Turns an import into the files of ours it can mean. A package yields an empty list, and so does
 * a path that matches none of the known files, such as a picture.
 */
function resolve(from, target) {
  if (target.startsWith("@/")) target = path.join("src", target.slice(2));
  else if (target.startsWith(".")) target = path.join(path.dirname(from), target);
  else return [];
  return ["", ...ENDINGS].map((ending) => target + ending).filter((file) => known.has(file));
}

function packagesAndFiles(file) {
  // Reads just the import statements, without checking types or loading what they name.
  const names = ts.preProcessFile(fs.readFileSync(file, "utf8"), true, true).importedFiles;
  return names.map(({ fileName }) => ({ fileName, targets: resolve(file, fileName) }));
}

const isTest = (file) => /\.test\.tsx?$|\/testing(\/|\.)/.test(file);
/**
 * The position in ORDER: 0 for the rules, 2 for ui, and -1 for a file outside the listed folders.
 */
const floorOf = (file) => ORDER.findIndex((name) => file.startsWith(`src/${name}/`));
const faults = [];
const graph = new Map();

// on Macs and Windows "./Nap" finds nap.ts too
const spellings = new Map();
for (const file of files) {
  // Browser twins share one name, so nap.ts and nap.web.ts do not clash, while nap.ts and Nap.tsx
  // do.
  const name = file.replace(/(\.web)?\.tsx?$/, "");
  const key = name.toLowerCase();
  const other = spellings.get(key) ?? name;
  if (other !== name) faults.push(`${file} and ${other} differ only in capitals`);
  spellings.set(key, name);
}

for (const file of files) {
  const imports = packagesAndFiles(file);
  graph.set(
    file,
    imports.flatMap(({ targets }) => targets),
  );
  // Tests and files outside src may import from any floor, but they are already in the graph and
  // so still searched for circles.
  if (!file.startsWith("src/") || isTest(file)) continue;
  for (const { fileName, targets } of imports) {
    if (file.startsWith("src/rules/") && !/^[.@]/.test(fileName))
      faults.push(`${file} imports ${fileName}: the rules import nothing outside themselves`);
    for (const target of targets) {
      const floor = floorOf(target);
      // Imports within one floor are allowed. From ui (2) to shop (9) is a fault, and so is a
      // target on no floor, such as a file of the devserver.
      if (floor < 0 || floor > floorOf(file))
        faults.push(`${file} imports ${target}, which lies above it`);
    }
  }
}

const done = new Set();
/**
 * Goes depth first, with `trail` holding the files from the start down to this one. Meeting a file
 * of the trail again closes a circle, and the part before it is cut off: a > b > c > b is reported
 * as b > c > b.
 */
function walk(file, trail) {
  const start = trail.indexOf(file);
  if (start >= 0) {
    faults.push(`circle: ${[...trail.slice(start), file].join(" > ")}`);
    return;
  }
  // All that this file leads to was walked before, so a second visit would only repeat the work
  // and its faults.
  if (done.has(file)) return;
  for (const target of graph.get(file)) walk(target, [...trail, file]);
  done.add(file);
}
for (const file of files) walk(file, []);

for (const fault of faults) console.error(fault);
console.log(`${files.length} files, ${faults.length} import faults`);
process.exit(faults.length ? 1 : 0);
