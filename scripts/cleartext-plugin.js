const { AndroidConfig, withAndroidManifest } = require("expo/config-plugins");

/** Lets development builds reach a server over plain http; release builds refuse it. */
module.exports = (config, { allow }) =>
  withAndroidManifest(config, (mod) => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    app.$["android:usesCleartextTraffic"] = String(allow);
    return mod;
  });
