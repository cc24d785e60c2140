const { AndroidConfig, withAndroidManifest, withMainApplication } = require("expo/config-plugins");

/** Android settings that the app's configuration has no words for. */
module.exports = (config, { plainHttp }) => atNight(withAttributes(config, plainHttp));

const withAttributes = (config, plainHttp) =>
  withAndroidManifest(config, (mod) => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    app.$["android:usesCleartextTraffic"] = String(plainHttp);
    // a phone in Arabic would mirror the City's buildings, but not its island
    app.$["android:supportsRtl"] = "false";
    return mod;
  });

const DELEGATE = "androidx.appcompat.app.AppCompatDelegate";
const START = "super.onCreate()";

/** Night mode whatever the phone's own is: by day, Android lays a white strip under the game. */
const atNight = (config) =>
  withMainApplication(config, (mod) => {
    const { contents } = mod.modResults;
    if (contents.includes(DELEGATE)) return mod;
    const line = `${DELEGATE}.setDefaultNightMode(${DELEGATE}.MODE_NIGHT_YES)`;
    mod.modResults.contents = contents.replace(START, `${START}\n    ${line}`);
    return mod;
  });
