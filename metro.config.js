const { getSentryExpoConfig } = require("@sentry/react-native/metro");

// On Android, Expo's own `fetch` takes an answer that broke off half-way for a whole one. React Native's does not.
process.env.EXPO_PUBLIC_USE_RN_FETCH = "1";

const config = getSentryExpoConfig(__dirname);
// the music track, and the engine that draws the map in the browser; the bundler does not know these endings
config.resolver.assetExts.push("ogg", "wasm");

// A module runs when it is first used, not when the app starts. The login screen shows without the game behind it.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// the gallery of the kit's pieces is for developers and tests; a release has no such screen
if (process.env.NODE_ENV === "production" && !process.env.WITH_GALLERY) {
  const gallery = /[\\/]src[\\/](routes[\\/]gallery\.tsx|ui[\\/]gallery[\\/].*)$/;
  config.resolver.blockList = [config.resolver.blockList ?? [], gallery].flat();
}

// without its server, a release looks whole until a player opens it
const server = process.env.EXPO_PUBLIC_API_URL;
const release = process.env.NODE_ENV === "production" && process.env.APP_VARIANT !== "development";
const forOthers = /(-p|--platform)[ =](web|ios)\b/.test(process.argv.join(" "));
if (release && !forOthers && !server?.startsWith("https:")) {
  console.warn(
    `This Android release will reach no game server: EXPO_PUBLIC_API_URL is ${server || "not set"}, ` +
      "and a release talks https only. For a server on your desk, build with APP_VARIANT=development.",
  );
}

module.exports = config;
