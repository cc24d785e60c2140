/*
 * Runs the camera hook without a map and looks at it from outside: where the middle of the view
 * lies after flights and changes of size, and which listener hears of it. The camera's work is
 * queued for the UI thread, so results are waited for.
 */
import { renderHook, waitFor } from "@testing-library/react-native";
import { makeMutable } from "react-native-reanimated";
import { centreOf } from "./geometry";
import { useCamera, viewOf } from "./useCamera";

const events = { onWindow() {}, onCentre() {}, onTap() {}, onRest() {} };

test("what the map has flown to stays in its middle when the view gets another size", async () => {
  const { result } = renderHook(() => useCamera(true, makeMutable(0), events));
  const { camera, show, resize } = result.current;
  const middle = () => centreOf(viewOf(camera), camera.size.value);
  const goal = { x: 120, y: 130 };
  show({ x: 100, y: 100 }, { width: 360, height: 700 }, false);
  show(goal, { width: 360, height: 700 }, true);
  resize({ width: 360, height: 640 });
  await waitFor(() => expect(middle()).toEqual(goal));
  resize({ width: 360, height: 490 });
  // The middle is at the goal even before this resize, so the new size is awaited first; otherwise
  // the last check could pass too early.
  await waitFor(() => expect(camera.size.value.height).toBe(490));
  expect(middle()).toEqual(goal);
});

test("what the camera sees goes to who listens now", async () => {
  const [first, newest] = [jest.fn(), jest.fn()];
  const offset = makeMutable(0);
  const { result, rerender } = renderHook(
    (onCentre: typeof first) => useCamera(true, offset, { ...events, onCentre }),
    { initialProps: first },
  );
  // Swapped before anything is shown, so that the first listener has nothing to hear.
  rerender(newest);
  result.current.show({ x: 100, y: 100 }, { width: 360, height: 700 }, false);
  await waitFor(() => expect(newest).toHaveBeenCalledWith({ x: 100, y: 100 }));
  expect(first).not.toHaveBeenCalled();
});
