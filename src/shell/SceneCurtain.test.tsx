/*
 * Drives the real curtain and travel store under fake timers, with only the navigation module
 * mocked, so a travel never leaves the test. Each case starts a travel to the City, shows that a
 * report from the Map does not lift the curtain, then lets one event end the wait.
 */
import { act, screen } from "@testing-library/react-native";
import { BackHandler } from "react-native";
import { renderOnScreen } from "@/ui/testing";
import { sceneReady, setActiveTab, travel } from "@/ui/ways/travel";
import { SceneCurtain } from "./SceneCurtain";

jest.mock("@/ui/ways/goTo");

beforeEach(() => {
  jest.useFakeTimers();
  setActiveTab("map");
});

/** In steps: each stage of a travel begins as the one before is drawn. */
function wait(ms: number) {
  for (let passed = 0; passed < ms; passed += 100) act(() => jest.advanceTimersByTime(100));
}
/**
 * The curtain is unmounted once it has faded, so presence alone tells whether it covers.
 */
const covered = () => screen.queryByTestId("curtain") !== null;

test.each([
  ["the City stands", () => sceneReady("city"), 500],
  ["the browser has gone back to the Map", () => setActiveTab("map"), 500],
  ["nobody has reported for long", () => {}, 10_000],
])("on the way to the City the curtain lifts once %s", (_, happens, ms) => {
  renderOnScreen(<SceneCurtain />);
  act(() => travel("city"));
  wait(300);
  // the Map still draws while it is left
  act(() => sceneReady("map"));
  wait(2000);
  expect(covered()).toBe(true);
  act(happens);
  // After an event, no hold is left and the fade needs 220 + 17 = 237 ms, well within 500.
  wait(ms);
  expect(covered()).toBe(false);
});

test("the phone's back key does not turn a travel round", () => {
  const listen = jest.spyOn(BackHandler, "addEventListener");
  renderOnScreen(<SceneCurtain />);
  expect(listen).not.toHaveBeenCalled();
  act(() => travel("city"));
  const [, back] = listen.mock.calls[0];
  expect(back()).toBe(true);
});
