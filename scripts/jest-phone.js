require("react-native-gesture-handler/jestSetup");
require("react-native-reanimated").setUpTests();

// as on a phone, every press tells where it comes from: without more to say, from a key
const { fireEvent } = require("@testing-library/react-native");
const { press } = fireEvent;
fireEvent.press = (control, event = { nativeEvent: {} }) => press(control, event);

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
