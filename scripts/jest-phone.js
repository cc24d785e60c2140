require("react-native-gesture-handler/jestSetup");
require("react-native-reanimated").setUpTests();

// tests have no phone around them: its services answer as in a browser
jest.mock("../src/client/phone/analyticsClient", () =>
  jest.requireActual("../src/client/phone/analyticsClient.web"),
);
jest.mock("../src/client/phone/crashReports", () =>
  jest.requireActual("../src/client/phone/crashReports.web"),
);
jest.mock("../src/client/phone/phoneNotifications", () =>
  jest.requireActual("../src/client/phone/phoneNotifications.web"),
);
jest.mock("../src/client/phone/vibration", () =>
  jest.requireActual("../src/client/phone/vibration.web"),
);
jest.mock("../src/client/phone/audioPlayer", () => ({
  shareAudio: async () => {},
  loadTrack: () => ({ play() {}, pause() {}, restart() {} }),
}));
