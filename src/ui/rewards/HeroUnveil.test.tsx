/*
 * Tests when the unveil reveals the hero, when it lets the player leave, and how it ends without a
 * hero. Fake timers drive everything, and each check sits 10 ms before or after the expected
 * moment.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { renderOnScreen } from "../testing";
import { HeroUnveil } from "./HeroUnveil";

jest.mock("@/client/phone/haptics");
jest.mock("@/client/phone/sounds");

beforeEach(() => {
  jest.useFakeTimers();
  // nobody watches: five frames a second are enough
  const frame = (draw: FrameRequestCallback) => Number(setTimeout(() => draw(Date.now()), 200));
  jest.spyOn(globalThis, "requestAnimationFrame").mockImplementation(frame);
});
afterEach(() => jest.useRealTimers());

/**
 * The async variant also lets promises settle between timers, which the reveal depends on.
 */
const wait = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));
const tap = () => fireEvent.press(screen.getByLabelText("Continue"));

function unveil(answer: Promise<boolean>) {
  const onDone = jest.fn();
  renderOnScreen(<HeroUnveil template="bee" unlocking={answer} onDone={onDone} />);
  return onDone;
}

const after = (ms: number, woken: boolean) =>
  new Promise<boolean>((resolve) => setTimeout(() => resolve(woken), ms));

// The reveal waits for the slower of charge and answer: an instant answer still takes 1900 ms, one
// after 4000 ms takes 4000.
test.each([
  { answerMs: 0, revealMs: 1900 },
  { answerMs: 4000, revealMs: 4000 },
])("an answer after $answerMs ms reveals the hero at $revealMs ms", async (times) => {
  const onDone = unveil(after(times.answerMs, true));
  await wait(times.revealMs - 10);
  expect(screen.queryByText("NEW HERO!")).toBeNull();
  await wait(20);
  expect(screen.getByText("BUZZY BEA")).toBeTruthy();
  tap();
  // This reaches 1090 ms after the reveal, where a tap must still do nothing; the next wait passes
  // the 1100 ms mark.
  await wait(1080);
  tap();
  expect(onDone).not.toHaveBeenCalled();
  await wait(20);
  expect(screen.getByText("Hooray!")).toBeTruthy();
  tap();
  expect(onDone).toHaveBeenCalledTimes(1);
});

// Neither failure may cut the charge short, so both close after 1900 ms, though the answer is
// known much earlier.
test.each([
  ["a refusal", () => after(100, false)],
  ["a broken promise", () => Promise.reject(new Error("no line"))],
])("%s closes quietly when the charge is over", async (_, answer) => {
  const onDone = unveil(answer());
  await wait(1890);
  expect(onDone).not.toHaveBeenCalled();
  await wait(20);
  expect(onDone).toHaveBeenCalledTimes(1);
  expect(screen.queryByText("NEW HERO!")).toBeNull();
});
