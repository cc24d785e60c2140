/*
 * Plays recorded pan gestures into `Swipe` and checks which page turn it asks for, if any.
 * Distance, speed and a cancelled touch are covered.
 */
import { render } from "@testing-library/react-native";
import { State, type PanGesture } from "react-native-gesture-handler";
import { fireGestureHandler, getByGestureTestId } from "react-native-gesture-handler/jest-utils";
import { Swipe } from "./Swipe";

// Columns: name, points moved, speed at release, expected calls. The first two rows pin the limit
// as exclusive: 50 points are too few, 51 suffice.
test.each([
  ["a slow drag of 50 points", -50, 0, []],
  ["a slow drag of more", -51, 0, ["next"]],
  ["a flick to the right", 20, 600, ["previous"]],
  ["a drag to the right that ends in a flick to the left", 80, -600, ["next"]],
])("%s", async (_move, translationX, velocityX, turns) => {
  const seen: string[] = [];
  render(<Swipe onNext={() => seen.push("next")} onPrev={() => seen.push("previous")} />);
  const end = { translationX, velocityX };
  fireGestureHandler<PanGesture>(getByGestureTestId("swipe"), [
    { state: State.BEGAN },
    { state: State.ACTIVE },
    end,
    { state: State.END, ...end },
  ]);
  // `Swipe` schedules its callbacks instead of calling them directly, so the test yields once
  // before it looks.
  await Promise.resolve();
  expect(seen).toEqual(turns);
});

// 90 points would be far enough, so only the cancelled ending can keep the page.
test("a swipe that the system takes away turns no page", async () => {
  const turn = jest.fn();
  render(<Swipe onNext={turn} onPrev={turn} />);
  fireGestureHandler<PanGesture>(getByGestureTestId("swipe"), [
    { state: State.BEGAN },
    { state: State.ACTIVE, translationX: -90 },
    { state: State.CANCELLED, translationX: -90 },
  ]);
  await Promise.resolve();
  expect(turn).not.toHaveBeenCalled();
});
