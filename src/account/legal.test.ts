/*
 * Checks the last resort of `openLegal`: with both browsers failing, each has still been tried
 * with the same address.
 */
import { openBrowserAsync } from "expo-web-browser";
import { Linking } from "react-native";
import { openLegal } from "./legal";

jest.mock("expo-web-browser");
jest.mock("@/client/server/api", () => ({ API_URL: "https://game.test" }));

test("a page that the game cannot show opens in the phone's browser", async () => {
  const browser = jest.spyOn(Linking, "openURL").mockRejectedValue(new Error("no browser either"));
  jest.mocked(openBrowserAsync).mockRejectedValue(new Error("no tabs"));
  openLegal("privacy");
  // `openLegal` returns no promise to await; `setImmediate` fires after its chain of catches has
  // run.
  await new Promise((done) => setImmediate(done));
  expect(openBrowserAsync).toHaveBeenCalledWith("https://game.test/privacy");
  expect(browser).toHaveBeenCalledWith("https://game.test/privacy");
});
