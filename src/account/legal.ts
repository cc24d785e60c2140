import { openBrowserAsync } from "expo-web-browser";
import { Linking } from "react-native";
import { API_URL } from "@/client/server/api";

/** Shows one of the server's legal pages over the game, or else in the phone's own browser. */
export function openLegal(page: "terms" | "privacy") {
  const address = `${API_URL}/${page}`;
  openBrowserAsync(address)
    .catch(() => Linking.openURL(address))
    .catch(() => {});
}
