require("react-native-gesture-handler/jestSetup");
require("react-native-reanimated").setUpTests();

// tests have no phone around them: its services answer as in a browser
jest.mock("../src/client/analyticsClient", () =>
  jest.requireActual("../src/client/analyticsClient.web"),
);
jest.mock("../src/client/crashReports", () => jest.requireActual("../src/client/crashReports.web"));
jest.mock("../src/client/phoneNotifications", () =>
  jest.requireActual("../src/client/phoneNotifications.web"),
);
jest.mock("../src/client/vibration", () => jest.requireActual("../src/client/vibration.web"));
jest.mock("../src/client/audioPlayer", () => ({
  shareAudio: async () => {},
  loadTrack: () => ({ play() {}, pause() {}, restart() {} }),
}));
