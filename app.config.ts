/*
 * Supplies Expo with the app's settings for Android, iOS and web, mixing fixed values with
 * environment variables read when the config is evaluated. The Google services file, the source
 * map upload and Google sign-in are spread in: when their variable is unset or empty, the spread
 * adds nothing, so no half-filled entry reaches Expo. The development switch goes only to the
 * Android plugin script, where it sets plainHttp.
 */
import type { ExpoConfig } from "expo/config";

/** A release build talks https only; plain http is for a server on the developer's desk. */
const development = process.env.APP_VARIANT === "development";

/**
 * Its parts between dots are turned round to make the URL scheme for iOS: one.two.three becomes
 * three.two.one. Unset or empty, the sign-in plugin is not listed.
 */
const googleIosClient = process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID;

const FREDOKA = "node_modules/@expo-google-fonts/fredoka/500Medium/Fredoka_500Medium.ttf";

/**
 * An empty version name or version code counts as unset, because || falls back to "1.0.0" and 1.
 * ROUTES uses ??, so an empty string there is kept and only a missing variable gives src/routes.
 */
const config: ExpoConfig = {
  name: "Snoozle Burrowlands",
  slug: "snoozle-burrowlands",
  scheme: "snoozle",
  version: process.env.EXPO_PUBLIC_VERSION_NAME || "1.0.0",
  orientation: "portrait",
  backgroundColor: "#151c27",
  icon: "./assets/app/icon.png",
  android: {
    package: "com.belvoka.snoozle",
    versionCode: Number(process.env.VERSION_CODE || 1),
    adaptiveIcon: {
      foregroundImage: "./assets/app/adaptive-foreground.png",
      monochromeImage: "./assets/app/adaptive-monochrome.png",
      backgroundColor: "#5a3fc8",
    },
    permissions: ["INTERNET", "POST_NOTIFICATIONS", "VIBRATE"],
    blockedPermissions: [
      "android.permission.RECORD_AUDIO",
      "android.permission.SYSTEM_ALERT_WINDOW",
      "android.permission.READ_EXTERNAL_STORAGE",
      "android.permission.WRITE_EXTERNAL_STORAGE",
    ],
    ...(process.env.GOOGLE_SERVICES_FILE && {
      googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    }),
  },
  ios: {
    bundleIdentifier: "com.belvoka.snoozle",
    usesAppleSignIn: true,
    userInterfaceStyle: "dark",
  },
  web: { bundler: "metro", output: "single", favicon: "./assets/app/favicon.png" },
  plugins: [
    ["expo-router", { root: process.env.ROUTES ?? "src/routes", sitemap: false }],
    [
      "expo-splash-screen",
      { image: "./assets/app/splash.png", imageWidth: 260, backgroundColor: "#151c27" },
    ],
    ["expo-notifications", { icon: "./assets/app/notification.png", color: "#ffc93c" }],
    ["expo-audio", { microphonePermission: false, enableBackgroundPlayback: false }],
    "expo-secure-store",
    // Android slants only fonts that are built in: others give way to its own
    [
      "expo-font",
      {
        android: {
          fonts: [
            { fontFamily: "Fredoka_500Medium", fontDefinitions: [{ path: FREDOKA, weight: 500 }] },
          ],
        },
      },
    ],
    "expo-web-browser",
    "expo-apple-authentication",
    ["./scripts/android-plugin.js", { plainHttp: development }],
    // uploads source maps of release builds
    ...(process.env.SENTRY_ORG ? ["@sentry/react-native"] : []),
    ...(googleIosClient
      ? [
          [
            "@react-native-google-signin/google-signin",
            { iosUrlScheme: googleIosClient.split(".").reverse().join(".") },
          ] as [string, object],
        ]
      : []),
  ],
  experiments: { typedRoutes: false, reactCompiler: false },
};

export default config;
