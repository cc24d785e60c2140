/*
 * Drives the slider with raw touch events on a track of known width and checks the values that it
 * reports.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { renderOnScreen } from "@/ui/testing";
import { Slider } from "./Slider";

// With 100 on a track 200 wide, one unit takes 2 points. The value prop stays 0 throughout, as the
// test reads just the calls.
test("the whole track stands for all there is, and no more is picked than fits", () => {
  const picked: number[] = [];
  renderOnScreen(<Slider value={0} max={40} cap={100} onChange={(value) => picked.push(value)} />);
  const track = screen.getByRole("slider");
  fireEvent(track, "layout", { nativeEvent: { layout: { width: 200 } } });
  const touch = (event: string, locationX: number, pageX: number) =>
    fireEvent(track, event, { nativeEvent: { locationX, pageX } });
  // 20 of 200 points is 10 of 100. Being at 120 on the page, the finger also tells that the track
  // begins at 100, so the move to 160 means 60 points, or 30.
  touch("responderGrant", 20, 120);
  // where the finger is inside whatever it has moved over says nothing
  touch("responderMove", 3, 160);
  // 300 points along the track would be 150, which is cut to the max of 40, not to the cap of 100.
  touch("responderMove", 3, 400);
  // Left of the track the value would be negative and becomes 0.
  touch("responderMove", 3, 10);
  expect(picked).toEqual([10, 30, 40, 0]);
});
