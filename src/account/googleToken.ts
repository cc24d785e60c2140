/*
 * Gets an ID token from Google's sign-in library. `googleToken` loads the library on demand and
 * hands it to `tokenFrom`, which sets it up once, checks for Play services and then starts the
 * sign-in.
 */
import { GOOGLE_CLIENT_IDS } from "@/client/phone/signInProviders";

export { googleAvailable } from "@/client/phone/signInProviders";

export const GOOGLE_FONT = "sans-serif-medium";

type Google = typeof import("@react-native-google-signin/google-signin");

/** Lets the player choose a Google account; null when they change their mind. */
export async function googleToken(): Promise<string | null> {
  return tokenFrom(await import("@react-native-google-signin/google-signin"));
}

let configured = false;

export async function tokenFrom(google: Google): Promise<string | null> {
  const { GoogleSignin, isErrorWithCode, statusCodes } = google;
  try {
    if (!configured) {
      GoogleSignin.configure({
        webClientId: GOOGLE_CLIENT_IDS.web,
        iosClientId: GOOGLE_CLIENT_IDS.ios,
      });
      // Set after `configure` returns, so that a set-up that threw is tried again on the next
      // call.
      configured = true;
    }
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
    const result = await GoogleSignin.signIn();
    return result.type === "success" ? result.data.idToken : null;
  } catch (error) {
    // A cancelled sign-in can also arrive as an error, and one already in progress is no failure
    // to report; both give null.
    const quiet = [statusCodes.SIGN_IN_CANCELLED, statusCodes.IN_PROGRESS];
    if (isErrorWithCode(error) && quiet.includes(error.code)) return null;
    throw error;
  }
}
