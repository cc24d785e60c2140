import { CONFIG } from "../server/config";

export const GOOGLE_CLIENT_IDS = {
  ios: CONFIG.googleIosClientId,
  android: CONFIG.googleAndroidClientId,
  web: CONFIG.googleWebClientId,
};

export function googleAvailable(): boolean {
  return Boolean(GOOGLE_CLIENT_IDS.web);
}

/** Android has no Sign in with Apple. */
export async function appleAvailable(): Promise<boolean> {
  return false;
}

/** Asks for a sign-in with Apple; null when the player changes their mind. */
export async function appleIdentityToken(): Promise<string | null> {
  const { AppleAuthenticationScope, signInAsync } = await import("expo-apple-authentication");
  try {
    const credential = await signInAsync({ requestedScopes: [AppleAuthenticationScope.EMAIL] });
    return credential.identityToken;
  } catch (error) {
    if ((error as { code?: string }).code === "ERR_REQUEST_CANCELED") return null;
    throw error;
  }
}
