/*
 * Puts buttons through the touch rules of `fingers` on a fake clock: each test renders, lets time
 * pass, touches at a chosen x and looks at which presses arrive or how many walls stand. The touch
 * state in `fingers` lives in module variables and outlives a test, so the minute before each one
 * keeps an old touch from passing for the first half of a double tap.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Button } from "./controls/buttons";
import { useDeafened, useWalls } from "./fingers";
import { tap } from "./testing";
import { GameWindow } from "./windows/GameWindow";

jest.mock("@/client/phone/haptics");

beforeAll(() => void jest.useFakeTimers());
// the last test's touches are long over
beforeEach(() => void jest.advanceTimersByTime(60_000));

/**
 * State set by a timer has to land inside `act`, and the async advance also lets promises settle
 * between timers.
 */
const wait = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));

/**
 * With y fixed at 90, x alone makes the distance: 40 and 50 are 10 apart, under the 30 that count
 * as near, while 40 and 120 are not near. Without a title no control is named.
 */
const touch = (x: number, title?: string) =>
  tap(x, 90, title ? screen.getByText(title) : undefined);

const pressed = jest.fn();
beforeEach(() => pressed.mockClear());

/** A button whose first press leads to what `then` shows, a moment later. */
function Asking({ then, afterMs }: { then: string; afterMs: number }) {
  const [title, setTitle] = useState("Ask");
  const press = () => {
    // The title of this render goes into the mock, so the calls tell which wording heard the
    // press.
    pressed(title);
    setTimeout(() => setTitle(then), afterMs);
  };
  return <Button title={title} onPress={press} />;
}

test.each([
  ["comes up late", 2000],
  ["comes up at once", 0],
])("what a control says anew and %s does not hear the finger that was there", async (_, late) => {
  render(<Asking then="Pay" afterMs={late} />);
  await wait(1000);
  touch(40, "Ask");
  // The moment of the new title lasts 500 ms from the next frame, so after 450 ms it still runs,
  // and x 50 is too near the finger at 40.
  await wait(late + 450);
  touch(50, "Pay");
  expect(pressed.mock.calls).toEqual([["Ask"]]);
  // a mouse that the browser doesn't name, keys and screen readers have no finger
  fireEvent.press(screen.getByText("Pay"), { nativeEvent: { pageX: 50, pageY: 90 } });
  fireEvent.press(screen.getByText("Pay"));
  touch(120, "Pay");
  await wait(100);
  touch(120, "Pay");
  // One "Ask" and four "Pay": mouse, key, the touch far off at 120, and its repeat 100 ms later,
  // which counts because the same control heard the one before.
  expect(pressed).toHaveBeenCalledTimes(5);
});

test("amounts change all the while, and quick taps go on counting", async () => {
  // The title is set to what it already was, so no new moment begins, and taps 100 ms apart on one
  // control count.
  render(<Asking then="Ask" afterMs={50} />);
  await wait(1000);
  for (let i = 0; i < 5; i++) {
    touch(40, "Ask");
    await wait(100);
  }
  expect(pressed).toHaveBeenCalledTimes(5);
});

test("what comes up where the ground was touched does not hear that finger, but for a celebration", async () => {
  const join = <Button title="JOIN" onPress={() => pressed("JOIN")} />;
  const cheer = <Button title="Hooray!" onPress={() => pressed("Hooray!")} />;
  touch(40);
  await wait(2000);
  render(
    <>
      {join}
      <GameWindow celebration onClose={() => {}}>
        {cheer}
      </GameWindow>
    </>,
  );
  await wait(400);
  // The moment of JOIN remembers the touch at 40, although that was 2 seconds before it came up: x
  // 45 is refused after 400 ms and heard after 600.
  touch(45, "JOIN");
  touch(40, "Hooray!");
  expect(pressed.mock.calls).toEqual([["Hooray!"]]);
  await wait(200);
  touch(45, "JOIN");
  expect(pressed).toHaveBeenLastCalledWith("JOIN");
});

test("the second half of a double tap is meant for what the first has pressed", async () => {
  const hero = (name: string) => <Button title={name} onPress={() => pressed(name)} />;
  render(
    <>
      {hero("Knight")}
      {hero("Wizard")}
    </>,
  );
  await wait(1000);
  touch(40, "Knight");
  await wait(200);
  // the row has glided on
  touch(40, "Wizard");
  expect(pressed.mock.calls).toEqual([["Knight"]]);
  await wait(200);
  touch(120, "Wizard");
  expect(pressed).toHaveBeenLastCalledWith("Wizard");
  // nothing happens, and so the player taps again
  await wait(300);
  // Wizard heard x 120 only 300 ms ago, so Knight refuses. A refused touch is not noted as heard,
  // so the next one comes 600 ms after Wizard's and goes through.
  touch(120, "Knight");
  expect(pressed).toHaveBeenCalledTimes(2);
  await wait(300);
  touch(120, "Knight");
  expect(pressed).toHaveBeenCalledTimes(3);
});

test("when a pressed control goes, or something moves by itself, for a moment nothing hears a touch", async () => {
  function Rows({ count }: { count: number }) {
    useDeafened(count);
    return null;
  }
  const view = (button: boolean, count: number) => (
    <>
      {button && <Button title="Collect" onPress={pressed} />}
      <Rows count={count} />
    </>
  );
  const walls = () => useWalls.getState().standing;
  render(view(true, 2));
  await wait(1000);
  touch(40, "Collect");
  await wait(1000);
  expect(walls()).toBe(0);
  // Collect was the last control pressed, so its going raises a wall for 300 ms. The changed count
  // further down raises one for 500, which still stands after 400.
  screen.rerender(view(false, 2));
  expect(walls()).toBe(1);
  await wait(400);
  expect(walls()).toBe(0);
  screen.rerender(view(false, 1));
  await wait(400);
  expect(walls()).toBe(1);
  await wait(200);
  expect(walls()).toBe(0);
});
