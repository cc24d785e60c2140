/*
 * Checks the chest dialog from the outside, by pressing its buttons and reading its texts. The
 * store's `openChest` is replaced by a mock and the clock is faked, so each test decides what an
 * opening yields and how much time passes.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import type { Reward } from "@/rules";
import { renderOnScreen, TestScreen } from "@/ui/testing";
import { ChestDialog } from "./ChestDialog";

jest.mock("@/client/phone/haptics");
jest.mock("@/client/phone/analytics");

/**
 * A null result stands for a refused opening.
 */
const openChest = jest.fn<Promise<Reward | null>, [string]>();
/**
 * The async `act` also lets the promise of `openChest` settle, so the dialog has its answer when
 * `press` returns.
 */
const press = (id: string) => act(async () => void fireEvent.press(screen.getByTestId(id)));
const wait = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));

beforeEach(() => {
  // Half a minute before the game day ends, which the last test steps across.
  jest.useFakeTimers({ now: Date.parse("2026-12-17T20:59:30Z") });
  openChest.mockReset();
  // The 10 of each swap resource is too little for a swap.
  const resources = { food: 10, ore: 10, gold: 10, gems: 500 };
  useGame.setState({ openChest, clockOffset: 0, me: examplePlayer({ resources }) });
});

// The first answer is null, the later ones a reward. Waiting 1500 ms gets just past the burst at
// 1482 ms, and the last press must start a fresh burst and not keep the old loot in view.
test("each opening bursts, and a refused one leaves the dialog as it was", async () => {
  openChest.mockResolvedValueOnce(null).mockResolvedValue({ gems: 30 });
  renderOnScreen(<ChestDialog chest="birthdayBox" onClose={() => {}} />);
  await press("open");
  expect(screen.getByText("This chest contains:")).toBeTruthy();
  await press("open");
  expect(screen.getByText("OPENING…")).toBeTruthy();
  await wait(1500);
  expect(screen.getByText("INSIDE WAS…")).toBeTruthy();
  await press("open");
  expect(screen.getByText("OPENING…")).toBeTruthy();
});

// The second press and the backdrop both fall into the time before the reveal, so neither may
// count. Afterwards both buttons work again.
test("nobody buys another chest, or leaves this one, before seeing what was inside", async () => {
  const onClose = jest.fn();
  openChest.mockResolvedValue({ gems: 30 });
  renderOnScreen(<ChestDialog chest="birthdayBox" onClose={onClose} />);
  for (const id of ["open", "open", "backdrop"]) await press(id);
  expect(openChest).toHaveBeenCalledTimes(1);
  expect(onClose).not.toHaveBeenCalled();
  await wait(1500);
  for (const id of ["open", "close"]) await press(id);
  expect(openChest).toHaveBeenCalledTimes(2);
  expect(onClose).toHaveBeenCalledTimes(1);
});

// On a screen without focus the loot is reported at once, so the second press counts though no
// time was advanced.
test("a chest that bursts while nobody looks can be followed by another", async () => {
  openChest.mockResolvedValue({ gems: 30 });
  const dialog = <ChestDialog chest="birthdayBox" onClose={() => {}} />;
  render(<TestScreen focused={false}>{dialog}</TestScreen>);
  for (const id of ["open", "open"]) await press(id);
  expect(openChest).toHaveBeenCalledTimes(2);
});

test("a swap without enough treats leads to more of them and asks nobody", async () => {
  renderOnScreen(<ChestDialog chest="swapGold" onClose={() => {}} />);
  await press("open");
  expect(screen.getByText(/^REQUIRED /)).toBeTruthy();
  expect(openChest).not.toHaveBeenCalled();
});

// 30,050 ms lead from 20:59:30 to just after 21:00 UTC, where the button locks. A new player
// record in the store unlocks it.
test("on a new game day nothing opens by yesterday's counters", async () => {
  renderOnScreen(<ChestDialog chest="birthdayBox" onClose={() => {}} />);
  // A function, so that each check reads the button as it is by then.
  const disabled = () => screen.getByTestId("open").props.accessibilityState?.disabled;
  expect(disabled()).toBeFalsy();
  await wait(30_050);
  expect(disabled()).toBe(true);
  act(() => useGame.setState({ me: examplePlayer() }));
  expect(disabled()).toBeFalsy();
});
