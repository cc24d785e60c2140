// `npm test`: everything that has to hold, each step's output only when it fails.
import { spawn } from "node:child_process";
import fs from "node:fs";

import "./packages.mjs";

const bin = (name) => `node_modules/${name}`;
let failures = 0;

/**
 * Runs one Node program and prints a single line for it. Both pipes go into one list in order of
 * arrival, printed only when the exit code is not 0, so steps that run side by side do not mix
 * their text.
 */
async function step(title, args) {
  const started = Date.now();
  const child = spawn(process.execPath, args, { stdio: ["ignore", "pipe", "pipe"] });
  const output = [];
  child.stdout.on("data", (text) => output.push(text));
  child.stderr.on("data", (text) => output.push(text));
  // "close" comes after both pipes have ended; at "exit" some output could still be on its way.
  const code = await new Promise((resolve) => child.on("close", resolve));
  const seconds = ((Date.now() - started) / 1000).toFixed(0);
  console.log(`${code === 0 ? "ok    " : "FAILED"} ${title} (${seconds} s)`);
  if (code !== 0) {
    failures++;
    console.log(Buffer.concat(output).toString());
  }
  return code === 0;
}

const counts = { passed: 0, failed: 0 };
async function tests(title, projects) {
  const result = `build/tests-${projects[0]}.json`;
  fs.mkdirSync("build", { recursive: true });
  // Without this, a report of an earlier run would be counted if Jest ended before writing its
  // own.
  fs.rmSync(result, { force: true });
  const jest = [bin("jest/bin/jest.js"), "--selectProjects", ...projects];
  await step(title, [...jest, "--json", "--outputFile", result, "--silent"]);
  // No report counts as one failure. With one, 3 failed tests and 1 file that did not load make 4.
  const report = fs.existsSync(result) ? JSON.parse(fs.readFileSync(result, "utf8")) : null;
  counts.passed += report?.numPassedTests ?? 0;
  // a file that does not even load holds no tests to count
  counts.failed += report ? report.numFailedTests + report.numRuntimeErrorTestSuites : 1;
}

// These steps share only `failures`, so they can overlap; the test runs wait for them.
await Promise.all([
  step("types", [bin("typescript/bin/tsc"), "--noEmit"]),
  step("format", [bin("prettier/bin/prettier.cjs"), "--check", "--log-level=warn", "."]),
  step("lint", [bin("eslint/bin/eslint.js"), "--max-warnings=0", "."]),
  step("import circles", ["scripts/check-imports.mjs"]),
  step("browser build", ["scripts/build.mjs", "web"]),
]);
await tests("unit and component tests", ["node", "phone"]);
await tests("browser tests", ["browser"]);

console.log(`${counts.passed} passed, ${counts.failed} failed`);
// The exit code follows failed steps, not the counted tests.
process.exit(failures ? 1 : 0);
