/*
 * Checks which permission and mode lead `registerForPush` to ask the player, to remember that it
 * asked, and to send the token to the server. `load` builds the phone, its stored texts and the
 * fakes before it requires push.ts, because a mock set up later would not reach the imports of a
 * loaded module.
 */
import { newPhone, phone } from "../fakes";

const answerYes = jest.fn(async () => true);
const send = jest.fn(async (..._call: unknown[]) => ({}));

function load(permission: string, saved: Record<string, string>, pushProjectId?: string) {
  newPhone(saved);
  answerYes.mockClear();
  send.mockClear();
  jest.doMock("../server/config", () => ({ CONFIG: { pushProjectId } }));
  jest.doMock("../server/api", () => ({ api: send }));
  jest.doMock("./phoneNotifications", () => ({
    isPhone: () => permission !== "unavailable",
    readPermission: async () => permission,
    askPermission: answerYes,
    setUpChannels: async () => {},
    fetchPushToken: async () => "push-token",
  }));
  return jest.requireActual<typeof import("./push")>("./push");
}

// Rows three and four share the saved mark "1": "once" stops at it, while "now" never looks at it
// and asks again.
test.each([
  ["undetermined", "never", undefined, "undetermined"],
  ["undetermined", "once", undefined, "granted"],
  ["undetermined", "once", "1", "undetermined"],
  ["undetermined", "now", "1", "granted"],
  ["denied", "now", undefined, "denied"],
  ["unavailable", "once", undefined, "unavailable"],
] as const)("%s, to be asked %s, asked before: %s", async (permission, mode, before, result) => {
  const push = load(permission, before ? { "push-asked": before } : {}, "project");
  expect(await push.registerForPush("t", mode)).toBe(result);
  const granted = result === "granted";
  expect(answerYes).toHaveBeenCalledTimes(granted ? 1 : 0);
  // Only "once" writes the mark. In the "now" row it was there before and stays as it was.
  expect(phone.stored.get("push-asked")).toBe(granted && mode === "once" ? "1" : before);
  expect(push.currentPushToken()).toBe(granted ? "push-token" : null);
  const body = { token: "push-token", platform: "android" };
  expect(send.mock.calls).toEqual(granted ? [["POST", "/push/token", "t", body]] : []);
});

test("a build without a project id and a tap of an unknown kind come to nothing", async () => {
  const push = load("granted", {});
  const warn = jest.spyOn(console, "warn").mockImplementation(() => {});
  expect(await push.registerForPush("t", "never")).toBe("unavailable");
  // The second call takes the same path, but `warned` is already true, so the console hears of it
  // once.
  expect(await push.registerForPush("t", "never")).toBe("unavailable");
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();

  const tap = (data: unknown) => ({ notification: { request: { content: { data } } } }) as never;
  // "party" is no key in `NOTIFY_KINDS`, and null data has no kind to look up; both give null
  // instead of an error.
  const kinds = [{ kind: "letters" }, { kind: "party" }, null].map((data) => tap(data));
  expect(kinds.map(push.notificationKind)).toEqual(["letters", null, null]);
});
