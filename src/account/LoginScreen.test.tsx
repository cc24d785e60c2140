/*
 * Plays through the login screen with the store's sign-in actions and Google's token replaced by
 * mocks. Each test presses the visible texts, then checks what reached the actions or what the
 * screen shows. The mocks succeed by default, and a test queues a one-time failure or a pending
 * promise before the press that uses it.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { useGame } from "@/client/game";
import { renderOnScreen } from "@/ui/testing";
import { googleToken } from "./googleToken";
import { LoginScreen } from "./LoginScreen";

jest.mock("./googleToken", () => ({ googleAvailable: () => true, googleToken: jest.fn() }));

/**
 * An empty async body stands for a sign-in that succeeds at once.
 */
const login = jest.fn(async () => {});
const playAsGuest = jest.fn(async () => {});
const loginWithProvider = jest.fn(async () => {});

// The actions must be in the store before rendering, because the form and the choices read them
// with `getState()` while they render.
beforeEach(() => {
  jest.useFakeTimers(); // the night scene never rests
  jest.clearAllMocks();
  useGame.setState({ login, playAsGuest, loginWithProvider });
  renderOnScreen(<LoginScreen />);
});

/**
 * The async `act` lets the promises started by a press settle before the next check.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));
const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(field), text);

// The first press happens with an empty password, when the button is disabled, so `login` must
// stay uncalled.
test("the name is sent without spaces around it, the password as typed", async () => {
  await press("Sign in with email");
  type("Player name or email", " Lina ");
  await press("Let's play!");
  expect(login).not.toHaveBeenCalled();

  type("Password", " secret ");
  await press("Let's play!");
  expect(login.mock.calls).toEqual([["Lina", " secret "]]);
});

test("the keyboard's own key signs in with whatever is there, and a refusal stays until the form closes", async () => {
  await press("Sign in with email");
  type("Player name or email", "Lina");
  // Rejects once; later calls succeed again.
  login.mockRejectedValueOnce(new Error("Wrong name or password"));
  await act(async () => fireEvent(screen.getByPlaceholderText("Password"), "submitEditing"));
  expect(login.mock.calls).toEqual([["Lina", ""]]);
  screen.getByText("Wrong name or password");

  await press("‹ Back");
  await press("Sign in with email");
  expect(screen.queryByText("Wrong name or password")).toBeNull();
  // The typed name outlives the form, unlike the error.
  screen.getByDisplayValue("Lina");
});

// The guest failure comes first to put a message on the screen, which a null token must then leave
// in place.
test("a cancelled Google sign-in changes nothing, a failed one says why, a token signs in", async () => {
  playAsGuest.mockRejectedValueOnce(new Error("Cannot reach the server"));
  await press("PLAY NOW!");
  jest.mocked(googleToken).mockResolvedValueOnce(null);
  await press("Continue with Google");
  screen.getByText("Cannot reach the server");

  // A thrown string is no `Error` with a message of its own, so the fallback text is expected.
  jest.mocked(googleToken).mockRejectedValueOnce("odd");
  await press("Continue with Google");
  screen.getByText("Google sign-in did not work. Please try again");

  jest.mocked(googleToken).mockResolvedValueOnce("id");
  await press("Continue with Google");
  expect(loginWithProvider.mock.calls).toEqual([["google", "id"]]);
});

test("the game is busy from Google's token on, not while the player chooses an account", async () => {
  // `choose` is replaced by the promise's resolver, so the test decides when the account is
  // picked.
  let choose = (_token: string) => {};
  jest.mocked(googleToken).mockReturnValueOnce(new Promise((done) => (choose = done)));
  // Never settles, which keeps the screen busy for the last check.
  loginWithProvider.mockReturnValueOnce(new Promise(() => {}));
  await press("Continue with Google");
  screen.getByText("PLAY NOW!");
  await act(async () => choose("id"));
  expect(screen.queryByText("PLAY NOW!")).toBeNull();
});
