/*
 * Tests the rename and avatar sheets against the real game store, with updateProfile replaced by a
 * mock whose answers each test sets. The cases cover when a button is enabled, what is sent, and
 * that closing waits for a successful answer. The ordering of avatars is checked directly on
 * wearableAvatars.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import type { PlayerState } from "@/client/records/player";
import { renderOnScreen } from "@/ui/testing";
import { AvatarPicker, wearableAvatars } from "./AvatarPicker";
import { RenameSheet } from "./RenameSheet";

const updateProfile = jest.fn();
const onClose = jest.fn();
// The mocks are shared by all tests here, so recorded calls are cleared first; otherwise an
// onClose from an earlier test would break the expectation that it was not called.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

/**
 * Puts player and mock into the store together. It can be called again on an open sheet to change
 * the player under it.
 */
const play = (change: Partial<PlayerState>) =>
  useGame.setState({ me: examplePlayer(change), updateProfile });
/**
 * The async act lets the awaited update and the state changes after it settle before the next
 * expectation.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));
const rich = (gems: number) => ({ food: 0, ore: 0, gold: 0, gems });

test("a new name is sent trimmed, and the sheet stays open until it is taken", async () => {
  play({ account: { guest: true, freeRename: true } });
  renderOnScreen(<RenameSheet onClose={onClose} />);
  const field = screen.getByPlaceholderText("Player name");
  // Looked up anew each time, by a pattern that fits both the free title and the one with a price.
  const button = () => screen.getByRole("button", { name: /^Rename ·/ });
  fireEvent.changeText(field, " Sleepyhead ");
  // Renaming is free at this point, so only the name can disable the button: without its spaces it
  // equals the current one.
  expect(button()).toBeDisabled();
  fireEvent.changeText(field, "  Bo_1 ");
  // The first press is refused and must leave the sheet open; the second is accepted and closes
  // it.
  updateProfile.mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  await press("Rename · free");
  expect(updateProfile).toHaveBeenCalledWith({ username: "Bo_1" });
  expect(onClose).not.toHaveBeenCalled();
  await press("Rename · free");
  expect(onClose).toHaveBeenCalled();

  // A tenth of a gem short of the price: the balance is rounded down and the button stays off,
  // while exactly 5,000 is enough.
  await act(async () => play({ resources: rich(4999.9) }));
  screen.getByText("A new name costs 5,000 · you have 4,999");
  expect(button()).toBeDisabled();
  await act(async () => play({ resources: rich(5000) }));
  expect(button()).toBeEnabled();
});

test("faces that were won stand before those that all have, the newest first", () => {
  const free = ["wayfarer", "knight", "lady", "archer", "friar"];
  // The expected order reverses the won faces. The knight, which all have, is not listed twice,
  // and the unknown one is left out.
  const owned = ["ranger", "knight", "goneWithItsSeason", "king"];
  expect(wearableAvatars(owned)).toEqual(["king", "ranger", ...free]);
});

test("a face is chosen and worn, also in place of one that its season took along", async () => {
  play({ avatar: "goneWithItsSeason" });
  renderOnScreen(<AvatarPicker onClose={onClose} />);
  screen.getByText("COMMON");
  expect(screen.getByRole("button", { name: "Wearing it" })).toBeDisabled();
  fireEvent.press(screen.getByRole("radio", { name: "Archer" }));
  updateProfile.mockResolvedValueOnce(true);
  await press("Wear Archer");
  expect(updateProfile).toHaveBeenCalledWith({ avatar: "archer" });
  expect(onClose).toHaveBeenCalled();
});
