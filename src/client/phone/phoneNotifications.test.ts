/** The phone's own twin: tests in Node get the browser's unless they name the file. */
function load(answer: object) {
  jest.resetModules();
  jest.doMock("expo-device", () => ({ isDevice: true }));
  jest.doMock("expo-notifications", () => ({
    setNotificationHandler: () => {},
    getPermissionsAsync: async () => answer,
  }));
  return jest.requireActual<typeof import("./phoneNotifications")>("./phoneNotifications.ts");
}

test.each([
  ["a new installation on Android 13", { status: "denied", canAskAgain: true }, "undetermined"],
  ["turned off for good", { status: "denied", canAskAgain: false }, "denied"],
  ["allowed", { status: "granted", canAskAgain: true }, "granted"],
])("%s", async (_case, answer, permission) => {
  expect(await load(answer).readPermission()).toBe(permission);
});
