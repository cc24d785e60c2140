/**
 * The build's settings, all optional. Each name is written out in full, because the bundler puts
 * the value in its place.
 */
export const CONFIG = {
  apiUrl: process.env.EXPO_PUBLIC_API_URL,
  mixpanelToken: process.env.EXPO_PUBLIC_MIXPANEL_TOKEN,
  mixpanelUrl: process.env.EXPO_PUBLIC_MIXPANEL_URL || "https://api-eu.mixpanel.com",
  sentryDsn: process.env.EXPO_PUBLIC_SENTRY_DSN,
  googleWebClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID,
  googleAndroidClientId: process.env.EXPO_PUBLIC_GOOGLE_ANDROID_CLIENT_ID,
  googleIosClientId: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID,
  pushProjectId: process.env.EXPO_PUBLIC_PUSH_PROJECT_ID,
};
