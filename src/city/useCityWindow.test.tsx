/*
 * Runs the hook for the City's open window under fake timers, with the real game and travel
 * stores. Focus is the hook's one argument, so rendering it again with true or false plays the
 * player coming and going. The tests cover what opens a window, what closes it by itself, and what
 * outlasts a visit to another screen.
 */
import { act, renderHook } from "@testing-library/react-native";
import { useGame } from "@/client/game";
import { useTravel } from "@/ui/ways/travel";
import { useCityWindow } from "./useCityWindow";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const game = useGame.getState();
const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));

function visit(focused = true) {
  const hook = renderHook((now: boolean) => useCityWindow(now), { initialProps: focused });
  // Reads the hook's result at the time of the call, since each render replaces it.
  return {
    open: () => hook.result.current[0],
    set: (...window: Parameters<(typeof hook.result.current)[1]>) =>
      act(() => hook.result.current[1](...window)),
    focus: hook.rerender,
  };
}

test("a building that another screen asks for opens once, when the City is in sight", () => {
  const city = visit(false);
  act(() => {
    game.openBuilding("mill");
    useTravel.setState({ to: "city" });
  });
  // Focus alone is not enough: the request waits until the travel has ended as well.
  city.focus(true);
  expect(city.open()).toBeNull();
  act(() => useTravel.setState({ to: null }));
  expect(city.open()).toEqual({ kind: "building", type: "mill" });

  city.set(null);
  city.focus(false);
  // The request was used up by the first opening, so coming back doesn't open the mill again,
  // while a new request does so at once.
  city.focus(true);
  expect(city.open()).toBeNull();
  act(() => game.openBuilding("mill"));
  expect(city.open()).toEqual({ kind: "building", type: "mill" });
});

test("a building stays close while the player trains, and not after an action that led nowhere", () => {
  const city = visit();
  const acting = { kind: "bubble", type: "barracks", acting: true } as const;
  city.set(acting);
  // Training holds the bubble open far beyond its usual time, and closing the training closes the
  // bubble too.
  act(() => game.openTrain());
  wait(5000);
  expect(city.open()).toEqual(acting);
  act(() => game.closeTrain());
  expect(city.open()).toBeNull();

  city.set(acting);
  // Without training, an acting bubble closes by itself between 990 and 1010 ms.
  wait(990);
  expect(city.open()).toEqual(acting);
  wait(20);
  expect(city.open()).toBeNull();
});

test("a bubble is gone when the player comes back, and a sheet is not", () => {
  const city = visit();
  city.set({ kind: "bubble", type: "wall" });
  // The bubble goes as soon as focus is lost, not on the way back.
  city.focus(false);
  expect(city.open()).toBeNull();
  city.focus(true);
  city.set({ kind: "plot", spot: 0 });
  city.focus(false);
  expect(city.open()).toEqual({ kind: "plot", spot: 0 });
});
