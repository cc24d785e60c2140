// Generates the native Android project into a temporary folder and checks our settings in it.
import { spawnSync } from "node:child_process";
import fs from "node:fs";
import os from "node:os";
import path from "node:path";

import "./packages.mjs";

const here = process.cwd();

/**
 * Copies what the configuration needs into a fresh temporary folder, lets Expo write the Android
 * project there, and returns the generated texts to search in. `has` looks for a file among the
 * resources, and `remove` deletes the folder, so it must come after the last `has`.
 */
function generate(variant) {
  const folder = fs.mkdtempSync(path.join(os.tmpdir(), "snoozle-android-"));
  for (const name of ["package.json", "app.config.ts", "tsconfig.json", "scripts", "assets/app"])
    fs.cpSync(name, path.join(folder, name), { recursive: true });
  // Linked and not copied: the packages are only read, and a copy would take long.
  fs.symlinkSync(path.join(here, "node_modules"), path.join(folder, "node_modules"));
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    [
      path.join(here, "node_modules/expo/bin/cli"),
      "prebuild",
      "--platform",
      "android",
      "--no-install",
    ],
    {
      cwd: folder,
      encoding: "utf8",
      env: {
        ...process.env,
        APP_VARIANT: variant,
        VERSION_CODE: "42",
        EXPO_OFFLINE: "1",
        EXPO_NO_TELEMETRY: "1",
        CI: "1",
      },
    },
  );
  // The output was captured and not shown, so the error has to carry it.
  if (status !== 0) throw new Error(`expo prebuild failed\n${stdout}${stderr}`);
  const main = path.join(folder, "android/app/src/main");
  return {
    manifest: fs.readFileSync(path.join(main, "AndroidManifest.xml"), "utf8"),
    gradle: fs.readFileSync(path.join(folder, "android/app/build.gradle"), "utf8"),
    application: fs.readFileSync(
      path.join(main, "java/com/belvoka/snoozle/MainApplication.kt"),
      "utf8",
    ),
    has: (name) => fs.existsSync(path.join(main, "res", name)),
    remove: () => fs.rmSync(folder, { recursive: true, force: true }),
  };
}

/**
 * The empty variant is set on purpose: it overrides an APP_VARIANT inherited from the shell, which
 * would otherwise turn this project into another kind of build.
 */
const release = generate("");
const development = generate("development");
/**
 * A manifest can also name a permission in order to remove it, as with `tools:node="remove"`. The
 * lookahead refuses a tag that has "remove" after the name, so such a line does not count as
 * permitted.
 */
const permitted = (name) =>
  new RegExp(`<uses-permission android:name="android.permission.${name}"(?![^>]*remove)`).test(
    release.manifest,
  );

/** What Android calls our pictures and sounds: of two with one name, only one would arrive. */
const resources = ["game", "sounds"].flatMap((folder) =>
  fs
    .readdirSync(`assets/${folder}`, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map(({ parentPath, name }) =>
      path
        .join(parentPath, path.parse(name).name)
        .toLowerCase()
        .replace(/[^a-z0-9_/]/g, ""),
    ),
);

/**
 * Each key is a sentence for the final report, each value whether it holds. The names of assets
 * are compared without ending, capitals and signs such as hyphens: "Bee-1.png" and "bee1.webp" in
 * one folder both become "bee1", so the set is smaller than the list and the check fails.
 */
const checks = {
  "package name": release.gradle.includes("applicationId 'com.belvoka.snoozle'"),
  "the build's own version code": release.gradle.includes("versionCode 42"),
  "internet, notifications and vibration permitted": [
    "INTERNET",
    "POST_NOTIFICATIONS",
    "VIBRATE",
  ].every(permitted),
  "no microphone, overlay windows, files or background services": ![
    "RECORD_AUDIO",
    "SYSTEM_ALERT_WINDOW",
    "READ_EXTERNAL_STORAGE",
    "WRITE_EXTERNAL_STORAGE",
    "FOREGROUND_SERVICE",
  ].some(permitted),
  "night mode": release.application.includes("MODE_NIGHT_YES"),
  "a font that can be slanted":
    release.application.includes('addCustomFont(this, "Fredoka_500Medium"') &&
    release.has("font/fredoka_500medium.ttf"),
  "never mirrored": release.manifest.includes('android:supportsRtl="false"'),
  "a name for each asset": new Set(resources).size === resources.length,
  "app icon": release.has("mipmap-anydpi-v26/ic_launcher.xml"),
  "notification icon": release.has("drawable-hdpi/notification_icon.png"),
  "plain http refused in a release": release.manifest.includes(
    'android:usesCleartextTraffic="false"',
  ),
  "plain http allowed in development": development.manifest.includes(
    'android:usesCleartextTraffic="true"',
  ),
};
const missing = Object.keys(checks).filter((name) => !checks[name]);
// Prints the release's manifest with the failed checks, since the folder it came from is deleted
// next.
if (missing.length) console.error(`${release.manifest}\nNot as set: ${missing.join("; ")}`);
else console.log(`Android project: ${Object.keys(checks).join(", ")}`);
// Has to happen before `process.exit`, which ends the script at once.
release.remove();
development.remove();
process.exit(missing.length ? 1 : 0);
