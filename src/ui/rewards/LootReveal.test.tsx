/*
 * Drives the reveal through its phases on fake timers: left alone, tapped through, and unmounted
 * while it collects. `play` renders three loot lines and returns the `onDone` mock, `wait`
 * advances the clock inside `act` so state updates are flushed, and the mocked sound module lets
 * the second test count sounds.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { playSound } from "@/client/phone/sounds";
import { lootLines } from "../popups/medals";
import { renderOnScreen } from "../testing";
import { LootReveal } from "./LootReveal";

jest.mock("@/client/phone/haptics");
jest.mock("@/client/phone/sounds");

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));
const tap = () => fireEvent.press(screen.getByLabelText("Collect"));

function play() {
  const onDone = jest.fn();
  const loot = lootLines({ food1k: 2, teleport: 0, brew50: 1500 }, 30);
  renderOnScreen(
    <LootReveal title="YAY!" loot={loot} source={<Text>chest</Text>} onDone={onDone} />,
  );
  return onDone;
}

test("it bursts by itself, counts the loot up and waits for a tap", () => {
  const onDone = play();
  // The charge lasts 850 ms, so 840 is just before the burst and 860 just after it, when no count
  // has begun yet.
  wait(840);
  expect(screen.queryByText("YAY!")).toBeNull();
  wait(20);
  expect(screen.getByText("YAY!")).toBeTruthy();
  expect(screen.getAllByText("+0")).toHaveLength(3);
  wait(1500);
  const counts = screen.getAllByText(/^\+/).map((text) => text.props.children);
  expect(counts).toEqual(["+30", "+2", "+1,500"]);
  wait(3000);
  expect(onDone).not.toHaveBeenCalled();
});

test("a tap skips the charge, the next one collects, and later ones do nothing", () => {
  const onDone = play();
  tap();
  expect(screen.getByText("YAY!")).toBeTruthy();
  wait(900);
  // By now the burst sound and the chimes at 90, 220 and 350 ms have played; clearing them leaves
  // just the sound of the collect to compare.
  jest.mocked(playSound).mockClear();
  tap();
  tap();
  wait(370);
  expect(onDone).not.toHaveBeenCalled();
  tap();
  wait(1000);
  expect(onDone).toHaveBeenCalledTimes(1);
  expect(jest.mocked(playSound).mock.calls).toEqual([["reward"]]);
});

test("a reveal that its owner takes away never reports", () => {
  const onDone = play();
  tap();
  tap();
  screen.unmount();
  wait(1000);
  expect(onDone).not.toHaveBeenCalled();
});
