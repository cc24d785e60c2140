/*
 * Runs the settings screen, its sections and dialogs against a store filled with an example player
 * and mocked actions. `open` prepares the account and renders; the tests then press, type and flip
 * by visible names. The mocked actions do not change the account, so where a test needs the
 * server's news it sets a new `me` itself. That separation lets the tests order an action's answer
 * and the account's update as they like.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import { pushStatus, registerForPush } from "@/client/phone/push";
import type { Account } from "@/client/records/player";
import { ApiError } from "@/client/server/api";
import { NOTIFY_KINDS } from "@/rules";
import { useCoach } from "@/ui/coach";
import { renderOnScreen } from "@/ui/testing";
import { googleToken } from "./googleToken";
import { SettingsScreen } from "./SettingsScreen";

jest.mock("./googleToken", () => ({ googleAvailable: () => true, googleToken: jest.fn() }));
// Automatic mocks return undefined, yet the banner chains on the promise of `pushStatus`, so that
// one needs a result before each rendering.
jest.mock("@/client/phone/push");

/**
 * An account with every way in that these tests use; its address is already in lower case.
 */
const SAVED = { guest: false, email: "lina@nap.org", google: true, hasPassword: true };

const actions = {
  linkEmail: jest.fn(async () => {}),
  linkProvider: jest.fn(async () => {}),
  unlink: jest.fn(async () => {}),
  setNotify: jest.fn(async () => true),
};

// `clearAllMocks` forgets calls but keeps implementations, so the permission is set to "granted"
// again after a test that changed it.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.mocked(pushStatus).mockResolvedValue("granted");
});

/**
 * Clears the toast so that one from an earlier test cannot pass for a new one. The empty `act` at
 * the end lets the permission query settle before the first check.
 */
async function open(account: Account) {
  useGame.setState({ ...actions, me: examplePlayer({ account }), token: "token", toast: null });
  renderOnScreen(<SettingsScreen />);
  await act(async () => {});
}

const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));
/**
 * Looks up by role, as the text of a row alone would not tell whether its switch is on.
 */
const toggle = (name: string) => screen.getByRole("switch", { name });
const flip = (name: string) => act(async () => void fireEvent.press(toggle(name)));
const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(field), text);
/**
 * The ids of the places the coach can currently point at.
 */
const spots = () => useCoach.getState().spots.map(({ id }) => id);

test("a guest is warned and led to the e-mail, a saved player is not", async () => {
  await open({ guest: true });
  screen.getByText("Guest: only on this phone");
  screen.getByText("Switch player");
  expect(screen.queryByText("Change password")).toBeNull();
  expect(spots()).toContain("settings:email");

  // The same mounted screen gets the saved account, so this also checks that texts and coach spots
  // follow the store.
  await act(async () => useGame.setState({ me: examplePlayer({ account: SAVED }) }));
  screen.getByText("Saved to your account");
  screen.getByText("lina@nap.org");
  screen.getByText("Google linked");
  screen.getByText("Disconnect device");
  screen.getByText("Change password");
  expect(spots()).not.toContain("settings:email");
});

test("the current password is asked for and sent only where there is one", async () => {
  await open({ guest: true });
  await press("Add email & password");
  type("Email", " lina@nap.org ");
  // With its spaces this is exactly 6 characters long, so it passes the length check only if it is
  // not trimmed.
  type("Password (6+ characters)", " 1234 ");
  await press("Save");
  // The third argument is the current password: undefined for a guest who has none, but an empty
  // string below, where the field exists and was left blank.
  expect(actions.linkEmail).toHaveBeenLastCalledWith("lina@nap.org", " 1234 ", undefined);
  // The first screen has to go, or the second rendering would leave two of them to search.
  screen.unmount();

  await open(SAVED);
  await press("lina@nap.org");
  type("New password", "secret");
  await press("Save");
  expect(actions.linkEmail).toHaveBeenLastCalledWith("lina@nap.org", "secret", "");
});

// Holds the save open, closes its dialog and opens it again before the save ends. The toast must
// still appear, while the second dialog must survive the first one's closing call.
test("a save that ends late says so, and leaves the dialog alone that was opened since", async () => {
  let finish = () => {};
  actions.linkEmail.mockReturnValueOnce(new Promise((done) => (finish = done)));
  await open(SAVED);
  await press("lina@nap.org");
  type("New password", "secret");
  await press("Save");
  // The last match is the dialog's close button, as the settings popup beneath has one too.
  await act(async () => fireEvent.press(screen.getAllByTestId("close").at(-1)!));
  await press("lina@nap.org");
  await act(async () => finish());
  expect(useGame.getState().toast?.text).toBe("Email saved: sign in with it on any phone!");
  screen.getByPlaceholderText("New password");
});

test.each([
  ["a new address", "milo@nap.org", true],
  ["the address that the account had before", "Lina@nap.org", false],
])("after a lost answer the dialog closes once the account has %s", async (_, email, closes) => {
  actions.linkEmail.mockRejectedValueOnce(new ApiError("Cannot reach the server", 0));
  // Status 0 goes with a request that got no answer, unlike a refusal by the server.
  await open(SAVED);
  await press("lina@nap.org");
  type("Email", email);
  type("New password", "secret");
  await press("Save");
  screen.getByText("Cannot reach the server");
  const account = { ...SAVED, email: email.toLowerCase() };
  await act(async () => useGame.setState({ me: examplePlayer({ account }) }));
  const news = "Email saved: sign in with it on any phone!";
  expect(useGame.getState().toast?.text).toBe(closes ? news : undefined);
  expect(screen.queryAllByText("Cannot reach the server")).toHaveLength(closes ? 0 : 1);
});

// The message belongs in the open dialog, so the toast must stay empty.
test("a refused unlinking shows in its dialog", async () => {
  actions.unlink.mockRejectedValueOnce(new Error("You'd be locked out"));
  await open(SAVED);
  await press("Google linked");
  await press("Unlink");
  expect(actions.unlink).toHaveBeenCalledWith("google");
  screen.getByText("You'd be locked out");
  expect(useGame.getState().toast).toBeNull();
});

// Two steps can fail: getting Google's token, which shows no toast here, and linking it to the
// player, which does.
test("a failed Google sign-in stays silent here, a failed link does not", async () => {
  await open({ guest: true });
  jest.mocked(googleToken).mockRejectedValueOnce(new Error("no Play services"));
  await press("Sign in with Google");
  expect(useGame.getState().toast).toBeNull();

  // The token stays available for both presses, while the link is refused once, so the second
  // press succeeds.
  jest.mocked(googleToken).mockResolvedValue("id");
  actions.linkProvider.mockRejectedValueOnce(new Error("This sign-in belongs to another player"));
  await press("Sign in with Google");
  expect(useGame.getState().toast?.text).toBe("This sign-in belongs to another player");
  await press("Sign in with Google");
  expect(useGame.getState().toast?.text).toBe("Google is linked: your Playhouse is safe!");
});

// One kind switched off is enough to turn the master off. Flipping it must send a single call that
// names every kind.
test("the master switch is on while every kind is, and changes all of them at once", async () => {
  await open({ guest: true, notify: { quests: false } });
  expect(toggle("All notifications")).not.toBeChecked();
  await flip("All notifications");
  const all = Object.fromEntries(NOTIFY_KINDS.map(({ key }) => [key, true]));
  expect(actions.setNotify.mock.calls).toEqual([[all]]);
  // The mock left the account as it was, with no entry for milk. That the flip sends false shows
  // that a missing entry counts as on.
  await flip("Milk full");
  expect(actions.setNotify).toHaveBeenLastCalledWith({ milk: false });
});

// The status is first undetermined, and the mocked answer to the request is a refusal, which must
// replace the banner without asking the status again.
test("the phone's permission can be asked for, and a refusal leads to the phone's settings", async () => {
  jest.mocked(pushStatus).mockResolvedValue("undetermined");
  jest.mocked(registerForPush).mockResolvedValue("denied");
  await open({ guest: true });
  await press("Turn on");
  expect(registerForPush).toHaveBeenCalledWith("token", "now");
  screen.getByText("Open settings");
});

// Peekaboo is flipped off and its answer held back. Meanwhile an account arrives that knows only
// an earlier change to `attacks`, so the unanswered entry alone keeps Peekaboo off.
test("a switch stays as it was set when the answer to an earlier one arrives", async () => {
  await open({ guest: true });
  let answer = () => {};
  actions.setNotify.mockReturnValueOnce(new Promise((done) => (answer = () => done(true))));
  await flip("Peekaboo");
  const account = { guest: true, notify: { attacks: false } };
  await act(async () => useGame.setState({ me: examplePlayer({ account }) }));
  expect(toggle("Peekaboo")).not.toBeChecked();
  await act(async () => answer());
  // Once answered, the entry is dropped and the account decides again; as it says nothing about
  // Peekaboo, the switch is back on.
  expect(toggle("Peekaboo")).toBeChecked();
});
